/*
 * Fills the panel for buying one piece of decor and passes its button clicks on as events. Nothing
 * is bought here: the handler of onBuyRequested receives the decor id and does the rest. After a
 * change in price or stock, Refresh fills the panel again.
 */
namespace Tolvane.Merrowdale.View;

public static class UIHouseDecorBuyWidgetExt
{
    /// <summary>
    /// The id must belong to an existing template, because the price is read from it.
    /// </summary>
    public static void Initialize(HouseGame game, HouseGameView gameView, UIHouseDecorBuyWidget widget, string decorId)
    {
        HouseDecorTemplate decor = HouseDecorTemplate.GetById(decorId)!;
        widget.decorInfo?.Initialize(game, gameView, decorId);
        int hearts = game.GetHouseDecorUnlockHearts(decorId);
        // Without hearts to gain, the reward part gets null instead of a chest of zero.
        widget.rewardInfo?.Initialize(game, gameView, hearts > 0 ? LootChest.ChestHeart(new IdleNum(hearts)) : null);
        widget.costButton?.Initialize(game, gameView, decor.GetCost(game.houseManager));
        widget.costButton?.GetButtonText()?.Text = ScriptLocalization.House.Buy;
        int owned = game.houseManager.GetHouseDecorOwnedCount(decorId);
        widget.ownedCountText?.Text = owned == 0 ? "" : new StringParamLoc("Common/OwnedCount", owned);
        widget.widget?.Display();
    }

    public static void OnCloseButtonClick(HouseGame game, HouseGameView gameView, UIHouseDecorBuyWidget widget) =>
        widget.OnCloseButtonClick();

    public static void OnBuyButtonClick(HouseGame game, HouseGameView gameView, UIHouseDecorBuyWidget widget) => widget.OnBuyButtonClick();

    /// <summary>
    /// Reuses the game, view and id held by the widget, so these must be set before the first call.
    /// </summary>
    internal static void Refresh(this UIHouseDecorBuyWidget widget) => Initialize(widget.Game!, widget.GameView!, widget, widget.DecorId!);

    internal static void OnCloseButtonClick(this UIHouseDecorBuyWidget widget) => widget.onCloseRequested?.Invoke();

    internal static void OnBuyButtonClick(this UIHouseDecorBuyWidget widget) => widget.onBuyRequested?.Invoke(widget.DecorId!);
}
