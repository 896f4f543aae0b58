/*
 * Holds one slot's upgrade choice and has a hook fill the button's price, stars and thumbnail.
 * Initialize stores the values, starts the event bindings and then runs the hook; Unload releases
 * the children, stops the bindings and clears the values.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Button above a place in the yard that can be filled or upgraded.</summary>
public class DecorSlotUpgradeButton : Component, IUnloadable
{
    public UIAnchor? anchorAlert, anchorThumbnail;
    public UIButton? button;
    public UIObjectPool? starPool;
    public UIResourceInfo? uiCost;

    public YardGame? Game { get; private set; }

    public YardGameView? GameView { get; private set; }

    public string? DecorSlotId { get; private set; }

    public LootChoice? UpgradeChoice { get; private set; }

    public void Initialize(YardGame game, YardGameView gameView, string decorSlotId, LootChoice upgradeChoice)
    {
        (Game, GameView, DecorSlotId, UpgradeChoice) = (game, gameView, decorSlotId, upgradeChoice);
        // Started after the fields are set, so that a bound handler can already read them. Unload
        // must stop it again.
        EventBinding.Start(this, game, gameView);
        this.Hook().Call(game, gameView, this, decorSlotId, upgradeChoice);
    }

    public virtual void Unload()
    {
        anchorAlert?.Unload();
        // Pooled stars go back to the pool for reuse.
        starPool?.ReleaseAll();
        anchorThumbnail?.Unload();
        uiCost?.Unload();
        EventBinding.Stop(this);
        (Game, GameView, DecorSlotId, UpgradeChoice) = (null, null, null, null);
    }
}
