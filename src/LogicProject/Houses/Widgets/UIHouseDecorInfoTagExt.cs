/*
 * Turns the combined style flags of a piece into badges from a pool.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>The styles of a piece, one badge each.</summary>
public static class UIHouseDecorInfoTagExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, UIHouseDecorInfoTag info) =>
        info.SetTags(info.GetHouseDecorTemplate()?.decorTag ?? HouseDecorTags.None);

    public static void SetTags(this UIHouseDecorInfoTag info, HouseDecorTags tags)
    {
        // Without this, a second call would add its badges to the old ones.
        info.tagPool?.ReleaseAll();
        // None must be left out by name, because HasFlag is true for a zero flag whatever the tags
        // are. Cute and Cozy together give two badges.
        foreach (HouseDecorTags tag in Enum.GetValues<HouseDecorTags>())
            if (tag != HouseDecorTags.None && tags.HasFlag(tag))
                info.tagPool?.Get<UIHouseDecorTag>()?.Initialize(tag);
    }
}
