/*
 * Shows the stored opt-out choice in a dialog and announces the player's choice only when it is
 * confirmed.
 */
namespace Tolvane.Merrowdale.View;

public static class CCPADialogExt
{
    /// <summary>
    /// Filling in the stored value isn't a change by the player, so no callback is sent.
    /// </summary>
    public static void Initialize(GardenGame? game, GardenGameView? gameView, CCPADialog dialog) =>
        dialog.optInOutToggle!.Set(game?.settingsManager.isCCPAOptOut ?? false, sendCallback: false);

    public static void OnConfirmButtonClick(GardenGame? game, GardenGameView? gameView, CCPADialog dialog)
    {
        gameView?.ViewEventCCPAOptOutChanged?.Invoke(EventDataPool.instance.GetViewEventCCPAOptOutChangedData(dialog.optInOutToggle!.isOn));
        dialog.RequestClose();
    }
}
