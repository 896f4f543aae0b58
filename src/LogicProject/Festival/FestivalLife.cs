using Tolvane.Merrowdale.Endings;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.Festival;

/// <summary>
/// One festival follows the other. What is left of the money may still buy a piece for the room before the next one begins.
/// </summary>
internal sealed class FestivalLife() : LifeCycle<HouseGame>(AnalyticsSource.Festival_MinigameReward)
{
    internal static readonly FestivalLife Instance = new();

    protected override string? Current(HouseGame game) => game.festivalManager.eventId;

    protected override string? Next(HouseGame game) => Festivals.IsKnown(game) ? FestivalDef.GetActive()?.id : null;

    protected override void Begin(HouseGame game, string id) => Festivals.Begin(game, FestivalDef.GetById(id)!);

    protected override IEnumerable<LootChest> TakeOwed(HouseGame game) => Owed.ByFestival(game);

    protected override IEnumerable<LootChest> TakePurse(HouseGame game) => Owed.PurseOfFestival(game);

    protected override bool HasLastChance(HouseGame game) => HasScreen && Festivals.CanBuySomething(game);

    protected override UIOverlay? OfferLastChance(HouseGame game, BaseGameView view) =>
        UIFestivalEventViewExt.Open(game, (HouseGameView)view, isLastChance: true);
}
