using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The levels that hearts buy, with the perk of each.</summary>
public class HeartLvlView : GamePanel<BaseGame, BaseGameView>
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
