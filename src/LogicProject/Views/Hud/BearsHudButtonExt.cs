/*
 * Hands a click on the bears button over to BearsPanel.
 */
namespace Tolvane.Merrowdale.View;

public static class BearsHudButtonExt
{
    public static void OnButtonClick(GardenGame game, GardenGameView gameView, BearsHudButton button) => BearsPanel.Open(game, gameView);
}
