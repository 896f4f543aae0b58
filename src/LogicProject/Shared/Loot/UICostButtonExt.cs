using Lantern;
using Tolvane.TolStore;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Buttons with a price. They look the same everywhere, and show the same message if the player has too little. If there are two prices, a
/// press pays the first one that the player can afford. If the button has room for only one price, it shows that one.
/// </summary>
public static class UICostButtonExt
{
    private const float ExplainSec = 5;

    public static void Initialize(BaseGame game, BaseGameView? gameView, UICostButton button, LootChest? cost, LootChest? altCost)
    {
        if (cost is { specType: SpecType.WatchAd })
            button.adsInfo?.Initialize(game, gameView, cost);
        else
            button.adsInfo?.Unload();
        button.Refresh(game, gameView);
    }

    public static void Refresh(this UICostButton button, BaseGame game, BaseGameView? gameView)
    {
        LootChest? cost = TeaBreak.PriceNow(game, button.altCostPanel == null ? Asked(game, button) : button.Cost);
        bool isTea = cost is { specType: SpecType.WatchAd } && button.adsCostPanel != null;
        button.adsCostPanel?.SetActive(isTea);
        button.nonAdsCostPanel?.SetActive(cost is not null && !isTea);
        button.altCostPanel?.SetActive(button.AltCost is not null);
        bool isPayable = cost is null || Write(game, button, isTea ? null : button.costInfo, button.GetCostText(), cost);
        button.adsInfo?.ticketCostPanel?.SetActive(isTea && isPayable && game.IsCanSkipAds());
        button.adsInfo?.ticketCountText?.Text = game.GetResourceCount(SpecType.SkipAdTix).ToString();
        if (button is { altCostPanel: not null, AltCost: { } other })
            isPayable |= Write(game, button, button.altCostInfo, button.altCostText, other);
        if (button.button != null)
            button.button.IsGray = !isPayable;
        else
            button.GetComponent<Image>()?.Effect = isPayable ? default : Effect.Grayscale;
    }

    /// <summary>Called when the player has got or spent a resource. Updates the button if its price is in that resource.</summary>
    public static void OnModelEventResourceUpdated(BaseGame game, BaseGameView? gameView, UICostButton button,
        ModelEventResourceUpdatedData data)
    {
        if (IsPaidWith(button.Cost, data.specType) || IsPaidWith(button.AltCost, data.specType))
            button.Refresh(game, gameView);
    }

    /// <summary>The label that tells what the button does.</summary>
    public static Label? GetButtonText(this UICostButton button) => button.buttonText;

    /// <summary>The label that shows the price. Tea breaks have a separate one.</summary>
    public static Label? GetCostText(this UICostButton button) =>
        button.adsCostPanel is { ActiveSelf: true } ? button.adsText : button.costText;

    public static void OnButtonClick(BaseGame game, BaseGameView? gameView, UICostButton button)
    {
        LootChest? cost = Asked(game, button);
        if (cost is null || game.IsHaveEnough(cost))
            button.onClick?.Invoke();
        else if (cost.specType == SpecType.WatchAd)
            Panel.SayAt(button, TeaBreak.TakesVouchers(cost.dropType ?? "") ? "Tea/NoneLeft" : "Error/NoTea", BackIn(game, cost));
        else if (cost.specType == SpecType.IAP_PRODUCT)
            Panel.Say("Error/PennyJarLow");
        else
            TellShortage(game, button, cost);
    }

    /// <summary>
    /// Shows how much is missing and, for gold, how long it takes to earn it. The first time that gems or honey are missing, also explains
    /// what they are for.
    /// </summary>
    internal static void TellShortage(BaseGame game, Component button, LootChest cost)
    {
        string missing = game is GardenGame garden && cost.specType == SpecType.Gold
            ? UIFloorUnlockWidgetExt.Shortage(garden, cost.dropCount)
            : new StringParamLoc("Word/Named", SpecTypeExt.GetName(cost.specType),
                new StringParamLoc("Word/Short", Belongings.Missing(cost.dropCount, Belongings.Count(game, cost))));
        if (cost.specType is SpecType.Gems or SpecType.Honey && game.guideManager.completedGuideIds.Add(cost.specType.ToString()))
        {
            string text = string.Join('\n', missing, CommonUtil.LString($"Loot/{cost.specType}Des"));
            UI.SystemTextSubView.instance?.ShowSystemText(text, UI.ReadingTime.Of(text, ExplainSec));
        }
        else
        {
            Panel.SayAt(button, "{0}", missing);
        }
    }

    private static bool IsPaidWith(LootChest? cost, SpecType purse) =>
        cost?.specType == purse || cost is { specType: SpecType.WatchAd } && purse is SpecType.SkipAdTix or SpecType.Voucher;

    /// <summary>
    /// The price that a press would pay. This is the second one if the player can pay only that one, or if the first is a tea break that
    /// isn't available.
    /// </summary>
    private static LootChest? Asked(BaseGame game, UICostButton button) =>
        button is { AltCost: { } other, Cost: { } first } && !game.IsHaveEnough(first)
            && (first.specType == SpecType.WatchAd || game.IsHaveEnough(other)) ? other : button.Cost;

    /// <summary>Shows a price with its icon. Returns whether the player can pay it.</summary>
    private static bool Write(BaseGame game, UICostButton button, UIChestInfo? picture, Label? text, LootChest cost)
    {
        bool isMoney = cost.specType == SpecType.IAP_PRODUCT;
        LootChest? shown = isMoney ? null : cost;
        if (picture != null && (picture.Chest != shown || shown == null))
            picture.Initialize(game, button.GameView, shown);
        bool isPayable = game.IsHaveEnough(cost);
        text?.Text = isMoney ? TolStoreSubManager.instance?.GetProductPricing(cost.prop2)?.formattedPrice ?? ScriptLocalization.Store.Closed
            : cost.specType != SpecType.WatchAd ? cost.dropCount.ToString()
            : !isPayable ? BackIn(game, cost)
            // If the price is several tea breaks, show how many are left: each press takes one.
            : cost.dropCount > IdleNum.one ? cost.dropCount.ToString() : "";
        text?.Color = isPayable ? button.enoughTextColor : button.notEnoughTextColor;
        return isPayable;
    }

    private static string BackIn(BaseGame game, LootChest cost) =>
        WaitTime.Of(TeaBreak.ReadyInSec(game, cost.dropType ?? ""));
}
