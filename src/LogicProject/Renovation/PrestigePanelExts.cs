/*
 * Draws the screens around a renovation: the map of the current chapter's gardens, and the welcome
 * page in the next garden. On the map, the scroller picks the chapter and hands each cell its
 * garden; the cell derives its look from the player's position and the floors' levels. The welcome
 * page is shown after the chapter stats have advanced, and leaves granting the rewards to the code
 * that opened it. Both screens draw their stars through GardenStars.
 */
using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Balance;
using Tolvane.Merrowdale.Income;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The gardens of the chapter, first to last.</summary>
public static class GardenPrestigeScrollerExt
{
    /// <summary>
    /// Must run before the grid asks for cells, because GetCellPrefab and UpdateCell use the
    /// chapter without a null check.
    /// </summary>
    public static void Initialize(GardenGame game, GardenGameView gameView, GardenPrestigeScroller scroller) =>
        scroller.ChapterTemplate = ChapterTemplate.GetChapterByIndex(game.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, 0));

    /// <summary>The map opens where the player is.</summary>
    public static void OnPostInitialize(GardenGame game, GardenGameView gameView, GardenPrestigeScroller scroller) =>
        scroller.enhancedGrid!.JumpToFullyVisible(game.playerStatsManager.GetPlayerStat(PlayerStat.GardenSubChapter, 0));

    public static EnhancedGridCell? GetCellPrefab(GardenGame game, GardenGameView gameView, GardenPrestigeScroller scroller, int dataIndex)
    {
        bool isLast = dataIndex == scroller.ChapterTemplate!.GetNumSubChaps() - 1;
        return (isLast ? scroller.lastCellPrefab : scroller.cellPrefab).GetPrefab()?.GetComponent<EnhancedGridCell>();
    }

    public static int GetCellCount(GardenGame game, GardenGameView gameView, GardenPrestigeScroller scroller, VirtualGrid grid) => scroller.ChapterTemplate?.GetNumSubChaps() ?? 0;

    public static void UpdateCell(GardenGame game, GardenGameView gameView, GardenPrestigeScroller scroller, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        var garden = (GardenPrestigeCell)cell;
        garden.ViewEventGardenPrestigeRequested = scroller.OnViewEventGardenPrestigeRequested;
        garden.Initialize(game, gameView, scroller.ChapterTemplate!, dataIndex);
    }

    public static void OnModelEventFloorLvlUp(GardenGame game, GardenGameView gameView, GardenPrestigeScroller scroller, ModelEventFloorLvlUpData data)
    {
        foreach (GridCell cell in scroller.GetActiveCells())
            (cell as EnhancedGridCell)?.Refresh();
    }
}

/// <summary>
/// Initialize sets what is fixed for a garden, then calls Refresh for what depends on progress.
/// Refresh reads ChapterTemplate and SubChapter from the cell, so these must be set by then.
/// </summary>
public static class GardenPrestigeCellExt
{
    /// <summary>What grows around the path of each chapter: a meadow, the shore, the hill at dusk.</summary>
    private static readonly string[] lands = ["renovation/land", "renovation/land@hillfar", "renovation/land@lilac"];

    private static readonly Color far = new(0.72f, 0.74f, 0.86f);

    private const float Tall = 266, Low = 170;

