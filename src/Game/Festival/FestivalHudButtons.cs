/*
 * Manages one festival button in an anchor and a pool of offer buttons, and leaves their setup and
 * updates to hooks. The alert and clicks depend on FestivalButton alone; while it is null, there
 * is no alert and a click does nothing.
 */
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The festival's button and the buttons of its offers.</summary>
public class FestivalHudButtons : HeadsUpDisplayButton
{
    public UIAnchor? anchorButton;
    public UIObjectPool? offerButtonPool;

    public FestivalHudButton? FestivalButton { get; set; }

    /// <summary>The visible offer buttons by offer ID.</summary>
    public Dictionary<string, StoreOfferHudButton> OfferToButton { get; set; } = [];

    public override bool HasAlert => FestivalButton is { anchorAlert.IsHaveChild: true } or { anchorNew.IsHaveChild: true };

    public void OnButtonClick() => FestivalButton?.button?.onClick.Invoke();

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        anchorButton?.Unload();
        // The references go together with the anchor's and pool's contents, or HasAlert and
        // OnButtonClick would still reach an unloaded button.
        FestivalButton = null;
        offerButtonPool?.ReleaseAll();
        OfferToButton.Clear();
    }
}
