/*
 * Fills the story button with the visitor who waits in the lounge; a tap raises the event that
 * asks for the story dialog.
 */
namespace Tolvane.Merrowdale.View;

public static class NextStoryHudButtonExt
{
    /// <summary>
    /// If no visitor waits, the ID passed on is null.
    /// </summary>
    public static void OnInitialize(GardenGame game, GardenGameView gameView, NextStoryHudButton button) =>
        button.GameObject.GetComponentInChildren<UIUnitInfo>()?.Initialize(game, gameView, Stories.WaitingVisitor(game)?.templateId);

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, NextStoryHudButton button) =>
        gameView.ViewEventWaitForStoryDialogOpen?.Invoke(EventDataPool.instance.GetViewEventWaitForStoryDialogOpenData());
}