    /// <summary>The houses stand left and right of the path in turn.</summary>
    public static void Initialize(GardenGame game, GardenGameView gameView, GardenPrestigeCell cell, ChapterTemplate chapter, int subChapter)
    {
        GardenTemplate garden = GardenTemplate.GetGardenTemplateById(chapter.GetSubChapterByIndex(subChapter))!;
        cell.nameText!.Text = garden.name;
        cell.house!.Sprite = Icons.OfGarden(garden.templateId);
        // The remainder repeats the pictures in order, so chapter 3 looks like chapter 0 again.
        cell.land!.Sprite = Assets.Load<Sprite>(lands[game.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, 0) % lands.Length]);
        cell.anchorCropIcon!.Sprite = Icons.OfCrop(garden.cropFloorDefs[^1].defId);
        cell.floorTrans!.SizeDelta = cell.floorTrans.SizeDelta with { X = cell.floorStartX + cell.singleFloorX * garden.cropFloorDefs.Length };
        // Garden 0 gets 1 and garden 1 gets -1. This mirrors the land and swaps the sides of the
        // house and the sign, which stand opposite each other.
        int side = subChapter % 2 == 0 ? 1 : -1;
        cell.land.Transform.LocalScale = new Vector3(side, 1, 1);
        PutAside(cell.house.Rect, -side);
        PutAside(cell.sign!, side);
        Refresh(game, gameView, cell);
    }

    public static void Refresh(GardenGame game, GardenGameView gameView, GardenPrestigeCell cell)
    {
        int here = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenSubChapter, 0);
        GardenTemplate garden = GardenTemplate.GetGardenTemplateById(cell.ChapterTemplate!.GetSubChapterByIndex(cell.SubChapter))!;
        // The requirement is about the current garden, so it is tested only for that cell. With
        // the player in garden 2, gardens 0 and 1 are completed, 2 shows either the requirement or
        // the button, and 3 onwards are locked and tinted.
        bool isHere = cell.SubChapter == here, isReady = isHere && game.IsHaveEnough(game.GetPretigeRequirement());
        cell.youAreHereIcon!.SetActive(isHere);
        cell.ladder!.SetActive(isHere && !isReady);
        cell.completedIcon!.SetActive(cell.SubChapter < here);
        cell.lockedIcon!.SetActive(cell.SubChapter > here);
        cell.house!.Color = cell.SubChapter > here ? far : Color.White;
        cell.sign!.SizeDelta = cell.sign.SizeDelta with { Y = isHere ? Tall : Low };
        cell.prestigePanel!.SetActive(isReady);
        cell.requirementPanel!.SetActive(isHere && !isReady);
        cell.prestigeButtonText!.Text = CommonUtil.LString(cell.SubChapter == cell.ChapterTemplate.GetNumSubChaps() - 1 ? "Button/MoveIn" : "Button/Renovate");
        cell.requirementText!.Text = new StringParamLoc("Prestige/Levels", FloorsReady(game, garden), garden.cropFloorDefs.Length, garden.prestigeAllFloorLvl);
        // Levels above the requirement don't count, so one high floor can't make up for the
        // others. With a requirement of 25 and two floors at levels 10 and 40, the bar is at (10 +
        // 25) / 50 = 0.7, while the text counts 1 of 2 floors.
        cell.progress!.FillAmount = (float)LevelsReached(game, garden) / (garden.cropFloorDefs.Length * garden.prestigeAllFloorLvl);
        // int.MaxValue makes all stars of a finished garden bright, and 0 leaves those of a locked
        // one pale.
        GardenStars.Show(cell.starPool!, garden, isHere ? GardenStars.Reached(game) : cell.SubChapter < here ? int.MaxValue : 0);
    }

    public static void OnPrestigeButtonClick(GardenGame game, GardenGameView gameView, GardenPrestigeCell cell) =>
        cell.ViewEventGardenPrestigeRequested?.Invoke(EventDataPool.instance.GetViewEventPrestigeRequestedData());

    /// <summary>
    /// Drops the sign of the old position first, so that a repeated call for a reused cell gives
    /// the same result: an X of -120 becomes 120 for side 1, and stays -120 for side -1.
    /// </summary>
    private static void PutAside(RectTransform part, int side) => part.AnchoredPosition = part.AnchoredPosition with { X = side * MathF.Abs(part.AnchoredPosition.X) };

    /// <summary>
    /// lvl counts from 0 and the requirement from 1: with a requirement of 25, a floor is ready at
    /// lvl 24.
    /// </summary>
    private static int FloorsReady(GardenGame game, GardenTemplate garden) =>
        garden.cropFloorDefs.Count(d => game.floorManager.GetOrAddFloor(d.defId).lvl + 1 >= garden.prestigeAllFloorLvl);

    private static int LevelsReached(GardenGame game, GardenTemplate garden) =>
        garden.cropFloorDefs.Sum(d => Math.Min(game.floorManager.GetOrAddFloor(d.defId).lvl + 1, garden.prestigeAllFloorLvl));
}

/// <summary>A garden's stars: as many as its crops can earn there, bright where all of them have.</summary>
internal static class GardenStars
{
    private static readonly Color pale = new(0.55f, 0.5f, 0.62f, 0.45f);

    /// <summary>
    /// The lowest floor decides, so one lagging crop holds back the stars of the whole garden. The
    /// garden needs at least one floor, because Min throws on an empty list.
    /// </summary>
    internal static int Reached(GardenGame game)
    {
        int lowest = game.Template.cropFloorDefs.Min(d => game.floorManager.GetOrAddFloor(d.defId).lvl) + 1;
        return Star.All.Count(s => s.CropLvl <= lowest);
    }

