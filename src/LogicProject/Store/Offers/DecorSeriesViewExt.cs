/*
 * Shows the furniture series as one card for each step. Open lets the controller update the
 * series, then Initialize has Fill set up each card from decorSeriesOfferData. A click doesn't buy
 * anything by itself: Request raises a view event, and the purchase comes back as a model event,
 * which sends the goods flying and fills the cards again. If the series itself changes, the panel
 * closes.
 */
using Tolvane.Merrowdale.Store;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class DecorSeriesViewExt
{
    internal static void Open(GardenGame game, GardenGameView gameView)
    {
        // Must come before the check of windowId, which then sees the state that Follow leaves.
        // Without a window, no panel opens.
        DecorSeriesOfferGardenAISubControllerExt.Follow(game);
        if (game.storeManager.decorSeriesOfferData.windowId != null)
            Panel.Open<DecorSeriesView>("store/series", panel => panel.Initialize(game, gameView));
    }

    /// <summary>
    /// Runs again after each purchase, so Fill has to set every state of a card both ways, not just
    /// switch things on.
    /// </summary>
    public static void Initialize(GardenGame game, GardenGameView gameView, DecorSeriesView panel)
    {
        panel.titleText!.Text = new StringParamLoc("Series/Title",
            new StringParamLoc("HouseDecorTag/" + game.storeManager.decorSeriesOfferData.festivalSetId));
        for (int i = 0; i < panel.slots.Length; i++)
            Fill(game, gameView, panel.slots[i], i);
        OnUpdateFourFPS(game, gameView, panel);
    }

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, DecorSeriesView panel)
    {
        if (game != null)
            panel.timerText!.Text = TimeLeft.Of(OfferWeek.Left);
    }

    public static void OnModelEventDecorSeriesChanged(GardenGame game, GardenGameView gameView, DecorSeriesView panel,
        ModelEventDecorSeriesChangedData data) => panel.RequestClose();

    public static void OnModelEventDecorSeriesPurchased(GardenGame game, GardenGameView gameView, DecorSeriesView panel,
        ModelEventDecorSeriesPurchasedData data)
    {
        // Counts on boughtStepIndex already naming the step just bought, which makes it the index
        // of the card that the goods fly from.
        foreach (LootResult result in data.claimed)
            LootGain.FlyFrom(panel.slots[game.storeManager.decorSeriesOfferData.boughtStepIndex], game, gameView, result.original);
        Initialize(game, gameView, panel);
    }

    public static void OnUnload(GardenGame game, GardenGameView gameView, DecorSeriesView panel)
    {
        foreach (DecorSeriesCardView card in panel.slots)
            card.Unload();
    }

    private static void Fill(GardenGame game, GardenGameView gameView, DecorSeriesCardView card, int step)
    {
        // Cards before next are bought, the one at next is for sale, and later ones must wait. If
        // boughtStepIndex is 1, next is 2: cards 0 and 1 say that they are the player's, and card
        // 3 is still locked. Before the first purchase the index is -1, so next is 0.
        int next = game.storeManager.decorSeriesOfferData.boughtStepIndex + 1;
        card.Index = step;
        card.stepText!.Text = new StringParamLoc("Series/Step", step + 1);
        LootChest[] goods = [.. DecorSeriesOfferGardenAISubControllerExt.GoodsOf(game, step)];
        for (int i = 0; i < card.circles.Length; i++)
        {
            DecorSeriesCircleView circle = card.circles[i]!;
            // Circles without goods are hidden. Goods beyond the number of circles aren't shown,
            // though the confirmation lists them.
            LootChest? thing = i < goods.Length ? goods[i] : null;
            circle.GameObject.SetActive(thing != null);
            bool isDecor = thing?.specType == SpecType.HouseDecor;
            circle.decorIcon!.GameObject.SetActive(isDecor);
            if (isDecor)
                circle.decorIcon.Initialize(game, gameView, thing!.dropType);
            // Furniture has an icon of its own, so chestInfo gets null for it and the two don't
            // show the same thing twice.
            circle.chestInfo!.Initialize(game, gameView, isDecor ? null : thing);
        }
        LootChest? price = DecorSeriesOfferGardenAISubControllerExt.PriceOf(game, step);
        card.costButton!.Initialize(game, gameView, step < next ? null : price);
        card.costButton.GetButtonText()!.Text = step < next ? ScriptLocalization.Shop.Yours : price == null
            ? ScriptLocalization.Word.Free
            : "";
        card.costButton.button!.buttonState = step == next ? ButtonState.Normal : ButtonState.DisabledAndInteractable;
        card.costButton.anchorAlert!.AddOrRemoveChild(step == next && price == null);
        card.animator!.SetBool(EndlessOfferItemViewExt.IsCalling, step == next);
        // A click on a later card says why it can't be bought yet. For bought steps and the next
        // one, null clears the handler of an earlier filling.
        card.onClick = step <= next ? null : _ => Panel.SayAt(card, "Series/First");
        // Keeps the step, price and goods of this filling. A free step is requested at once, while
        // one with a price must be confirmed first.
        card.costButton.onClick = () =>
        {
            if (price == null)
                Request(gameView, step);
            else
                OfferPurchase.Confirm(game, gameView, "", price, goods, () => Request(gameView, step));
        };
    }

    private static void Request(GardenGameView gameView, int step) =>
        gameView.ViewEventDecorSeriesPurchaseRequested?.Invoke(EventDataPool.instance.GetViewEventDecorSeriesPurchaseRequestedData(step));
}
