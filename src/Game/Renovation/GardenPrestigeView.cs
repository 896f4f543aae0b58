/*
 * Writes the chapter's title, starts the scroller and passes prestige requests from it to the game
 * view.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The chapter map: shows the current garden and lets the player move on to the next.</summary>
public class GardenPrestigeView : GamePanel<GardenGame, GardenGameView>
{
    public Label? titleText;
    public GardenPrestigeScroller? scroller;

    public void Initialize(GardenGame game, GardenGameView gameView)
    {
        Bind(game, gameView);
        int chapter = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, 0);
        // The chapter counts from 0, so chapter 0 is shown as 1. With a title label, a template
        // must exist for the index, because its name is read without a null check.
        titleText?.Text = new StringParamLoc("Prestige/ChapterTitle", chapter + 1,
            ChapterTemplate.NameIn(chapter, ChapterTemplate.GetChapterByIndex(chapter)!.name));
        if (scroller == null)
            return;
        // Set before Initialize, so that no request from the new grid is lost.
        scroller.ViewEventGardenPrestigeRequested = OnViewEventGardenPrestigeRequested;
        scroller.Initialize(game, gameView);
    }

    public void OnViewEventGardenPrestigeRequested(ViewEventGardenPrestigeRequestedData eventData) =>
        GameView?.ViewEventGardenPrestigeRequested?.Invoke(eventData);

    protected override void Unloading()
    {
        // Cleared first, so that the scroller can't call this panel once it is unloaded.
        scroller?.ViewEventGardenPrestigeRequested = null;
        scroller?.Unload();
    }
}
