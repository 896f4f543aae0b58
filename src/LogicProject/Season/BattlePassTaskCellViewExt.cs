/*
 * Fills a row with a task's progress and rewards, and turns a tap on the claim button into a view
 * event that names the task's type.
 */
using Tolvane.Merrowdale.Season;

namespace Tolvane.Merrowdale.View;

public static class BattlePassTaskCellViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, BattlePassTaskCellView row, BPTask task)
    {
        bool isDone = SeasonTasks.IsDone(task);
        row.descText!.Text = task.GetDescription();
        row.progressText!.Text = new StringParamLoc("Quest/Progress", task.count, task.target);
        // The cast keeps the fraction: 3 of 4 fills 0.75.
        row.progressBar!.FillAmount = task.count / (float)task.target;
        row.claimButton!.GameObject.SetActive(isDone);
        row.notCompletedPanel!.SetActive(!isDone);
        // TickOff in BattlePassTaskWidgetExt shows this panel, and the row can be reused for
        // another task afterwards.
        row.claimedPanel!.SetActive(false);
        // Otherwise the rewards of the row's previous task would stay beside the new ones.
        row.uiRewardPool!.ReleaseAll();
        foreach (LootChest reward in task.rewards ?? [])
            row.uiRewardPool.Get<UIChestInfo>()!.Initialize(game, gameView, reward);
    }

    /// <summary>Lets the task's reward fly from the button, then claims it. In this order, because claiming hides the button.</summary>
    public static void OnClaimButtonClick(GardenGame game, GardenGameView gameView, BattlePassTaskCellView row)
    {
        if (row.Task is not { } task)
            return;
        LootGain.FlyFrom(row.claimButton!, game, gameView, task.rewards ?? []);
        gameView.ViewEventBattlePassRequestTaskComplete?.Invoke(
            EventDataPool.instance.GetViewEventBattlePassRequestTaskCompleteData(task.taskType));
    }
}
