/*
 * Hands the houses' decisions to replaceable rules, with the game itself as the first argument.
 * Ask returns an answer and is given a default for it, such as a speed of 1 or a count of 0; Call
 * returns nothing.
 */
namespace Tolvane.Merrowdale.Model;

/// <summary>Calls to the houses' rules in the logic module.</summary>
public partial class HouseGame
{
    public override float GetMoveSpeed(Unit unit) => this.Hook().Ask(1f, this, unit);

    public void GrantLoot(LootChest reward, AnalyticsSource src, string secondaryContext = "") =>
        this.Hook().Call(this, reward, src, secondaryContext);

    /// <summary>
    /// The rule gets fromObjs before src, unlike the order of the parameters here. Keep the two
    /// orders apart when adding an argument.
    /// </summary>
    public void ModifyResourceCount(SpecType specType, IdleNum delta, AnalyticsSource src, string secondaryContext = "",
        TemplateObject[]? fromObjs = null) =>
        this.Hook().Call(this, specType, delta, fromObjs, src, secondaryContext);

    public int GetHouseAlertCount() => this.Hook().Ask(0, this);

    public bool IsHaveFestivalHouseDecorPurchasable() => this.Hook().Ask(false, this);

    public bool IsHaveMergeStoreAlert() => this.Hook().Ask(false, this);

    public void ModifyHouseDecorOwnedCount(string houseDecorTemplateId, int delta) => this.Hook().Call(this, houseDecorTemplateId, delta);
}
