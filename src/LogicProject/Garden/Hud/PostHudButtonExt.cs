namespace Tolvane.Merrowdale.View;

/// <summary>
/// Button for the daily streak, in the HUD's post drawer. It appears on the second day of a streak, or earlier if a garden is finished.
/// </summary>
public static class PostHudButtonExt
{
    private const int FromDay = 2, FromGarden = 1;

    public static void OnInitialize(GardenGame game, GardenGameView gameView, PostHudButton button) =>
        OnUpdateFourFPS(game, gameView, button);

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, PostHudButton button) =>
        button.GameObject.SetActive(IsOpen(game));

    internal static bool IsOpen(GardenGame game) =>
        HudGate.IsOpen(game, "Post", gardens: game.dailyStreakManager.curStreakDay >= FromDay ? 0 : FromGarden);

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, PostHudButton button) =>
        AI.DailyStreakGardenAISubControllerExt.Open(game, gameView);
}
