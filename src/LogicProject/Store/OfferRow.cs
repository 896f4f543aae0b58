using Tolvane.TolStore;

namespace Tolvane.Merrowdale.Store;

/// <summary>Something for sale as the table has it: a product of the counter, or something for gems, or a present.</summary>
internal sealed record OfferRow(string Shelf, string Set, string Id, string Name, string ProductKey, int Gems, SpecType Kind, string Type, double Count, int Limit, bool IsPerDay, string Icon)
{
    private static readonly OfferRow[] all =
    [
        .. Balance.Table.Read("offers").Select(static r => new OfferRow(r["shelf"], r["set"], r["id"], r["name"], r["product"], r.Whole("gems"),
            Enum.TryParse(r["specType"], out SpecType kind) ? kind : SpecType.None, r["dropType"], r.Number("dropCount"), r.Whole("limit"), r["perDay"] != "", r["icon"])),
    ];

    internal static IEnumerable<IGrouping<string, OfferRow>> SetsOf(string shelf) => all.Where(r => r.Shelf == shelf).GroupBy(static r => r.Set);

    /// <summary>The offer for this player; null while nobody would keep what it brings.</summary>
    internal TolSpecialOffer? For(BaseGame game, string offerId)
    {
        IapProduct? product = ProductKey == "" ? null : TolStoreTemplate.GetTemplate()?.GetIAPProductByKey(ProductKey);
        LootChest[] goods = product == null ? [new LootChest(KindNow(game), new IdleNum(Count), Type == "" ? null : Type)] : [.. product.loots!.OfType<LootChest>()];
        if (!Array.TrueForAll(goods, static g => LootRouter.CanKeep(g.specType)))
            return null;
        TolSpecialOffer offer = TolSpecialOffer.Create(offerId, 0, Limit == 0 ? -1 : Limit, Price(product), goods);
        offer.name = Name == "" ? product!.name : new StringParamLoc(Name);
        if (TermTable.Find($"Shop/{Id}Des") != null)
            offer.desc = new StringParamLoc($"Shop/{Id}Des");
        offer.boughtCount = IsPerDay ? game.storeManager.GetDailyPurchasecount(offerId) : game.storeManager.GetPurchaseCount(offerId);
        offer.offerIconSprite = new TolAssetSprite(Icon != "" ? Icon : SpecTypeExt.IconOf(goods[0].specType)!);
        return offer;
    }

    /// <summary>Any festival's money in the table stands for that of the present one.</summary>
    private SpecType KindNow(BaseGame game) => SpecTypeExt.IsFestivalResource(Kind) && Festival.Festivals.Running(game) is { } festival ? festival.eventType.ToFestivalCurrency() : Kind;

    private LootChest? Price(IapProduct? product) => product?.ToLootChest() ?? (Gems > 0 ? LootChest.ChestGems(Gems) : null);
}
