/*
 * Fills a gear panel with one coloured label for each tag that its template has, and leaves it
 * empty if there is no template.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class UIGearInfoTagExt
{
    /// <summary>
    /// OnInitialize looks colours up without a fallback, so a tag that a template carries needs an
    /// entry here, or the lookup throws.
    /// </summary>
    private static readonly Dictionary<GearTags, Color> colors = new()
    {
        [GearTags.Neutral] = new(0.6f, 0.55f, 0.52f),
        [GearTags.Cute] = new(0.97f, 0.61f, 0.69f),
        [GearTags.Elegant] = new(0.66f, 0.54f, 0.82f),
        [GearTags.Cool] = new(0.36f, 0.5f, 0.72f),
        [GearTags.Warm] = new(0.93f, 0.56f, 0.3f),
        [GearTags.Sweet] = new(0.87f, 0.45f, 0.62f),
        [GearTags.Spicy] = new(0.83f, 0.36f, 0.3f),
        [GearTags.Natural] = new(0.44f, 0.64f, 0.35f),
        [GearTags.Crafted] = new(0.61f, 0.4f, 0.3f),
    };

    public static void OnInitialize(BaseGame game, BaseGameView gameView, UIGearInfoTag info)
    {
        info.tagPool?.ReleaseAll();
        foreach (GearTags tag in Enum.GetValues<GearTags>())
            if (tag != 0 && info.GetGearTemplate()?.tags.HasFlag(tag) == true)
                info.tagPool?.Get<UIGearTag>()?.Show(CommonUtil.LString("GearTag/" + tag), colors[tag]);
    }
}
