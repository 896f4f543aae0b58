using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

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
