using Lantern;

namespace Tolvane.UI;

/// <summary>
/// Changes the colour of a graphic depending on a toggle's value: replaces the designed colour, adds to it or multiplies it.
/// </summary>
public class ToggleSetColor : Component
{
    public enum Blend { Override = 0, Add = 1, Multiply = 2 }

    public UIToggle? toggle;
    public Graphic? targetGraphic;
    public Blend blendMode;
    public Color onColor = Color.White, offColor = Color.White;

    private Color? graphicColor;

    public void OnToggleValueChanged(bool value)
    {
        if (targetGraphic == null || graphicColor is not { } drawn)
            return;
        Color tint = value ? onColor : offColor;
        targetGraphic.Color = blendMode switch
        {
            Blend.Add => new Color(drawn.R + tint.R, drawn.G + tint.G, drawn.B + tint.B, drawn.A + tint.A),
            Blend.Multiply => drawn * tint,
            _ => tint,
        };
    }

    protected override void Activated()
    {
        graphicColor = targetGraphic?.Color;
        OnToggleValueChanged(toggle is { isOn: true });
    }

    protected override void Deactivated()
    {
        if (graphicColor is { } drawn)
            targetGraphic!.Color = drawn;
        graphicColor = null;
    }
}
