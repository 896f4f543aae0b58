/*
 * Shows the HUD button while endlessOfferData has an eventId, and has the anchor check this again
 * when the endless offer changes.
 */
namespace Tolvane.Merrowdale.View;

public static class EndlessOfferHudButtonAnchorExt
{
    public static bool IsDisplayButton(GardenGame game, GardenGameView gameView, EndlessOfferHudButtonAnchor anchor) =>
        game.storeManager.endlessOfferData.eventId != null;

    public static void OnModelEventEndlessOfferChanged(GardenGame game, GardenGameView gameView, EndlessOfferHudButtonAnchor anchor,
        ModelEventEndlessOfferChangedData data) => anchor.CheckAndUpdateButtonDisplay();
}
