using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel in which the player rates the game.</summary>
public class RateUsView : UIOverlay
{
    public UIUnitInfo? avatarYouInfo, avatarPartnerInfo;
    [Calls("OnSkipButtonClick")] public UIButton? lowRatingButton;
    [Calls("OnFeedbackButtonClick")] public UIButton? highRatingButton;

    /// <summary>Button that opens the game's page in an app store. Not used, because the game isn't in any app store.</summary>
    public UIButton? rateButton;

    public RectTransform[] stars = [];

    /// <summary>A hand that points at <see cref="stars"/>, which look like hearts, until the player taps one.</summary>
    public RectTransform? tutorialHand;

    public float promptCascadeStep = 0.08f, manualCascadeStep = 0.04f;

    public Action? OnFeedback { get; private set; }

    public Action? OnStore { get; private set; }

    public void Initialize(BaseGame game, BaseGameView? gameView, Action? onFeedback, Action? onStore)
    {
        (OnFeedback, OnStore) = (onFeedback, onStore);
        this.Hook().Call(game, gameView, this);
    }

    public override void OnUnload()
    {
        avatarYouInfo?.Unload();
        avatarPartnerInfo?.Unload();
        (OnFeedback, OnStore) = (null, null);
        base.OnUnload();
    }
}
