namespace Tolvane.Merrowdale.View;

/// <summary>There as soon as one of its ways is open.</summary>
public static class BearsHudButtonExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, BearsHudButton button) => OnUpdateFourFPS(game, gameView, button);

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, BearsHudButton button) =>
        button.GameObject.SetActive(NeighborPanels.IsOpen(game) || HudGate.IsOpen(game, "Bears", BearsPanel.GearFromQuest));

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, BearsHudButton button) => BearsPanel.Open(game, gameView);
}
