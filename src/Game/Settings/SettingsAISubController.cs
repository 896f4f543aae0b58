/*
 * Applies changes of the player's settings to the garden's settings manager, and passes a changed
 * data sale choice on to analytics and ads.
 */
namespace Tolvane.Merrowdale.AI;

public class SettingsAISubController : AISubController
{
    public const int NAME_MIN_LENGTH = 3, NAME_MAX_LENGTH = 32;

    public void SetIsCCPAOptOut(bool isOptOut)
    {
        // An unchanged value stops here, so analytics and ads are told only about real changes.
        if (Garden.Game.settingsManager.isCCPAOptOut == isOptOut)
            return;
        Garden.Game.settingsManager.isCCPAOptOut = isOptOut;
        TolAnalyticsSubManager.OnCCPAOptOutChanged(isOptOut);
        TolAdsSubManager.instance?.OnCCPAOptOutChanged(isOptOut);
    }

    public void SetIsHaveVibration(bool isOn) => Garden.Game.settingsManager.isVibrate = isOn;
}
