using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Store;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Handles the purchase of an offer, from the click on its price. If it costs something, the player must confirm.</summary>
internal static class OfferPurchase
{
    /// <summary>
    /// The lowest prices that count as high, in gems and in units of 100 pennies. For high prices, the confirmation also shows how many
    /// gems would be left, or what is in the penny jar.
    /// </summary>
    private const int DearGems = 40, DearHundreds = 1;

    internal static void Ask(BaseGame game, BaseGameView gameView, TolSpecialOffer offer)
    {
        if (offer.cost == null)
            Request(game, gameView, offer);
        else if (offer.OtherPrice() is { } other)
            AskDear(game, gameView, offer.cost, offer.buy ?? [], () => Request(game, gameView, offer), other,
                () => Request(game, gameView, offer, other.specType));
        else
            Confirm(game, gameView, offer.id, offer.cost, offer.buy ?? [], () => Request(game, gameView, offer));
    }

    internal static bool IsDear(LootChest price) => price.specType switch
    {
        SpecType.Gems => price.dropCount >= new IdleNum(DearGems),
        SpecType.IAP_PRODUCT => TolStoreTemplate.GetTemplate()?.GetIAPProductById(price.prop2 ?? "")?.price >= DearHundreds,
        _ => false,
    };

    /// <summary>
    /// Opens a confirmation dialog that shows the price and how many gems the player would have left or, if the price is in pennies, what
    /// is in the jar. If there is a second price, the player can choose between the two. What can't be shown as goods is described by
    /// <paramref name="about"/>.
    /// </summary>
    internal static void AskDear(BaseGame game, BaseGameView? gameView, LootChest price, IEnumerable<LootChest> goods, Action pay,
        LootChest? otherPrice = null, Action? payOther = null, string about = "") =>
        Panel.Open<CostConfirmDialog>("store/dear", dialog =>
        {
            Panel.IgnoreSecondClick();
            dialog.Initialize(pay, null, payOther);
            dialog.costButton!.Initialize(game, gameView, price);
            dialog.altCostButton!.GameObject.SetActive(otherPrice != null);
            dialog.altCostButton.Initialize(game, gameView, otherPrice);
            LayOut(game, gameView, dialog.itemPool!, [.. goods]);
            dialog.itemPool!.GameObject.SetActive(about == "");
            IdleNum left = game.GetResourceCount(price.specType) - price.dropCount;
            string purse = price.specType == SpecType.IAP_PRODUCT ? Counter.JarContent
                : price.specType == SpecType.Gems && left >= IdleNum.zero ? new StringParamLoc("Shop/WouldLeave", left) : "";
            dialog.contentText!.Text = $"{about}\n{purse}".Trim();
        });

    internal static void ShowDetails(BaseGame game, BaseGameView gameView, TolSpecialOffer offer) =>
        Panel.Open<StoreOfferDetailsView>("store/details", panel => panel.Initialize(game, gameView, offer));

    /// <summary>
    /// Opens a confirmation dialog with the goods and their price. Returns null if the price is high, which has a dialog of its own.
    /// </summary>
    internal static StoreBuyConfirmDialog? Confirm(BaseGame game, BaseGameView gameView, string buyId, LootChest price,
        IEnumerable<LootChest> goods, Action accept)
    {
        if (IsDear(price))
        {
            AskDear(game, gameView, price, goods, accept);
            return null;
        }
        return Panel.Open<StoreBuyConfirmDialog>("store/confirm", dialog =>
        {
            Panel.IgnoreSecondClick();
            dialog.BuyId = buyId;
            LayOut(game, gameView, dialog.offerItemInfoPool!, [.. goods]);
            dialog.buyButton!.Initialize(game, gameView, price);
            dialog.AcceptCallback = () =>
            {
                dialog.RequestClose();
                accept();
            };
        });
    }

    /// <summary>Adds the goods to the list. Makes the panel taller for each row after the first.</summary>
    internal static void LayOut(BaseGame game, BaseGameView? gameView, UIObjectPool list, LootChest[] goods)
    {
        foreach (LootChest thing in goods)
            list.Get<UIChestInfo>()!.Initialize(game, gameView, thing);
        if (list.GetComponent<GridLayout>() is { } grid && list.Transform.Parent is RectTransform sheet)
            sheet.SizeDelta += new Vector2(0, Math.Max(0, goods.Length - 1) / grid.columns * (grid.cellSize.Y + grid.spacing.Y));
    }

    /// <summary>Shows the price on a button. If there are two, the button chooses the one that the player can pay.</summary>
    internal static void ShowPrice(BaseGame game, BaseGameView gameView, UICostButton button, LootChest? price,
        LootChest? otherPrice = null)
    {
        button.Initialize(game, gameView, price, otherPrice);
        button.GetButtonText()!.Text = price == null ? ScriptLocalization.Word.Free : "";
    }

    /// <summary>
    /// Whether the shop still sells the offer as the player has seen it. A new day or race may bring another box under the same ID, or
    /// another price.
    /// </summary>
    internal static bool IsSold(BaseGame game, TolSpecialOffer offer) => game.storeManager.tolStoreData?.GetOfferById(offer.id) is { } now
        && now.cost == offer.cost && now.altCost == offer.altCost && (now.buy ?? []).SequenceEqual(offer.buy ?? []);

    internal static void Request(BaseGame game, BaseGameView gameView, TolSpecialOffer offer, SpecType payWith = SpecType.None)
    {
        if (!IsSold(game, offer))
        {
            Panel.Say("Error/NothingThere");
            return;
        }
        ViewEventTolStorePurchaseRequestedData wanted = EventDataPool.instance.GetViewEventTolStorePurchaseRequestedData(offer.id);
        wanted.payWith = payWith;
        gameView.ViewEventTolStorePurchaseRequested?.Invoke(wanted);
    }
}
