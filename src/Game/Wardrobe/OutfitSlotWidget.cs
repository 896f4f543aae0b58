/*
 * Holds the game, view and slot for one wardrobe tab, and forwards its initialization, refresh,
 * alert and display to hooks. Unloading releases the scroller first and then clears the
 * references.
 */
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The tab with the outfits of one slot. The rules fill and refresh the list.</summary>
public class OutfitSlotWidget : UIWidget
{
    public OutfitScroller? scroller;

    public GearSlot Slot { get; private set; }

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    /// <summary>
    /// Initialize leaves this flag alone, so other code has to set it; OnUnload turns it off.
    /// </summary>
    public bool IsInitialized { get; set; }

    public bool IsNeedRefresh { get; set; }

    public void Initialize(BaseGame game, BaseGameView? gameView, GearSlot outfitSlot)
    {
        (Game, GameView, Slot) = (game, gameView, outfitSlot);
        this.Hook().Call(game, gameView, this, outfitSlot);
    }

    public void Refresh() => this.Hook().Call(Game, GameView, this);

    public void UpdateAlert() => this.Hook().Call(Game, GameView, this);

    public override void OnDisplay()
    {
        base.OnDisplay();
        // Runs without a check of Game, so the hook has to accept null if the display comes before
        // Initialize.
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnUnload()
    {
        scroller?.Unload();
        (Game, GameView, IsInitialized) = (null, null, false);
        base.OnUnload();
    }
}
