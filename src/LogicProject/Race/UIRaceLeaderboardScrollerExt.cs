/*
 * Feeds the virtual grid of the race leaderboard: it asks for the number of rows, a prefab for
 * each, and then has each row filled. The order of the entries is the ranking, since a row's index
 * serves as its place.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class UIRaceLeaderboardScrollerExt
{
    public static void Refresh(BaseGame game, BaseGameView gameView, UIRaceLeaderboardScroller list) =>
        list.OnInitialize(isDelayLoad: false, isKeepPosition: true);

    /// <summary>
    /// No leaderboard means 0 rows, so the grid has no index to ask for in the methods below, which
    /// use Entries without a null check.
    /// </summary>
    public static int GetCellCount(BaseGame game, BaseGameView gameView, UIRaceLeaderboardScroller list, VirtualGrid grid) =>
        list.Entries?.Length ?? 0;

    /// <summary>
    /// The player's own row has its own prefab. Both prefabs must carry a UIRaceLeaderboardCell,
    /// because UpdateCell casts to it.
    /// </summary>
    public static EnhancedGridCell? GetCellPrefab(BaseGame game, BaseGameView gameView, UIRaceLeaderboardScroller list, int dataIndex) =>
        list.Entries![dataIndex].pid == game.GetPlayerId() ? list.cellSelfPrefab : list.cellPrefab;

    public static void UpdateCell(BaseGame game, BaseGameView gameView, UIRaceLeaderboardScroller list, VirtualGrid grid, GridCell cell,
        int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        var row = (UIRaceLeaderboardCell)cell;
        row.Initialize(game, gameView, list.EventId!, list.Entries![dataIndex]);
        // Index 0 is shown as rank 1.
        row.ShowPlace(game, gameView, LiveEventDef.GetById(list.EventId), dataIndex);
    }
}
