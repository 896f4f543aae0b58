/*
 * Adds a button with a cost and selects the evolve rules.
 */
namespace Tolvane.Merrowdale.View;

public class UIMergeItemContextButtonEvolve : UIMergeItemContextButton
{
    public UICostButton? costButton;

    protected override HookRef Rule(string method) => Hook.For<UIMergeItemContextButtonEvolve>(method);
}
