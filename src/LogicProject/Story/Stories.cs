using System.Collections;
using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.AI;

/// <summary>The story of a garden. A visitor comes to the lounge and tells it when the player taps the visitor.</summary>
internal static class Stories
{
    /// <summary>Brings the visitor if the current quest is a story and the visitor isn't there yet.</summary>
    internal static void Invite(GardenLogicContext context)
    {
        if (context.Game.questManager.quest is not QuestStory { } quest || quest.curProgress >= quest.tgtProgress
            || VisitorOf(context) is not { } visitor || context.Game.IsHaveUnitByTemplateId(visitor)
            || !Arrivals.HasRoom(context))
            return;
        long id = context.Ai.CreateNewStoryUnit(visitor);
        context.Game.GetUnit(id)!.SetUnitState(new UnitStateStoryWaitForClick());
        SetNext(context.Game, StoryOf(context.Game)?.templateId, id);
    }

    /// <summary>The visitor who waits in the lounge with a story; null if there is none.</summary>
    internal static Unit? WaitingVisitor(GardenGame game) =>
        StoryRow.Of(game.gardenTemplateId) is { } row
            && game.GetUnit(game.GetUnitIdByTemplateId(row.VisitorId)) is { unitState: UnitStateStoryWaitForClick } unit ? unit : null;

    internal static StoryDef? StoryOf(GardenGame game) =>
        StoryRow.Of(game.gardenTemplateId) is { } row ? StoryDef.GetStoryById(row.Story) : null;

    /// <summary>The first requirement of the story that the player doesn't meet yet; null if all are met.</summary>
    internal static LootChest? Missing(GardenGame game) => StoryOf(game)?.unlockReq.FirstOrDefault(req => !game.IsHaveEnough(req));

    /// <summary>
    /// Updates the icon above the visitor: the progress towards the required crop levels or, once they are reached, a speech bubble.
    /// </summary>
    internal static void ShowRequirement(GardenGame game, UnitViewStoryReqWidget widget)
    {
        LootChest? missing = Missing(game);
        widget.cropsLvlReq!.SetActive(missing is not null);
        widget.alertAnchor!.SetActive(missing is null);
        if (missing is not null)
            widget.cropsLvlReqText!.Text = $"{GardenProgress.TotalCropLvl(game)} / {missing.dropLvl}";
    }

    /// <summary>
    /// Tells the story and completes its quest. If a requirement isn't met yet, opens a panel that explains it. Without a screen, as in
    /// simulations, the scene is skipped.
    /// </summary>
    internal static void Tell(GardenLogicContext context, Unit unit)
    {
        if (StorySubView.instance?.StoryView?.SpeechDialog != null)
            return;
        if (Missing(context.Game) is not null)
        {
            context.View?.ViewEventWaitForStoryDialogOpen?.Invoke(EventDataPool.instance.GetViewEventWaitForStoryDialogOpenData());
            return;
        }
        if (context.View != null && StoryOf(context.Game) is { } story)
            context.View.StartRoutine(PlayAndEnd(context, unit, story));
        else
            End(context, unit);
    }

    private static IEnumerator PlayAndEnd(GardenLogicContext context, Unit unit, StoryDef story)
    {
        yield return story.TellStory(context);
        End(context, unit);
    }

    private static void End(GardenLogicContext context, Unit unit)
    {
        Arrivals.SendAway(context, unit);
        StoryManager told = context.Game.storyManager;
        (told.lastStoryMainChap, told.lastStorySubChap) = Place(context.Game);
        SetNext(context.Game, null, -1);
        if (context.Game.questManager.quest is QuestStory quest)
            QuestAISubControllerExt.Advance(context.Game, quest, quest.tgtProgress);
    }

    /// <summary>Whether the story of the current garden has been told.</summary>
    internal static bool IsTold(GardenGame game) =>
        (game.storyManager.lastStoryMainChap, game.storyManager.lastStorySubChap) == Place(game);

    private static (int Chapter, int Garden) Place(GardenGame game) => (
        game.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, 0),
        game.playerStatsManager.GetPlayerStat(PlayerStat.GardenSubChapter, 0));

    private static void SetNext(GardenGame game, string? storyId, long unitId)
    {
        string? old = game.storyManager.nextStoryId;
        (game.storyManager.nextStoryId, game.storyManager.targetUnitId) = (storyId, unitId);
        if (old != storyId)
            game.ModelEventStoryIdUpdated.Invoke(EventDataPool.instance.GetModelEventStoryIdUpdatedData(old ?? "", storyId ?? ""));
    }

    private static string? VisitorOf(GardenLogicContext context) => StoryRow.Of(context.Game.gardenTemplateId)?.VisitorId;
}
