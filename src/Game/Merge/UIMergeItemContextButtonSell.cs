/*
 * Routes the common button events to the sell rules, beside lootInfoList.
 */
namespace Tolvane.Merrowdale.View;

public class UIMergeItemContextButtonSell : UIMergeItemContextButton
{
    public UIChestInfoList? lootInfoList;

    protected override HookRef Rule(string method) => Hook.For<UIMergeItemContextButtonSell>(method);
}
