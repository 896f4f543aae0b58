/*
 * Draws the chapter map and the ceremony for a new garden. The map panel sets the title and starts
 * the scroller, which asks hooks for the number, the prefabs and the content of its cells; a cell
 * then hands its own garden to a hook. Prestige requests travel the other way through delegates,
 * from the scroller to the panel and on to the game view. The scroller and the cells start Hearing
 * in Initialize and stop it in OnUnload. The ceremony panel works apart from the map.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The chapter's map: where the player stands, and the way on.</summary>
public class GardenPrestigeView : GamePanel<GardenGame, GardenGameView>
{
    public Label? titleText;
    public GardenPrestigeScroller? scroller;

    public void Initialize(GardenGame game, GardenGameView gameView)
    {
        Bind(game, gameView);
        int chapter = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, 0);
        // The chapter counts from 0, so chapter 0 is shown as 1. With a title label, a template
        // must exist for the index; without one, the right side isn't evaluated at all.
        titleText?.Text = new StringParamLoc("Prestige/ChapterTitle", chapter + 1, ChapterTemplate.GetChapterByIndex(chapter)!.name);
        if (scroller == null)
            return;
        // Set before Initialize, so that requests from the new grid already have somewhere to go.
        scroller.ViewEventGardenPrestigeRequested = OnViewEventGardenPrestigeRequested;
        scroller.Initialize(game, gameView);
    }

    public void OnViewEventGardenPrestigeRequested(ViewEventGardenPrestigeRequestedData eventData) => GameView?.ViewEventGardenPrestigeRequested?.Invoke(eventData);

    protected override void Unloading()
    {
        // Cleared before the unload, so that the scroller can't call this panel afterwards.
        scroller?.ViewEventGardenPrestigeRequested = null;
        scroller?.Unload();
    }
}

/// <summary>
/// Grid of gardens that leaves its decisions to hooks and holds the state they share, such as
/// ChapterTemplate.
/// </summary>
public class GardenPrestigeScroller : EnhancedGridScroller
{
    public TolAssetPrefab cellPrefab = new(), lastCellPrefab = new();

    public GardenGame? Game { get; private set; }

    public GardenGameView? GameView { get; private set; }

    public ChapterTemplate? ChapterTemplate { get; set; }

    public Action<ViewEventGardenPrestigeRequestedData>? ViewEventGardenPrestigeRequested { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView)
    {
        (Game, GameView) = (game, gameView);
        Hearing.Start(this, Game!, GameView);
        // This class itself only ever sets ChapterTemplate to null, so a value must come from
        // outside; here a rule can still set it before the grid starts.
        this.Hook().Call(game, gameView, this);
        OnInitialize(isDelayLoad: true, isKeepPosition: true);
    }

    /// <summary>
    /// Without a handler, the request is dropped.
    /// </summary>
    public void OnViewEventGardenPrestigeRequested(ViewEventGardenPrestigeRequestedData eventData) => ViewEventGardenPrestigeRequested?.Invoke(eventData);

    public override void OnPostInitialize() => this.Hook().Call(Game, GameView, this);

    /// <summary>
    /// Offers null as the default answer, which means no prefab.
    /// </summary>
    public override EnhancedGridCell? GetCellPrefab(int dataIndex) => this.Hook().Ask((EnhancedGridCell?)null, Game, GameView, this, dataIndex);

    /// <summary>
    /// Offers 0 as the default answer, which makes an empty grid.
    /// </summary>
    public override int GetCellCount(VirtualGrid grid) => this.Hook().Ask(0, Game, GameView, this, grid);

    public override void UpdateCell(VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout) =>
        this.Hook().Call(Game, GameView, this, grid, cell, dataIndex, repeatIndex, cellLayout, groupLayout);

    public override void OnUnload()
    {
        // Undoes the Start in Initialize, while Game and GameView are still set.
        Hearing.Stop(this);
        (Game, GameView, ChapterTemplate) = (null, null, null);
    }
}

/// <summary>One garden of the chapter: its house by the path, and a sign beside it.</summary>
public class GardenPrestigeCell : EnhancedGridCell
{
    public GameObject? youAreHereIcon, ladder, requirementPanel, prestigePanel, completedIcon, lockedIcon;
    public Image? land, house, anchorCropIcon, progress;
    public RectTransform? sign;

    /// <summary>The row of floors: where it begins, and how long each is.</summary>
    public RectTransform? floorTrans;
    public float floorStartX, singleFloorX;
    public Label? nameText, requirementText;
    public UIObjectPool? starPool;
    public UIButton? prestigeButton;
    public Label? prestigeButtonText;

    public GardenGame? Game { get; private set; }

    public GardenGameView? GameView { get; private set; }

    public ChapterTemplate? ChapterTemplate { get; private set; }

    /// <summary>
    /// Keeps its value after OnUnload, so it means something only while ChapterTemplate is set.
    /// </summary>
    public int SubChapter { get; private set; }

    /// <summary>
    /// Neither Initialize nor OnUnload touches this, so a cell that is used again keeps its handler
    /// until someone replaces it.
    /// </summary>
    public Action<ViewEventGardenPrestigeRequestedData>? ViewEventGardenPrestigeRequested { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView, ChapterTemplate chapterTemplate, int subChapter)
    {
        (Game, GameView, ChapterTemplate, SubChapter) = (game, gameView, chapterTemplate, subChapter);
        Hearing.Start(this, game, gameView);
        this.Hook().Call(game, gameView, this, chapterTemplate, subChapter);
    }

    /// <summary>
    /// Works from what Initialize stored; after OnUnload, the rule would get null for the game and
    /// its view.
    /// </summary>
    public override void Refresh() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        // Releases the stars, so that a cell used again doesn't start with those of another
        // garden.
        starPool?.ReleaseAll();
        Hearing.Stop(this);
        (Game, GameView, ChapterTemplate) = (null, null, null);
    }
}

/// <summary>The welcome in a new garden, and the presents for the old one.</summary>
public class GardenPrestigeCeremonyView : GamePanel<GardenGame, GardenGameView>
{
    public Label? gardenNameText, oldFloorCountText, newFloorCountText, renownText;
    public UIObjectPool? starPool, rewardsPool;
    public CropInfo? cropInfo;
    public GameObject? renovatePanel, movePanel;

    /// <summary>The new house.</summary>
    public Image? house;
    public UIButton? confirmButton;

    /// <summary>
    /// Unloading empties the list but keeps it, so the same list can be filled for the next
    /// ceremony.
    /// </summary>
    public List<UIChestInfo>? RewardViews { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView, LootChest[] rewards)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, rewards);
    }

    /// <summary>
    /// Leaves it to a rule to find the view for a reward, with null as the default answer.
    /// </summary>
    public UIChestInfo? GetRewardView(int rewardIndex) => this.Hook().Ask((UIChestInfo?)null, Game, GameView, this, rewardIndex);

    protected override void Unloading()
    {
        starPool?.ReleaseAll();
        rewardsPool?.ReleaseAll();
        cropInfo?.Unload();
        RewardViews?.Clear();
    }
}
