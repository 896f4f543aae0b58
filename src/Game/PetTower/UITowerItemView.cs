/*
 * Shows either a loot chest or the data of a grid item, depending on which of the two initializers
 * is called; a hook does the drawing in both cases.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The contents of a box: a reward or a bomb.</summary>
public class UITowerItemView : Component, IUnloadable
{
    public UIChestInfoList? LootInfo;
    public GameObject? BombGroup, LootGroup, RedCrossGroup;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public LootChest? Loot { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, LootChest loot, bool isCrossed)
    {
        (Game, GameView, Loot) = (game, gameView, loot);
        this.Hook().Call(game, gameView, this, loot, isCrossed);
    }

    /// <summary>
    /// Doesn't set Loot, so code that reads it can't count on it for an item that was set up this
    /// way.
    /// </summary>
    public void InitializePetItem(BaseGame game, BaseGameView gameView, PetTowerGridItemData data, bool isCrossed)
    {
        (Game, GameView) = (game, gameView);
        this.Hook().Call(game, gameView, this, data, isCrossed);
    }

    public void Unload()
    {
        (Game, GameView, Loot) = (null, null, null);
        // Stops an item that was following an object, if it has that component. It is only
        // disabled, so it can be enabled again.
        GetComponent<FollowObject>()?.Enabled = false;
        LootInfo?.Unload();
    }
}
