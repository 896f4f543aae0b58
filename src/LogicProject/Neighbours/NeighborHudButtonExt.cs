/*
 * Keeps the HUD button for neighbours up to date. Initialization and the model event both end in
 * OnUpdateFourFPS, which derives the whole display from the avatar manager, so no state is kept
 * here. A click goes to NeighborPanels.Open.
 */
namespace Tolvane.Merrowdale.View;

public static class NeighborHudButtonExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, NeighborHudButton button) =>
        OnUpdateFourFPS(game, gameView, button);

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, NeighborHudButton button)
    {
        // The game is null outside the garden.
        if (game == null)
            return;
        AvatarManager avatars = game.avatarManager;
        bool isHere = avatars.invNeighbor != null;
        // A visit forces rest to 0, so the cooldown text stays empty and the tea break panel
        // hidden. With nobody here and neighborInvCD 90 seconds ahead, rest is 90.
        long rest = isHere ? 0 : avatars.neighborInvCD - ServerTime.Unix;
        button.timerTextPanel?.SetActive(isHere || rest > 0);
        button.activeTimerText?.Text = isHere ? NeighborPanels.StayLeft(game) : "";
        button.inactiveTimerText?.Text = rest > 0 ? WaitTime.Of(rest) : "";
        button.adsPanel?.SetActive(rest > 0 && TeaBreak.CanHave(game, NeighborPanels.TeaOffer));
        button.anchorAlert?.AddOrRemoveChild(BearsAlerts.Neighbors(game));
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, NeighborHudButton button) =>
        NeighborPanels.Open(game, gameView);

    public static void OnModelEventNeighborUpdated(GardenGame game, GardenGameView gameView, NeighborHudButton button,
        ModelEventNeighborUpdatedData data) => OnUpdateFourFPS(game, gameView, button);
}
