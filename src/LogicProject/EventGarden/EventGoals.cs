using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Events;

/// <summary>
/// The prizes in an event's garden, which is either a tower or the greenhouse. They depend on the sum of its crops' levels, and are paid as
/// soon as they are reached, so that none is lost if the event ends while the player is away.
/// </summary>
internal static class EventGoals
{
    private const string Paid = "EventGoalsPaid", Shown = "EventGoalsShown";

    private static readonly Dictionary<string, (int TotalLvl, LootChest Prize)[]> all = Balance.Table.Read("eventgoals")
        .GroupBy(static r => r["garden"])
        .ToDictionary(static g => g.Key,
            static g => g.Select(static r => (r.Int("totalLvl"), new LootChest(Enum.Parse<SpecType>(r["specType"]), r.Int("dropCount"))))
            .ToArray());

    internal static (int TotalLvl, LootChest Prize)[] In(LiveEventDef? race) => all[EventGarden.IsBroughtBy(race) ? "Tower" : "Greenhouse"];

    private static (int TotalLvl, LootChest Prize)[] In(LTEGardenSaveGame garden) => In(LiveEventDef.GetById(garden.eventId));

    /// <summary>The sum of the levels of all crops, on which the prizes depend.</summary>
    internal static int TotalLvl(BaseGame game) => game switch
    {
        LTEGardenGame tower => GardenProgress.TotalCropLvl(tower),
        CoreGame room => CropBeds.TotalLvl(room),
        _ => 0,
    };

    /// <summary>How many prizes were reached and paid.</summary>
    internal static int Reached(LTEGardenSaveGame? garden) => garden?.persistVarsManager.GetVar(Paid, 0) ?? 0;

    internal static void Pay(LTEGardenGame game)
    {
        int before = Reached(game.lteGardenSaveGame);
        Pay(game.lteGardenSaveGame!, GardenProgress.TotalCropLvl(game), game);
        for (int prize = before; prize < Reached(game.lteGardenSaveGame); prize++)
            EventCards.BringForAll(game, prize);
    }

    /// <summary>
    /// Pays all prizes that have been reached in this garden. <paramref name="taker"/> is the game that receives them: for the greenhouse,
    /// the main garden, because the greenhouse can't store all kinds of rewards.
    /// </summary>
    internal static void Pay(LTEGardenSaveGame garden, int totalLvl, GardenGame taker)
    {
        (int TotalLvl, LootChest Prize)[] goals = In(garden);
        for (int next = Reached(garden); next < goals.Length && totalLvl >= goals[next].TotalLvl; next++)
        {
            garden.persistVarsManager.SetVar(Paid, next + 1);
            taker.GrantLoot(goals[next].Prize, AnalyticsSource.RaceClaim_Reward, "EventGarden");
        }
    }

    /// <summary>All prizes that were paid in this garden.</summary>
    internal static (int TotalLvl, LootChest Prize)[] Won(LTEGardenSaveGame garden) => In(garden)[..Reached(garden)];

    /// <summary>The prizes that were paid since this method was last called, so that each is shown once.</summary>
    internal static (int TotalLvl, LootChest Prize)[] TakeNews(LTEGardenSaveGame garden)
    {
        int shown = garden.persistVarsManager.GetVar(Shown, 0), reached = Reached(garden);
        if (shown == reached)
            return [];
        garden.persistVarsManager.SetVar(Shown, reached);
        return In(garden)[shown..reached];
    }
}
