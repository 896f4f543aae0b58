/*
 * Scales two stacked image halves by one common factor so that the whole picture fits its parent
 * and keeps its proportions. FirstFrame finds the parent and starts a routine that waits for the
 * sprites, then calls UpdateSize once. If the parent changes size later, UpdateSize has to be
 * called again.
 */
using System.Collections;
using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Fits a tall image, which is split into an upper and a lower half, into its parent, so that all of it can be seen.</summary>
public class FitSplitImageRects : Component
{
    public RectTransform? topRect, bottomRect;
    public float fullImageWidth = 1024, fullImageHeight = 2048;

    [RuntimeOnly] public RectTransform? parentRect;

    public void UpdateSize()
    {
        if (parentRect == null || topRect == null || bottomRect == null)
            return;
        Vector2 room = parentRect.Size, full = new(fullImageWidth, fullImageHeight);
        // The smaller ratio wins, so neither side overflows. A room of 1080 x 1920 gives
        // min(1.055, 0.9375), hence a picture of 960 x 1920 and halves of 960 x 960.
        Vector2 half = full * MathF.Min(room.X / full.X, room.Y / full.Y) * new Vector2(1, 0.5f);
        // The top half has its pivot on its lower edge and the bottom half on its upper edge, so
        // they meet at the parent's centre.
        Place(topRect, half, new Vector2(0.5f, 0));
        Place(bottomRect, half, new Vector2(0.5f, 1));
    }

    protected override void FirstFrame()
    {
        parentRect = Transform.Parent as RectTransform;
        StartRoutine(UpdateWithPictures());
    }

    private static void Place(RectTransform rect, Vector2 size, Vector2 pivot)
    {
        rect.AnchorMin = rect.AnchorMax = new Vector2(0.5f);
        (rect.Pivot, rect.SizeDelta, rect.AnchoredPosition) = (pivot, size, Vector2.Zero);
    }

    private IEnumerator UpdateWithPictures()
    {
        // Waits a frame at a time while an Image has no sprite. A missing rect or Image does not
        // match the pattern and is passed over.
        foreach (RectTransform? rect in new[] { topRect, bottomRect })
            while (rect?.GetComponent<Image>() is { Sprite: null })
                yield return null;
        UpdateSize();
    }
}
