/*
 * Keeps the offers of one set together on a single grid card. Initialize stores the set before it
 * runs the hook, and Refresh runs its hook from the stored values. OnUnload unloads the child
 * cells along with the card.
 */
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Offers that belong together, on one card.</summary>
public class StoreItemSetCell : EnhancedGridCell
{
    public StoreItemCell?[] offerCells = [];

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public TolSpecialOfferSetBase? OfferSet { get; private set; }

    /// <summary>Called with the offer's ID. Not used by the shipped logic module.</summary>
    public Action<string>? onPurchaseRequested { get; set; }

    public void Initialize(BaseGame game, BaseGameView gameView, TolSpecialOfferSetBase offerSet)
    {
        (Game, GameView, OfferSet) = (game, gameView, offerSet);
        this.Hook().Call(game, gameView, this, offerSet);
    }

    public override void Refresh() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        // Slots of the array may be empty, so each cell is checked before it is unloaded.
        foreach (StoreItemCell? cell in offerCells)
            cell?.Unload();
        (Game, GameView, OfferSet, onPurchaseRequested) = (null, null, null, null);
        base.OnUnload();
    }
}
