using System.Globalization;
using Lantern;
using Tolvane.TolStore;

namespace Tolvane.Merrowdale.Store;

/// <summary>A row of the table of offers. An offer costs money, gems or nothing; some have a second price.</summary>
internal sealed class OfferRow
{
    /// <summary>Placeholder for the box with the clothes of the current race. The table of races can give it a price of its own.</summary>
    private const string RaceBox = "Race";

    internal static readonly OfferRow[] All = [.. Balance.Table.Read("offers").Select(static r => new OfferRow(r))];

    private readonly string set, name, productKey, icon;
    private readonly int limit, pauseSec, teaCount;
    private readonly bool isPerDay;
    private readonly LootChest first;
    private readonly LootChest[] more;
    private readonly LootChest? otherPrice;
    private readonly Color colour;
    private readonly TolAssetPrefab? ground;

    private OfferRow(Tables.Row row)
    {
        (Shelf, set, Id, name, productKey, icon) = (row["shelf"], row["set"], row["id"], row["name"], row["product"], row["icon"]);
        (Gems, limit, pauseSec, teaCount, isPerDay) = (row.Int("gems"), row.Int("limit"), row.Int("pauseSec"), row.Int("teaCount"),
            row["perDay"] != "");
        first = new LootChest(Kind(row["specType"]), new IdleNum(row.Number("dropCount")),
            row["dropType"] is { Length: > 0 } type ? type : null);
        more = [.. row["also"].Split('|', StringSplitOptions.RemoveEmptyEntries).Select(Parse)];
        otherPrice = row["altKind"] == "" ? null : new LootChest(Kind(row["altKind"]), new IdleNum(row.Number("altCount")));
        ground = row["ground"] == "" ? null : new TolAssetPrefab(row["ground"]);
        if (Color.TryParse(row["colour"], out Color parsed))
            colour = parsed;
    }

    internal string Shelf { get; }

    internal string Id { get; }

    internal int Gems { get; }

    /// <summary>
    /// The goods in this row of the table. If the offer costs money, these are only extras: its main goods are listed in the table of
    /// products.
    /// </summary>
    internal LootChest[] Goods => productKey == "" ? [first, .. more] : more;

    internal static OfferRow? Find(string offerId) => Array.Find(All, row => row.Id == offerId);

    /// <summary>The offer that sells this product; null if it isn't sold in the shop.</summary>
    internal static OfferRow? Selling(IapProduct product) => Array.Find(All, row => row.productKey == product.key);

    internal static IEnumerable<IGrouping<string, OfferRow>> SetsOf(string shelf) =>
        All.Where(r => r.Shelf == shelf).GroupBy(static r => r.set);

