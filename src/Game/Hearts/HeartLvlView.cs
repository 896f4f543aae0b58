using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel with the heart levels and the perk of each.</summary>
public class HeartLvlView : GamePanel<BaseGame, BaseGameView>
{
    public HeartLvlScroller? scroller;
    public UIButton? howToPlayButton;
    public UIFillBarMulti? heartProgressBar;
    public Label? titleText, nextHeartLvlText;

    /// <summary>The point from which hearts fly to the level that they buy.</summary>
    public Transform? flyFrom;
    public UIObjectPool? flyingHeartPool;
    public float initialHeartScaleTime = 0.55f, flyingHeartTime = 0.5f, flyingHeartGapTime = 0.05f;

    public bool IsPlayingAnimation { get; set; }

    /// <summary>
    /// Opens the panel after a purchase. Takes the level and the hearts before and after it, so that the change can be animated.
    /// </summary>
    public void Initialize(BaseGame game, BaseGameView? gameView, int lvl, int heartCount, int newLvl, int newHeartCount)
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