    /// <summary>
    /// Releasing first keeps a repeated call from adding a second set of stars. Stars above the
    /// garden's maximum level aren't shown at all, not even pale.
    /// </summary>
    internal static void Show(UIObjectPool pool, GardenTemplate garden, int reached)
    {
        pool.ReleaseAll();
        int all = Star.All.Count(s => s.CropLvl <= (int)garden.gardenMaxLvlType);
        for (int i = 0; i < all; i++)
            pool.Get<Image>()!.Color = i < reached ? Color.White : pale;
    }
}

/// <summary>Welcomes the player to the new garden. The presents are the player's as soon as the page is put away.</summary>
public static class GardenPrestigeCeremonyViewExt
{
    private const float FirstRewardSec = 0.9f, EachRewardSec = 0.35f;

    public static void Initialize(GardenGame game, GardenGameView gameView, GardenPrestigeCeremonyView view, LootChest[] rewards)
    {
        int main = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, 0), sub = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenSubChapter, 0);
        // The stats already point to the new garden, so the previous one is looked up from them.
        // If it isn't found, the old floor count is 0.
        ChapterTemplate.GetLastChapter(main, sub, out int oldMain, out int oldSub);
        GardenTemplate? old = GardenTemplate.GetGardenTemplateById(ChapterTemplate.GetChapterByIndex(oldMain)?.GetSubChapterByIndex(oldSub));
        int floors = game.Template.cropFloorDefs.Length, oldFloors = old?.cropFloorDefs.Length ?? 0;
        bool isMove = sub == 0;
        view.gardenNameText!.Text = new StringParamLoc("Prestige/Welcome", game.Template.name);
        view.house!.Sprite = Icons.OfGarden(game.gardenTemplateId);
        view.cropInfo!.Initialize(game, gameView, game.Template.cropFloorDefs[^1].defId);
        GardenStars.Show(view.starPool!, game.Template, 0);
        view.movePanel!.SetActive(isMove);
        // The same number of floors is no news.
        view.renovatePanel!.SetActive(!isMove && floors != oldFloors);
        view.oldFloorCountText!.Text = new StringParamLoc("Prestige/FloorCount", oldFloors);
        view.newFloorCountText!.Text = new StringParamLoc("Prestige/FloorCount", floors);
        view.renownText!.Text = new StringParamLoc("Prestige/Renown", Renown.Factor(game));
        Grow(view.house.Transform, 0.15f);
        Audio.AudioTrigger.PlaySound("fireworks");
        view.RewardViews = [];
        // The payment multiplier gets no view; renownText shows the renown instead. The delay
        // counts views, not rewards, so skipping one leaves no gap: the views start to grow after
        // 0.9, 1.25 and 1.6 seconds.
        foreach (LootChest reward in rewards)
            if (reward.specType != SpecType.PaymentMul && view.rewardsPool!.Get<UIChestInfo>() is { } shown)
            {
                shown.Initialize(game, gameView, reward);
                Grow(shown.Transform, FirstRewardSec + view.RewardViews.Count * EachRewardSec);
                view.RewardViews.Add(shown);
            }
    }

    private static void Grow(Transform part, float delay)
    {
        // Zero at once, so that the part stays hidden until its delay has passed.
        part.LocalScale = Vector3.Zero;
        Tween.Scale(part, 1, 0.45f, delay: delay);
    }

    public static UIChestInfo? GetRewardView(GardenGame game, GardenGameView gameView, GardenPrestigeCeremonyView view, int rewardIndex) =>
        ArrayUtil.IsValidIndex(rewardIndex, view.RewardViews?.Count ?? 0) ? view.RewardViews![rewardIndex] : null;

    /// <summary>
    /// Needs the list that Initialize fills. The rewards are granted by the panel's onClose
    /// listener, so closing the panel is what leads to it.
    /// </summary>
    public static void OnConfirmButtonClick(GardenGame game, GardenGameView gameView, GardenPrestigeCeremonyView view)
    {
        foreach (UIChestInfo reward in view.RewardViews!)
            LootGain.FlyFrom(reward, game, gameView, reward.Chest!);
        view.RequestClose();
    }
}

public static class CropInfoIconExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, CropInfoIcon info) => info.icon!.Sprite = Icons.OfCrop(info.TemplateId);

    /// <summary>
    /// A missing icon is skipped here, whereas OnInitialize requires one.
    /// </summary>
    public static void OnUnload(BaseGame? game, BaseGameView? gameView, CropInfoIcon info) => info.icon?.Sprite = null;
}
