/*
 * Fills and explains the HUD button of a running boost. Initialization goes through the same
 * method as the periodic refresh, so the factor and the remaining time are there from the start.
 * BoostVisitor.BoostOf turns the button's boostType into the key that both Boosts and BoostRow.All
 * use, and a click hands that key to Explain for the tooltip.
 */
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class BuffBoostHudButtonExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, BuffBoostHudButton button) =>
        OnUpdateFourFPS(game, gameView, button);

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, BuffBoostHudButton button)
    {
        // Any type other than HarvestSpd maps to the MvSpd key, so BoostRow.All needs a row for
        // both keys.
        string boost = BoostVisitor.BoostOf(button.boostType);
        button.multText!.Text = new StringParamLoc("Word/Times", Balance.BoostRow.All[boost].Value);
        button.timeText!.Text = Boosts.TimeLeft(game, boost);
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, BuffBoostHudButton button)
    {
        string boost = BoostVisitor.BoostOf(button.boostType);
        Explain(game, button, boost, Balance.BoostRow.All[boost].Value);
    }

    /// <summary>Explains a running boost, with its remaining time.</summary>
    internal static void Explain(BaseGame game, HeadsUpDisplayButton button, string boost,
        double factor) => TooltipSubView.instance?.OpenTooltip(button.Transform,
        CommonUtil.LString("Boost/" + boost),
        new StringParamLoc($"Boost/{boost}Des", factor,
            TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(Boosts.SecLeft(game, boost)))));
}
