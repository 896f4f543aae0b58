using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Festival;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.Events;

/// <summary>
/// One round of the cookie minigame, from the first strike with a fork to the reward. The tray is saved, so that the player can leave and
/// continue later.
/// </summary>
internal sealed class CookieGame(GardenGame game, GardenGameView gameView, CookieCrackerGameView view, UnitStateFestCookieCracker state)
{
    private readonly CookieCrackerMap map = state.map!;

    private const string Tray = "CookieCracker", Offer = "CookieForks";
    private const int GemForks = 5;
    private const float AllFoundBonus = 1.5f, Richer = 1.5f, LookSec = 1.1f;

    /// <summary>
    /// The player can pay gems to raise the value of the sweets, but only once the found ones are worth this many tokens.
    /// </summary>
    private const int RicherFrom = 40;

    private static readonly int teaForks = (int)BoostRow.All[Offer].Value;
    private static readonly LootChest gemPrice = LootChest.ChestGems(BoostRow.All[Offer].GemCost);

    private bool isDone;

    /// <summary>Whether there is an unfinished tray. Continuing it doesn't count against the limited number of minigames.</summary>
    internal static bool IsWaiting(BaseGame game) =>
        game.festivalManager.GetDataStoreValue<CookieCrackerMap?>(Tray, null) is { grids.Count: > 0 };

    /// <summary>Factor for the value of the sweets on the tray.</summary>
    internal static float TokenMul(BaseGame game) =>
        game.festivalManager.GetDataStoreValue<CookieCrackerMap?>(Tray, null) is { grids.Count: > 0 } map ? map.finalTokenMul : 1;

    /// <summary>Removes the tray and returns how many tokens the sweets that the player found on it are worth.</summary>
    internal static int TakeTray(BaseGame game)
    {
        if (game.festivalManager.GetDataStoreValue<CookieCrackerMap?>(Tray, null) is not { grids.Count: > 0 } map)
            return 0;
        game.festivalManager.SetDataStoreValue(Tray, new CookieCrackerMap());
        return (int)Math.Round(map.foundTreasures.Sum(static t => t.value) * map.finalTokenMul
            * (map.hiddenTreasures.Count == 0 ? AllFoundBonus : 1));
    }

    internal static UnitStateFestCookieCracker Open(GardenGame game, GardenGameView gameView)
    {
        if (!IsWaiting(game))
            game.festivalManager.SetDataStoreValue(Tray, CookieBoard.Bake());
        var state = new UnitStateFestCookieCracker { map = game.festivalManager.GetDataStoreValue<CookieCrackerMap?>(Tray, null) };
        Panel.Open<CookieCrackerGameView>("cookies/game", panel => panel.Initialize(game, gameView, state));
        return state;
    }

    internal void Begin()
    {
        view.viewDigRequested = Strike;
        view.onWatchAdsToContinue = () => Continue(TeaBreak.Price(Offer), teaForks);
        view.onUseGemsToContinue = () => Continue(gemPrice, GemForks);
        view.onGameDone = Finish;
        view.mapView!.viewDigRequested = view.OnViewDigRequested;
        view.mapView.Initialize(game, gameView, map);
        OfferRicher();
        // If the panel was closed right after the last fork was used or the last sweet was found, continue there: offer more forks, or end
        // the game.
        if (map.numDigsLeft == 0 || map.hiddenTreasures.Count == 0)
            view.CallLater(LookAround, LookSec);
    }

    private void Strike(Vector2Int pos)
    {
        if (isDone || view.mapView!.IsInputLocked || CookieBoard.Strike(map, pos) is not { } dig)
            return;
        CookieTray.Show(view.mapView, map, dig);
        OfferRicher();
        if (map.hiddenTreasures.Count > 0 && map.numDigsLeft > 0)
            return;
        // Let the player see the last sweet for a moment before a panel covers it.
        view.mapView.IsInputLocked = true;
        view.CallLater(LookAround, LookSec);
    }

    private void OfferRicher()
    {
        bool isOffered = map.finalTokenMulCost != null && map.foundTreasures.Sum(static t => t.value) >= RicherFrom;
        view.richerButton!.GameObject.SetActive(isOffered);
        if (!isOffered)
            return;
        view.richerButton.Initialize(game, gameView, map.finalTokenMulCost);
        view.richerButton.GetButtonText()!.Text = new StringParamLoc("Cookie/Richer", Richer);
        view.richerButton.onClick = BuyRicher;
    }

    private void BuyRicher()
    {
        if (isDone || map.finalTokenMulCost is not { } price || !game.IsHaveEnough(price))
            return;
        game.ConsumeCost(price, AnalyticsSource.Festival_CookieCrackerContinue);
        (map.finalTokenMul, map.finalTokenMulCost) = (Richer, null);
        Audio.AudioTrigger.PlaySound("level_up");
        CookieTray.ShowList(view.mapView!.treasureListView!, map.foundTreasures, map.hiddenTreasures, map.finalTokenMul);
        OfferRicher();
    }

    private void LookAround()
    {
        if (map.hiddenTreasures.Count == 0)
            Finish();
        else
            Panel.Open<CookieCrackerMissedTreasuresDialog>("cookies/missed", dialog =>
            {
                (dialog.onWatchAdsButtonClick, dialog.onUseGemsButtonClick, dialog.onCancel) = (view.onWatchAdsToContinue,
                    view.onUseGemsToContinue, view.onGameDone);
                dialog.Initialize(game, gameView, map.foundTreasures, map.hiddenTreasures, map.numAdsRemain > 0 ? teaForks : 0, GemForks,
                    gemPrice);
            });
    }

    private void Continue(LootChest price, int forks)
    {
        var context = new GardenLogicContext(game, gameView, GameModes.instance!.gardenGameAI);
        Payment.Pay(context, price, AnalyticsSource.Festival_CookieCrackerContinue, "", error =>
        {
            if (error != null)
            {
                Panel.Say(error);
                return;
            }
            map.numDigsLeft += forks;
            if (price.specType == SpecType.WatchAd)
                map.numAdsRemain--;
            if (OverlaySubView.instance?.GetOpenedOverlay<CookieCrackerMissedTreasuresDialog>() is { } dialog)
            {
                dialog.IsContinue = true;
                dialog.RequestClose();
            }
            view.mapView!.IsInputLocked = false;
            CookieTray.ShowForks(view.mapView, map);
        });
    }

    private void Finish()
    {
        if (isDone)
            return;
        isDone = true;
        state.status = 1;
        LootChest reward = Festivals.Worth(game, TakeTray(game));
        game.GrantLoot(reward, AnalyticsSource.Festival_MinigameReward, Tray);
        LootGain.FlyFrom(view.mapView!.treasureListView!, game, gameView, reward);
        Panel.Say(map.hiddenTreasures.Count == 0 ? "Cookie/AllFound" : "Cookie/Found", map.foundTreasures.Count, reward.dropCount);
        view.RequestClose();
    }
}
