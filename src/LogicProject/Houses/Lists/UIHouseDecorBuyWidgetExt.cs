namespace Tolvane.Merrowdale.View;

public static class UIHouseDecorBuyWidgetExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIHouseDecorBuyWidget widget, string decorId)
    {
        HouseDecorTemplate decor = HouseDecorTemplate.GetById(decorId)!;
        widget.decorInfo?.Initialize(game, gameView, decorId);
        int hearts = game.GetHouseDecorUnlockHearts(decorId);
        widget.rewardInfo?.Initialize(game, gameView, hearts > 0 ? LootChest.ChestHeart(new IdleNum(hearts)) : null);
        widget.costButton?.Initialize(game, gameView, decor.GetCost(game.houseManager));
        widget.costButton?.onClick = () => widget.onBuyRequested?.Invoke(decorId);
        widget.costButton?.GetButtonText()?.Text = ScriptLocalization.House.Buy;
        int owned = game.houseManager.GetHouseDecorOwnedCount(decorId);
        widget.ownedCountText?.Text = owned == 0 ? "" : new StringParamLoc("Common/OwnedCount", owned);
        widget.widget?.Display();
    }

    public static void OnCloseButtonClick(HouseGame game, HouseGameView gameView, UIHouseDecorBuyWidget widget) => widget.onCloseRequested?.Invoke();
}
