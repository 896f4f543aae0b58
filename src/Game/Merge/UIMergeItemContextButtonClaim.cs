/*
 * Routes the common button events to the claim rules, which can fill lootInfoList.
 */
namespace Tolvane.Merrowdale.View;

public class UIMergeItemContextButtonClaim : UIMergeItemContextButton
{
    public UIChestInfoList? lootInfoList;

    protected override HookRef Rule(string method) => Hook.For<UIMergeItemContextButtonClaim>(method);
}
