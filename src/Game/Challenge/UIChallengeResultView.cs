using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>How the player's room was liked.</summary>
public class UIChallengeResultView : UIOverlay
{
    public UIHouseRender? houseRender;
    public UIChallengeInfo? challengeInfo;
    public UIObjectPool? vfxPool;
    public GameObject? rewardPanel;
    public UIChallengeInfoRewards? rewards;
    public UIButton? screenButton;

    public ChallengeHouseResult? Result { get; private set; }

    // How far the rules are with counting up the stars; kept by them.
    public float DisplayRating { get; set; }

    public bool IsPlayingAnim { get; set; }

    public bool IsCanStartRatingAnim { get; set; }

    public bool IsSkipAnim { get; set; }

    public void Initialize(HouseGame game, HouseGameView gameView, ChallengeHouseResult result)
    {
        Result = result;
        this.Hook().Call(game, gameView, this, result);
    }

    /// <summary>The player sees the room now, and may see how it was liked. An animation of the panel can say when.</summary>
    public void Anim_SetReadyToShowRating() => this.Hook().Call(this, Result);

    public override void OnUnload()
    {
        houseRender?.Unload();
        challengeInfo?.Unload();
        rewards?.Unload();
        vfxPool?.ReleaseAll();
        Result = null;
        base.OnUnload();
    }
}
