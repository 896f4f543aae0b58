/*
 * Shows the investor's HUD button while her unit is in the game, and opens her offer on a click.
 * OnInitialize covers a unit that is already present, and the entered and exited events keep the
 * button up to date afterwards.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>HUD button that opens Aunt Truffle's offer. Visible while she is in the lounge.</summary>
public static class InvestorHudButtonExt
{
    /// <summary>
    /// Without a game the comparison is made with null and yields false, so the button is hidden.
    /// </summary>
    public static void OnInitialize(GardenGame? game, GardenGameView? gameView, InvestorHudButton button) =>
        button.GameObject.SetActive(game?.GetUnitIdByTemplateId("InvestorUnitTemplate") >= 0);

    public static void OnModelEventUnitEntered(GardenGame game, GardenGameView gameView, InvestorHudButton button,
        ModelEventUnitEnteredData data)
    {
        if (data.unit.Template is InvestorUnitTemplate)
            button.GameObject.SetActive(true);
    }

    public static void OnModelEventUnitExited(GardenGame game, GardenGameView gameView, InvestorHudButton button,
        ModelEventUnitExitedData data)
    {
        // The event is raised for other units too, so the template decides.
        if (data.unit.Template is InvestorUnitTemplate)
            button.GameObject.SetActive(false);
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, InvestorHudButton button) =>
        gameView.ViewEventInvestorRewardDialogOpen?.Invoke(EventDataPool.instance.GetViewEventInvestorRewardDialogOpenData());
}
