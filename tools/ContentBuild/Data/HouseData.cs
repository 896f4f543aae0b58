/*
 * Turns the decor and houses tables into JSON records and sorts the furniture into groups for the
 * shop. Decor and Houses make one record per row through GardenData.Array, which adds the row to
 * errors, while Catalogue makes a single record from the whole decor table. Furniture ids end in
 * HDecorTemplate: the decor table writes them in full, the houses table leaves the ending out and
 * Counts adds it again.
 */
using System.Text.Json.Nodes;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.ContentBuild.Data;

/// <summary>Creates houses and their furniture from their tables. The type of a piece follows from its id.</summary>
internal static class HouseData
{
    /// <summary>
    /// Used for two things: the fewest pieces that make a group by kind, and the dailyStoreMax of
    /// festival groups. Changing it changes both.
    /// </summary>
    private const int SmallestSet = 3;
    private const string Festival = "Fest", Ending = "HDecorTemplate", Space = "Tolvane.Merrowdale.Template.";

    /// <summary>
    /// An empty picture falls back to the sprite and an empty prefab to houses/decor. Whatever text
    /// stands in "animated" counts as yes, even "0".
    /// </summary>
    internal static JsonArray Decor(Tables tables) => GardenData.Array(tables.Read("decor"), row => new JsonObject
    {
        ["templateId"] = row["templateId"],
        ["cost"] = Price(row),
        ["unlockHeart"] = row.Int("hearts"),
        ["decorType"] = TypeOf(row).ToString(),
        ["decorSubType"] = row["subType"],
        ["decorTag"] = row["tags"],
        ["isAnimated"] = row["animated"] != "",
        ["decorSprite"] = row["sprite"],
        ["thumbnailSprite"] = row["picture"] == "" ? row["sprite"] : row["picture"],
        ["spritePrefab"] = row["prefab"] == "" ? "houses/decor" : row["prefab"],
    });

    internal static JsonArray Houses(Tables tables) => GardenData.Array(tables.Read("houses"), row =>
    {
        var house = new JsonObject
        {
            ["$type"] = Space + row["class"],
            ["templateId"] = row["templateId"],
            ["approxGardenLvl"] = row.Int("fromChapter"),
            ["unitIds"] = row["unit"] == "" ? [] : new JsonArray(row["unit"]),
            ["viewPrefab"] = row["view"],
        };
        // Optional columns are left out of the record when empty. Counts needs this check, since
        // splitting an empty text still gives one item, which would become a piece with the bare
        // ending as its id.
        if (row["wish"] != "")
            house["reqDes"] = GardenData.Term(row["wish"]);
        if (row["decor"] != "")
            house["decorCount"] = Counts(row["decor"]);
        if (row["defaults"] != "")
            house["defaultDecorCount"] = Counts(row["defaults"]);
        if (row["offer"] != "")
            house["storeOfferPrefab"] = row["offer"];
        return house;
    });

    /// <summary>
    /// Groups the furniture for the shop, which offers pieces of a group together: by style, by kind and by past festival.
    /// </summary>
    internal static JsonObject Catalogue(Tables tables)
    {
        Row[] pieces = [.. tables.Read("decor")];
        // Pieces with a currency that is neither listed here nor begins with "Fest" get into no
        // group.
        Row[] allYear = [.. pieces.Where(static row => row["currency"] is nameof(SpecType.Honey) or nameof(SpecType.Gems)
            or nameof(SpecType.WatchAd))];
        // An all-year piece is in the group of its tags and, if at least three pieces share its
        // subType, in a second group as well. Tags are compared as a whole text, not one by one.
        // For festivals, the currency gives the id: "FestSpring" becomes "SeasonalSpring".
        return new JsonObject
        {
            ["$type"] = Space + nameof(CatalogBaseHouseTemplate),
            ["templateId"] = "CatalogHouseTemplate",
            ["groups"] = new JsonArray(
            [
                .. allYear.GroupBy(static row => row["tags"]).Select(static set => Group(set.Key, CatalogGroupType.General, -1, set)),
                .. allYear.GroupBy(static row => row["subType"]).Where(static set => set.Count() >= SmallestSet)
                    .Select(static set => Group(set.Key, CatalogGroupType.Specific, -1, set)),
                .. pieces.Where(static row => row["currency"].StartsWith(Festival, StringComparison.Ordinal))
                    .GroupBy(static row => row["currency"])
                    .Select(static set => Group("Seasonal" + set.Key[Festival.Length..], CatalogGroupType.Festival, SmallestSet, set)),
            ]),
        };
    }

    private static JsonObject Group(string id, CatalogGroupType type, int dailyMax, IEnumerable<Row> pieces) => new()
    {
        ["id"] = id,
        ["type"] = type.ToString(),
        ["dailyStoreMax"] = dailyMax,
        ["decorIds"] = new JsonArray([.. pieces.Select(static row => row["templateId"])]),
    };

    /// <summary>Reads pieces and how many there are of each, as in "TeapotAcc ChairTealFItem*2".</summary>
    private static JsonArray Counts(string text) => GardenData.Array(text.Split(' '), item =>
    {
        // "ChairTealFItem*2" gives the key ChairTealFItemHDecorTemplate with 2; without a star the
        // count is 1. If the number can't be read, the error names the row of the house.
        string[] parts = item.Split('*');
        return new JsonObject
        {
            ["key"] = parts[0] + Ending,
            ["value"] = parts.Length > 1 ? int.Parse(parts[1], System.Globalization.CultureInfo.InvariantCulture) : 1
        };
    });

    /// <summary>Returns the price of a piece. A price in tea breaks also says what the tea break is for.</summary>
    private static JsonObject Price(Row row)
    {
        // A price has the same shape as loot: the currency is the specType and the amount the
        // dropCount.
        JsonObject price = GardenData.Chest(row["currency"], row.Number("price"));
        if (row["currency"] == nameof(SpecType.WatchAd))
            price["dropType"] = "HouseDecor";
        return price;
    }

    private static HouseDecorType TypeOf(Row row)
    {
        string id = row["templateId"];
        // For "ChairTealFItemHDecorTemplate" the type with the short name FItem matches. If no
        // type does, FirstOrDefault returns the enum's zero value, and the error below depends on
        // that being None.
        HouseDecorType type = Enum.GetValues<HouseDecorType>()
            .FirstOrDefault(t => t != HouseDecorType.None && id.EndsWith(HouseUtil.ToShortString(t) + Ending, StringComparison.Ordinal));
        return type != HouseDecorType.None
            ? type
            : throw row.Fault($"\"{id}\" does not end like a decor: Floor, Wall, FItem, WItem or Acc, then {Ending}");
    }
}
