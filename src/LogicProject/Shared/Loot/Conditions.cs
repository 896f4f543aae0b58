using System.Globalization;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Model;

/// <summary>
/// Conditions that are used in place of a price, such as a number of completed quests. They are only checked, nothing is deducted.
/// </summary>
internal static class Conditions
{
    /// <summary>For each kind of condition, returns the player's current value and the required one.</summary>
    private static readonly Dictionary<SpecType, Func<BaseGame, LootChest, (double Now, double Wanted)>> all = new()
    {
        [SpecType.AllFloorLvl] = static (game, chest) => (InGarden(game, GardenProgress.LowestFloorLvl), Level(chest)),
        [SpecType.TotalCropLevel] = static (game, chest) => (InGarden(game, GardenProgress.TotalCropLvl), Level(chest)),
        [SpecType.QuestCompleted] = static (game, chest) => (GardenProgress.QuestsDone(game), Level(chest)),
        [SpecType.HouseDecorTagRequired] = static (game, chest) => (PiecesOfStyle(game, chest.dropType), (double)chest.dropCount),
        [SpecType.ChapCompletionRate] = static (game, chest) =>
            (Garden(Stat(game, PlayerStat.GardenMainChapter), Stat(game, PlayerStat.GardenSubChapter)),
                Garden(Number(chest.prop1), Number(chest.prop2))),
    };

    internal static bool Has(SpecType kind) => all.ContainsKey(kind);

    internal static bool IsMet(BaseGame game, LootChest chest) => all[chest.specType](game, chest) is var (now, wanted) && now >= wanted;

    internal static double Reached(BaseGame game, LootChest chest) => all[chest.specType](game, chest).Now;

    private static double Level(LootChest chest) => chest.dropLvl >= 0 ? chest.dropLvl : (double)chest.dropCount;

    private static int InGarden(BaseGame game, Func<GardenGame, int> count) =>
        (game as GardenGame ?? GameModes.instance?.gardenGame) is { } garden ? count(garden) : 0;

    private static double PiecesOfStyle(BaseGame game, string? style) => Enum.TryParse(style, out HouseDecorTags tag)
        ? LoadedData.Get<HouseDecorTemplateModel>().All.Where(d => (d.decorTag & tag) != 0)
        .Sum(d => game.houseManager.GetHouseDecorOwnedCount(d.templateId))
        : 0;

    /// <summary>Combines chapter and garden into one number that can be compared.</summary>
    private static double Garden(int chapter, int garden) => chapter * 1000.0 + garden;

    private static int Stat(BaseGame game, PlayerStat stat) => game.playerStatsManager.GetPlayerStat(stat, 0);

    private static int Number(string? text) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : 0;
}
