/*
 * Shows the number of spoons through Show, at the start and again on each energy change event. The
 * waiting time changes without such an event, so OnUpdateFourFPS refreshes it separately.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Counter for spoons, the energy of the cooking school. Also shows the time until the next one.</summary>
public static class ResourceViewMergeEnergyExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, ResourceViewMergeEnergy counter) => Show(game, counter);

    public static void OnModelEventMergeEnergyChanged(HouseGame game, HouseGameView gameView, ResourceViewMergeEnergy counter,
        ModelEventMergeEnergyChangedData data) => Show(game, counter);

    public static void OnUpdateFourFPS(HouseGame game, HouseGameView gameView, ResourceViewMergeEnergy counter)
    {
        // Spoons can exceed the maximum, since SchoolLife carries the surplus into a new event, so
        // the timer is hidden both at and above the maximum.
        bool isWashing = game.mergeEventManager.GetEnergy() < game.mergeEventManager.GetMaxEnergy();
        counter.timerPanel?.SetActive(isWashing);
        if (isWashing)
            counter.timerText?.Text = WaitTime.Until(game.mergeEventManager.GetNextEnergyRechargeAt());
    }

    public static void OnButtonClick(HouseGame game, HouseGameView gameView, ResourceViewMergeEnergy counter) =>
        UIMergeEnergyBuyDialogExt.Open(game);

    private static void Show(HouseGame game, ResourceViewMergeEnergy counter) =>
        counter.resourceInfo?.Initialize(game, SpecType.MergeEnergy, new IdleNum(game.mergeEventManager.GetEnergy()));
}
