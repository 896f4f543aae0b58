/*
 * Selects the unlock rules and keeps the cost's resource type beside its button.
 */
namespace Tolvane.Merrowdale.View;

public class UIMergeItemContextButtonUnlock : UIMergeItemContextButton
{
    public UICostButton? costButton;
    public SpecType costSpec;

    protected override HookRef Rule(string method) => Hook.For<UIMergeItemContextButtonUnlock>(method);
}
