using Lantern;

namespace Tolvane.UI;

/// <summary>The knob of a switch. It slides to the right when the switch is turned on, and to the left when it is turned off.</summary>
public class ToggleKnob : Component
{
    public UIToggle? toggle;
    public RectTransform? knob;

    private Tween slide;

    protected override void Activated()
    {
        if (toggle == null)
            return;
        toggle.onValueChanged.AddListener(Slide);
        Place(toggle.isOn ? 1 : 0);
    }

    protected override void Deactivated() => toggle?.onValueChanged.RemoveListener(Slide);

    private void Slide(bool isOn)
    {
        float from = knob!.AnchorMin.X, to = isOn ? 1 : 0;
        slide.Stop();
        if (from != to)
            slide = Tween.Run(this, 0.16f, Ease.OutQuad, part => Place(from + (to - from) * part), unscaled: true);
    }

    private void Place(float side)
    {
        knob!.AnchorMin = knob.AnchorMin with { X = side };
        knob.AnchorMax = knob.AnchorMax with { X = side };
        knob.Pivot = knob.Pivot with { X = side };
    }
}
