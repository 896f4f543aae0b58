/*
 * Keeps the list of loot won and the item views that show it, with one view for each spec type.
 * Initialize stores the references and calls a hook, and Unload calls another before it empties
 * everything.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows what the player has won so far, and the button to leave the tower.</summary>
public class UITowerRewardsWidget : Component, IUnloadable
{
    public GameObject? ClaimButton, GiveUpButton;
    public UIButton? exitButton;
    public UIObjectPool? LootItemsPool;

    public GardenGame? Game { get; private set; }

    public GardenGameView? GameView { get; private set; }

    public UITowerGameView? TowerView { get; private set; }

    public EventMediator? Mediator { get; private set; }

    public Dictionary<SpecType, UITowerItemView> LootViews { get; } = [];

    public List<LootChest> LootList { get; } = [];

    public void Initialize(GardenGame game, GardenGameView gameView, UITowerGameView towerView, EventMediator mediator)
    {
        (Game, GameView, TowerView, Mediator) = (game, gameView, towerView, mediator);
        this.Hook().Call(game, gameView, this);
    }

    public void Unload()
    {
        // Makes a second Unload, or one without Initialize, do nothing.
        if (Game == null)
            return;
        // The hook still finds the loot and its views here, as both are cleared only afterwards.
        this.Hook().Call(Game, GameView, this);
        (Game, GameView, TowerView, Mediator) = (null, null, null, null);
        LootList.Clear();
        // The views are unloaded while the dictionary still holds them, before the pool takes its
        // objects back.
        foreach (UITowerItemView item in LootViews.Values)
            item.Unload();
        LootViews.Clear();
        LootItemsPool?.ReleaseAll();
    }
}
