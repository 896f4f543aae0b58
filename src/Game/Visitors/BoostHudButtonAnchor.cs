/*
 * Finds the hook for a rule by the method name given.
 */
namespace Tolvane.Merrowdale.View;

public class BoostHudButtonAnchor : RuledHudButtonAnchor
{
    public BoostConfirmDialog.BoostType boostType;

    protected override HookRef Rule(string method) => this.Hook(method);
}
