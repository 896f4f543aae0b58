using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Base class of toggles for settings of this device, which all its accounts share.</summary>
public abstract class ComputerSwitch : Component
{
    [Calls("Choose", "onValueChanged")] public UIToggle? toggle;

    protected abstract bool IsOn { get; set; }

    protected override void Activated() => toggle!.Set(IsOn, sendCallback: false);

    /// <summary>
    /// Applies the toggle's value to the setting. Does nothing if they are equal, since the toggle also calls this when it only displays
    /// the setting.
    /// </summary>
    private void Choose(bool isOn)
    {
        if (isOn != IsOn)
            IsOn = isOn;
    }
}

/// <summary>The toggle for desktop reminders. Hidden where the system can't show them.</summary>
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
            if (!value)
                return;
            string text = CommonUtil.LString("Settings/RemindersText");
            SystemTextSubView.instance?.ShowSystemText(text, ReadingTime.Of(text));
        }
    }
}

/// <summary>
/// The toggle for the news strip. Hidden for players who can't have the strip: minors, and those who don't allow their data to be sold.
/// </summary>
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

/// <summary>The toggle that allows the game to collect usage data.</summary>
public class NotesSwitch : ComputerSwitch
{
    protected override bool IsOn { get => TolConsentManager.IsGDPRAnalyticsPurposeEnabled(); set => LocalConsentForm.Answer(value); }
}
