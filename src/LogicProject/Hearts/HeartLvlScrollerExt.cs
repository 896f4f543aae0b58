/*
 * Tells the virtual grid how many heart levels to list and fills the cells it asks for. Initialize
 * must set MaxDisplayLevel first, because GetCellCount returns it and UpdateCell passes it on as
 * the end of the road.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Lists the reached heart levels and the next six. There is no highest level.</summary>
public static class HeartLvlScrollerExt
{
    private const int Ahead = 6;

    public static void Initialize(BaseGame game, BaseGameView gameView, HeartLvlScroller scroller, int heartLvl, bool isScrollToCurrent) =>
        scroller.MaxDisplayLevel = heartLvl + Ahead;

    public static void OnPostInitialize(BaseGame game, BaseGameView gameView, HeartLvlScroller scroller)
    {
        Tween.Fade(scroller.canvasGroup!, 1, 0.25f);
        // Cells count from 0 and levels from 1, so level 5 is at index 4. At level 0 there is no
        // cell to jump to, and the list stays at its start.
        if (scroller.IsScrollToCurrent && scroller.HeartLvl > 0)
            scroller.enhancedGrid!.JumpTo(scroller.HeartLvl - 1);
    }

    public static EnhancedGridCell? GetCellPrefab(BaseGame game, BaseGameView gameView, HeartLvlScroller scroller, int dataIndex) =>
        scroller.minorCellPrefab.GetPrefab<EnhancedGridCell>();

    public static int GetCellCount(BaseGame game, BaseGameView gameView, HeartLvlScroller scroller, VirtualGrid grid) =>
        scroller.MaxDisplayLevel;

    public static void UpdateCell(BaseGame game, BaseGameView gameView, HeartLvlScroller scroller, VirtualGrid grid, GridCell cell,
        int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout) =>
        ((HeartLvlCell)cell).Initialize(game, gameView, scroller.MaxDisplayLevel, scroller.HeartLvl, dataIndex + 1);
}
