/*
 * Connects the opened box of the day to the game: Initialize stores the game and its view,
 * subscribes to item updates and hands the chests to a hook. Clicks, regular updates and model
 * events then go to hooks with the same game and view. OnUnload returns the pooled objects and
 * undoes the subscription.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The box of the day, open: its things can be kept, or changed for others.</summary>
public class UIChallengeGachaOpeningView : UIOverlay
{
    public UIObjectPool? vfxPool, itemPool;
    public UICostButton? rerollButton, buyButton;
    public GameObject? rerollTimerPanel;
    public Label? rerollTimerText, endTimerText;

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public string? LootboxTemplateId { get; private set; }

    /// <summary>
    /// The chests and showItemListOnly aren't stored, so the hook must use or keep them during this
    /// call.
    /// </summary>
    public void Initialize(HouseGame game, HouseGameView gameView, IEnumerable<LootChest> chests, string? lootboxTemplateId, bool showItemListOnly)
    {
        (Game, GameView, LootboxTemplateId) = (game, gameView, lootboxTemplateId);
        game.ModelEventChallengeGachaItemsUpdated.Set(OnModelEventChallengeGachaItemsUpdated, true);
        this.Hook().Call(game, gameView, this, chests, lootboxTemplateId, showItemListOnly);
    }

    public override void OnUpdateFourFPS()
    {
        base.OnUpdateFourFPS();
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnUnload()
    {
        vfxPool?.ReleaseAll();
        itemPool?.ReleaseAll();
        // Must run before Game is cleared, or the game would keep calling this view. The null
        // check lets unloading run without Initialize, or twice.
        Game?.ModelEventChallengeGachaItemsUpdated.Set(OnModelEventChallengeGachaItemsUpdated, false);
        (Game, GameView) = (null, null);
        base.OnUnload();
    }

    protected override void Activated()
    {
        base.Activated();
        // Assigned, not added, so activating again leaves one handler.
        rerollButton?.onClick = OnRerollButtonClick;
        buyButton?.onClick = OnBuyButtonClick;
    }

    private void OnRerollButtonClick() => this.Hook().Call(Game, GameView, this);

    private void OnBuyButtonClick() => this.Hook().Call(Game, GameView, this);

    private void OnModelEventChallengeGachaItemsUpdated(ModelEventChallengeGachaItemsUpdatedData data) => this.Hook().Call(Game, GameView, this, data);
}
