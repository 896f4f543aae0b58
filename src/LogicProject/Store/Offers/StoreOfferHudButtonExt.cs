/*
 * Draws one offer button and opens its panel on a click. Icon and name are set once, the name from
 * the term "Live/" plus the set's ID, while OnUpdateFourFPS keeps timer and mark current;
 * Initialize calls it too, so that a reused button is right at once.
 */
using Tolvane.TolStore;

namespace Tolvane.Merrowdale.View;

public static class StoreOfferHudButtonExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, StoreOfferHudButton button, TolSpecialOfferSetBase offerSet,
        string offerId)
    {
        button.anchorIcon!.ShowPicture(offerSet.FindOfferById(offerId)?.offerIconSprite?.GetSprite());
        button.nameTerm!.SetTerm("Live/" + offerSet.id);
        OnUpdateFourFPS(game, gameView, button);
    }

    public static void OnUpdateFourFPS(BaseGame game, BaseGameView gameView, StoreOfferHudButton button)
    {
        if (button.OfferSet is TolSpecialOfferSet running)
            button.timerText!.Text = TimeLeft.Of(running.end - ServerTime.Utc);
        // True for a marked offer anywhere in the set, not just the one in OfferId.
        button.anchorNew!.AddOrRemoveChild(game.storeManager.nextPopupOfferId is { } marked
            && button.OfferSet?.FindOfferById(marked) != null);
    }

    public static void OnButtonClick(BaseGame game, BaseGameView gameView, StoreOfferHudButton button) =>
        StoreOfferPopupViewExt.Open(game, gameView, button.OfferSet!.FindOfferById(button.OfferId!)!);
}
