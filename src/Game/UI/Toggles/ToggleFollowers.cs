/*
 * Makes a slider, a colour or a knob follow a UIToggle. Each component subscribes in Activated and
 * unsubscribes in Deactivated, so it doesn't hear changes made while it is inactive. The slider
 * and the knob listen to onValueChanged, which also fires when the same value is set again, and
 * read isOn themselves for their starting state. The colour listens to onValueReallyChanged and
 * waits for the first report.
 */
using Lantern;

namespace Tolvane.UI;

/// <summary>A slider that shows a toggle's value.</summary>
public class UIToggleSlider : Component
{
    public UIToggle? toggle;
    public Slider? slider;

    protected override void FirstFrame()
    {
        if (slider == null || toggle == null)
            return;
        (slider.MinValue, slider.MaxValue) = (0, 1);
        Show(toggle.isOn);
    }

    protected override void Activated() => toggle?.onValueChanged.AddListener(Show);

    protected override void Deactivated() => toggle?.onValueChanged.RemoveListener(Show);

    private void Show(bool isOn)
    {
        if (slider != null)
            slider.Value = isOn ? 1 : 0;
    }
}

/// <summary>Colours something by a toggle's value.</summary>
public class ToggleSetColor : Component
{
    public enum Blend { Override = 0, Add = 1, Multiply = 2 }

    public UIToggle? toggle;
    public Graphic? targetGraphic;
    public Blend blendMode;
    public Color onColor = Color.White, offColor = Color.White;

    /// <summary>
    /// The graphic's colour at activation. Add and Multiply start from it, not from the current
    /// colour, so they don't build up: red 0.2 with 0.3 added gives 0.5 however often it is
    /// applied.
    /// </summary>
    private Color graphicColor_;

    public void OnToggleValueChanged(bool isOn)
    {
        if (targetGraphic == null)
            return;
        (Color c, Color b) = (isOn ? onColor : offColor, graphicColor_);
        targetGraphic.Color = blendMode switch
        {
            Blend.Add => new Color(b.R + c.R, b.G + c.G, b.B + c.B, b.A + c.A),
            Blend.Multiply => new Color(b.R * c.R, b.G * c.G, b.B * c.B, b.A * c.A),
            _ => c,
        };
    }

    protected override void Activated()
    {
        if (targetGraphic != null)
            graphicColor_ = targetGraphic.Color;
        if (toggle != null)
            toggle.onValueReallyChanged += OnChanged;
    }

    protected override void Deactivated()
    {
        if (targetGraphic != null)
            targetGraphic.Color = graphicColor_;
        if (toggle != null)
            toggle.onValueReallyChanged -= OnChanged;
    }

    private void OnChanged(UIToggle changed, bool isOn) => OnToggleValueChanged(isOn);
}

/// <summary>The knob of a switch: it slides to the side of the value.</summary>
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
        // Starts from where the knob is now, so a reversal halfway runs from 0.5 to 0 and is at
        // 0.25 when part is 0.5.
        float from = knob!.AnchorMin.X, to = isOn ? 1 : 0;
        // A slide still running would write the same anchors as the new one.
        slide.Stop();
        if (from != to)
            slide = Tween.Run(this, 0.16f, Ease.OutQuad, part => Place(from + (to - from) * part), unscaled: true);
    }

    private void Place(float side)
    {
        // Anchors and pivot move together, so the knob hangs from its left edge at 0 and from its
        // right edge at 1.
        knob!.AnchorMin = knob.AnchorMin with { X = side };
        knob.AnchorMax = knob.AnchorMax with { X = side };
        knob.Pivot = knob.Pivot with { X = side };
    }
}
