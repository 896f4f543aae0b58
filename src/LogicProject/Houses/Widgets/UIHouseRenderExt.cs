using Lantern;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

/// <summary>The picture of a house for a panel: taken once, since furniture doesn't move by itself.</summary>
public static class UIHouseRenderExt
{
    public static void Render(BaseGame game, BaseGameView gameView, UIHouseRender picture, string houseTemplateId, bool isShowUnit, House? house)
    {
        if (UI.RenderToUISubView.instance is not { } stages || HouseTemplate.GetById(houseTemplateId) is not { } template)
            return;
        uint id = stages.Render(picture.anchorRender, () => Furnish((HouseGame)game, (HouseGameView)gameView, template, house ?? Furnish(template, template.decorCount ?? []), isShowUnit));
        stages.GetRenderSource(id)?.TakePicture();
    }

    private static GameObject? Furnish(HouseGame game, HouseGameView gameView, HouseTemplate template, House house, bool isShowUnit)
    {
        if (template.viewPrefab?.GetPrefab<HouseView>() is not { } original)
            return null;
        HouseView view = GameObject.Instantiate(original);
        view.HouseType = house.houseType;
        Furniture.Fill(game, gameView, view, house);
        if (isShowUnit)
            Inhabitants.Paint(game, view, house);
        return view.GameObject;
    }

    /// <summary>A house with these pieces. A wall or a floor among them takes the place of the one that the house comes with.</summary>
    internal static House Furnish(HouseTemplate template, IEnumerable<StringIntPair> pieces)
    {
        var house = new House(HouseType.Request, template.templateId);
        long id = 1;
        foreach (StringIntPair piece in template.defaultDecorCount.Concat(pieces))
            for (int i = 0; i < piece.value; i++)
            {
                HouseDecorType kind = HouseDecorTemplate.GetById(piece.key)!.decorType;
                if (kind is HouseDecorType.Flooring or HouseDecorType.Wallpaper && house.GetUsedHouseDecorsByType(kind) is [var old, ..])
                    house.RemoveHouseDecor(old.instanceId);
                house.AddHouseDecor(new HouseDecor { instanceId = id++, templateId = piece.key, pos = Houses.RoomSpace.Start(kind) });
            }
        return house;
    }
}
