/*
 * Keeps the timer and alert of the furniture series button current. OnInitialize and the purchase
 * event both go through OnUpdateFourFPS, so the display is set in one place, and a click hands
 * over to DecorSeriesViewExt.
 */
using Tolvane.Merrowdale.Store;

namespace Tolvane.Merrowdale.View;

public static class DecorSeriesHudButtonExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, DecorSeriesHudButton button) =>
        OnUpdateFourFPS(game, gameView, button);

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, DecorSeriesHudButton button)
    {
        button.timerText!.Text = TimeLeft.Of(OfferWeek.Left);
        // The alert lasts until the first step is bought, while the index is below 0.
        button.anchorAlert!.AddOrRemoveChild(game.storeManager.decorSeriesOfferData.boughtStepIndex < 0);
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, DecorSeriesHudButton button) =>
        DecorSeriesViewExt.Open(game, gameView);

    public static void OnModelEventDecorSeriesPurchased(GardenGame game, GardenGameView gameView, DecorSeriesHudButton button,
        ModelEventDecorSeriesPurchasedData data) => OnUpdateFourFPS(game, gameView, button);
}
