/*
 * Needs no widgets of its own; it only selects the delete rules.
 */
namespace Tolvane.Merrowdale.View;

public class UIMergeItemContextButtonDelete : UIMergeItemContextButton
{
    protected override HookRef Rule(string method) => Hook.For<UIMergeItemContextButtonDelete>(method);
}
