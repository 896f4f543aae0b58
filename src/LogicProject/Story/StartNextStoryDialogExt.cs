/*
 * Drives the panel that tells the player about the garden's story and what it requires. Open looks
 * up the story and passes its ID to Initialize, which fills in the texts and the visitor. When the
 * story ID changes while the panel is open, only the two readiness indicators are refreshed. The
 * start button raises the same event as a tap on the visitor.
 */
namespace Tolvane.Merrowdale.View;

public static class StartNextStoryDialogExt
{
    internal static void Open(GardenGame game, GardenGameView gameView)
    {
        if (Stories.StoryOf(game) is { } story)
            Panel.Open<StartNextStoryDialog>("story/next", panel => panel.Initialize(game, gameView, story.templateId));
    }

    public static void Initialize(BaseGame game, BaseGameView gameView, StartNextStoryDialog panel, string storyId)
    {
        StoryDef story = StoryDef.GetStoryById(storyId)!;
        panel.storyTitleText!.Text = story.title;
        panel.unitInfo!.Initialize(game, gameView, story.specialGuestId);
        // StoryScene sets a single requirement, the total crop level. With 12 of 20 levels, the
        // progress is appended in brackets; from 20 on, the requirement stands alone.
        long wanted = story.unlockReq[0].dropLvl, grown = Income.GardenProgress.TotalCropLvl((GardenGame)game);
        string requirement = new StringParamLoc("Quest/TotalCropLvl", wanted);
        panel.requirementText!.Text = grown < wanted
            ? $"{requirement} ({new StringParamLoc("Quest/Progress", grown, wanted)})"
            : requirement;
        ShowWhetherWaiting(game, panel);
    }

    /// <summary>Starts the story, in the same way as a tap on the visitor.</summary>
    public static void OnStartButtonClick(BaseGame game, BaseGameView gameView, StartNextStoryDialog panel, string storyId)
    {
        // Looked up before the panel closes and onStart runs, so that neither affects which
        // visitor is meant.
        Unit? visitor = Stories.WaitingVisitor((GardenGame)game);
        panel.RequestClose();
        panel.onStart?.Invoke();
        if (visitor != null)
            gameView.ViewEventUnitClicked?.Invoke(EventDataPool.instance.GetViewEventUnitClickedData(visitor.instanceId));
    }

    public static void OnModelEventStoryIdUpdated(BaseGame game, BaseGameView gameView, StartNextStoryDialog panel,
        ModelEventStoryIdUpdatedData data) => ShowWhetherWaiting(game, panel);

    public static void OnUnload(BaseGame game, BaseGameView gameView, StartNextStoryDialog panel) => panel.unitInfo!.Unload();

    private static void ShowWhetherWaiting(BaseGame game, StartNextStoryDialog panel)
    {
        // Missing also returns null for a garden without a story, so the second indicator needs
        // the check for a waiting visitor as well.
        bool isReady = Stories.Missing((GardenGame)game) is null;
        panel.completedIcon!.SetActive(isReady);
        panel.inProgressPanel!.SetActive(isReady && Stories.WaitingVisitor((GardenGame)game) != null);
    }
}
