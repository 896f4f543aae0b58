/*
 * Rewrites an SVG tree in place and keeps the result as text. Read parses the text and the
 * constructor does the rest: it takes the settings from the root, walks the tree from the
 * innermost elements outwards, and replaces elements that name a material with a group of outline,
 * clipped fill, shadow and rim. Clip paths, gradients and blur filters made on the way collect in
 * one shared defs element and are referred to by id. The slots and the default line width must be
 * set before the walk, and the text is written last.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using SkiaSharp;

namespace Merrowdale.ContentBuild.Art;

/// <summary>
/// Turns a flat SVG drawing with named materials into plain SVG with outline, gradient, inner shadow and rim light. All drawings get the
/// same light, so that those of different artists match.
/// </summary>
public sealed partial class Drawing
{
    private static readonly XNamespace svg = "http://www.w3.org/2000/svg";

    private readonly Palette palette;
    /// <summary>
    /// Maps a slot to a material or to another slot; MaterialOf follows the chain.
    /// </summary>
    private readonly Dictionary<string, string> slots;
    private readonly XElement definitions = new(svg + "defs");
    private readonly float defaultLine;
    /// <summary>
    /// One counter serves all kinds of id, so the first lit form, if not flat, uses c_0, g_1, b_2
    /// and b_3.
    /// </summary>
    private int nextId;

    private Drawing(Palette palette, XElement root, IReadOnlyDictionary<string, string> overrides)
    {
        this.palette = palette;
        slots = Pairs((string?)root.Attribute("slots") ?? "");
        foreach ((string slot, string material) in overrides)
            slots[slot] = material;
        // Used for forms without an "lw" of their own.
        defaultLine = Number(root, "lw", 3.5f);
        float[] box = Numbers((string?)root.Attribute("viewBox") ?? throw new FormatException("the drawing has no viewBox"));
        Canvas = SKRect.Create(box[0], box[1], box[2], box[3]);
        float[] pivot = Numbers((string?)root.Attribute("pivot") ?? $"{box[2] / 2} {box[3] / 2}");
        Pivot = new SKPoint(pivot[0], pivot[1]);
        Slice = root.Attribute("slice") is { } slice ? Numbers(slice.Value) : [];
        Scale = Number(root, "scale", 0);

        // Needs the slots and the default line width from above, and fills the definitions that
        // are added next.
        Light(root);
        root.AddFirst(definitions);
        // These settings have been read above and are not SVG, so they are left out of the result.
        foreach (string name in new[] { "pivot", "slots", "slice", "lw", "scale" })
            root.Attribute(name)?.Remove();
        root.SetAttributeValue("width", box[2]);
        root.SetAttributeValue("height", box[3]);
        Svg = root.ToString(SaveOptions.DisableFormatting);
    }

    public SKRect Canvas { get; }

    /// <summary>The point where the drawing stands or hangs, in its own units, y down.</summary>
    public SKPoint Pivot { get; }

    /// <summary>Left, top, right and bottom border of a nine-slice sprite; empty for other drawings.</summary>
    public float[] Slice { get; }

    /// <summary>Pixels per unit if the drawing sets them; else 0.</summary>
    public float Scale { get; }

    public string Svg { get; }

    public static Drawing Read(Palette palette, string text, IReadOnlyDictionary<string, string> overrides) =>
        new(palette, XElement.Parse(text), overrides);

    /// <summary>
    /// Splits "trim=wool hat=felt" into two entries. An entry without "=" or a repeated name
    /// throws.
    /// </summary>
    public static Dictionary<string, string> Pairs(string text) =>
        text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(p => p.Split('=')).ToDictionary(p => p[0], p => p[1]);

    /// <summary>
    /// Handles the descendants of the element, not the element itself. The children are copied to
    /// an array first, because ReplaceWith changes the list while the loop runs.
    /// </summary>
    private void Light(XElement element)
    {
        foreach (XElement child in element.Elements().ToArray())
        {
            // Light the children of this element first, because LitForm copies them into the element that replaces it.
            Light(child);
            // Must come before LitForm and Soften, which work on the attributes as they are then.
            // An element with both "m" and "soft" is only lit, and its "soft" is lost with the
            // replaced element.
            ResolveColors(child);
            if (child.Attribute("m") != null)
                child.ReplaceWith(LitForm(child));
            else if (child.Attribute("soft") is { } soft)
                Soften(child, Number(soft.Value));
        }
    }

    /// <summary>
    /// Builds the group that replaces a form. Drawing order matters: the outline is at the bottom,
    /// then the fill, the form's own children, the shadow and the rim, so that shadow and rim also
    /// fall on the children. All but the outline is clipped to the form.
    /// </summary>
    private XElement LitForm(XElement form)
    {
        Material material = MaterialOf(form.Attribute("m")!.Value);
        string path = PathOf(form);
        SKRect bounds = BoundsOf(path);
        float line = Number(form, "lw", defaultLine);
        // The depth is 13% of the shorter side, kept between 1.2 and 15, and sets the offsets and
        // blur of shadow and rim. A form of 40 by 100 gets 5.2. "z" is applied after the limits,
        // so a "z" of 2 makes that 10.4 and can also exceed 15.
        float depth = Number(form, "z", 1f) * Math.Clamp(0.13f * Math.Min(bounds.Width, bounds.Height), 1.2f, 15f);
        // "1" means a plain colour without shadow and rim; "v" only makes the gradient exactly
        // vertical.
        string flat = (string?)form.Attribute("flat") ?? "";

        string clip = NewId("c");
        definitions.Add(new XElement(svg + "clipPath", new XAttribute("id", clip), Shape(path)));
        var inside = new XElement(svg + "g", new XAttribute("clip-path", $"url(#{clip})"));
        inside.Add(Shape(path, ("fill", Fill(material, bounds, flat))));
        inside.Add(form.Elements().ToArray());
        if (flat != "1")
        {
            // Draw the inner shadow at the lower right and the rim light at the upper left.
            inside.Add(Outside(path, bounds, material.Shade, 0.85f, -0.45f * depth, -0.85f * depth, 0.55f * depth));
            inside.Add(Outside(path, bounds, "#FFF6DC", material.IsGlossy ? 0.8f : 0.5f, 0.16f * depth, 0.3f * depth, 0.12f * depth));
        }

        // The path is in the form's own coordinates, so the transform moves to the group and
        // applies to all layers alike. Attributes not listed here, such as a fill, are dropped.
        var lit = new XElement(svg + "g");
        foreach (string kept in new[] { "transform", "opacity", "id" })
            if (form.Attribute(kept) is { } attribute)
                lit.SetAttributeValue(kept, attribute.Value);
        // A stroke is centred on the path and the fill drawn later covers its inner half. The
        // doubled width therefore shows the full line outside: 3.5 is drawn as 7.
        if (line > 0)
            lit.Add(Shape(path, ("fill", material.Line), ("stroke", material.Line), ("stroke-width", Text(line * 2)),
                ("stroke-linejoin", "round")));
        lit.Add(inside);
        return lit;
    }

    /// <summary>
    /// Returns the fill of a form: a gradient, or a plain colour for flat forms. Wide forms get an almost vertical gradient, because a
    /// slanted one would show as a band.
    /// </summary>
    private string Fill(Material material, SKRect bounds, string flat)
    {
        if (flat == "1")
            return material.Base;
        string id = NewId("g");
        // The lean is a fraction of the form's width: 0.3 for a square, 0.06 for 100 by 20, and at
        // most 0.35 for tall forms. Math.Max avoids a division by zero for a form without width.
        float lean = flat == "v" ? 0 : Math.Min(0.35f, 0.3f * bounds.Height / Math.Max(1, bounds.Width));
        definitions.Add(new XElement(svg + "linearGradient", new XAttribute("id", id), new XAttribute("x1", "0"), new XAttribute("y1", "0"),
            new XAttribute("x2", Text(lean)), new XAttribute("y2", "1"), Stop("0", material.Light), Stop("0.5", material.Base),
            Stop("1", material.Base)));
        return $"url(#{id})";

        static XElement Stop(string at, string color) =>
            new(svg + "stop", new XAttribute("offset", at), new XAttribute("stop-color", color));
    }

    /// <summary>
    /// Returns the area around the form, moved and blurred. The caller clips it to the form, so that it only shows as a soft inner edge.
    /// </summary>
    private XElement Outside(string path, SKRect bounds, string color, float opacity, float x, float y, float blur)
    {
        // The frame must reach so far out that its own outer edge, once moved and blurred, stays
        // clear of the form. For a shadow of depth 10 this is 4.5 + 8.5 + 16.5 + 4 = 33.5.
        float room = Math.Abs(x) + Math.Abs(y) + blur * 3 + 4;
        SKRect around = SKRect.Inflate(bounds, room, room);
        string frame = $"M{Text(around.Left)} {Text(around.Top)}H{Text(around.Right)}V{Text(around.Bottom)}H{Text(around.Left)}Z";
        // With "evenodd", the form is a hole in the frame. Moving the plane up and left therefore
        // pushes its colour over the lower right edge of the form, and the opposite move covers
        // the upper left.
        XElement plane = Shape(frame + path, ("fill", color), ("fill-rule", "evenodd"), ("opacity", Text(opacity)),
            ("transform", $"translate({Text(x)} {Text(y)})"));
        plane.SetAttributeValue("filter", $"url(#{BlurFilter(SKRect.Inflate(around, 1, 1), blur)})");
        return plane;
    }

    private void Soften(XElement shape, float blur)
    {
        if (shape.Name.LocalName == "g")
        {
            // A filter on a group drops the clip paths inside it, so each shape gets a filter of its own.
            shape.Attribute("soft")!.Remove();
            foreach (XElement child in shape.Elements())
                Soften(child, blur);
            return;
        }
        // The filter region must hold the whole blurred shape, or the blur ends in a hard edge.
        // The bounds leave out the stroke, so its width is added to three times the blur.
        SKRect bounds = BoundsOf(PathOf(shape));
        float stroke = Number(shape, "stroke-width", 0);
        bounds.Inflate(blur * 3 + stroke + 1, blur * 3 + stroke + 1);
        shape.SetAttributeValue("filter", $"url(#{BlurFilter(bounds, blur)})");
        shape.Attribute("soft")?.Remove();
    }

    /// <summary>
    /// Adds a blur filter and returns its id. The region is in the units of the shape that uses it,
    /// including that shape's transform, so callers pass bounds in path coordinates. Anything
    /// outside the region is cut off.
    /// </summary>
    private string BlurFilter(SKRect region, float blur)
    {
        string id = NewId("b");
        definitions.Add(new XElement(svg + "filter", new XAttribute("id", id), new XAttribute("filterUnits", "userSpaceOnUse"),
            new XAttribute("x", Text(region.Left)), new XAttribute("y", Text(region.Top)), new XAttribute("width", Text(region.Width)),
            new XAttribute("height", Text(region.Height)),
            new XElement(svg + "feGaussianBlur", new XAttribute("stdDeviation", Text(blur)))));
        return id;
    }

    private void ResolveColors(XElement element)
    {
        foreach (XAttribute attribute in element.Attributes().ToArray())
            if (attribute.Value.Contains('@'))
                attribute.Value = ColorName().Replace(attribute.Value, m => MaterialOf(m.Groups[1].Value).Tone(m.Groups[2].Value));
    }

    private Material MaterialOf(string name)
    {
        // Follows at most four steps, so slots that point at each other cannot loop forever. With
        // trim=cloth and cloth=wool, "trim" ends at "wool"; a name that is no slot goes to the
        // palette unchanged.
        for (int i = 0; i < 4 && slots.TryGetValue(name, out string? material) && material != name; i++)
            name = material;
        return palette.Find(name);
    }

    /// <summary>
    /// Converts a shape to path data, so that clip, outline, fill and shadow can share one outline.
    /// Missing numbers count as 0, but a path without "d" and other elements throw.
    /// </summary>
    private static string PathOf(XElement shape)
    {
        float N(string name) => Number(shape, name, 0);
        switch (shape.Name.LocalName)
        {
            case "path":
                return shape.Attribute("d")?.Value ?? throw new FormatException("a path has no \"d\"");
            case "rect":
                return RoundedRect(N("x"), N("y"), N("width"), N("height"), shape.Attribute("rx") != null ? N("rx") : N("ry"));
            case "circle" or "ellipse":
                float w = N(shape.Name.LocalName == "circle" ? "r" : "rx"), h = N(shape.Name.LocalName == "circle" ? "r" : "ry"),
                    x = N("cx"), y = N("cy");
                // Two half arcs from the leftmost point and back, because an arc that ends where
                // it starts draws nothing.
                return $"M{Text(x - w)} {Text(y)}A{Text(w)} {Text(h)} 0 1 1 {Text(x + w)} {Text(y)}A{Text(w)} {Text(h)} 0 1 1 {Text(x - w)} {Text(y)}Z";
            default:
                throw new FormatException($"<{shape.Name.LocalName}> can be neither lit nor soft");
        }
    }

    private static string RoundedRect(float x, float y, float width, float height, float radius)
    {
        // Limits the radius to half the shorter side, or the corners would overlap: 40 by 10 with
        // radius 8 gets 5.
        float r = Math.Min(radius, Math.Min(width, height) / 2);
        if (r <= 0)
            return $"M{Text(x)} {Text(y)}H{Text(x + width)}V{Text(y + height)}H{Text(x)}Z";
        string arc = $"A{Text(r)} {Text(r)} 0 0 1 ";
        return $"M{Text(x + r)} {Text(y)}H{Text(x + width - r)}{arc}{Text(x + width)} {Text(y + r)}V{Text(y + height - r)}{arc}{Text(x + width - r)} {Text(y + height)}"
            + $"H{Text(x + r)}{arc}{Text(x)} {Text(y + height - r)}V{Text(y + r)}{arc}{Text(x + r)} {Text(y)}Z";
    }

    private static SKRect BoundsOf(string path)
    {
        using SKPath parsed = SKPath.ParseSvgPathData(path)
            ?? throw new FormatException($"unreadable path {path[..Math.Min(40, path.Length)]}");
        // Tight bounds follow the curve itself; plain bounds would include control points outside
        // it and make the depth too large.
        return parsed.TightBounds;
    }

    private static XElement Shape(string path, params (string Name, string Value)[] attributes)
    {
        var shape = new XElement(svg + "path", new XAttribute("d", path));
        foreach ((string name, string value) in attributes)
            shape.SetAttributeValue(name, value);
        return shape;
    }

    private string NewId(string kind) => $"{kind}_{nextId++}";

    /// <summary>
    /// The default only stands in for an absent attribute; an unreadable value throws.
    /// </summary>
    private static float Number(XElement element, string name, float missing) =>
        element.Attribute(name) is { } a ? Number(a.Value) : missing;

    /// <summary>
    /// Here commas separate, as in a viewBox: "0,0 64,48" gives four numbers.
    /// </summary>
    private static float[] Numbers(string text) =>
        [.. text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries).Select(Number)];

    /// <summary>Reads a number. A comma in it is an error, since it would otherwise separate thousands: "0,5" would be 5.</summary>
    internal static float Number(string text) => float.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture);

    /// <summary>
    /// Writes at most three decimals, with a point in every culture, since SVG would read a comma
    /// as a separator.
    /// </summary>
    private static string Text(float value) => value.ToString("0.###", CultureInfo.InvariantCulture);

    [GeneratedRegex(@"@([a-z0-9]+)(?:\.([a-z]+))?")]
    private static partial Regex ColorName();
}
