/*
 * Turns a click into a pooled event asking for the dialog of the button's boost.
 */
namespace Tolvane.Merrowdale.View;

public static class BoostHudButtonExt
{
    public static void OnButtonClick(GardenGame game, GardenGameView gameView, BoostHudButton button) =>
        gameView.ViewEventBoostDialogOpen?.Invoke(EventDataPool.instance.GetViewEventBoostDialogOpenData(button.boostType));
}
