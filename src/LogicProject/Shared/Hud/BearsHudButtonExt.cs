/*
 * Shows or hides the button at each update and, while it is shown, refreshes its alert and the
 * neighbors' timer; initialization runs the same update, so the button doesn't wait for the first
 * one.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Button for the bears' panel. It is visible as soon as one of the panel's sections is unlocked.</summary>
public static class BearsHudButtonExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, BearsHudButton button) =>
        OnUpdateFourFPS(game, gameView, button);

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, BearsHudButton button)
    {
        bool isOpen = NeighborPanels.IsOpen(game) || HudGate.IsOpen(game, "Bears", BearsPanel.GearFromQuest);
        button.GameObject.SetActive(isOpen);
        // A hidden button keeps its old alert and timer, as the update that shows it refreshes
        // both.
        if (!isOpen)
            return;
        button.anchorAlert?.AddOrRemoveChild(BearsAlerts.HasAlert(game));
        bool areNeighborsHere = game.avatarManager.invNeighbor != null;
        button.timerPanel?.SetActive(areNeighborsHere);
        if (areNeighborsHere)
            button.timerText?.Text = NeighborPanels.StayLeft(game);
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, BearsHudButton button) => BearsPanel.Open(game, gameView);
}
