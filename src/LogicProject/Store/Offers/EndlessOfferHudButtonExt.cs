/*
 * Refreshes the timer and the alert through OnUpdateFourFPS, at the start, on the regular update
 * and after a purchase. A click opens the panel through EndlessOfferViewExt.
 */
using Tolvane.Merrowdale.Store;

namespace Tolvane.Merrowdale.View;

/// <summary>HUD button of the endless offer. It has an alert while the next step is free.</summary>
public static class EndlessOfferHudButtonExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, EndlessOfferHudButton button) =>
        OnUpdateFourFPS(game, gameView, button);

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, EndlessOfferHudButton button)
    {
        button.timerText!.Text = TimeLeft.Of(OfferWeek.Left);
        // The pattern needs an offer whose cost is null. If there is no next offer,
        // GetEndlessOffer gives null, which doesn't match, so there is no alert.
        button.anchorAlert!.AddOrRemoveChild(
            EndlessOfferGardenAISubControllerExt.GetEndlessOffer(game,
                EndlessOfferGardenAISubControllerExt.NextIndex(game)) is { cost: null });
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, EndlessOfferHudButton button) =>
        EndlessOfferViewExt.Open(game, gameView);

    public static void OnModelEventEndlessOfferPurchased(GardenGame game, GardenGameView gameView, EndlessOfferHudButton button,
        ModelEventEndlessOfferPurchasedData data) => OnUpdateFourFPS(game, gameView, button);
}
