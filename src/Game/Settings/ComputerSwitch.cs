using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A switch for a choice that belongs to this computer, whichever garden is played on it.</summary>
public abstract class ComputerSwitch : Component
{
    [Calls("Choose", "onValueChanged")] public UIToggle? toggle;

    protected abstract bool IsOn { get; set; }

    protected override void Activated() => toggle!.Set(IsOn, sendCallback: false);

    /// <summary>The switch also tells when it only shows what was chosen long ago.</summary>
    private void Choose(bool isOn)
    {
        if (isOn != IsOn)
            IsOn = isOn;
    }
}

/// <summary>Nobody is promised reminders that their system can't show.</summary>
public class RemindersSwitch : ComputerSwitch
{
    protected override void Activated()
    {
        base.Activated();
        GameObject.SetActive(DesktopNotices.IsPossible);
    }

    protected override bool IsOn
    {
        get => TolNotificationsSubManager.IsAllowed;
        set
        {
            TolNotificationsSubManager.IsAllowed = value;
            if (value)
                SystemTextSubView.instance?.ShowSystemText("Settings/RemindersText");
        }
    }
}

/// <summary>Only players who get the longer breaks get the news, too.</summary>
public class NewsSwitch : ComputerSwitch
{
    protected override bool IsOn { get => NewsStrip.IsWanted; set => NewsStrip.IsWanted = value; }

    protected override void Activated()
    {
        base.Activated();
        GameObject.SetActive(TolAdsSubManager.instance is { } ads
            && ads.GetBannerAdStatus() >= TolAdsSubManager.BannerAdStatus.ReadyToInitialize);
    }
}

/// <summary>Whether the game may take notes on how it is played.</summary>
public class NotesSwitch : ComputerSwitch
{
    protected override bool IsOn { get => TolConsentManager.IsGDPRAnalyticsPurposeEnabled(); set => LocalConsentForm.Answer(value); }
}
