using Tolvane.CrossPromo;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.View;

namespace Tolvane.Ads;

/// <summary>
/// Shows posters for other places in the game, instead of every sixth tea break and at most three times a day. They bring the same reward
/// as a tea break. Only places that the player has already unlocked have posters.
/// </summary>
public static class TolAdsCrossPromoSubWorkerExt
{
    private const int BreaksBetween = 5, MostPerDay = 3;
    internal const long DaySec = 86400;

    public static bool IsAdReady(TolAdsCrossPromoSubWorker worker)
    {
        if (GameModes.instance?.gardenGame is not { } game)
            return false;
        if (ServerTime.Unix >= game.adsManager.crossPromoResetAt)
            (game.adsManager.crossPromoTimes, game.adsManager.crossPromoResetAt) = (0, ServerTime.Unix + DaySec);
        return worker.doneCallback == null && game.adsManager.crossPromoTimes < MostPerDay && Next(game) != null;
    }

    /// <summary>Whether a poster replaces the next tea break.</summary>
    public static bool IsShowCrossPromoTakeOver(this TolAdsCrossPromoSubWorker worker, string adViewContext) =>
        GameModes.instance?.gardenGame.adsManager.countSinceLastCrossPromo >= BreaksBetween && worker.IsAdReady();

    public static void ShowAdWithMode(TolAdsCrossPromoSubWorker worker, string adViewContext, Action doneCallback)
    {
        GardenGame game = GameModes.instance!.gardenGame;
        CrossPromoAppDef poster = Next(game)!;
        worker.doneCallback = doneCallback;
        game.adsManager.countSinceLastCrossPromo = 0;
        game.adsManager.crossPromoTimes++;
        Panel.Open<CrossPromoAdView>("promo/poster",
            panel => panel.Initialize(poster.appId, () => End(worker), () => Follow(game, poster)));
    }

    /// <summary>
    /// Ends the tea break if its poster couldn't be opened, or was removed without being closed. Otherwise the break would never end.
    /// </summary>
    public static void OnUpdate(TolAdsCrossPromoSubWorker worker)
    {
        if (worker.doneCallback != null && UI.OverlaySubView.instance?.GetOpenedOverlay<CrossPromoAdView>() == null)
            End(worker);
    }

    public static void OnShowedOtherAd(TolAdsCrossPromoSubWorker worker)
    {
        if (GameModes.instance?.gardenGame is { } game)
            game.adsManager.countSinceLastCrossPromo++;
    }

    /// <summary>Chooses a poster whose link the player has not opened yet, or else the one whose link was opened longest ago.</summary>
    private static CrossPromoAppDef? Next(GardenGame game) =>
        CrossPromoAppDef.GetAll()?.Where(poster => LinkedPlaces.IsOpen(game, poster.appUrlAdView)
            && !LinkedPlaces.IsHere(poster.appUrlAdView))
            .MinBy(poster => game.adsManager.crossPromoAppClickedAt.GetValueOrDefault(poster.appId));

    private static void Follow(GardenGame game, CrossPromoAppDef poster)
    {
        game.adsManager.crossPromoAppClickedAt[poster.appId] = ServerTime.Unix;
        MetaManager.instance!.deepLink = poster.appUrlAdView;
    }

    private static void End(TolAdsCrossPromoSubWorker worker)
    {
        Action? waiting = worker.doneCallback;
        worker.doneCallback = null;
        waiting?.Invoke();
    }
}
