using Tolvane.Merrowdale.Events;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.Festival;

/// <summary>
/// The baker, who visits the garden during a festival, waits for a tap and offers a minigame: the one with cookies and the one with bubbles
/// alternate. The player gets a new minigame every four hours, and can have up to four unplayed ones.
/// </summary>
internal static class FestivalGuest
{
    internal const int Most = 4;
    internal const string Baker = "BakerFestUnitTemplate";

    private const string LastGame = "LastGame", Bubbles = "Bubbles", Cookies = "Cookies";
    private const long EverySec = 4 * 3600;
    private const float StaySec = 120;
    private const int BetweenSec = 240;

    private static readonly PerGame<float> sinceSecond = new(0);

    internal static bool IsReady(BaseGame game) => game.festivalManager.specialGuest.charges > 0 || CookieGame.IsWaiting(game);

    internal static bool IsBubblesNext(BaseGame game) =>
        !CookieGame.IsWaiting(game) && game.festivalManager.GetDataStoreValue(LastGame, Bubbles) == Cookies;

    internal static TimeSpan UntilNext(BaseGame game) =>
        TimeSpan.FromSeconds(Math.Max(0, game.festivalManager.specialGuest.chargeCDStartAt + EverySec - ServerTime.Unix));

    /// <summary>Adds a minigame for every four hours that have passed, including the time while the player was away.</summary>
    internal static void Refill(BaseGame game)
    {
        FestSpecialGuestManager guest = game.festivalManager.specialGuest;
        int back = (int)Math.Clamp((ServerTime.Unix - guest.chargeCDStartAt) / EverySec, 0, Most - Math.Min(guest.charges, Most));
        guest.charges += back;
        guest.chargeCDStartAt += back * EverySec;
    }

    internal static bool Use(BaseGame game)
    {
        FestSpecialGuestManager guest = game.festivalManager.specialGuest;
        if (guest.charges <= 0)
            return false;
        if (guest.charges-- == Most)
            guest.chargeCDStartAt = ServerTime.Unix;
        return true;
    }

    /// <summary>Lets the baker come in, wait for a tap, and leave after a minigame or after two minutes without a tap.</summary>
    internal static void Visit(GardenLogicContext context, float deltaTime)
    {
        GardenGame game = context.Game;
        FestSpecialGuestManager guest = game.festivalManager.specialGuest;
        Unit? unit = game.GetUnit(game.GetUnitIdByTemplateId(Baker));
        if (unit == null)
        {
            ref float since = ref sinceSecond[game];
            since += deltaTime;
            if (since >= 1 && guest.countSinceLastSummon < int.MaxValue)
                guest.countSinceLastSummon++;
            since %= 1;
            if (guest.countSinceLastSummon < BetweenSec || Festivals.Running(game) == null || !IsReady(game)
                || !Arrivals.HasRoom(context))
                return;
            unit = Arrivals.Bring(context, game.Template.loungeFloorDef.defId, Baker, GardenPlaces.Exit, null);
            Arrivals.WalkIn(context, unit, canBeSentAway: false);
            unit.SetUnitState(new UnitStateFestWaitForClick(StaySec));
            return;
        }
        bool isDone = unit.unitState switch
        {
            UnitStateFestWaitForClick waiting => (waiting.secLeft -= deltaTime) <= 0,
            UnitStateFestMiniGame played => played.status > 0,
            _ => false,
        };
        if (!isDone && Festivals.Running(game) != null)
            return;
        Arrivals.SendAway(context, unit);
        guest.countSinceLastSummon = 0;
    }

    internal static void Tap(GardenLogicContext context, Unit unit)
    {
        if (context.View is not { } view)
            return;
        if (unit.unitState is UnitStateFestMiniGame)
        {
            Play(context.Game, view);
            return;
        }
        unit.SetUnitState(new UnitStateFestConfirmDialog());
        Panel.Open<UIOverlayDialog>("festival/guest", dialog =>
        {
            dialog.contentText!.Text = CommonUtil.LString(IsBubblesNext(context.Game) ? "Festival/AskBubbles" : "Festival/AskCookies");
            dialog.isRejectOnClose = true;
            dialog.Initialize(() => Play(context.Game, view), () =>
            {
                if (unit.unitState is UnitStateFestConfirmDialog)
                    unit.SetUnitState(new UnitStateFestWaitForClick(StaySec));
            });
        });
    }

    /// <summary>Continues the cookie minigame if the player left it unfinished; otherwise opens the next minigame.</summary>
    internal static void Play(GardenGame game, GardenGameView view)
    {
        bool isWaiting = CookieGame.IsWaiting(game), isBubbles = IsBubblesNext(game);
        if (!isWaiting && !Use(game))
            return;
        game.festivalManager.SetDataStoreValue(LastGame, isBubbles ? Bubbles : Cookies);
        UnitStateFestMiniGame state = isBubbles ? BubbleGame.Open(game, view) : CookieGame.Open(game, view);
        game.GetUnit(game.GetUnitIdByTemplateId(Baker))?.SetUnitState(state);
    }
}
