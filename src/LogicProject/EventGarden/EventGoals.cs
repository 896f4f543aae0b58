using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Events;

/// <summary>
/// What there is to win in an event's garden, by the levels of all its crops. It is paid as soon as it is reached, so that
/// nothing is lost when the event ends while nobody is there.
/// </summary>
internal static class EventGoals
{
    private const string Paid = "EventGoalsPaid", Shown = "EventGoalsShown";

    internal static readonly (int TotalLvl, LootChest Prize)[] All =
        [.. Balance.Table.Read("eventgoals").Select(static r => (r.Whole("totalLvl"), new LootChest(Enum.Parse<SpecType>(r["specType"]), r.Whole("dropCount"))))];

    /// <summary>How many have been reached and paid.</summary>
    internal static int Reached(LTEGardenSaveGame? garden) => garden?.persistVarsManager.GetVar(Paid, 0) ?? 0;

    internal static void Pay(LTEGardenGame game)
    {
        int total = GardenProgress.TotalCropLvl(game);
        for (int next = Reached(game.lteGardenSaveGame); next < All.Length && total >= All[next].TotalLvl; next++)
        {
            game.persistVarsManager.SetVar(Paid, next + 1);
            game.GrantLoot(All[next].Prize, AnalyticsSource.RaceClaim_Reward, "EventGarden");
            EventCards.BringForAll(game, next);
        }
    }

    /// <summary>What has been paid since somebody last asked.</summary>
    internal static (int TotalLvl, LootChest Prize)[] TakeNews(LTEGardenSaveGame garden)
    {
        int shown = garden.persistVarsManager.GetVar(Shown, 0), reached = Reached(garden);
        if (shown == reached)
            return [];
        garden.persistVarsManager.SetVar(Shown, reached);
        return All[shown..reached];
    }
}
