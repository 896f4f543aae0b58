using Tolvane.Merrowdale.Endings;

namespace Tolvane.Merrowdale.Race;

/// <summary>Starts and ends races. The next one starts only when the backend has counted the last points of the one before.</summary>
internal sealed class RaceLife() : LifeCycle<GardenGame>(AnalyticsSource.RaceClaim_Reward)
{
    internal static readonly RaceLife Instance = new();

    protected override string? Current(GardenGame game) => game.liveEventManager.eventId;

    protected override string? Next(GardenGame game) => Races.IsKnown(game) ? LiveEventDef.GetActive()?.id : null;

    protected override void Begin(GardenGame game, string id) => game.liveEventManager.ResetToNewEvent(id);

    protected override IEnumerable<LootChest> TakeOwed(GardenGame game) => UnclaimedRewards.ByRace(game);

    /// <summary>
    /// Whether to wait for the race's result. False if the race hasn't started yet: the player joined it while the game's clock was
    /// ahead.
    /// </summary>
    protected override bool HasLastChance(GardenGame game) =>
        !RaceResult.IsIn(game) && LiveEventDef.GetById(game.liveEventManager.eventId)?.startAt <= ServerTime.Unix;
}
