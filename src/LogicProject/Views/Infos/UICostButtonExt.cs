/*
 * Draws the price on a button and decides what a click does. Refresh hides the panel if there is
 * no cost, shows the store's price text for a product, and otherwise shows an icon and amount,
 * greyed if the game can't pay. A click runs the button's action or says what is missing.
 */
using Lantern;
using Tolvane.Merrowdale.Income;
using Tolvane.TolStore;

namespace Tolvane.Merrowdale.View;

/// <summary>Prices on buttons: the same look for tea breaks, gems and gold, and one answer to a purse that is too light.</summary>
public static class UICostButtonExt
{
    /// <summary>
    /// Refresh reads button.Cost, so that must be set by now.
    /// </summary>
    public static void Initialize(BaseGame game, BaseGameView? gameView, UICostButton button, LootChest? cost, LootChest? altCost) => Refresh(game, gameView, button);

    public static void Refresh(BaseGame game, BaseGameView? gameView, UICostButton button)
    {
        LootChest? cost = button.Cost;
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
        // A tea break shows no text when it is ready, and the time left when it isn't.
        button.costText?.Text = cost.specType != SpecType.WatchAd ? cost.dropCount.ToString() : isPayable ? "" : BackIn(game, cost);
        button.costText?.Color = isPayable ? button.enoughTextColor : button.notEnoughTextColor;
        (button.button?.GameObject ?? button.GameObject).GetComponent<Image>()?.Effect = isPayable ? default : Effect.Grayscale;
    }

    public static void OnButtonClick(BaseGame game, BaseGameView? gameView, UICostButton button)
    {
        // A free button or a store product skips the check of the player's resources.
        if (button.Cost is null or { specType: SpecType.IAP_PRODUCT } || game.IsHaveEnough(button.Cost))
            button.onClick?.Invoke();
        else if (button.Cost.specType == SpecType.WatchAd)
            Panel.Say("Tea/NoneLeft", BackIn(game, button.Cost));
        else
            Panel.Say("Word/Short", button.Cost.dropCount - game.GetResourceCount(button.Cost.specType));
    }

    private static string BackIn(BaseGame game, LootChest cost) =>
        TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(TeaBreak.ReadyInSec(game, cost.dropType ?? "")));
}
