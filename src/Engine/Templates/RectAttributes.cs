/*
 * Translates the layout words of a template line into anchors, pivot, position and size of a
 * RectTransform. The builder asks IsOne before it creates an object, to learn whether the object
 * needs a RectTransform at all, and later passes each attribute to Apply. A false result from
 * Apply means that the attribute was not handled here and is to be tried as a plain one.
 */
using System.Numerics;

namespace Lantern;

/// <summary>The layout attributes of an object's line in a template.</summary>
internal static class RectAttributes
{
    /// <summary>
    /// Y runs from 0 at the parent's bottom edge to 1 at its top. Where minimum and maximum differ
    /// on an axis, the object stretches along it.
    /// </summary>
    private static readonly Dictionary<string, (Vector2 Min, Vector2 Max)> anchors = new()
    {
        ["center"] = Point(.5f, .5f),
        ["top"] = Point(.5f, 1),
        ["bottom"] = Point(.5f, 0),
        ["left"] = Point(0, .5f),
        ["right"] = Point(1, .5f),
        ["top-left"] = Point(0, 1),
        ["top-right"] = Point(1, 1),
        ["bottom-left"] = Point(0, 0),
        ["bottom-right"] = Point(1, 0),
        ["stretch"] = (Vector2.Zero, Vector2.One),
        ["stretch-top"] = (new Vector2(0, 1), Vector2.One),
        ["stretch-bottom"] = (Vector2.Zero, new Vector2(1, 0)),
        ["stretch-middle"] = (new Vector2(0, .5f), new Vector2(1, .5f)),
        ["stretch-left"] = (Vector2.Zero, new Vector2(0, 1)),
        ["stretch-right"] = (new Vector2(1, 0), Vector2.One),
        ["stretch-center"] = (new Vector2(.5f, 0), new Vector2(.5f, 1)),
    };

    /// <summary>
    /// "pos" is missing here because objects without a RectTransform have it too, so it must not
    /// turn an object into a rect.
    /// </summary>
    internal static bool IsOne(string name) => name is "rect" or "anchor" or "pivot" or "size" or "margin";

    /// <summary>
    /// Applies a layout attribute: anchor=NAME or (minX,minY,maxX,maxY), which also sets the pivot to match; pivot, pos, size;
    /// margin=(left,top,right,bottom). The anchor has to come before the others on the line.
    /// </summary>
    internal static bool Apply(GameObject target, string name, TemplateValue value)
    {
        if (target.RectTransform is not { } rect)
            return false;
        switch (name)
        {
            // Has no value to apply: its presence already made the builder create a RectTransform.
            case "rect":
                return true;
            case "anchor":
                SetAnchor(rect, value);
                return true;
            case "pivot":
                rect.Pivot = Pair(value);
                return true;
            case "pos":
                float[] p = TemplateValues.Floats(value, 2, 3);
                rect.AnchoredPosition = new Vector2(p[0], p[1]);
                if (p.Length > 2)
                    rect.LocalPosition = rect.LocalPosition with { Z = p[2] };
                return true;
            case "size":
                rect.SizeDelta = Pair(value);
                return true;
            case "margin":
                // One number counts for all four sides, two are horizontal and vertical. Right and
                // top are negated, so positive margins point inwards: (10,20,30,40) gives
                // OffsetMin (10,40) and OffsetMax (-30,-20).
                float[] m = TemplateValues.Floats(value, 1, 4);
                (float left, float top, float right, float bottom) = m.Length == 4 ? (m[0], m[1], m[2], m[3]) : (m[0], m[^1], m[0], m[^1]);
                rect.OffsetMin = new Vector2(left, bottom);
                rect.OffsetMax = new Vector2(-right, -top);
                return true;
            default:
                return false;
        }
    }

    private static void SetAnchor(RectTransform rect, TemplateValue value)
    {
        (Vector2 min, Vector2 max) a;
        if (value.Items != null)
        {
            float[] n = TemplateValues.Floats(value, 4, 4);
            a = (new Vector2(n[0], n[1]), new Vector2(n[2], n[3]));
        }
        else if (!anchors.TryGetValue(value.Text, out a))
        {
            throw new FormatException($"there is no anchor \"{value.Text}\"");
        }
        // On an axis on which the object stretches with its parent, SizeDelta is added to the stretched size, so reset it to 0.
        Vector2 size = rect.SizeDelta;
        if (a.min.X != a.max.X) size.X = 0;
        if (a.min.Y != a.max.Y) size.Y = 0;
        // The pivot becomes the middle of the anchors and the position returns to zero, which
        // would undo an earlier pivot or pos. "stretch-top" gives pivot (.5, 1), width 0 and an
        // unchanged height.
        rect.Set(a.min, a.max, (a.min + a.max) / 2, Vector2.Zero, size);
    }

    private static (Vector2, Vector2) Point(float x, float y) => (new Vector2(x, y), new Vector2(x, y));

    private static Vector2 Pair(TemplateValue value)
    {
        // A single number is used for both axes.
        float[] n = TemplateValues.Floats(value, 1, 2);
        return new Vector2(n[0], n[^1]);
    }
}
