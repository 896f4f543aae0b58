using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows a sprite as the icon of a button, for buttons whose icon can change.</summary>
internal static class HudPicture
{
    private static readonly TolAssetPrefab picture = new("ui/chest_icon");

    internal static void ShowPicture(this UIAnchor place, Sprite? sprite)
    {
        place.SetPrefab(picture);
        place.AddOrGetChild<Image>()!.Sprite = sprite;
    }
}
