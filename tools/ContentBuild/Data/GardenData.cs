/*
 * Turns the balance tables into JSON records for crops, chapters, gardens and heart levels.
 * Gardens sorts a garden's floors, selects the perks it can use and hands both on: CropFloor makes
 * one floor, Lounge the lounge, and both create their perks with Perk. Records made from table
 * rows go through Array, so that an error in a cell names its row. HouseData, MergeData and
 * StoreData build on the helpers here too. Nothing is kept between calls, so the records can be
 * made in any order.
 */
using System.Text.Json.Nodes;
using Tolvane;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.ContentBuild.Data;

/// <summary>Creates chapters, gardens, floors, crops and hearts from their tables.</summary>
internal static class GardenData
{
    private const string TemplateSpace = "Tolvane.Merrowdale.Template.";

    /// <summary>
    /// "TomatoCropTemplate" gives the term Crop/Tomato, the icon items/tomato and the sprites
    /// crops/tomato1 to crops/tomato3. A crop without a floorName uses its Crop/ term for the floor
    /// too, because TextData.AddNames makes a Floor/ term only where that column is filled.
    /// </summary>
    internal static JsonArray Crops(Tables tables) => Array(tables.Read("crops"), row =>
    {
        string crop = NameOf(row["templateId"]);
        return new JsonObject
        {
            ["templateId"] = row["templateId"],
            ["name"] = Term("Crop/" + crop),
            ["floorName"] = Term((row["floorName"] == "" ? "Crop/" : "Floor/") + crop),
            ["iconSprite"] = "items/" + crop.ToLowerInvariant(),
            ["tierSprites"] = new JsonArray([.. Enumerable.Range(1, 3).Select(i => (JsonNode)$"crops/{crop.ToLowerInvariant()}{i}")]),
        };
    });

    /// <summary>
    /// Each entry is both a value of the "field" column in the perks table and the name of a list
    /// in the floor's JSON. The order of floorPerks matters, because CropFloor numbers the added
    /// objects by it.
    /// </summary>
    private static readonly string[] floorPerks = ["perkDefsValue", "perkDefsHarvestSpd", "perkDefsStaff"],
        loungePerks = ["perkDefsMvSpd", "perkDefMaxCoins"];

    /// <summary>
    /// Id and name come from the chapter's first row in the table, which need not be the one with
    /// the lowest subChapter. "Rose Hill" gives RoseHillChapterTemplate and the term
    /// Chapter/RoseHill.
    /// </summary>
    internal static JsonArray Chapters(Tables tables) => Array(tables.Read("gardens").Where(static g => !IsOfEvent(g))
        .GroupBy(g => g.Int("mainChapter")), chapter => new JsonObject
        {
            ["templateId"] = chapter.First()["chapterName"].Replace(" ", "") + "ChapterTemplate",
            ["name"] = Term("Chapter/" + chapter.First()["chapterName"].Replace(" ", "")),
            ["gardenTemplateIds"] = new JsonArray([.. chapter.OrderBy(g => g.Int("subChapter")).Select(g => (JsonNode)g["templateId"])]),
        });

