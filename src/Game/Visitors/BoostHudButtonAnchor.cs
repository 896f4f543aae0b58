namespace Tolvane.Merrowdale.View;

public class BoostHudButtonAnchor : RuledHudButtonAnchor
{
    public BoostType boostType;

    protected override HookRef Rule(string method) => this.Hook(method);
}
