using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>One garden on the chapter map: its house and a sign.</summary>
public class GardenPrestigeCell : EnhancedGridCell
{
    public GameObject? youAreHereIcon, ladder, requirementPanel, prestigePanel, completedIcon, lockedIcon;
    public Image? land, house, anchorCropIcon, progress;
    public RectTransform? sign;

    /// <summary>A row of small pictures on the sign, one per crop floor. Its width is floorStartX, plus singleFloorX per floor.</summary>
    public RectTransform? floorTrans;
    public float floorStartX, singleFloorX;
    public Label? nameText, requirementText;
    public UIObjectPool? starPool;
    public UIButton? prestigeButton;
    public Label? prestigeButtonText;

    public GardenGame? Game { get; private set; }

    public GardenGameView? GameView { get; private set; }

    public ChapterTemplate? ChapterTemplate { get; set; }

    public int SubChapter { get; set; }

    public Action<ViewEventGardenPrestigeRequestedData>? ViewEventGardenPrestigeRequested { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView, ChapterTemplate chapterTemplate, int subChapter)
    {
        (Game, GameView, ChapterTemplate, SubChapter) = (game, gameView, chapterTemplate, subChapter);
        this.Hook().Call(game, gameView, this, chapterTemplate, subChapter);
    }

    public override void Refresh() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        starPool?.ReleaseAll();
        (Game, GameView, ChapterTemplate) = (null, null, null);
    }
}
