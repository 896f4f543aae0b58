/*
 * Keeps the style of a button's labels in step with the button's Image. The labels are collected
 * once on creation; each late frame then compares the image's sprite and effect with the last ones
 * seen, and loads a style only when either differs.
 */
using Lantern;

namespace Tolvane.UI;

/// <summary>
/// Gives the outline of a button's texts the current colour of the button: green, orange, coral or, if it can't be used, gray.
/// </summary>
public class ButtonInk : Component
{
    private const string Family = "button";

    private readonly List<Label> texts = [];
    private Image? ground;
    private Sprite? shownSprite;
    private Effect shownEffect;

    protected override void Created()
    {
        ground = GetComponent<Image>();
        GameObject.GetComponentsInChildren(texts, includeInactive: true);
        // A label without a style yields null, which also counts as != true, so it is dropped as
        // well.
        texts.RemoveAll(static text => text.Style?.Name.StartsWith(Family, StringComparison.Ordinal) != true);
    }

    protected override void LateFrame()
    {
        if (ground == null || ground.Sprite == shownSprite && ground.Effect == shownEffect)
            return;
        (shownSprite, shownEffect) = (ground.Sprite, ground.Effect);
        TextStyle? style = Assets.Load<TextStyle>(StyleOf(shownSprite?.Name ?? "", shownEffect));
        foreach (Label text in texts)
            text.Style = style;
    }

    /// <summary>
    /// The effect is tested first: a grayscale orange sprite gives "button_gray", not
    /// "button_orange".
    /// </summary>
    private static string StyleOf(string sprite, Effect effect) =>
        effect == Effect.Grayscale ? Family + "_gray"
        : sprite.Contains("orange", StringComparison.Ordinal) ? Family + "_orange"
        : sprite.Contains("red", StringComparison.Ordinal) ? Family + "_coral"
        : Family;
}
