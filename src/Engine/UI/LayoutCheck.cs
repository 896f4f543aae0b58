namespace Lantern;

/// <summary>
/// Checks the present screen for visible faults: texts that overflow or overlap, controls outside the window, missing sprites.
/// </summary>
public static class LayoutCheck
{
    /// <summary>
    /// How far something may stick out without being reported, in canvas units. Allows for outlines and rounding errors.
    /// </summary>
    private const float Tolerance = 4;

    /// <summary>The smallest font size, in canvas units, that is easy to read in a window of usual size.</summary>
    private const float LeastSize = 17;

    /// <summary>The smallest share of its font size to which a text may shrink. Smaller text looks poor beside its neighbours.</summary>
    private const float LeastShare = 0.8f;

    private readonly record struct Shown(Label Label, Canvas Canvas, Rect Area);

    public static List<string> FindFaults()
    {
        var faults = new List<string>();
        var texts = new List<Shown>();
        foreach (Camera camera in Camera.All.Where(static c => c.Target == null))
        {
            texts.Clear();
            foreach (Drawable drawable in DrawList.Shared.For(camera))
                if (drawable is Graphic graphic && graphic.Color.A * (graphic.Group?.AlphaInTree ?? 1) > 0.05f
                    && RootOf(graphic) is { Mode: CanvasMode.Screen } canvas)
                    Check(graphic, canvas, camera.WorldRect, faults, texts);
            FindOverlaps(texts, faults);
        }
        return faults;
    }

    private static void Check(Graphic graphic, Canvas canvas, Rect window, List<string> faults, List<Shown> texts)
    {
        float unit = canvas.ScaleFactor;
        if (graphic is Image { Sprite.Name: SpriteAtlas.Missing })
            faults.Add($"no picture: {graphic.GameObject.Path}");
        if (graphic is Image { Sprite: { } sprite } && sprite.Border != default && graphic.Color.A > 0.95f)
        {
            // Opaque sprites with a border are buttons or cards. They hide the texts behind them, which needn't be checked then.
            Rect covered = graphic.Rect.Rect.Transformed(graphic.Transform.WorldMatrix);
            texts.RemoveAll(t => t.Area.X >= covered.X && t.Area.Y >= covered.Y && t.Area.XMax <= covered.XMax
                && t.Area.YMax <= covered.YMax);
        }
        if (graphic is Label { CharacterCount: > 0 } label)
        {
            Rect text = label.TextArea, own = label.Rect.Rect;
            float over = Math.Max(text.Width - own.Width, text.Height - own.Height * 1.25f);
            Rect area = text.Transformed(label.Transform.WorldMatrix);
            if (!IsScrolledAway(label, area))
            {
                if (over > Tolerance)
                    faults.Add($"text {over:0} too long: {Describe(label)}");
                if (label.TearsWord)
                    faults.Add($"a word torn in two: {Describe(label)}");
                if (label.ShownSize < Math.Min(LeastSize, label.FontSize))
                    faults.Add($"text only {label.ShownSize:0} high: {Describe(label)}");
                else if (label.ShownSize < label.FontSize * LeastShare)
                    faults.Add($"text at {label.ShownSize / label.FontSize:P0} of its size: {Describe(label)}");
                CheckPlace(label, area, window, unit, Describe(label), faults);
                texts.Add(new Shown(label, canvas, label.ClipRect is { } clip ? area.Intersect(clip.WorldRect) : area));
            }
        }
        else if (graphic.HitTarget && graphic.GetComponent<Selectable>() != null)
        {
            Rect area = graphic.Rect.Rect.Transformed(graphic.Transform.WorldMatrix);
            if (!IsScrolledAway(graphic, area))
                CheckPlace(graphic, area, window, unit, graphic.GameObject.Path, faults);
        }
    }

    /// <summary>Reports a graphic that is cut off, unless the player can scroll to the rest of it.</summary>
    private static void CheckPlace(Graphic graphic, Rect area, Rect window, float unit, string name, List<string> faults)
    {
        ScrollView? scroll = graphic.GetComponentInParent<ScrollView>();
        Rect room = graphic.ClipRect?.WorldRect.Intersect(window) ?? window;
        float side = scroll is { horizontal: true } ? 0 : Math.Max(room.X - area.X, area.XMax - room.XMax);
        float height = scroll is { vertical: true } ? 0 : Math.Max(room.Y - area.Y, area.YMax - room.YMax);
        float cut = Math.Max(side, height) / unit;
        if (cut > Tolerance)
            faults.Add($"{cut:0} cut off: {name}");
    }

    private static void FindOverlaps(List<Shown> texts, List<string> faults)
    {
        for (int i = 0; i < texts.Count; i++)
            for (int j = i + 1; j < texts.Count; j++)
            {
                if (texts[i].Canvas != texts[j].Canvas)
                    continue;
                Rect both = texts[i].Area.Intersect(texts[j].Area);
                float smaller = Math.Min(texts[i].Area.Width * texts[i].Area.Height, texts[j].Area.Width * texts[j].Area.Height);
                if (both.Width > 0 && both.Height > 0 && both.Width * both.Height > smaller * 0.3f)
                    faults.Add($"text over text: {Describe(texts[i].Label)} and {Describe(texts[j].Label)}");
            }
    }

    private static bool IsScrolledAway(Graphic graphic, Rect area) => graphic.ClipRect is { } clip && !clip.WorldRect.Overlaps(area);

    private static Canvas? RootOf(Graphic graphic)
    {
        Canvas? root = null;
        for (Transform? t = graphic.Transform; t != null; t = t.Parent)
            root = t.GetComponent<Canvas>() ?? root;
        return root;
    }

    private static string Describe(Label label) => $"{label.GameObject.Path} \"{label.Text}\"";
}
