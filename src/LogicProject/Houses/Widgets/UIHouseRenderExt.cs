using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

/// <summary>Draws a house into a texture for a panel. It is drawn only once, since furniture doesn't move by itself.</summary>
public static class UIHouseRenderExt
{
    /// <summary>
    /// A missing piece is shown as a silhouette in a dashed frame. Silhouette: its opacity. OutlineMargin: how much wider and higher than
    /// the piece the frame is, in art units (pixels of the 1080 x 1920 screen).
    /// </summary>
    private const float Silhouette = 0.34f, OutlineMargin = 26;

    /// <param name="house">The house to draw; null for a fully furnished one.</param>
    public static void Render(this UIHouseRender picture, BaseGame game, BaseGameView gameView, string houseTemplateId, bool isShowUnit,
        House? house) =>
        Render(game, gameView, picture, houseTemplateId, isShowUnit, house, static _ => false);

    internal static void Render(BaseGame game, BaseGameView gameView, UIHouseRender picture, string houseTemplateId, bool isShowUnit,
        House? house, Predicate<string> isMissing)
    {
        if (UI.RenderToUISubView.instance is not { } stages || HouseTemplate.GetById(houseTemplateId) is not { } template)
            return;
        uint id = stages.Render(picture.anchorRender,
            () => Furnish((HouseGame)game, (HouseGameView)gameView, template, house ?? Furnish(template, template.decorCount ?? []),
                isShowUnit, isMissing));
        stages.GetRenderSource(id)?.TakePicture();
    }

    private static GameObject? Furnish(HouseGame game, HouseGameView gameView, HouseTemplate template, House house, bool isShowUnit,
        Predicate<string> isMissing)
    {
        if (template.viewPrefab?.GetPrefab<HouseView>() is not { } original)
            return null;
        HouseView view = GameObject.Instantiate(original);
        view.HouseType = house.houseType;
        Furniture.Fill(game, gameView, view, house);
        TakeDown(view, house, isMissing);
        foreach (IHouseObjectView thing in view.HouseObjects.Values)
            if (thing is HouseDecorContainer { HouseDecor.templateId: { } id } piece && isMissing(id))
                Outline(piece, HouseDecorTemplate.GetById(id)!);
        if (isShowUnit)
            Inhabitants.Paint(game, view, house);
        return view.GameObject;
    }

    /// <summary>Puts objects on the floor if the table below them is missing.</summary>
    private static void TakeDown(HouseView view, House house, Predicate<string> isMissing)
    {
        foreach (IHouseObjectView thing in view.HouseObjects.Values)
            if (thing is HouseDecorContainer { HouseDecor: { standsOn: > 0 } small } && !isMissing(small.templateId)
                && isMissing(house.GetHouseDecor(small.standsOn.Value)!.templateId))
                Furniture.Put(view, thing, 0, Surfaces.OnFloor(house, small, small.pos));
        RoomOrder.Sort(view);
    }

    private static void Outline(HouseDecorContainer piece, HouseDecorTemplate template)
    {
        List<SpriteRenderer> parts = [];
        piece.decorView!.GameObject.GetComponentsInChildren(parts);
        foreach (SpriteRenderer part in parts)
            (part.Effect, part.Color) = (Effect.Override, new Color(1, 0.965f, 0.863f, Silhouette));
        if (template.decorSprite?.GetSprite() is not { } picture)
            return;
        SpriteRenderer seam = new GameObject("Seam").AddComponent<SpriteRenderer>();
        seam.Transform.SetParent(piece.decorView.Transform, keepWorldPosition: false);
        (seam.Sprite, seam.DrawnSize) = (Assets.Load<Sprite>("houses/place"), picture.Area.Size + new Vector2(OutlineMargin));
        seam.Transform.LocalPosition = new Vector3(picture.Area.Center / Sprite.UnitsPerWorld, 0);
    }

    /// <summary>
    /// Creates a house that contains these pieces. If there is a wallpaper or a floor among them, it replaces the default one.
    /// </summary>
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
