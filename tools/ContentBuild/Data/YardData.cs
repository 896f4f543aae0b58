/*
 * Reads the yard table twice: Decor makes a template for each variant of a place, and Slots makes
 * the place itself with its prices and tiers. The two lists are linked only by ids, which both
 * sides get from DecorId and Variants, so a change to either method keeps them matched. Look
 * builds one choice within a tier, including the reward that unlocks the decor.
 */
using System.Text.Json.Nodes;

namespace Merrowdale.ContentBuild.Data;

/// <summary>
/// Creates the places of the yard, and what can stand there, from their table. Each place is built once and improved once.
/// </summary>
internal static class YardData
{
    /// <summary>
    /// The looks to choose from when a place is built and when it is improved: one is free, the other takes a tea break and gives more
    /// hearts and gems.
    /// </summary>
    private static readonly (int Hearts, int Gems, bool IsForTea)[][] steps =
    [
        [(3, 1, false), (5, 5, true)], [(5, 1, false), (7, 5, true)]
    ];

    /// <summary>
    /// Decor defines this template and each slot starts with it, so both must use the same id.
    /// </summary>
    private const string Cleared = "ClearedDecorTemplate";

    /// <summary>
    /// The first variant uses the plain sprite name and the later ones add "@" and the variant, so
    /// reordering the column changes which picture is the plain one.
    /// </summary>
    internal static JsonArray Decor(Tables tables) =>
    [
        new JsonObject { ["templateId"] = Cleared, ["sprite"] = "yard/place", ["spritePrefab"] = "yard/decor" },
        .. tables.Read("yard").SelectMany(row => Variants(row).Select((variant, i) => new JsonObject
        {
            ["templateId"] = DecorId(row, variant),
            ["sprite"] = i == 0 ? row["sprite"] : $"{row["sprite"]}@{variant}",
            ["spritePrefab"] = row["prefab"] == "" ? "yard/decor" : row["prefab"],
        })),
    ];

    /// <summary>
    /// Variants are dealt out in order, two per step: 0 and 1 for building, 2 and 3 for improving,
    /// the free look before the tea one. A row therefore needs at least four, and the index only
    /// works while all steps have equally many looks.
    /// </summary>
    internal static JsonArray Slots(Tables tables) => GardenData.Array(tables.Read("yard"), row => new JsonObject
    {
        ["templateId"] = row["templateId"],
        ["placementId"] = "Placement" + NameOf(row),
        ["viewPrefab"] = "yard/slot",
        ["lockedSpritePrefab"] = "yard/wild",
        ["initialDecorId"] = Cleared,
        ["prices"] = new JsonArray(row.Int("price"), row.Int("nextPrice")),
        ["tiers"] = GardenData.Array(steps.Select((looks, step) => (looks, step)), s => GardenData.Array(
            s.looks.Select((look, i) => (look, Variant: Variants(row)[s.step * s.looks.Length + i])), v => Look(row, v.Variant, v.look))),
    });

    private static JsonObject Look(Row row, string variant, (int Hearts, int Gems, bool IsForTea) look)
    {
        var choice = new JsonObject
        {
            ["rewards"] = new JsonArray(
                new JsonObject { ["specType"] = "Unlock_Decor", ["dropType"] = DecorId(row, variant), ["prop1"] = row["templateId"] },
                GardenData.Chest("Heart", look.Hearts), GardenData.Chest("Gems", look.Gems)),
        };
        // A free look has no costOptions property at all, rather than an empty list.
        if (look.IsForTea)
            choice["costOptions"] =
                new JsonArray(new JsonObject { ["specType"] = "WatchAd", ["dropCount"] = 1, ["dropType"] = "YardDecor" });
        return choice;
    }

    private static string[] Variants(Row row)
    {
        string[] variants = row["variants"].Split(' ');
        // Two equal variants would give two decor templates with the same id, so the build stops
        // here and names that id.
        if (variants.GroupBy(static v => v).FirstOrDefault(static g => g.Count() > 1) is { Key: var twice })
            throw new ContentException("[DecorSlotTemplate].Constructor decorId not unique: " + DecorId(row, twice));
        return variants;
    }

    /// <summary>
    /// "PondDecorSlotTemplate" with "stone" gives "PondStoneDecorTemplate". The variant needs at
    /// least one character, so a double space in the column fails here.
    /// </summary>
    private static string DecorId(Row row, string variant) =>
        $"{NameOf(row)}{char.ToUpperInvariant(variant[0])}{variant[1..]}DecorTemplate";

    private static string NameOf(Row row) => row["templateId"].Replace("DecorSlotTemplate", "");
}
