/*
 * Polls the boost and compares it with the panel's active state, which serves as the memory of the
 * last result, so text and animation start only when the golden hour does.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the factor for gold during a golden hour.</summary>
public static class ResourceMultiplierViewExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, ResourceMultiplierView view) =>
        OnUpdateFourFPS(game, gameView, view);

    public static void OnUpdateFourFPS(BaseGame game, BaseGameView gameView, ResourceMultiplierView view)
    {
        bool isRunning = Boosts.IsRunning(game, Boosts.GoldenHour);
        if (view.panel!.ActiveSelf == isRunning)
            return;
        view.panel.SetActive(isRunning);
        if (!isRunning)
            return;
        ShowFactor(game, view);
        Tween.Punch(view.panel.Transform, 0.3f, 0.5f);
    }

    /// <summary>
    /// Needed because updates during a running golden hour return early and would leave the old
    /// factor on display.
    /// </summary>
    public static void OnModelEventHeartLvlUp(BaseGame game, BaseGameView gameView, ResourceMultiplierView view,
        ModelEventHeartLvlUpData data) => ShowFactor(game, view);

    private static void ShowFactor(BaseGame game, ResourceMultiplierView view) =>
        view.multiplierText!.Text = new StringParamLoc("Word/Times", Income.GardenIncome.GoldenHourFactor(game));
}
