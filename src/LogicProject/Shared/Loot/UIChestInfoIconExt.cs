/*
 * Puts a reward's sprite into an image under the anchor, adding that image if needed.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The picture of a reward or a price.</summary>
public static class UIChestInfoIconExt
{
    private static readonly TolAssetPrefab icon = new("ui/chest_icon");

    public static void OnInitialize(BaseGame game, BaseGameView gameView, UIChestInfoIcon info)
    {
        // A prefab that the anchor already has takes precedence.
        if (!info.anchorIcon!.prefab.IsSet())
            info.anchorIcon.SetPrefab(icon);
        info.anchorIcon.AddOrGetChild<Image>()!.Sprite = Icons.Of(info.Chest!, info.iconType);
    }
}
