/*
 * Keeps the running total of the loot won and shows it. AddLoot merges each find into LootList and
 * updates the matching view; the exit button only publishes an event.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the collected loot, with one entry for each kind.</summary>
public static class UITowerRewardsWidgetExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, UITowerRewardsWidget widget) =>
        widget.ClaimButton?.SetActive(false);

    public static void AddLoot(this UITowerRewardsWidget widget, LootChest loot, Vector3 source)
    {
        // Counts are summed by kind: 5 held and 3 found make one entry of 8.
        LootChest? held = widget.LootList.Find(l => l.specType == loot.specType);
        // A new chest is stored, so later sums don't change the caller's loot.
        if (held is null)
            widget.LootList.Add(held = new LootChest(loot));
        else
            held.dropCount += loot.dropCount;
        if (!widget.LootViews.TryGetValue(loot.specType, out UITowerItemView? item))
            widget.LootViews[loot.specType] = item = widget.LootItemsPool!.Get<UITowerItemView>()!;
        item.Initialize(widget.Game!, widget.GameView!, held, isCrossed: false);
        Tween.Punch(item.Transform, 0.25f, 0.45f);
        // From the first loot on, the player can claim instead of giving up.
        widget.ClaimButton?.SetActive(true);
        widget.GiveUpButton?.SetActive(false);
    }

    public static void OnExitButtonClick(GardenGame game, GardenGameView gameView, UITowerRewardsWidget widget) =>
        widget.Mediator!.Publish(EventDataPool.instance.GetViewEventExitBtnClickedData());
}
