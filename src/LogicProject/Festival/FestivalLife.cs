using Tolvane.Merrowdale.Endings;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.Festival;

/// <summary>
/// Starts and ends festivals. Before a new one starts, the player has a last chance to furnish the previous festival's room with the tokens
/// that are left.
/// </summary>
internal sealed class FestivalLife() : LifeCycle<HouseGame>(AnalyticsSource.Festival_MinigameReward)
{
    internal static readonly FestivalLife Instance = new();

    protected override string? Current(HouseGame game) => game.festivalManager.eventId;

    protected override string? Next(HouseGame game) => Festivals.IsKnown(game) ? FestivalDef.GetActive()?.id : null;

    protected override void Begin(HouseGame game, string id) => Festivals.Begin(game, FestivalDef.GetById(id)!);

    protected override IEnumerable<LootChest> TakeOwed(HouseGame game) => UnclaimedRewards.ByFestival(game);

    protected override IEnumerable<LootChest> TakePurse(HouseGame game) => UnclaimedRewards.PurseOfFestival(game);

    protected override bool HasLastChance(HouseGame game) => HasScreen && Festivals.CanBuySomething(game);

    protected override UIOverlay? OfferLastChance(HouseGame game, BaseGameView view) =>
        UIFestivalEventViewExt.Open(game, (HouseGameView)view, isLastChance: true);
}
