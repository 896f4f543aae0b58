namespace Tolvane.Merrowdale.Model;

/// <summary>What the rules of the houses answer.</summary>
public partial class HouseGame
{
    public override float GetMoveSpeed(Unit unit) => this.Hook().Ask(1f, this, unit);

    /// <summary>The garden knows who keeps what, furniture and the events' money included.</summary>
    public void GrantLoot(LootChest reward, AnalyticsSource src, string secondaryContext = "") => GrantInGarden!(reward, src, secondaryContext);

    public void ModifyResourceCount(SpecType specType, IdleNum delta, AnalyticsSource src, string secondaryContext = "", TemplateObject[]? fromObjs = null) =>
        ChangeResource(specType, delta, src, secondaryContext, fromObjs);

    public int GetHouseAlertCount() => this.Hook().Ask(0, this);

    public bool IsHaveFestivalHouseDecorPurchasable() => this.Hook().Ask(false, this);

    public bool IsHaveMergeStoreAlert() => this.Hook().Ask(false, this);

    public void ModifyHouseDecorOwnedCount(string houseDecorTemplateId, int delta) => this.Hook().Call(this, houseDecorTemplateId, delta);
}
