using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Sets the picture of a button that stands for different things at different times.</summary>
internal static class HudPicture
{
    private static readonly TolAssetPrefab picture = new("ui/chest_icon");

    internal static void ShowPicture(this UIAnchor place, Sprite? sprite)
    {
        place.SetPrefab(picture);
        place.AddOrGetChild<Image>()!.Sprite = sprite;
    }
}
