/*
 * Keeps a button for one offer up to date. Initialize stores the offer set and id and lets a hook
 * fill the button; EachFrame then calls the update hook at short intervals until Unload clears
 * OfferSet.
 */
using Lantern;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public class StoreOfferHudButton : Component, IUnloadable
{
    public UIButton? button;
    public UIAnchor? anchorIcon, anchorNew;
    public Label? timerText;
    public TermLabel? nameTerm;

    /// <summary>
    /// Starts at 0, so the first frame with an OfferSet updates at once.
    /// </summary>
    private float secTillNextPeriod;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public TolSpecialOfferSetBase? OfferSet { get; private set; }

    public string? OfferId { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, TolSpecialOfferSetBase offerSet, string offerId)
    {
        (Game, GameView, OfferSet, OfferId) = (game, gameView, offerSet, offerId);
        this.Hook().Call(game, gameView, this, offerSet, offerId);
    }

    public virtual void Unload()
    {
        anchorIcon?.Unload();
        anchorNew?.Unload();
        (OfferSet, OfferId) = (null, null);
    }

    protected override void EachFrame()
    {
        secTillNextPeriod -= Clock.Delta;
        if (secTillNextPeriod > 0 || OfferSet == null)
            return;
        // A random wait of 0.2 to 0.3 seconds gives roughly three to five updates a second and
        // spreads the work of buttons that started together.
        secTillNextPeriod = GlobalRandom.Range(0.2f, 0.3f);
        OnUpdateFourFPS();
    }

    private void OnUpdateFourFPS() => this.Hook().Call(Game, GameView, this);
}
