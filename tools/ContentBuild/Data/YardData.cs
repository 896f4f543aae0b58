using System.Text.Json.Nodes;

namespace Merrowdale.ContentBuild.Data;

/// <summary>The places of the yard and what can stand there, from their table. Each place is filled once and made grander once.</summary>
internal static class YardData
{
    /// <summary>The hearts and gems that each of the two steps brings.</summary>
    private static readonly (int Hearts, int Gems)[] rewards = [(3, 1), (5, 2)];

    internal static JsonArray Decor(Tables tables) => GardenData.Array(
        tables.Read("yard").SelectMany(row => Variants(row).Select((variant, i) => (row, variant, i))),
        static v => new JsonObject
        {
            ["templateId"] = DecorId(v.row, v.variant),
            ["sprite"] = v.i == 0 ? v.row["sprite"] : $"{v.row["sprite"]}@{v.variant}",
            ["spritePrefab"] = v.row["prefab"] == "" ? "yard/decor" : v.row["prefab"],
        });

    internal static JsonArray Slots(Tables tables) => GardenData.Array(tables.Read("yard"), row => new JsonObject
    {
        ["templateId"] = row["templateId"],
        ["placementId"] = "Placement" + NameOf(row),
        ["viewPrefab"] = "yard/slot",
        ["place"] = new JsonObject { ["X"] = row.Int("x") / 280.0, ["Y"] = -row.Int("y") / 280.0 },
        ["prices"] = new JsonArray(row.Int("price"), row.Int("nextPrice")),
        ["tiers"] = GardenData.Array(rewards, reward => GardenData.Array(Variants(row), variant => new JsonObject
        {
            ["rewards"] = new JsonArray(
                new JsonObject { ["specType"] = "Unlock_Decor", ["dropType"] = DecorId(row, variant), ["prop1"] = row["templateId"] },
                GardenData.Chest("Heart", reward.Hearts), GardenData.Chest("Gems", reward.Gems)),
        })),
    });

    private static string[] Variants(Row row) => row["variants"].Split(' ');

    private static string DecorId(Row row, string variant) => $"{NameOf(row)}{char.ToUpperInvariant(variant[0])}{variant[1..]}DecorTemplate";

    private static string NameOf(Row row) => row["templateId"].Replace("DecorSlotTemplate", "");
}
