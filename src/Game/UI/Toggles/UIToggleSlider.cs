using Lantern;

namespace Tolvane.UI;

/// <summary>Shows a toggle's value on a slider: on at its end, off at its beginning.</summary>
public class UIToggleSlider : Component
{
    public UIToggle? toggle;
    public Slider? slider;

    protected override void Created()
    {
        if (slider == null)
            return;
        (slider.MinValue, slider.MaxValue) = (0, 1);
        OnToggleValueChanged(toggle is { isOn: true });
    }

    private void OnToggleValueChanged(bool value) => slider?.Value = value ? 1 : 0;
}
