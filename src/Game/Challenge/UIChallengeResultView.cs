using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel with the rating of the player's room.</summary>
public class UIChallengeResultView : UIOverlay
{
    public UIHouseRender? houseRender;
    public UIChallengeInfo? challengeInfo;
    public UIObjectPool? vfxPool;
    public GameObject? rewardPanel;
    public UIChallengeInfoRewards? rewards;
    public UIButton? screenButton;

    public ChallengeHouseResult? Result { get; private set; }

    // State of the animation that counts up the rating. Not used by the shipped logic module.
    public float DisplayRating { get; set; }

    public bool IsPlayingAnim { get; set; }

    public bool IsCanStartRatingAnim { get; set; }

    public bool IsSkipAnim { get; set; }

    public void Initialize(HouseGame game, HouseGameView gameView, ChallengeHouseResult result)
    {
        Result = result;
        this.Hook().Call(game, gameView, this, result);
    }

    /// <summary>Called by the panel's animation once the player has seen the room, so that the rating can appear.</summary>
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
