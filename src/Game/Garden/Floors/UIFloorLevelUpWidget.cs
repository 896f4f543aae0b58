using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Shows an open floor: its progress towards the next star, the value of a harvested basket, and the button that buys levels while it is
/// held.
/// </summary>
public class UIFloorLevelUpWidget : FloorWidget
{
    public Label? nameText, levelText, timeText, rateText, starText;
    public Image? progress;
    public UIResourceInfo? uiPrice;
    public UIObjectPool? starPool, bonusPool;

    /// <summary>Pool for the rewards of the next star.</summary>
    public UIObjectPool? starRewardInfoPool;
    public GameObject? maxText;
    public UIButton? gardenersButton;
    [Calls("OnLevelUpLongPressStart", "onLongPressStart"), Calls("OnLevelUpLongPressEnd", "onLongPressEnd")]
    public UIButtonLongPress? levelUpButton;

    /// <summary>The floor's level when the player pressed the button, and its level now.</summary>
    public int LevelUpPrev { get; set; }

    public int LevelUpCurr { get; set; }

    /// <summary>The running animations for a reward and for a new level. Not used by the shipped logic module.</summary>
    public Routine? RewardGainCoroutine { get; set; }

    public Routine? LevelUpCoroutine { get; set; }

    public void OnUpdateFourFPS()
    {
        if (Game != null)
            this.Hook().Call(Game, GameView, this);
    }

    public override void OnUnload()
    {
        RewardGainCoroutine?.Stop();
        LevelUpCoroutine?.Stop();
        (RewardGainCoroutine, LevelUpCoroutine) = (null, null);
        starPool?.ReleaseAll();
        bonusPool?.ReleaseAll();
        starRewardInfoPool?.ReleaseAll();
        uiPrice?.Unload();
        base.OnUnload();
    }

    protected override void OnInitialize() => this.Hook("Initialize").Call(Game, GameView, this, FloorId);
}

/// <summary>Panel of an open floor, in which the player buys the floor's levels.</summary>
public class FloorLevelUpView : UIOverlay
{
    public UIFloorLevelUpWidget? levelUpWidget;

    public void Initialize(GardenGame game, GardenGameView gameView, string floorId) => levelUpWidget?.Initialize(game, gameView, floorId);

    public override void OnUpdateFourFPS()
    {
        base.OnUpdateFourFPS();
        levelUpWidget?.OnUpdateFourFPS();
    }

    public override void OnUnload() => levelUpWidget?.Unload();
}
