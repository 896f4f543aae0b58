/*
 * Shows the HUD button while a furniture series has a window and steps left to buy, and has the
 * anchor check this again on each change or purchase event.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>HUD button of the furniture series. It disappears once the player has all steps.</summary>
public static class DecorSeriesHudButtonAnchorExt
{
    /// <summary>
    /// boughtStepIndex is the index of the last step bought. With 3 steps, the button goes when it
    /// reaches 2, as 2 + 1 is no longer below 3.
    /// </summary>
    public static bool IsDisplayButton(GardenGame game, GardenGameView gameView, DecorSeriesHudButtonAnchor anchor) =>
        game.storeManager.decorSeriesOfferData is { windowId: not null } series
            && series.boughtStepIndex + 1 < DecorSeriesOfferGardenAISubControllerExt.Steps;

    public static void OnModelEventDecorSeriesChanged(GardenGame game, GardenGameView gameView, DecorSeriesHudButtonAnchor anchor,
        ModelEventDecorSeriesChangedData data) => anchor.CheckAndUpdateButtonDisplay();

    public static void OnModelEventDecorSeriesPurchased(GardenGame game, GardenGameView gameView, DecorSeriesHudButtonAnchor anchor,
        ModelEventDecorSeriesPurchasedData data) => anchor.CheckAndUpdateButtonDisplay();
}
