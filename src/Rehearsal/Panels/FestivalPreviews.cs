/*
 * Lists the previews of the festival, its last chance, a guest, the dress and the bubble game. All
 * of them begin the active festival through Start, in their Before step or in the opening action.
 * Open shows the festival view, for which StartWith grants tokens, and Furnish then spends them on
 * the room. A festival has to be active, since Start uses the result of GetActive without a check.
 */
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Events;
using Tolvane.Merrowdale.Festival;

namespace Tolvane.Merrowdale.View;

internal sealed class FestivalPreviews : FeaturePreviews
{
    internal override bool IsAtHome => true;

    internal override Preview[] All { get; } =
    [
        new("festival", static (_, view) => Open(view, isLastChance: false)) { Before = Furnish },
        new("festival last chance", static (_, view) => Open(view, isLastChance: true)) { Before = static game => StartWith(game, 750) },
        new("festival guest", static (game, view) =>
        {
            LookAtLounge(view);
            Start(game);
            // Moves the start of the bear's countdown back by 12000, as if it had been running
            // that much longer.
            game.festivalManager.bearCurrency.cdStartAt -= 12000;
            game.festivalManager.SetDataStoreValue("TokensLying", 5);
        }) { HasNoPanel = true },
        new("festival dress", static (game, view) =>
            StoreOfferPopupViewExt.Open(game, view, ShelvesOfLater(game).GetOfferById("FestDress")!)) { Before = static game => Start(game) },
        new("bubbles", static (game, view) => BubbleGame.Open(game, view)) { Before = static game => Start(game) },
    ];

    private static void Open(GardenGameView view, bool isLastChance) =>
        view.ViewEventFestivalEventViewOpen?.Invoke(EventDataPool.instance.GetViewEventFestivalEventViewOpenData(isLastChance));

    private static void Furnish(GardenGame game)
    {
        FestivalDef festival = StartWith(game, 1200);
        // Each piece is paid for, so the 1200 tokens have to be granted first. The range throws if
        // the room lists fewer than four pieces.
        foreach (StringIntPair piece in HouseTemplate.GetById(Festivals.RoomOf(festival))!.decorCount![..4])
            GameModes.instance!.houseGameAI!.ConsumeCostToUnlockAndPlaceHouseDecor(HouseType.Festival, piece.key, static (_, _) => { });
    }

    /// <summary>Starts the festival with all its visitors.</summary>
    private static FestivalDef Start(GardenGame game)
    {
        HaveFinished(game, Festivals.FromGarden);
        Festivals.Begin(GameModes.instance!.houseGame!, FestivalDef.GetActive()!);
        return FestivalDef.GetActive()!;
    }

    private static FestivalDef StartWith(GardenGame game, int tokens)
    {
        FestivalDef festival = Start(game);
        game.ModifyResourceCount(festival.eventType.ToFestivalCurrency(), new IdleNum(tokens), AnalyticsSource.Festival_BearClaim);
        return festival;
    }
}
