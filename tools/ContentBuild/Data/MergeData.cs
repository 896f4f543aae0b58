using System.Globalization;
using System.Text.Json.Nodes;

namespace Merrowdale.ContentBuild.Data;

/// <summary>
/// Creates the items of the merge board from their table. An item with charges is a generator; an item without, but with something in
/// "brings", is a present.
/// </summary>
internal static class MergeData
{
    private const string Space = "Tolvane.Merrowdale.Template.", Ending = "MBItemTemplate";

    /// <summary>The series of items whose level the player can raise for gems.</summary>
    private const string Evolving = "Bell";

    /// <summary>
    /// Price in gems for raising the bell by one level. Each level adds 5 % to the coins of all orders: about 25 coins in one school event.
    /// </summary>
    private const int EvolveCost = 5;

    /// <summary>
    /// Number of items in a generator's set. Items are drawn from shuffled sets, not independently, so that bad luck can't last long.
    /// </summary>
    private const int ItemsInSet = 10;

    internal static JsonArray Items(Tables tables) => GardenData.Array(tables.Read("merge"), row =>
    {
        bool isGenerator = row["charges"] != "", isLoot = !isGenerator && row["brings"] != "", isEvolving = row["series"] == Evolving;
        var item = new JsonObject
        {
            ["$type"] = Space + (isGenerator ? "MBGenItemTemplate" : isLoot ? "MBLootItemTemplate" : isEvolving
                ? "MBEvolveItemTemplate"
                : "MBItemTemplate"),
            ["templateId"] = row["item"] + Ending,
            ["mbSeriesId"] = row["series"],
            ["name"] = GardenData.Term("Merge/" + row["item"].TrimEnd([.. "0123456789"])),
            ["orderValue"] = row.Int("value"),
            ["bubbleCost"] = 2 + row.Int("value") / 3,
            ["isCanDel"] = !isGenerator && !isEvolving,
            ["iconSprite"] = row["sprite"],
        };
        (string Name, int Count)[] brings = [.. row["brings"].Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Counted)];
        if (isLoot)
            item["drop"] = GardenData.Chest(brings[0].Name, brings[0].Count);
        if (isEvolving)
            item["evolveCost"] = new JsonArray(EvolveCost);
        if (isGenerator)
        {
            item["charges"] = row.Int("charges");
            // A generator without a cooldown disappears when its charges are used up, and costs no energy.
            bool isConsumed = row["cdSec"] == "";
            item["cdSec"] = row.Int("cdSec");
            item["isConsumed"] = isConsumed;
            item["isCostEnergy"] = !isConsumed;
            item["spawnItemsInSet"] = isConsumed ? row.Int("charges") : ItemsInSet;
            item["spawnFillerItemId"] = brings[0].Name + Ending;
            item["otherItemChances"] = GardenData.Array(brings.Skip(1), static other => new JsonObject
            {
                ["itemTemplateId"] = other.Name + Ending,
                ["dropChances"] = new JsonArray(new JsonObject { ["x"] = other.Count, ["y"] = 1 }),
            });
        }
        return item;
    });

    internal static JsonArray Series(Tables tables) => GardenData.Array(tables.Read("merge").GroupBy(static row => row["series"]),
        static series => new JsonObject
        {
            ["templateId"] = series.Key,
            ["mbItemIds"] = new JsonArray([.. series.Select(static row => (JsonNode)(row["item"] + Ending))]),
        });

    private static (string Name, int Count) Counted(string text) =>
        text.Split('*') is [var name, var count] ? (name, int.Parse(count, CultureInfo.InvariantCulture)) : (text, 0);
}
