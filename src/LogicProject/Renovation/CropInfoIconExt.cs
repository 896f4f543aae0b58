/*
 * Gives a crop info icon the sprite of its crop, and clears the sprite on unload.
 */
namespace Tolvane.Merrowdale.View;

public static class CropInfoIconExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, CropInfoIcon info) =>
        info.icon!.Sprite = Icons.OfCrop(info.TemplateId);

    public static void OnUnload(BaseGame? game, BaseGameView? gameView, CropInfoIcon info) => info.icon?.Sprite = null;
}
