using Lantern;
using Tolvane.Merrowdale.Season;

namespace Tolvane.Merrowdale.View;

/// <summary>The list of today's tasks for the season pass, completed ones first.</summary>
public static class BattlePassTaskWidgetExt
{
    private const float TickSec = 0.7f, MoveSec = 0.3f, RowHeight = 110, WithoutRows = 160;

    public static void Initialize(BaseGame game, BaseGameView gameView, BattlePassTaskWidget widget, bool isFirst)
    {
        widget.Tasks.Clear();
        widget.Tasks.AddRange(game.battlePassManager.tasks.OrderByDescending(SeasonTasks.IsDone));
        for (int i = 0; i < widget.anchorQuestCellViews.Length; i++)
        {
            if (i < widget.Tasks.Count)
                widget.anchorQuestCellViews[i].AddOrGetChild<BattlePassTaskCellView>()!.Initialize((GardenGame)game,
                    (GardenGameView)gameView, widget.Tasks[i]);
            else
                widget.anchorQuestCellViews[i].RemoveChild();
        }
        ShowTime((GardenGame)game, widget);
        MoveBelow(widget);
    }

    private static void MoveBelow(BattlePassTaskWidget widget)
    {
        RectTransform below = widget.below!;
        float from = below.OffsetMax.Y, to = -(WithoutRows + RowHeight * widget.Tasks.Count);
        // If the panel is just opening, don't animate the height of the list below. Each change of the height restarts the creation of the
        // list's rows, so the list would stay empty until the animation ends.
        if (widget.GetComponentInParent<UI.UIOverlay>() is not { IsOpen: true })
            below.OffsetMax = below.OffsetMax with { Y = to };
        else if (from != to)
            Tween.Run(widget, MoveSec, Ease.OutCubic, part => below.OffsetMax = below.OffsetMax with { Y = from + (to - from) * part });
    }

    /// <summary>Shows that a task's reward has been claimed, and removes the task from the list a moment later.</summary>
    internal static void TickOff(GardenGame game, GardenGameView gameView, BattlePassTaskWidget widget, BPTaskType type)
    {
        foreach (UI.UIAnchor place in widget.anchorQuestCellViews)
            if (place.GetChild<BattlePassTaskCellView>() is { } row && row.Task?.taskType == type)
            {
                row.claimButton!.GameObject.SetActive(false);
                row.claimedPanel!.SetActive(true);
                Tween.Punch(row.claimedPanel.Transform);
            }
        widget.CallLater(() =>
        {
            if (widget.Game != null)
                widget.Initialize(game, gameView);
        }, TickSec);
    }

    public static void OnUnload(BaseGame game, BaseGameView gameView, BattlePassTaskWidget widget)
    {
        foreach (UI.UIAnchor anchor in widget.anchorQuestCellViews)
            anchor.Unload();
    }

    internal static void ShowTime(GardenGame game, BattlePassTaskWidget widget) =>
        widget.timerText!.Text = new StringParamLoc(widget.Tasks.Count == 0 ? "Season/AllDone" : "Season/Today",
            WaitTime.Of(game.BattlePassGetSecTillTaskRefresh()));
}
