using System.Globalization;
using Lantern;

namespace Tolvane.UI;

/// <summary>Asks a new player to enter their age and accept the terms. The accept button appears once an age has been entered.</summary>
public class UIPolicyAcceptDialog : UIOverlay
{
    [Calls("OnSliderValueChanged", "onValueChanged")] public Slider? ageSlider;
    public Label? ageText;
    public UIButton? youngerButton, olderButton, termsButton, privacyPolicyButton, acceptButton;

    public Action<int>? onAccepted;

    public int GetSelectedAge() => (int)ageSlider!.Value;

    public override bool IsCanClose() => onAccepted == null;

    protected override void Created()
    {
        base.Created();
        acceptButton!.GameObject.SetActive(false);
    }

    private void OnSliderValueChanged(float value)
    {
        acceptButton!.GameObject.SetActive(true);
        ageText!.Text = GetSelectedAge().ToString(CultureInfo.InvariantCulture) + (value >= ageSlider!.MaxValue ? "+ " : "");
    }

    // Two buttons change the age by one year, because a single year is hard to select with the slider.

    private void OnYoungerButtonClick() => Step(-1);

    private void OnOlderButtonClick() => Step(1);

    /// <summary>
    /// Moves the slider by some years. Updates the text even if the value stays the same: pressing a button at the end of the slider counts
    /// as a choice.
    /// </summary>
    private void Step(int years)
    {
        ageSlider!.Value += years;
        OnSliderValueChanged(ageSlider.Value);
    }

    private void OnTermsButtonClick() => SmallPrint.Show("Terms");

    private void OnPrivacyPolicyButtonClick() => SmallPrint.Show("Privacy");

    private void OnAcceptButtonClick()
    {
        Action<int>? tell = onAccepted;
        onAccepted = null;
        RequestClose();
        tell?.Invoke(GetSelectedAge());
    }
}
