/*
 * Feeds the season pass list, one row per reward tier. The grid asks for the count and the prefab,
 * and UpdateCell fills each row with the list's callbacks and the current points. UpdateProgress
 * refreshes the active rows when points change.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class BattlePassScrollerExt
{
    /// <summary>
    /// If no season is found for the id, the list is empty.
    /// </summary>
    public static int GetCellCount(GardenGame game, GardenGameView gameView, BattlePassScroller list, VirtualGrid grid) =>
        BattlePassDef.GetById(list.BattlePassId)?.rewardTiers.Length ?? 0;

    public static EnhancedGridCell? GetCellPrefab(GardenGame game, GardenGameView gameView, BattlePassScroller list, int dataIndex) =>
        list.cellViewPrefab;

    public static void UpdateCell(GardenGame game, GardenGameView gameView, BattlePassScroller list, VirtualGrid grid, GridCell cell,
        int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        var row = (BattlePassItemCellView)cell;
        (row.onUnlockTierRequested, row.onFreeRewardClaimRequested, row.onPremRewardClaimRequested) = (list.onUnlockTierRequested,
            list.onFreeRewardClaimRequested, list.onPremRewardClaimRequested);
        row.Initialize(game, gameView, list.BattlePassId!, dataIndex, game.battlePassManager.battlePassPoints);
    }

    public static void ScrollTo(this BattlePassScroller list, int rewardTierIndex, Action? doneCallback)
    {
        list.enhancedGrid!.JumpTo(rewardTierIndex, new System.Numerics.Vector2(0, 0.5f), 0);
        // The callback runs before this method returns.
        doneCallback?.Invoke();
    }

    public static void UpdateProgress(this BattlePassScroller list, int curBattlePassPoint)
    {
        // Rows that aren't active are left out, because UpdateCell gives them the current points
        // when they appear.
        foreach (BattlePassItemCellView row in list.GetActiveCells().OfType<BattlePassItemCellView>())
            row.UpdateProgress(curBattlePassPoint);
    }
}
