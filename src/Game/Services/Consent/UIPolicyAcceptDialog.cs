using System.Globalization;
using Lantern;

namespace Tolvane.UI;

/// <summary>Asks a new player how old they are. The way on opens with the first choice.</summary>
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

    // A year is a small step on the rail.

    private void OnYoungerButtonClick() => Step(-1);

    private void OnOlderButtonClick() => Step(1);

    /// <summary>Whoever is as old as the rail proposes says so by touching it.</summary>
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
