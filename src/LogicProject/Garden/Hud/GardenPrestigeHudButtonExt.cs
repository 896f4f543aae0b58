/*
 * Drives the button that opens the prestige panel: one readiness check sets both its visibility
 * and its alert on each periodic update, which initialization also runs once.
 */
namespace Tolvane.Merrowdale.View;

public static class GardenPrestigeHudButtonExt
{
    private const int FromQuest = 13;

    public static void OnInitialize(GardenGame game, GardenGameView gameView, GardenPrestigeHudButton button) =>
        OnUpdateFourFPS(game, gameView, button);

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, GardenPrestigeHudButton button)
    {
        bool isReady = QuestHudButtonExt.CanRenovate(game);
        // A ready garden skips the gate, so "Map" isn't recorded as open then.
        button.GameObject.SetActive(isReady || HudGate.IsOpen(game, "Map", FromQuest));
        button.anchorAlert?.AddOrRemoveChild(isReady);
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, GardenPrestigeHudButton button) =>
        Panel.Open<GardenPrestigeView>(button.viewPrefab.path, panel => panel.Initialize(game, gameView));
}
