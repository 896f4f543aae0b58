/*
 * Drives the button that ends a generator's cooldown for gems. Opening and the periodic update
 * share one method for price and remaining time, and a click raises a request event.
 */
using Tolvane.Merrowdale.Merge;

namespace Tolvane.Merrowdale.View;

public static class UIMergeItemContextButtonResetCdExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIMergeItemContextButtonResetCd button, MergeItem item,
        MergeBoard board)
    {
        // Relies on button.Item being set already, since this call does not pass the item on.
        OnUpdateFourFPS(game, gameView, button);
        button.costButton?.onClick = button.OnClick;
    }

    /// <summary>Updates the price for ending the cooldown at once. It falls with the remaining time.</summary>
    public static void OnUpdateFourFPS(HouseGame game, HouseGameView gameView, UIMergeItemContextButtonResetCd button)
    {
        if (button.Item is not MergeGenItem generator)
            return;
        LootChest price = MergeItemActions.HurryPrice(generator);
        // This runs repeatedly, so the cost button is filled again only when the price differs;
        // the time below is written at each call.
        if (button.costButton?.Cost != price)
            button.costButton?.Initialize(game, gameView, price);
        button.cooldownText?.Text = WaitTime.Until(generator.cdUntil);
    }

    /// <summary>
    /// The cast requires a generator, which holds because the description view offers this button
    /// only for a MergeGenItem without charges.
    /// </summary>
    public static void OnClick(HouseGame game, HouseGameView gameView, UIMergeItemContextButtonResetCd button, MergeItem item,
        MergeBoard board) =>
        gameView.ViewEventMergeResetGenCdDataRequested?.Invoke(
            EventDataPool.instance.GetViewEventMergeResetGenCdRequestedData((MergeGenItem)item, SpecType.Gems));

    public static void OnUnload(HouseGame? game, HouseGameView? gameView, UIMergeItemContextButtonResetCd button, MergeItem? item,
        MergeBoard? board) => button.costButton?.Unload();
}
