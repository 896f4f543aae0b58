/*
 * Shows one entry of the tower, either loot or bees, with a red cross if asked. InitializePetItem
 * chooses between the two and hands loot on to Initialize.
 */
using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class UITowerItemViewExt
{
    private const float Big = 1.25f;

    public static void Initialize(BaseGame game, BaseGameView gameView, UITowerItemView item, LootChest loot, bool isCrossed)
    {
        // The groups are switched on every call, because a reused item may have shown bees before.
        item.BombGroup?.SetActive(false);
        item.LootGroup?.SetActive(true);
        item.RedCrossGroup?.SetActive(isCrossed);
        item.LootInfo!.Initialize(game, gameView, loot);
    }

    /// <summary>Keeps the item at the position of the target until the item is unloaded.</summary>
    public static void Follow(this UITowerItemView item, Transform target)
    {
        // A follower from earlier use is taken up again and switched on, so an item doesn't
        // collect several.
        FollowObject follower = item.GetComponent<FollowObject>() ?? item.GameObject.AddComponent<FollowObject>();
        follower.Enabled = true;
        follower.SetTarget(target);
    }

    public static void InitializePetItem(BaseGame game, BaseGameView gameView, UITowerItemView item, PetTowerGridItemData data,
        bool isCrossed)
    {
        // Set for normal icons too, so an item that last showed a big one goes back to 1.
        item.LootInfo!.Transform.LocalScale = new Vector3(data.HasBigIcon ? Big : 1);
        if (data.Loot is { } loot)
            Initialize(game, gameView, item, loot, isCrossed);
        else
        {
            item.BombGroup?.SetActive(true);
            item.LootGroup?.SetActive(false);
            item.RedCrossGroup?.SetActive(isCrossed);
        }
    }
}
