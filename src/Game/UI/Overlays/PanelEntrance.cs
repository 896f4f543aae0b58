using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.View;

namespace Tolvane.UI;

/// <summary>
/// Animates a panel when it opens, and enlarges it in a wide window, so that it stays readable. If a tall panel contains a list, the list
/// becomes shorter so that everything can be larger.
/// </summary>
public class PanelEntrance : Component
{
    private const float Sec = 0.32f, From = 0.82f, Largest = 1.5f, LeaveSec = 0.12f, LeaveTo = 0.92f;

    /// <summary>Seconds until the buttons appear on a panel that has opened by itself, so that the player sees its offer first.</summary>
    private const float SeenSec = 0.8f;

    /// <summary>A panel gets its <see cref="wideWidth"/> only if the window is wide enough to scale it up by this factor, too.</summary>
    private const float Readable = 1.3f;

    /// <summary>Width and height to keep free for ribbon and close button, on both sides of the panel together, in canvas units.</summary>
    private static readonly Vector2 around = new(120, 210);

    /// <summary>Height of the resource counters at the top of the screen, and of the ribbon above a panel, in canvas units.</summary>
    private const float Purse = 112, Ribbon = 64;

    /// <summary>Height that a shortened panel leaves free besides the resource counters and the news banner, in canvas units.</summary>
    private const float Foot = 24;

    public Transform? panel;

    /// <summary>
    /// Minimum height to which the panel is shortened in a wide window, so that it can be enlarged more; 0 keeps the designed height.
    /// </summary>
    public float shortHeight;

    /// <summary>
    /// Width that a shortened panel gets if the window is wide enough, so that its list has more columns; 0 keeps the designed width.
    /// </summary>
    public float wideWidth;

    private float scale = 1, designedHeight, givenHeight, designedWidth;
    private (Vector2 Sheet, Vector2 Room, float News) fitted;
    private Tween scaling;

    /// <summary>Fades out a panel that is already closed. It takes no more taps.</summary>
    internal Tween Leave(CanvasGroup picture, Action done)
    {
        (picture.Interactable, picture.BlocksHits) = (false, false);
        if (panel != null)
            ScaleTo(panel, scale * LeaveTo, LeaveSec, Ease.InQuad);
        return Tween.Fade(picture, 0, LeaveSec, Ease.InQuad, done);
    }

    /// <summary>
    /// Delays the buttons of a panel that opens by itself and has a price, and ignores presses meanwhile, so that a player who was tapping
    /// neither buys nor declines by accident.
    /// </summary>
    internal void ShowBeforeAsking()
    {
        if (GetComponentInChildren<UICostButton>() == null)
            return;
        Pointer.HoldBackAll(SeenSec);
        var buttons = new List<UIButton>();
        GameObject.GetComponentsInChildren(buttons);
        foreach (UIButton button in buttons)
            button.PopUpAfter(SeenSec);
    }

    protected override void Activated()
    {
        if (panel == null)
            return;
        Fit();
        panel.LocalScale = new Vector3(From * scale);
        ScaleTo(panel, scale, Sec, Ease.OutBack);
    }

    protected override void LateFrame()
    {
        if (panel is not RectTransform sheet || Transform is not RectTransform screen
            || fitted == (sheet.Size, screen.Size, NewsOn(screen)))
            return;
        float before = scale;
        Fit();
        if (scale != before)
            ScaleTo(panel, scale, Sec, Ease.OutBack);
    }

    /// <summary>Animates the panel's scale. Stops the animation before, which could otherwise be the last to set the scale.</summary>
    private void ScaleTo(Transform sheet, float to, float sec, Ease ease)
    {
        scaling.Stop();
        scaling = Tween.Scale(sheet, to, sec, ease);
    }

    /// <summary>Returns the height that the device and the news banner cover at the bottom of the screen, in canvas units.</summary>
    private static float NewsOn(RectTransform screen) => UISafeArea.Covered.bottom * screen.Size.Y / Math.Max(1, Camera.ScreenSize.Y);

    /// <summary>Fits the panel to the window. Panels at an edge keep their size, since the game beside them should stay visible.</summary>
    private void Fit()
    {
        if (panel is not RectTransform sheet || Transform is not RectTransform screen || sheet.AnchorMin != new Vector2(0.5f)
            || sheet.AnchorMax != new Vector2(0.5f) || sheet.Pivot.Y != 0.5f)
            return;
        float wide = Math.Max(1, screen.Size.X / Canvas.ReferenceSize.X), news = NewsOn(screen);
        bool hasPurse = GetComponent<UIOverlayWidgetResourceViews>() != null;
        Vector2 free = screen.Size - new Vector2(0, news + (hasPurse ? Purse + Ribbon : 0));
        if (shortHeight > 0)
        {
            // Take over the new height if the panel has reduced it itself, as panels with little content do.
            if (sheet.Size.Y != givenHeight)
                designedHeight = sheet.Size.Y;
            givenHeight = Math.Clamp(Math.Min(designedHeight / wide, free.Y - Foot), Math.Min(shortHeight, designedHeight), designedHeight);
            sheet.SetSize(sheet.Size with { Y = givenHeight });
        }
        if (wideWidth > 0)
        {
            designedWidth = designedWidth == 0 ? sheet.Size.X : designedWidth;
            bool isWide = givenHeight < designedHeight && screen.Size.X - around.X >= wideWidth * Readable;
            sheet.SetSize(sheet.Size with { X = isWide ? wideWidth : designedWidth });
        }
        Vector2 room = (free - around) / Vector2.Max(sheet.Size, Vector2.One);
        scale = Math.Clamp(Math.Min(Math.Min(room.X, room.Y), wide), 1, Largest);
        // Move a tall panel down, so that it doesn't cover the resource counters.
        if (hasPurse)
            sheet.AnchoredPosition =
                sheet.AnchoredPosition with { Y = Math.Min(0, screen.Size.Y / 2 - Purse - (sheet.Size.Y / 2 + Ribbon) * scale) };
        fitted = (sheet.Size, screen.Size, news);
    }
}
