using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The levels that hearts buy, with the perk of each.</summary>
public class HeartLvlView : GamePanel<GardenGame, GardenGameView>
{
    public HeartLvlScroller? scroller;
    public UIButton? howToPlayButton;
    public UIFillBarMulti? heartProgressBar;
    public Label? titleText, nextHeartLvlText;

    /// <summary>Hearts that became a level fly from here to what they have opened.</summary>
    public Transform? flyFrom;
    public UIObjectPool? flyingHeartPool;
    public float initialHeartScaleTime = 0.55f, flyingHeartTime = 0.5f, flyingHeartGapTime = 0.05f;

    public bool IsPlayingAnimation { get; set; }

    /// <summary>Level and hearts as they were, and as they are now that some hearts may have become levels.</summary>
    public void Initialize(GardenGame game, GardenGameView gameView, int lvl, int heartCount, int newLvl, int newHeartCount)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, lvl, heartCount, newLvl, newHeartCount);
    }

    protected override void Unloading()
    {
        scroller?.Unload();
        flyingHeartPool?.ReleaseAll();
    }
}

public class HeartLvlScroller : RuledGridScroller
{
    public CanvasGroup? canvasGroup;
    public TolAssetPrefab minorCellPrefab = new();

    public int HeartLvl { get; private set; }

    public bool IsScrollToCurrent { get; private set; }

    public int MaxDisplayLevel { get; set; }

    public void Initialize(BaseGame game, BaseGameView gameView, int heartLvl, bool isScrollToCurrent, bool isDelayLoad)
    {
        Bind(game, gameView);
        (HeartLvl, IsScrollToCurrent) = (heartLvl, isScrollToCurrent);
        Rule("Initialize").Call(game, gameView, this, heartLvl, isScrollToCurrent);
        OnInitialize(isDelayLoad, isKeepPosition: true);
    }

    public override void OnUnload()
    {
        base.OnUnload();
        MaxDisplayLevel = 0;
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}

/// <summary>One heart level, a stop on the road that joins them all.</summary>
public class HeartLvlCell : EnhancedGridCell
{
    /// <summary>A picture that changes when the level is reached.</summary>
    public class ImageData
    {
        public Image? rndr;
        public Sprite? lockedSprite, unlockedSprite;
    }

    /// <summary>What takes another colour then.</summary>
    public class ColorChangeData
    {
        public Graphic[] graphics = [];
        public Color lockedColor = Color.White, unlockedColor = Color.White;
    }

    public Image? icon;
    public ImageData[] rndrsToChange = [];
    public ColorChangeData[] graphicsToChangeColor = [];

    /// <summary>The road from the level before, and on to the next.</summary>
    public Graphic? barTop, barBot;
    public AnimSimple? unlockAnim;
    public Label? heartLvlText, perkDescText, perkLvlText, perkValChangeText;
    public GameObject? unlockedPanel, unlockVfx;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public int HeartLvl { get; private set; } = -1;

    public void Initialize(BaseGame game, BaseGameView gameView, int maxHeartLvl, int curHeartLvl, int heartLvl)
    {
        (Game, GameView, HeartLvl) = (game, gameView, heartLvl);
        this.Hook().Call(game, gameView, this, maxHeartLvl, curHeartLvl, heartLvl);
    }

    public override void Refresh() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => (Game, GameView, HeartLvl) = (null, null, -1);
}

/// <summary>Three pictures with a line each: where hearts come from.</summary>
public class HowToPlayView : UIOverlay
{
    public Label? howToPlay1Text, howToPlay2Text, howToPlay3Text;
}
