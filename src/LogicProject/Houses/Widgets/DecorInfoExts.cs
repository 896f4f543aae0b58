/*
 * Draws furniture for panels in three ways: a piece as a small picture with a type sign, its
 * styles as coloured badges, and a whole furnished house as a picture. The first two look up the
 * piece's template and set the widget from it. For the third, Render takes the given house or has
 * one made from the template's pieces, fills a new view with it and has the stage take a picture.
 */
using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

/// <summary>A piece in small. Floors and wallpapers look alike then, so that a sign says where they belong.</summary>
public static class UIHouseDecorInfoIconExt
{
    private static readonly Dictionary<HouseDecorType, TolAssetSprite> typeIcons = new()
    {
        [HouseDecorType.Wallpaper] = new("houses/icon_wall"), [HouseDecorType.Flooring] = new("houses/icon_floor"), [HouseDecorType.FloorItem] = new("houses/armchair"),
        [HouseDecorType.WallItem] = new("houses/clock"), [HouseDecorType.Accessories] = new("houses/vase"),
    };

    internal static TolAssetSprite? OfType(HouseDecorType type) => typeIcons.GetValueOrDefault(type);

    public static void OnInitialize(BaseGame game, BaseGameView? gameView, UIHouseDecorInfoIcon info, string? templateId)
    {
        // Without a template the type is None, which gives the item size and has no entry among
        // the type icons.
        HouseDecorTemplate? decor = HouseDecorTemplate.GetById(templateId);
        HouseDecorType type = decor?.decorType ?? HouseDecorType.None;
        info.thumbnailRndr?.SetAndUpdateSprite(decor?.thumbnailSprite);
        Resize(info.thumbnailRndr, type switch { HouseDecorType.Flooring => info.floorMaxSize, HouseDecorType.Wallpaper => info.wallMaxSize, _ => info.itemMaxSize });
        // With showTypeOnlyOnWallOrFloor set, a floor item hides the sign and a flooring shows it;
        // with it unset, the sign shows for both.
        info.typeIconPanel?.SetActive(!info.showTypeOnlyOnWallOrFloor || type is HouseDecorType.Flooring or HouseDecorType.Wallpaper);
        info.typeIconRndr?.SetAndUpdateSprite(OfType(type));
    }

    private static void Resize(TolAssetSpriteRenderer? picture, float width)
    {
        if (picture?.GameObject.RectTransform is not { } rect)
            return;
        Vector2 middle = new(0.5f);
        // A negative width stretches the picture over its parent; any other width, zero included,
        // makes a centred square of that size.
        if (width < 0)
            rect.Set(Vector2.Zero, Vector2.One, middle, Vector2.Zero, Vector2.Zero);
        else
            rect.Set(middle, middle, middle, Vector2.Zero, new Vector2(width));
    }
}

/// <summary>The styles of a piece, one badge each.</summary>
public static class UIHouseDecorInfoTagExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, UIHouseDecorInfoTag info) => info.SetTags(info.GetHouseDecorTemplate()?.decorTag ?? HouseDecorTags.None);

    public static void SetTags(BaseGame game, BaseGameView gameView, UIHouseDecorInfoTag info, HouseDecorTags tags)
    {
        info.tagPool?.ReleaseAll();
        // HasFlag is true for a zero value whatever the tags are, so None is skipped by name. Cute
        // and Cozy together give two badges.
        foreach (HouseDecorTags tag in Enum.GetValues<HouseDecorTags>())
            if (tag != HouseDecorTags.None && tags.HasFlag(tag))
                info.tagPool?.Get<UIHouseDecorTag>()?.Initialize(tag);
    }
}

public static class UIHouseDecorTagExt
{
    /// <summary>
    /// Needs an entry for each tag but None: Initialize indexes it directly, so a tag without a
    /// colour throws.
    /// </summary>
    private static readonly Dictionary<HouseDecorTags, Color> colors = new()
    {
        [HouseDecorTags.Cute] = new(0.97f, 0.61f, 0.69f), [HouseDecorTags.Cozy] = new(0.93f, 0.49f, 0.37f), [HouseDecorTags.Elegant] = new(0.66f, 0.54f, 0.82f), [HouseDecorTags.Modern] = new(0.36f, 0.5f, 0.72f),
        [HouseDecorTags.Simple] = new(0.31f, 0.64f, 0.61f), [HouseDecorTags.Rustic] = new(0.79f, 0.55f, 0.34f), [HouseDecorTags.Natural] = new(0.44f, 0.64f, 0.35f), [HouseDecorTags.OldSchool] = new(0.61f, 0.4f, 0.3f),
    };

    public static void Initialize(UIHouseDecorTag badge, HouseDecorTags tag) => badge.Show(CommonUtil.LString("HouseDecorTag/" + tag), colors[tag]);
}

/// <summary>The picture of a house for a panel: taken once, since furniture doesn't move by itself.</summary>
public static class UIHouseRenderExt
{
    public static void Render(BaseGame game, BaseGameView gameView, UIHouseRender picture, string houseTemplateId, bool isShowUnit, House? house)
    {
        if (UI.RenderToUISubView.instance is not { } stages || HouseTemplate.GetById(houseTemplateId) is not { } template)
            return;
        // A given house is shown as it is; otherwise one is made, with a missing decorCount
        // treated as no extra pieces.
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
        // The template's own pieces come first, so that a later wall or floor replaces them:
        // default wallpaper A followed by wallpaper B leaves only B. A count of 2 adds a floor
        // item twice, and zero or less adds none.
        foreach (StringIntPair piece in template.defaultDecorCount.Concat(pieces))
            for (int i = 0; i < piece.value; i++)
            {
                HouseDecorType kind = HouseDecorTemplate.GetById(piece.key)!.decorType;
                if (kind is HouseDecorType.Flooring or HouseDecorType.Wallpaper && house.GetUsedHouseDecorsByType(kind) is [var old, ..])
                    house.RemoveHouseDecor(old.instanceId);
                // Ids run from 1 and aren't reused after a removal, so they stay unique within
                // this house.
                house.AddHouseDecor(new HouseDecor { instanceId = id++, templateId = piece.key, pos = Houses.RoomSpace.Start(kind) });
            }
        return house;
    }
}
