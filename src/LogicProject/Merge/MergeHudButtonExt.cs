/*
 * Keeps the HUD button's timer and badges in step with the active event, and raises the view event
 * on a click. Initialization, ticks and event changes all go through OnUpdateFourFPS, which also
 * moves the button to another event.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class MergeHudButtonExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, MergeHudButton button)
    {
        button.anchorIcon!.ShowPicture(Assets.Load<Sprite>("merge/hat"));
        OnUpdateFourFPS(game, gameView, button);
    }

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, MergeHudButton button)
    {
        if (MergeEventDef.GetActive() is not { } school)
            return;
        // Show the new event if the old one has ended, for example while the computer slept.
        if (school.id != button.MergeEventId)
        {
            // OnInitialize calls this method again and fills the button for the new event, so this
            // pass has nothing left to do.
            button.Initialize(game, gameView, school.id);
            return;
        }
        button.timerText?.Text = TimeLeft.Until(school.endAt);
        bool isNew = !game.mergeEventManager.wasEventOpened;
        button.anchorNew!.AddOrRemoveChild(isNew);
        // An unopened event shows only the new badge; the alert needs an opened event with full
        // energy or a store alert.
        button.anchorAlert!.AddOrRemoveChild(!isNew
            && (game.mergeEventManager.GetEnergy() >= game.mergeEventManager.GetMaxEnergy()
                || game.IsHaveMergeStoreAlert?.Invoke() == true));
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, MergeHudButton button) =>
        gameView.ViewEventMergeEventViewOpen?.Invoke(EventDataPool.instance.GetViewEventMergeEventViewOpenData());

    public static void OnModelEventMergeEventIdChanged(GardenGame game, GardenGameView gameView, MergeHudButton button,
        ModelEventMergeEventIdChangedData data) => OnUpdateFourFPS(game, gameView, button);
}