    internal static JsonArray Gardens(Tables tables)
    {
        List<Row> floors = tables.Read("floors"), perks = tables.Read("perks"), stars = tables.Read("stars");
        // CropFloor and Lounge pick perks by list name, so a perk with another field would be
        // dropped without a message. It stops the build here instead.
        if (perks.Find(static p => !floorPerks.Contains(p["field"]) && !loungePerks.Contains(p["field"])) is { } stray)
            throw stray.Fault($"no floor has {stray["field"]}");
        return Array(tables.Read("gardens"), garden =>
        {
            // Lounge finds a floor by its position in this array, so the order by floorIndex must
            // stay.
            Row[] own = [.. floors.Where(f => f["gardenTemplateId"] == garden["templateId"]).OrderBy(f => f.Int("floorIndex"))];
            if (own.Length == 0)
                throw garden.Fault("no floors are listed");
            // With 5 floors, a perk whose costFloorIndex is 6 is left out. For a lounge perk,
            // Lounge would otherwise read past the end of the floors.
            Row[] available = [.. perks.Where(p => p.Int("minCap") <= garden.Int("gardenMaxLvlType")
                && p.Int("costFloorIndex") <= own.Length)];
            // Only the gardens of events have cards.
            Row[] cards = [.. tables.Read("eventcards").Where(c => c["gardenTemplateId"] == garden["templateId"])];
            var template = new JsonObject
            {
                ["$type"] = TemplateSpace + (cards.Length > 0 ? "LTEGardenTemplate" : "GardenTemplate"),
                ["templateId"] = garden["templateId"],
                ["name"] = Term("Garden/" + garden["templateId"].Replace("GardenTemplate", "")),
                ["gardenMaxLvlType"] = garden.Int("gardenMaxLvlType"),
                ["prestigeAllFloorLvl"] = garden.Int("prestigeAllFloorLvl"),
                ["roomPrefab"] = garden["house"],
                ["planterPrefabs"] = new JsonArray(garden["planter"]),
                ["loungeFloorDef"] = Lounge(garden, own, available),
                ["cropFloorDefs"] = Array(own, floor => CropFloor(garden, floor, available, stars)),
            };
            // A card with an empty shipBonus belongs to a floor; otherwise shipBonus must be the
            // exact name of a SpecType. Enum.Parse throws an ArgumentException for an unknown
            // name, which Array turns into an error about the card's row.
            if (cards.Length > 0)
                template["cardDefs"] = Array(cards,
                    static card => JsonNode.Parse(SerializerUtil.Serialize(card["shipBonus"] == ""
                        ? LTECardDef.CreateFloorCardDef(card["staffTemplateId"], card.Int("floorIndex"))
                        : LTECardDef.CreateShipCardDef(card["staffTemplateId"], Enum.Parse<SpecType>(card["shipBonus"]),
                            card.Number("perLvl"))))!);
            return template;
        });
    }

    /// <summary>Whether a garden belongs to an event. Such gardens have no chapter.</summary>
    internal static bool IsOfEvent(Row garden) => garden["chapterName"] == "";

    /// <summary>
    /// The whole table becomes one record. The list has no level numbers, so only the order of the
    /// rows tells the levels apart.
    /// </summary>
    internal static JsonObject Hearts(Tables tables)
    {
        List<Row> rows = tables.Read("hearts");
        return new JsonObject
        {
            ["templateId"] = "HeartLvlTemplate",
            ["heartsToNextLvl"] = new JsonArray([.. rows.Select(r => (JsonNode)r.Int("heartsToNextLvl"))]),
        };
    }

    private static JsonObject CropFloor(Row garden, Row floor, Row[] perks, List<Row> stars)
    {
        string id = floor["defId"];
        // The index of a star rule counts only the rows that pass the filter: with cropLvl 25, 50
        // and 100, level 50 gets index 1 and level 100 gets index 2.
        var def = new JsonObject
        {
            ["defId"] = id,
            ["floorPrefab"] = "garden/floor",
            ["ladderPrefab"] = garden["ladder"],
            ["costCoeff"] = floor.Amount("costCoeff"),
            ["costPowBase"] = floor.Number("costPowBase"),
            ["unlockFactor"] = floor.Number("unlockFactor"),
            ["valueCoeff"] = floor.Amount("valueCoeff"),
            ["valuePowBase"] = floor.Number("valuePowBase"),
            ["valuePowBaseAlt"] = floor.Number("valuePowBaseAlt"),
            ["baseHarvestSec"] = floor.Number("baseHarvestSec"),
            ["wall"] = floor["wall"],
            ["valance"] = floor["valance"],
            ["itemBoxDef"] = ItemBox("ItemBox-" + id, "PlacementTip", "Single", 6),
            // The first two rules are for the plants' later looks. The game takes the first one whose level is reached, so the higher level
            // comes first.
            ["lvlPropIdRules"] = new JsonArray(
            [
                LookRule(25, 2), LookRule(10, 1),
                .. stars.Where(s => s.Int("cropLvl") >= 50)
                    .Select((s, i) => (JsonNode)new JsonObject { ["lvlNum"] = s.Int("cropLvl"), ["index"] = i + 1 }),
            ]),
        };
        // The number follows the list's place in floorPerks, so perkDefsStaff gives index 3 even
        // if the lists before it are empty.
        foreach ((int index, string list) in floorPerks.Index())
        {
            var made = Array(perks.Where(p => p["field"] == list), perk => Perk(perk, id, floor.Amount("costCoeff")));
            def[list] = made;
            // The first perk in each of the floor's perk lists adds an object to the floor.
            if (made.Count > 0)
                made[0]!["propId"] = new JsonObject { ["type"] = "New", ["index"] = index + 1 };
        }
        return def;

        static JsonNode LookRule(int level, int tier) =>
            new JsonObject { ["$type"] = TemplateSpace + "CropEvoLvlPropId", ["lvlNum"] = level, ["index"] = tier };
    }

