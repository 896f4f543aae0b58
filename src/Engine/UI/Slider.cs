/*
 * Turns presses and drags on a track into a number between minValue and maxValue, and shows it
 * through the handle's anchors and the fill amount. Pointer events go through Follow, which
 * assigns Value. That setter limits the number, redraws, and only then tells listeners, if the
 * number differs. Changing either limit reassigns Value, so the stored number is limited again.
 */
using System.Numerics;

namespace Lantern;

/// <summary>A control for choosing a value by dragging a knob along a track.</summary>
public sealed class Slider : Selectable, IBeginDrag, IDrag
{
    public RectTransform? handle;
    public Image? fill;
    public bool wholeNumbers;

    public readonly Signal<float> onValueChanged = new();

    [Configured] private float minValue;
    [Configured] private float maxValue = 1;
    [Configured] private float value;

    public float MinValue
    {
        get => minValue;
        set { minValue = value; Value = this.value; }
    }

    public float MaxValue
    {
        get => maxValue;
        set { maxValue = value; Value = this.value; }
    }

    public float Value
    {
        get => value;
        set
        {
            // Rounding comes before clamping, so a fractional limit wins: with wholeNumbers and a
            // maximum of 2.5, 2.6 becomes 3, then 2.5. Math.Max keeps Clamp from throwing if
            // minValue exceeds maxValue.
            float wanted = Math.Clamp(wholeNumbers ? MathF.Round(value) : value, minValue, Math.Max(minValue, maxValue));
            bool isChanged = wanted != this.value;
            this.value = wanted;
            Show();
            if (isChanged)
                onValueChanged.Invoke(wanted);
        }
    }

    private float Part => maxValue > minValue ? (value - minValue) / (maxValue - minValue) : 0;

    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        Follow(e);
    }

    public bool Follows(Vector2 way) => way.X != 0;

    public void OnBeginDrag(PointerEvent e) => Follow(e);

    public void OnDrag(PointerEvent e) => Follow(e);

    protected internal override void Activated()
    {
        base.Activated();
        Show();
    }

    private void Follow(PointerEvent e)
    {
        if (!IsInteractable() || GameObject.GetComponentInParent<Canvas>()?.DrawingCamera is not { } camera)
            return;
        Vector3 local = Transform.InverseTransformPoint(camera.ScreenToWorld(e.Position));
        Rect rail = ((RectTransform)Transform).Rect;
        // With a rail from -50, 200 wide, a local X of 100 gives 0.75; a range of 0 to 10 makes
        // that 7.5.
        Value = minValue + Math.Clamp((local.X - rail.X) / rail.Width, 0, 1) * (maxValue - minValue);
    }

    private void Show()
    {
        if (handle != null)
        {
            handle.AnchorMin = handle.AnchorMin with { X = Part };
            handle.AnchorMax = handle.AnchorMax with { X = Part };
        }
        if (fill != null)
            fill.FillAmount = Part;
    }
}
