using Lantern;
using Tolvane.Merrowdale.Income;
using Tolvane.TolStore;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Prices on buttons: the same look for tea breaks, gems and gold, and one answer to a purse that is too light. The other price
/// shows when the first can't be paid just now.
/// </summary>
public static class UICostButtonExt
{
    public static void Initialize(BaseGame game, BaseGameView? gameView, UICostButton button, LootChest? cost, LootChest? altCost)
    {
        if (cost is { specType: SpecType.WatchAd })
            button.adsInfo?.Initialize(game, gameView, cost);
        else
            button.adsInfo?.Unload();
        Refresh(game, gameView, button);
    }

    public static void Refresh(BaseGame game, BaseGameView? gameView, UICostButton button)
    {
        LootChest? cost = Asked(game, button);
        button.costPanel?.SetActive(cost is not null);
        if (cost is null)
            return;
        if (cost.specType == SpecType.IAP_PRODUCT)
        {
            button.costIcon?.GameObject.SetActive(false);
            button.costText?.Text = TolStoreSubManager.instance?.GetProductPricing(cost.prop2)?.formattedPrice ?? CommonUtil.LString("Store/Closed");
            return;
        }
        button.costIcon?.Sprite = Icons.Of(cost.specType);
        bool isPayable = game.IsHaveEnough(cost);
        button.costText?.Text = cost.specType != SpecType.WatchAd ? cost.dropCount.ToString() : isPayable ? "" : BackIn(game, cost);
        button.costText?.Color = isPayable ? button.enoughTextColor : button.notEnoughTextColor;
        (button.button?.GameObject ?? button.GameObject).GetComponent<Image>()?.Effect = isPayable ? default : Effect.Grayscale;
    }

    public static void OnButtonClick(BaseGame game, BaseGameView? gameView, UICostButton button)
    {
        LootChest? cost = Asked(game, button);
        if (cost is null or { specType: SpecType.IAP_PRODUCT } || game.IsHaveEnough(cost))
            button.onClick?.Invoke();
        else if (cost.specType == SpecType.WatchAd)
            Panel.Say("Tea/NoneLeft", BackIn(game, cost));
        else
            Panel.Say("Word/Short", cost.dropCount - game.GetResourceCount(cost.specType));
    }

    private static LootChest? Asked(BaseGame game, UICostButton button) =>
        button is { AltCost: { } other, Cost: { specType: not SpecType.IAP_PRODUCT } first } && !game.IsHaveEnough(first) ? other : button.Cost;

    private static string BackIn(BaseGame game, LootChest cost) =>
        TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(TeaBreak.ReadyInSec(game, cost.dropType ?? "")));
}

/// <summary>A tea break can be had again as soon as the kettle sings.</summary>
public static class UIAdsInfoExt
{
    public static bool IsCanShowAds(BaseGame game, BaseGameView? gameView, UIAdsInfo info) => game.IsHaveEnough(info.Chest!);

    public static void UpdateUI(BaseGame game, BaseGameView? gameView, UIAdsInfo info)
    {
        info.IsAdsReady = info.IsCanShowAds();
        info.GetComponent<UICostButton>()?.Refresh(game, gameView);
    }
}
