/*
 * Hands the game, its view and the offer set to a single store card, which does the rest.
 */
using Tolvane.TolStore;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel that sells the outfits for the race.</summary>
public class UIRaceStallView : GamePanel<BaseGame, BaseGameView>
{
    public StoreItemRaceSetCell? setCell;

    public void Initialize(BaseGame game, BaseGameView gameView, TolSpecialOfferSetBase offerSet)
    {
        Bind(game, gameView);
        // The card must be assigned by now; only Unloading allows for null.
        setCell!.Initialize(game, gameView, offerSet);
    }

    protected override void Unloading() => setCell?.Unload();
}
