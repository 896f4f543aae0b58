using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.View;

namespace Tolvane.UI;

/// <summary>
/// Lets a panel swing in when it opens, and grow with a wide window, so that all of it stays readable there. Where a tall panel
/// holds a list, the list becomes shorter and everything larger.
/// </summary>
public class PanelEntrance : Component
{
    private const float Sec = 0.32f, From = 0.82f, Largest = 1.5f, LeaveSec = 0.12f, LeaveTo = 0.92f;

    /// <summary>Nobody has seen within this time what a panel asks that has come by itself.</summary>
    private const float SeenSec = 0.8f;

    /// <summary>A wide panel must still be so much larger than on a phone.</summary>
    private const float Readable = 1.3f;

    /// <summary>What ribbon and close button need around the panel.</summary>
    private static readonly Vector2 around = new(120, 210);

    /// <summary>How far the player's counters reach down from the top, and a ribbon up from its panel.</summary>
    private const float Purse = 112, Ribbon = 64;

    /// <summary>Between a panel and the lower edge.</summary>
    private const float Foot = 24;

    public Transform? panel;

    /// <summary>How low the panel may become in a wide window, for the sake of its size; zero keeps the designed height.</summary>
    public float shortHeight;

    /// <summary>
    /// How wide the panel becomes in a window that has the room, so that a list that had to become shorter has more columns; zero keeps
    /// the designed width.
    /// </summary>
    public float wideWidth;

    private float scale = 1, designedHeight, givenHeight, designedWidth;
    private (Vector2 Sheet, Vector2 Room, float News) fitted;

    /// <summary>The picture of a panel that is closed already: it takes no taps, and is gone before anybody looks for it.</summary>
    internal Tween Leave(CanvasGroup picture, Action done)
    {
        (picture.Interactable, picture.BlocksHits) = (false, false);
        if (panel != null)
            Tween.Scale(panel, scale * LeaveTo, LeaveSec, Ease.InQuad);
        return Tween.Fade(picture, 0, LeaveSec, Ease.InQuad, done);
    }

    /// <summary>
    /// The panel has come by itself, and has a price. Whoever was tapping goes on for a moment, and must neither pay nor decline by that.
    /// The buttons come last, so that no tap that is meant for one is in vain.
    /// </summary>
    internal void ShowBeforeAsking()
    {
        if (GetComponentInChildren<UICostButton>() == null)
            return;
        Pointer.HoldBackAll(SeenSec);
        var buttons = new List<UIButton>();
        GameObject.GetComponentsInChildren(buttons);
        foreach (UIButton button in buttons)
            button.ComeLate(SeenSec);
    }

    protected override void Activated()
    {
        if (panel == null)
            return;
        Fit();
        panel.LocalScale = new Vector3(From * scale);
        Tween.Scale(panel, scale, Sec);
    }

    protected override void LateFrame()
    {
        if (panel is not RectTransform sheet || Transform is not RectTransform screen
            || fitted == (sheet.Size, screen.Size, NewsOn(screen)))
            return;
        float before = scale;
        Fit();
        if (scale != before)
            Tween.Scale(panel, scale, Sec);
    }

    /// <summary>How much of the screen's foot the village news cover.</summary>
    private static float NewsOn(RectTransform screen) => UISafeArea.Covered.bottom * screen.Size.Y / Math.Max(1, Camera.ScreenSize.Y);

    /// <summary>Panels at an edge keep their size: they leave the rest of the screen to what they are about.</summary>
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
            // A panel that has little to say may have made itself lower.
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
        // A tall panel makes way for the counters.
        if (hasPurse)
            sheet.AnchoredPosition =
                sheet.AnchoredPosition with { Y = Math.Min(0, screen.Size.Y / 2 - Purse - (sheet.Size.Y / 2 + Ribbon) * scale) };
        fitted = (sheet.Size, screen.Size, news);
    }
}
