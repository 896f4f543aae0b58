using Lantern;
using Tolvane.UI;
using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.View;

/// <summary>The gardens of the chapter, first to last.</summary>
public static class GardenPrestigeScrollerExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, GardenPrestigeScroller scroller) =>
        scroller.ChapterTemplate = ChapterTemplate.GetChapterByIndex(game.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, 0));

    public static void OnPostInitialize(GardenGame game, GardenGameView gameView, GardenPrestigeScroller scroller) { }

    public static EnhancedGridCell? GetCellPrefab(GardenGame game, GardenGameView gameView, GardenPrestigeScroller scroller, int dataIndex)
    {
        bool isLast = dataIndex == scroller.ChapterTemplate!.GetNumSubChaps() - 1;
        return (isLast ? scroller.lastCellPrefab : scroller.cellPrefab).GetPrefab()?.GetComponent<EnhancedGridCell>();
    }

    public static int GetCellCount(GardenGame game, GardenGameView gameView, GardenPrestigeScroller scroller, VirtualGrid grid) => scroller.ChapterTemplate?.GetNumSubChaps() ?? 0;

    public static void UpdateCell(GardenGame game, GardenGameView gameView, GardenPrestigeScroller scroller, GridCell cell, int dataIndex)
    {
        var garden = (GardenPrestigeCell)cell;
        garden.ViewEventGardenPrestigeRequested = scroller.OnViewEventGardenPrestigeRequested;
        garden.Initialize(game, gameView, scroller.ChapterTemplate!, dataIndex);
    }

    public static void OnModelEventResourceUpdated(GardenGame game, GardenGameView gameView, GardenPrestigeScroller scroller, ModelEventResourceUpdatedData data) { }

    public static void OnModelEventFloorLvlUp(GardenGame game, GardenGameView gameView, GardenPrestigeScroller scroller, ModelEventFloorLvlUpData data)
    {
        foreach (GridCell cell in scroller.GetActiveCells())
            (cell as EnhancedGridCell)?.Refresh();
    }

    public static void OnModelEventFloorPerkLvlUp(GardenGame game, GardenGameView gameView, GardenPrestigeScroller scroller, ModelEventFloorPerkLvlUpData data) { }
}

public static class GardenPrestigeCellExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, GardenPrestigeCell cell, ChapterTemplate chapter, int subChapter)
    {
        GardenTemplate garden = GardenTemplate.GetGardenTemplateById(chapter.GetSubChapterByIndex(subChapter))!;
        cell.nameText!.Text = garden.name;
        cell.cropIcon!.Sprite = Icons.OfCrop(garden.cropFloorDefs[^1].defId);
        Refresh(game, gameView, cell);
    }

    public static void Refresh(GardenGame game, GardenGameView gameView, GardenPrestigeCell cell)
    {
        int here = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenSubChapter, 0);
        GardenTemplate garden = GardenTemplate.GetGardenTemplateById(cell.ChapterTemplate!.GetSubChapterByIndex(cell.SubChapter))!;
        bool isHere = cell.SubChapter == here, isReady = isHere && game.IsHaveEnough(game.GetPretigeRequirement());
        cell.youAreHereIcon!.SetActive(isHere);
        cell.completedIcon!.SetActive(cell.SubChapter < here);
        cell.lockedIcon!.SetActive(cell.SubChapter > here);
        cell.prestigePanel!.SetActive(isReady);
        cell.requirementPanel!.SetActive(isHere && !isReady);
        cell.prestigeButtonText!.Text = CommonUtil.LString(cell.SubChapter == cell.ChapterTemplate.GetNumSubChaps() - 1 ? "Button/MoveIn" : "Button/Renovate");
        cell.requirementText!.Text = isHere
            ? new StringParamLoc("Prestige/Levels", FloorsReady(game, garden), garden.cropFloorDefs.Length, garden.prestigeAllFloorLvl)
            : new StringParamLoc("Prestige/FloorCount", garden.cropFloorDefs.Length);
        cell.progress!.FillAmount = (float)LevelsReached(game, garden) / (garden.cropFloorDefs.Length * garden.prestigeAllFloorLvl);
        cell.GetComponent<CanvasGroup>()?.Alpha = cell.SubChapter > here ? 0.75f : 1;
    }

    public static void OnPrestigeButtonClick(GardenGame game, GardenGameView gameView, GardenPrestigeCell cell) =>
        cell.ViewEventGardenPrestigeRequested?.Invoke(EventDataPool.instance.GetViewEventPrestigeRequestedData());

    private static int FloorsReady(GardenGame game, GardenTemplate garden) =>
        garden.cropFloorDefs.Count(d => game.floorManager.GetOrAddFloor(d.defId).lvl + 1 >= garden.prestigeAllFloorLvl);

    private static int LevelsReached(GardenGame game, GardenTemplate garden) =>
        garden.cropFloorDefs.Sum(d => Math.Min(game.floorManager.GetOrAddFloor(d.defId).lvl + 1, garden.prestigeAllFloorLvl));
}

/// <summary>Welcomes the player to the new garden. The presents are the player's as soon as the page is put away.</summary>
public static class GardenPrestigeCeremonyViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, GardenPrestigeCeremonyView view, LootChest[] rewards)
    {
        int main = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, 0), sub = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenSubChapter, 0);
        bool isMove = sub == 0;
        view.gardenNameText!.Text = new StringParamLoc("Prestige/Welcome", game.Template.name);
        view.movePanel!.SetActive(isMove);
        view.renovatePanel!.SetActive(!isMove);
        view.cropInfo!.Initialize(game, gameView, game.Template.cropFloorDefs[^1].defId);
        view.newFloorCountText!.Text = new StringParamLoc("Prestige/FloorCount", game.Template.cropFloorDefs.Length);
        ChapterTemplate.GetLastChapter(main, sub, out int oldMain, out int oldSub);
        GardenTemplate? old = GardenTemplate.GetGardenTemplateById(ChapterTemplate.GetChapterByIndex(oldMain)?.GetSubChapterByIndex(oldSub));
        view.oldFloorCountText!.Text = new StringParamLoc("Prestige/FloorCount", old?.cropFloorDefs.Length ?? 0);
        view.renownText!.Text = new StringParamLoc("Prestige/Renown", Renown.Factor(game));
        view.RewardViews = [];
        foreach (LootChest reward in rewards)
            if (reward.specType != SpecType.PaymentMul && view.rewardsPool!.Get<UIChestInfo>() is { } shown)
            {
                shown.Initialize(game, gameView, reward);
                view.RewardViews.Add(shown);
            }
    }

    public static UIChestInfo? GetRewardView(GardenGame game, GardenGameView gameView, GardenPrestigeCeremonyView view, int rewardIndex) =>
        ArrayUtil.IsValidIndex(rewardIndex, view.RewardViews?.Count ?? 0) ? view.RewardViews![rewardIndex] : null;

    public static void OnConfirmButtonClick(GardenGame game, GardenGameView gameView, GardenPrestigeCeremonyView view)
    {
        foreach (UIChestInfo reward in view.RewardViews!)
            LootGain.FlyFrom(reward, game, gameView, reward.Chest!);
        view.RequestClose();
    }
}

public static class CropInfoIconExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, CropInfoIcon info) => info.icon!.Sprite = Icons.OfCrop(info.TemplateId);

    public static void OnUnload(GardenGame? game, GardenGameView? gameView, CropInfoIcon info) => info.icon?.Sprite = null;
}
