using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class GardenPrestigeCellExt
{
    /// <summary>Suffixes of the map's sprites, one for each chapter. They select the ground's colour: green, pale teal or lilac.</summary>
    private static readonly string[] grounds = ["", "@hillfar", "@lilac"];

    private static readonly Color far = new(0.72f, 0.74f, 0.86f);

    private const float Tall = 266, Low = 170;

    /// <summary>Fills a cell of the map. From cell to cell, the house alternates between the left and the right side of the path.</summary>
    public static void Initialize(GardenGame game, GardenGameView gameView, GardenPrestigeCell cell, ChapterTemplate chapter,
        int subChapter)
    {
        GardenTemplate garden = GardenTemplate.GetGardenTemplateById(chapter.GetSubChapterByIndex(subChapter))!;
        cell.nameText!.Text = garden.name;
        cell.house!.Sprite = Icons.OfGarden(garden.templateId);
        ShowLand(cell.land!, "renovation/land", game.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, 0));
        cell.anchorCropIcon!.Sprite = Icons.OfCrop(garden.cropFloorDefs[^1].defId);
        cell.floorTrans!.SizeDelta = cell.floorTrans.SizeDelta with
        {
            X = cell.floorStartX
            + cell.singleFloorX * garden.cropFloorDefs.Length
        };
        int side = subChapter % 2 == 0 ? 1 : -1;
        cell.land!.Transform.LocalScale = new Vector3(side, 1, 1);
        PutAside(cell.house.Rect, -side);
        PutAside(cell.sign!, side);
        Refresh(game, gameView, cell);
    }

    public static void Refresh(GardenGame game, GardenGameView gameView, GardenPrestigeCell cell)
    {
        int here = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenSubChapter, 0);
        GardenTemplate garden = GardenTemplate.GetGardenTemplateById(cell.ChapterTemplate!.GetSubChapterByIndex(cell.SubChapter))!;
        bool isHere = cell.SubChapter == here, isReady = isHere && game.IsHaveEnough(game.GetPretigeRequirement());
        cell.youAreHereIcon!.SetActive(isHere);
        cell.ladder!.SetActive(isHere && !isReady);
        cell.completedIcon!.SetActive(cell.SubChapter < here);
        cell.lockedIcon!.SetActive(cell.SubChapter > here);
        cell.house!.Color = cell.SubChapter > here ? far : Color.White;
        cell.sign!.SizeDelta = cell.sign.SizeDelta with { Y = isHere ? Tall : Low };
        cell.prestigePanel!.SetActive(isReady);
        cell.requirementPanel!.SetActive(isHere && !isReady);
        cell.prestigeButtonText!.Text = CommonUtil.LString("Button/Renovate");
        cell.requirementText!.Text = new StringParamLoc("Prestige/Levels", FloorsReady(game, garden), garden.cropFloorDefs.Length,
            garden.prestigeAllFloorLvl);
        cell.progress!.FillAmount = (float)FloorsReady(game, garden) / garden.cropFloorDefs.Length;
        GardenStars.Show(cell.starPool!, garden, isHere ? GardenStars.Reached(game) : cell.SubChapter < here ? int.MaxValue : 0);
    }

    /// <summary>
    /// Renovates the garden. If a story visitor is waiting, opens the story instead, because it would be lost with the garden.
    /// </summary>
    public static void OnPrestigeButtonClick(GardenGame game, GardenGameView gameView, GardenPrestigeCell cell)
    {
        if (Stories.WaitingVisitor(game) == null)
        {
            cell.ViewEventGardenPrestigeRequested?.Invoke(EventDataPool.instance.GetViewEventPrestigeRequestedData());
            return;
        }
        cell.GetComponentInParent<GardenPrestigeView>()?.RequestClose();
        StartNextStoryDialogExt.Open(game, gameView);
    }

    /// <summary>Shows a piece of the map in the colours of a chapter, and darker if its gardens are by night.</summary>
    internal static void ShowLand(Image piece, string land, int chapter)
    {
        piece.Sprite = Assets.Load<Sprite>(land + grounds[chapter % grounds.Length]);
        piece.Color = ChapterTemplate.IsByNight(chapter) ? NightLook.Shade : Color.White;
    }

    private static void PutAside(RectTransform part, int side) =>
        part.AnchoredPosition = part.AnchoredPosition with { X = side * MathF.Abs(part.AnchoredPosition.X) };

    private static int FloorsReady(GardenGame game, GardenTemplate garden) =>
        garden.cropFloorDefs.Count(d => game.floorManager.GetFloor(d.defId)?.lvl + 1 >= garden.prestigeAllFloorLvl);
}
