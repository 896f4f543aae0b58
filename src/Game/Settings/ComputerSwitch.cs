using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A switch for a setting of this device, which is the same for all its accounts.</summary>
public abstract class ComputerSwitch : Component
{
    [Calls("Choose", "onValueChanged")] public UIToggle? toggle;

    protected abstract bool IsOn { get; set; }

    protected override void Activated() => toggle!.Set(IsOn, sendCallback: false);

    /// <summary>The toggle also calls this when it only displays the setting.</summary>
    private void Choose(bool isOn)
    {
        if (isOn != IsOn)
            IsOn = isOn;
    }
}

/// <summary>Hidden where the system can't show reminders.</summary>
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

/// <summary>Hidden for players who don't get the longer breaks, since they don't get the news strip either.</summary>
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

/// <summary>Whether the game may collect usage data.</summary>
public class NotesSwitch : ComputerSwitch
{
    protected override bool IsOn { get => TolConsentManager.IsGDPRAnalyticsPurposeEnabled(); set => LocalConsentForm.Answer(value); }
}
