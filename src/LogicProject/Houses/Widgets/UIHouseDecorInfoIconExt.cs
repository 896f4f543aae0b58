/*
 * Fills a small picture with a decor template's thumbnail and the icon of its type. OnInitialize
 * looks up the template and picks the width set for floors, wallpapers or other pieces, which
 * Resize turns into the picture's layout. An unknown template is treated as type None: it has no
 * thumbnail and takes the width of ordinary items.
 */
using System.Numerics;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Small picture of a piece of decor, with an icon for its kind. If <see cref="UIHouseDecorInfoIcon.showTypeOnlyOnWallOrFloor"/> is set,
/// only floors and wallpapers have this icon, because they look alike at this size.
/// </summary>
public static class UIHouseDecorInfoIconExt
{
    private static readonly Dictionary<HouseDecorType, TolAssetSprite> typeIcons = new()
    {
        [HouseDecorType.Wallpaper] = new("houses/icon_wall"),
        [HouseDecorType.Flooring] = new("houses/icon_floor"),
        [HouseDecorType.FloorItem] = new("houses/armchair"),
        [HouseDecorType.WallItem] = new("houses/clock"),
        [HouseDecorType.Accessories] = new("houses/vase"),
    };

    /// <summary>
    /// A type that isn't in the table, such as None, gives the default value instead of an
    /// exception.
    /// </summary>
    internal static TolAssetSprite? OfType(HouseDecorType type) => typeIcons.GetValueOrDefault(type);

    public static void OnInitialize(BaseGame game, BaseGameView? gameView, UIHouseDecorInfoIcon info, string? templateId)
    {
        HouseDecorTemplate? decor = HouseDecorTemplate.GetById(templateId);
        HouseDecorType type = decor?.decorType ?? HouseDecorType.None;
        info.thumbnailRndr?.SetAndUpdateSprite(decor?.thumbnailSprite);
        Resize(info.thumbnailRndr,
            type switch
            {
                HouseDecorType.Flooring => info.floorMaxSize,
                HouseDecorType.Wallpaper => info.wallMaxSize,
                _ =>
                info.itemMaxSize
            });
        info.typeIconPanel?.SetActive(!info.showTypeOnlyOnWallOrFloor || type is HouseDecorType.Flooring or HouseDecorType.Wallpaper);
        info.typeIconRndr?.SetAndUpdateSprite(OfType(type));
    }

    /// <summary>
    /// A negative width stretches the picture over its whole parent, with anchors at (0, 0) and (1,
    /// 1). Any other width is used for both sides around the centre: 80 gives a square of 80 x 80.
    /// </summary>
    private static void Resize(TolAssetSpriteRenderer? picture, float width)
    {
        if (picture?.GameObject.RectTransform is not { } rect)
            return;
        Vector2 middle = new(0.5f);
        if (width < 0)
            rect.Set(Vector2.Zero, Vector2.One, middle, Vector2.Zero, Vector2.Zero);
        else
            rect.Set(middle, middle, middle, Vector2.Zero, new Vector2(width));
    }
}
