/*
 * Shows a row of buttons for limited-time offers and the panel that such a button opens. The row
 * is rebuilt from the store data when it is initialized and whenever the store is updated. Opening
 * the panel marks a timed set as seen and clears nextPopupOfferId, which takes the mark off the
 * buttons at their next refresh. PurchaseStatus records whether the player has acted on the panel,
 * and IsCanClose reads it to tell a refusal from other ways of closing.
 */
using Lantern;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>One button for each market that still has something for the player.</summary>
public static class StoreOfferHudButtonsExt
{
    private const int FromGarden = 1;

    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreOfferHudButtons row) => Show(game, gameView, row);

    public static void OnModelEventTolStoreUpdated(BaseGame game, BaseGameView gameView, StoreOfferHudButtons row, ModelEventTolStoreUpdatedData data) => Show(game, gameView, row);

    private static void Show(BaseGame game, BaseGameView gameView, StoreOfferHudButtons row)
    {
        row.OfferToButton ??= [];
        // Until the gate is reached, Fill still runs with an empty array, so that old buttons go
        // back to the pool and the count of 0 hides the row.
        Fill(game, gameView, row.buttonPool!, row.OfferToButton, HudGate.IsReached(game, quests: 0, FromGarden) ? game.storeManager.tolStoreData?.limitedTimeOffers : []);
        row.GameObject.SetActive(row.OfferToButton.Count > 0);
    }

    /// <summary>The first offer of each set that the player may still want.</summary>
    internal static void Fill(BaseGame game, BaseGameView gameView, UIObjectPool pool, Dictionary<string, StoreOfferHudButton> buttons, TolSpecialOfferSetBase[]? sets)
    {
        // The pool and the dictionary are emptied together; otherwise the dictionary would keep
        // buttons that the pool may hand out again.
        pool.ReleaseAll();
        buttons.Clear();
        // An offer qualifies only while GetOfferExpiredAt is negative. A set without such an offer
        // gets no button: of three sets with one used up, two are shown.
        foreach (TolSpecialOfferSetBase set in sets ?? [])
            if (Array.Find(set.offers!, o => !o.IsLimitReached() && game.storeManager.GetOfferExpiredAt(o.id) < 0) is { } offer)
            {
                StoreOfferHudButton button = pool.Get<StoreOfferHudButton>()!;
                button.Initialize(game, gameView, set, offer.id);
                buttons[offer.id] = button;
            }
    }
}

public static class StoreOfferHudButtonExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, StoreOfferHudButton button, TolSpecialOfferSetBase offerSet, string offerId)
    {
        button.anchorIcon!.ShowPicture(offerSet.FindOfferById(offerId)?.offerIconSprite?.GetSprite());
        // Fills in timer and mark at once, as a button from the pool may still show those of its
        // last use.
        OnUpdateFourFPS(game, gameView, button);
    }

    public static void OnUpdateFourFPS(BaseGame game, BaseGameView gameView, StoreOfferHudButton button)
    {
        // Only a TolSpecialOfferSet has an end; for other sets the timer text stays as it is.
        if (button.OfferSet is TolSpecialOfferSet running)
            button.timerText!.Text = TimeUtil.GetTimeSpanStringShort(running.end - ServerTime.Utc);
        // The mark stands for the whole set, even if the marked offer isn't the one that this
        // button opens.
        button.anchorNew!.AddOrRemoveChild(game.storeManager.nextPopupOfferId is { } marked && button.OfferSet?.FindOfferById(marked) != null);
    }

    public static void OnButtonClick(BaseGame game, BaseGameView gameView, StoreOfferHudButton button) =>
        StoreOfferPopupViewExt.Open(game, gameView, button.OfferSet!.FindOfferById(button.OfferId!)!);
}

/// <summary>An offer that runs for a while. It opens only when the player asks for it, and closes whenever they like.</summary>
public static class StoreOfferPopupViewExt
{
    /// <summary>
    /// The comparison is strict: with 23 hours left it is the last chance, with exactly 24 not yet.
    /// </summary>
    private static readonly TimeSpan lastDay = TimeSpan.FromDays(1);

    internal static void Open(BaseGame game, BaseGameView gameView, TolSpecialOffer offer) =>
        Panel.Open<StoreOfferPopupView>("store/popup", panel =>
        {
            panel.Initialize(game, gameView, offer);
            // Null if the offer's set has no end or is gone from the store; then there is no last
            // chance and no set to mark as seen.
            var set = game.storeManager.tolStoreData?.GetOfferSetByOfferId(offer.id) as TolSpecialOfferSet;
            panel.SetIsLastChance(set != null && set.end - ServerTime.Utc < lastDay);
            set?.SetIsNewState(TolSpecialOfferNewState.Seen);
            // Cleared whichever offer was marked. TriggerOfferAmmo picks no other while the marked
            // one is still in the store.
            game.storeManager.nextPopupOfferId = null;
            Seller?.OnPopupOfferShown(offer.id, isAuto: false);
        });

    private static AI.TolStoreGardenAISubController? Seller => Core.CoreGameManager.instance?.gardenGameAI.GetAISubController<AI.TolStoreGardenAISubController>();

    public static void OnPurchaseButtonClick(BaseGame game, BaseGameView gameView, StoreOfferPopupView panel)
    {
        // Set before the purchase starts, so that closing the panel afterwards doesn't count as a
        // refusal, even if nothing was bought.
        panel.PurchaseStatus = StoreOfferPopupView.PurchaseStatus_Accept;
        StoreOfferDetailsViewExt.OnPurchaseButtonClick(game, gameView, panel);
    }

    /// <summary>All parcels of the market stand in the shop.</summary>
    public static void OnDetailsButtonClick(BaseGame game, BaseGameView gameView, StoreOfferPopupView panel)
    {
        string offerId = panel.Offer!.id;
        panel.PurchaseStatus = StoreOfferPopupView.PurchaseStatus_Accept;
        panel.RequestClose();
        StoreViewExt.Open(game, gameView, offerId);
    }

    public static void SetIsLastChance(BaseGame game, BaseGameView gameView, StoreOfferPopupView panel, bool isLastChance)
    {
        panel.IsLastChance = isLastChance;
        panel.lastChancePanel?.SetActive(isLastChance);
    }

    /// <summary>It always may. Who leaves a last chance has declined it, and is not reminded any more.</summary>
    public static bool IsCanClose(BaseGame? game, BaseGameView? gameView, StoreOfferPopupView panel)
    {
        if (panel is { IsLastChance: true, PurchaseStatus: StoreOfferPopupView.PurchaseStatus_Undecided, Offer: { } offer })
        {
            // Leaving the undecided state also ensures that a second call for the same panel
            // doesn't report the refusal again.
            panel.PurchaseStatus = StoreOfferPopupView.PurchaseStatus_Reject;
            Seller?.RejectLastChanceOffer(offer.id);
        }
        return true;
    }
}