    /// <summary>
    /// Creates the offer for this player. Returns null if its goods don't exist at the moment, such as a festival's costume when no
    /// festival is running.
    /// </summary>
    internal TolSpecialOffer? For(BaseGame game, string offerId)
    {
        IapProduct? product = productKey == "" ? null : TolStoreTemplate.GetTemplate()?.GetIAPProductByKey(productKey);
        var house = HouseTemplate.GetById(first.dropType) as PremiumHouseTemplate;
        LootChest[] goods = [.. (house?.Furniture ?? product?.loots!.OfType<LootChest>() ?? [first]).Concat(more)
            .Select(chest => OfToday(Now(game, chest)))];
        if (!Array.TrueForAll(goods,
            static g => LootRouter.CanKeep(g.specType) && (g.specType is not (SpecType.Skin or SpecType.Lootbox) || g.dropType != null)))
            return null;
        int gems = first.dropType == RaceBox && Race.Races.BoxPrice(LiveEventDef.GetActive()) is > 0 and var ownPrice ? ownPrice : Gems;
        (LootChest? price, LootChest? other) = (product?.ToLootChest() ?? (gems > 0 ? LootChest.ChestGems(gems) : null),
            otherPrice == null ? null : Now(game, otherPrice));
        // If the second price is in an event's currency, show it first, and gems as the second.
        if (other != null && (SpecTypeExt.IsFestivalResource(other.specType) || other.specType == SpecType.MergeCoinMagicSchool))
            (price, other) = (other, price);
        TolAssetSprite? sprite = icon == "" && goods[0] is { specType: SpecType.Lootbox } present
            ? LootboxTemplate.GetLootboxTemplateById(present.dropType)?.smallIconSprite
            : house != null ? null
            : new TolAssetSprite(icon != "" ? icon : SpecTypeExt.IconOf(goods[0].specType) ?? "items/parcel");
        float value = Discount.Of([.. product?.loots!.OfType<LootChest>() ?? [], .. Goods], price);
        TolSpecialOffer offer = TolSpecialOffer.Create_v1(offerId, value, limit == 0 ? -1 : limit, price, other, sprite, colour, goods);
        offer.name = name != "" ? new StringParamLoc(name) : product?.name ?? new StringParamLoc(goods[0].GetLootName() ?? "");
        if (TermTable.Find($"Shop/{Id}Des") != null)
            offer.desc = new StringParamLoc($"Shop/{Id}Des");
        offer.boughtCount = isPerDay ? game.storeManager.GetDailyPurchasecount(offerId) : SalesOfEvents.Count(game, Shelf, offerId);
        offer.offerStorePrefab = house?.storeOfferPrefab ?? ground;
        if (teaCount > 0)
            offer.buyWithAds = [new LootChest(goods[0]) { dropCount = new IdleNum(teaCount) }];
        offer.cdSec = pauseSec;
        offer.cdUntil = pauseSec > 0 ? game.storeManager.GetOfferStatus(offerId)?.expireAt ?? 0 : isPerDay && offer.IsLimitReached()
            ? game.GetNextDailyPurchaseResetAt()
            : 0;
        return offer;
    }

    /// <summary>
    /// In the table, the currency and the costume of festivals are placeholders. Replaces them by those of the running festival.
    /// </summary>
    private static LootChest Now(BaseGame game, LootChest chest) => Festival.Festivals.Running(game) is not { } festival ? chest
        : SpecTypeExt.IsFestivalResource(chest.specType) ? new LootChest(chest) { specType = festival.eventType.ToFestivalCurrency() }
        : chest is { specType: SpecType.Skin, dropType: null }
            ? new LootChest(LootChest.ChestSkin(festival.eventType + "SkinTemplate",
                festival.eventType.ToString()))
            { dropCount = IdleNum.one }
        : chest;

    /// <summary>
    /// Replaces placeholders for boxes: the furniture box has another style each day, and the box of clothes belongs to the current race.
    /// </summary>
    private static LootChest OfToday(LootChest chest)
    {
        HouseDecorTags[] styles = Enum.GetValues<HouseDecorTags>()[1..];
        return chest is { specType: SpecType.Lootbox, dropType: RaceBox }
            ? new LootChest(chest) { dropType = Race.Races.BoxOf(LiveEventDef.GetActive()) }
            : chest is not { specType: SpecType.Lootbox, dropType: "Furniture" } ? chest
            : new LootChest(chest)
            {
                dropType =
                LootboxTemplate.GetLootboxTemplateByHouseTag(
                    styles[Streak.DailyStreak.Today / Streak.DailyStreak.DaySec % styles.Length])!.templateId
            };
    }

    private static SpecType Kind(string text) => Enum.TryParse(text, out SpecType kind) ? kind : SpecType.None;

    /// <summary>Reads texts such as "Gems*60" or "MergeBoardItem:CrateMBItemTemplate".</summary>
    private static LootChest Parse(string text)
    {
        string[] amount = text.Split('*'), thing = amount[0].Split(':');
        return new LootChest(Kind(thing[0]),
            amount.Length > 1 ? new IdleNum(double.Parse(amount[1], CultureInfo.InvariantCulture)) : IdleNum.one,
            thing.Length > 1 ? thing[1] : null);
    }
}