    private static JsonObject Lounge(Row garden, Row[] floors, Row[] perks)
    {
        var def = new JsonObject
        {
            ["defId"] = "LoungeFloorDef",
            ["floorPrefab"] = garden["lounge"],
            ["itemBoxDef"] = ItemBox("MamaBearItemBox", "PlacementMamaBearItemBox", "Multi", garden.Int("tillStartCapacity"))
        };
        // The lounge has no costCoeff of its own, so each perk takes that of the floor it names.
        // costFloorIndex counts from 1, the array from 0.
        foreach (string list in loungePerks)
            def[list] = Array(perks.Where(p => p["field"] == list),
                perk => Perk(perk, "Lounge", floors[perk.Int("costFloorIndex") - 1].Amount("costCoeff")));
        return def;
    }

    private static JsonObject Perk(Row perk, string floorId, string costCoeff)
    {
        JsonObject effect = Chest(perk["specType"], perk.Number("dropCount"));
        if (perk["dropLvl"] != "")
            effect["dropLvl"] = perk.Int("dropLvl");
        // Lounge passes the literal "Lounge" as the id, so the two must stay the same. It still
        // fills {defId} in the perk's id, but the effect then names no floor.
        if (floorId != "Lounge")
            effect["dropType"] = floorId;
        return new JsonObject
        {
            ["perkId"] = perk["perkId"].Replace("{defId}", floorId),
            ["perk"] = effect,
            ["cost"] = new JsonObject { ["specType"] = "Gold", ["dropCount"] = Amounts.Multiply(costCoeff, perk.Number("costMul")) },
            ["term"] = perk["term"],
        };
    }

    private static JsonObject ItemBox(string id, string placement, string mode, int capacity) =>
        new() { ["itemBoxId"] = id, ["placementId"] = placement, ["mode"] = mode, ["specType"] = "Gold", ["startCapacity"] = capacity };

    /// <summary>
    /// Makes a new object on each call, as Term does, because a JsonNode can have only one parent.
    /// </summary>
    internal static JsonObject Chest(string specType, double count) => new() { ["specType"] = specType, ["dropCount"] = count };

    internal static JsonObject Term(string term) => new() { ["term"] = term };

    /// <summary>Creates a record from each item. If the item is a row that can't be read, the error names its file and line.</summary>
    internal static JsonArray Array<T>(IEnumerable<T> items, Func<T, JsonNode> make) => new([.. items.Select(item =>
    {
        // Items that aren't rows, such as the strings in HouseData.Counts, let the exception
        // through to the Array call around them, which names its own row.
        try { return make(item); }
        catch (Exception e) when (item is Row row && e is FormatException or ArgumentException or IndexOutOfRangeException)
        {
            throw row.Fault(e.Message);
        }
    })]);

    /// <summary>
    /// TextData.AddNames shortens crop ids in the same way. If the two differ, the terms made here
    /// have no text.
    /// </summary>
    private static string NameOf(string templateId) => templateId.Replace("CropTemplate", "");
}
