/*
 * Shows a single style as a badge with its translated name and its colour.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class UIHouseDecorTagExt
{
    private static readonly Dictionary<HouseDecorTags, Color> colors = new()
    {
        [HouseDecorTags.Cute] = new(0.97f, 0.61f, 0.69f),
        [HouseDecorTags.Cozy] = new(0.93f, 0.49f, 0.37f),
        [HouseDecorTags.Elegant] = new(0.66f, 0.54f, 0.82f),
        [HouseDecorTags.Modern] = new(0.36f, 0.5f, 0.72f),
        [HouseDecorTags.Simple] = new(0.31f, 0.64f, 0.61f),
        [HouseDecorTags.Rustic] = new(0.79f, 0.55f, 0.34f),
        [HouseDecorTags.Natural] = new(0.44f, 0.64f, 0.35f),
        [HouseDecorTags.OldSchool] = new(0.61f, 0.4f, 0.3f),
    };

    /// <summary>
    /// The tag must be one of the keys above: None or a combination of styles throws a
    /// KeyNotFoundException. A new style therefore needs a colour here and a text under
    /// "HouseDecorTag/".
    /// </summary>
    public static void Initialize(this UIHouseDecorTag badge, HouseDecorTags tag) =>
        badge.Show(CommonUtil.LString("HouseDecorTag/" + tag), colors[tag]);
}
