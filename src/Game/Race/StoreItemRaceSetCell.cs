/*
 * Adds a hook to the set-up of a store card, with a header and a progress bar as extra fields for
 * it to work on.
 */
using Lantern;
using Tolvane.TolStore;

namespace Tolvane.Merrowdale.View;

/// <summary>The offers for the race, on one card.</summary>
public class StoreItemRaceSetCell : StoreItemSetCell
{
    public Label? HeaderLabel;
    public StoreItemRaceGuaranteedBoxProgressbar? ProgressbarView;

    public new void Initialize(BaseGame game, BaseGameView gameView, TolSpecialOfferSetBase offerSet)
    {
        // Runs before the base fills the card, so the rule can't rely on anything that the base
        // sets up in this call.
        this.Hook().Call(game, gameView, this, offerSet);
        base.Initialize(game, gameView, offerSet);
    }
}
