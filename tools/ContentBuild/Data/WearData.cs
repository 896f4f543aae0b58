/*
 * Builds the JSON templates of gear and outfits from two tables. Gear and Outfits both start from
 * Wearable, which fills in what the two kinds share, and then add their own columns. Wearable
 * passes each entry of secondaryEfx to Effect, which decides from the effect's kind which property
 * its target goes to. Optional columns that are empty leave their property out.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Merrowdale.ContentBuild.Data;

/// <summary>Creates gear and clothes for bears from their tables.</summary>
internal static class WearData
{
    internal static JsonArray Gear(Tables tables) => GardenData.Array(tables.Read("gear"), row =>
    {
        JsonObject gear = Wearable(row, "Gear/");
        gear["tags"] = row["tags"].Replace('|', ',');
        // Splitting an empty text gives one empty string, so without this test an item with no
        // recipe would get a recipe of one nameless part.
        if (row["recipe"] != "")
            gear["recipe"] = new JsonArray([.. row["recipe"].Split('|').Select(id => (JsonNode)id)]);
        return gear;
    });

    internal static JsonArray Outfits(Tables tables) => GardenData.Array(tables.Read("outfits"), row =>
    {
        JsonObject outfit = Wearable(row, "Outfit/");
        outfit["unlockMainChap"] = row.Int("unlockMainChap");
        if (row["featuredBox"] != "")
            outfit["featuredLootboxId"] = row["featuredBox"];
        return outfit;
    });

    /// <summary>The text term (key) of an item's name: the category and the id without its ending.</summary>
    internal static string TermOf(Row row, string category) =>
        category + row["templateId"].Replace("GearTemplate", "").Replace("OutfitTemplate", "");

    /// <summary>
    /// Category is the prefix of the text term, slash included: "Outfit/" and
    /// "StrawHatOutfitTemplate" give "Outfit/StrawHat".
    /// </summary>
    private static JsonObject Wearable(Row row, string category)
    {
        var worn = new JsonObject
        {
            ["templateId"] = row["templateId"],
            ["name"] = GardenData.Term(TermOf(row, category)),
            ["slot"] = row["slot"],
            ["rarity"] = row["rarity"],
            ["iconSprite"] = row["icon"],
        };
        if (row["slot"] == "Head")
            worn["isRemoveHair"] = true;
        if (row["secondaryEfx"] != "")
            worn["secondaryEfx"] = new JsonArray([.. row["secondaryEfx"].Split('|').Select(Effect)]);
        // The three material columns count only together with a part; without one they are
        // ignored.
        if (row["part"] != "")
        {
            worn["part"] = row["part"];
            worn["materials"] = new JsonObject { ["cloth"] = row["cloth"], ["cloth2"] = row["cloth2"], ["trim"] = row["trim"] };
        }
        return worn;
    }

    /// <summary>Reads an effect, written KIND:OF:AMOUNT. OF is a crop, a gardener, a kind of gardener or a chapter, or empty.</summary>
    private static JsonNode Effect(string text)
    {
        // Both colons are needed even when OF is empty: "KIND::0.1" splits into "KIND", "" and
        // "0.1", while "KIND:0.1" would fail at the third index.
        string[] effect = text.Split(':');
        JsonObject chest = GardenData.Chest(effect[0], double.Parse(effect[2], CultureInfo.InvariantCulture));
        // The chapter test comes first, so a kind ending in "ByChap" must have a whole number as
        // OF: "XByChap:3:0.2" sets dropLvl to 3. Other kinds may leave OF empty and then get no
        // target.
        if (effect[0].EndsWith("ByChap", StringComparison.Ordinal))
            chest["dropLvl"] = int.Parse(effect[1], CultureInfo.InvariantCulture);
        else if (effect[1] != "")
            chest[effect[0].StartsWith("WorkerType", StringComparison.Ordinal) ? "prop1" : "dropType"] = effect[1];
        return chest;
    }
}
