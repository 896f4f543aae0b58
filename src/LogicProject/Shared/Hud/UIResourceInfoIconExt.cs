/*
 * Shows the resource's sprite, or a gift box without one.
 */
namespace Tolvane.Merrowdale.View;

public static class UIResourceInfoIconExt
{
    public static void OnResourceChanged(BaseGame? game, UIResourceInfoIcon info) => info.image!.Sprite = Icons.Of(info.SpecType);
}
