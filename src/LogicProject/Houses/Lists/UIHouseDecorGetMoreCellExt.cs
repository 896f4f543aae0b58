/*
 * Labels a cell that stands for one kind of decor with a matching icon and text.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Cell that leads to the shop for one kind of decor.</summary>
public static class UIHouseDecorGetMoreCellExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIHouseDecorGetMoreCell cell, HouseDecorType place)
    {
        cell.icon?.SetAndUpdateSprite(UIHouseDecorInfoIconExt.OfType(place));
        // Kinds without a case of their own, such as FloorItem, get the text for standing pieces.
        cell.text?.Text = CommonUtil.LString(place switch
        {
            HouseDecorType.Wallpaper => "Shop/Wall",
            HouseDecorType.Flooring => "Shop/Floor",
            HouseDecorType.WallItem => "Shop/Hang",
            HouseDecorType.Accessories => "Shop/Small",
            _ => "Shop/Stand",
        });
    }
}
