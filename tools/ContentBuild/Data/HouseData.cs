using System.Text.Json.Nodes;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.ContentBuild.Data;

/// <summary>Houses and what furnishes them, from their tables. A decor's type follows from its id.</summary>
internal static class HouseData
{
    private const string Ending = "HDecorTemplate", Space = "Tolvane.Merrowdale.Template.";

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
        if (row["wish"] != "")
            house["reqDes"] = GardenData.Term(row["wish"]);
        if (row["decor"] != "")
            house["decorCount"] = Counts(row["decor"]);
        if (row["defaults"] != "")
            house["defaultDecorCount"] = Counts(row["defaults"]);
        return house;
    });

    /// <summary>"TeapotAcc ChairTealFItem*2"</summary>
    private static JsonArray Counts(string text) => GardenData.Array(text.Split(' '), item =>
    {
        string[] parts = item.Split('*');
        return new JsonObject { ["key"] = parts[0] + Ending, ["value"] = parts.Length > 1 ? int.Parse(parts[1], System.Globalization.CultureInfo.InvariantCulture) : 1 };
    });

    /// <summary>Cups of tea are counted for furniture alone.</summary>
    private static JsonObject Price(Row row)
    {
        JsonObject price = GardenData.Chest(row["currency"], row.Number("price"));
        if (row["currency"] == nameof(SpecType.WatchAd))
            price["dropType"] = "HouseDecor";
        return price;
    }

    private static HouseDecorType TypeOf(Row row)
    {
        string id = row["templateId"];
        HouseDecorType type = Enum.GetValues<HouseDecorType>().FirstOrDefault(t => t != HouseDecorType.None && id.EndsWith(HouseUtil.ToShortString(t) + Ending, StringComparison.Ordinal));
        return type != HouseDecorType.None ? type : throw row.Fault($"\"{id}\" does not end like a decor: Floor, Wall, FItem, WItem or Acc, then {Ending}");
    }
}
