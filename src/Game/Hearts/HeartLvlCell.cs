using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>One heart level in the list. A line connects it to the levels before and after it.</summary>
public class HeartLvlCell : EnhancedGridCell
{
    /// <summary>An image that changes its sprite when the level is reached.</summary>
    public class ImageData
    {
        public Image? rndr;
        public Sprite? lockedSprite, unlockedSprite;
    }

    /// <summary>Graphics that change their colour when the level is reached.</summary>
    public class ColorChangeData
    {
        public Graphic[] graphics = [];
        public Color lockedColor = Color.White, unlockedColor = Color.White;
    }

    public Image? icon;
    public ImageData[] rndrsToChange = [];
    public ColorChangeData[] graphicsToChangeColor = [];

    /// <summary>The line from the level before, and the one to the next level.</summary>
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
