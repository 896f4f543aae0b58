using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>An open floor: how far its crop is, what a basket is worth, and the next level to hold for.</summary>
public class UIFloorLevelUpWidget : FloorWidget
{
    public Label? nameText, levelText, timeText, rateText, starText;
    public Image? progress;
    public UIResourceInfo? uiPrice;
    public UIObjectPool? starPool, bonusPool;

    /// <summary>What the next star brings.</summary>
    public UIObjectPool? starRewardInfoPool;
    public GameObject? maxText;
    [Calls("OnLevelUpLongPressStart", "onLongPressStart"), Calls("OnLevelUpLongPressEnd", "onLongPressEnd")]
    public UIButtonLongPress? levelUpButton;

    /// <summary>Levels bought since the button went down.</summary>
    public int LevelUpPrev { get; set; }

    public int LevelUpCurr { get; set; }

    /// <summary>What the rules show just now: a reward on its way, or a level.</summary>
    public Routine? RewardGainCoroutine { get; set; }

    public Routine? LevelUpCoroutine { get; set; }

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

/// <summary>A floor's own page: everything about its crop.</summary>
public class FloorLevelUpView : UIOverlay
{
    public UIFloorLevelUpWidget? levelUpWidget;

    public void Initialize(GardenGame game, GardenGameView gameView, string floorId) => levelUpWidget?.Initialize(game, gameView, floorId);

    public override void OnUnload() => levelUpWidget?.Unload();
}
