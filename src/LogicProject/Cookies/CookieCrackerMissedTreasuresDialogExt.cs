/*
 * Offers more forks when they have run out before all sweets were found. CookieGame.LookAround
 * supplies the three callbacks. The two buttons only start a payment; CookieGame.Continue closes
 * the dialog once that has succeeded, so a failed payment leaves it open.
 */
using Tolvane.Merrowdale.Events;

namespace Tolvane.Merrowdale.View;

public static class CookieCrackerMissedTreasuresDialogExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, CookieCrackerMissedTreasuresDialog dialog,
        List<CookieCrackerTreasure> found, List<CookieCrackerTreasure> hidden, int teaForks, int gemForks, LootChest gemCost)
    {
        // Marks the earlier finds as already shown, so that ShowList doesn't punch them again.
        dialog.treasureListView!.LastRevealedIndex = found.Count - 1;
        CookieTray.ShowList(dialog.treasureListView, found, hidden, CookieGame.TokenMul(game));
        // LookAround passes 0 when no tea break is left, which hides this button.
        dialog.adsButton!.GameObject.SetActive(teaForks > 0);
        dialog.adsButton.Initialize(game, gameView, TeaBreak.Price("CookieForks"));
        dialog.gemsButton!.Initialize(game, gameView, gemCost);
        dialog.adsButton.GetButtonText()!.Text = new StringParamLoc("Cookie/MoreForks", teaForks);
        dialog.gemsButton.GetButtonText()!.Text = new StringParamLoc("Cookie/MoreForks", gemForks);
    }

    public static void OnWatchAdsButtonClick(BaseGame game, BaseGameView gameView, CookieCrackerMissedTreasuresDialog dialog) =>
        dialog.onWatchAdsButtonClick?.Invoke();

    public static void OnUseGemsButtonClick(BaseGame game, BaseGameView gameView, CookieCrackerMissedTreasuresDialog dialog) =>
        dialog.onUseGemsButtonClick?.Invoke();

    /// <summary>Closing the dialog without buying forks ends the game, and the player gets what was found.</summary>
    public static void OnClose(BaseGame game, BaseGameView gameView, CookieCrackerMissedTreasuresDialog dialog)
    {
        // Continue sets IsContinue before it closes the dialog, so bought forks don't end the
        // game.
        if (!dialog.IsContinue)
            dialog.onCancel?.Invoke();
    }
}
