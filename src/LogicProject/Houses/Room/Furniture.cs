using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Puts decor into the view of a house: each piece in its place, on what it stands on, and behind what stands before it.</summary>
internal static class Furniture
{
    private const string Container = "houses/decor_container";
    internal const long PreviewId = long.MaxValue;

    private static readonly TolAssetPrefab usualLook = new("houses/decor");

    /// <summary>Somebody's key among the objects of a house; decor goes by its own id.</summary>
    internal static long KeyOf(long unitInstanceId) => -unitInstanceId;

    internal static void Fill(HouseGame game, HouseGameView gameView, HouseView view, House house)
    {
        FindPlaces(view);
        // Things stand on tables, so that tables come first.
        foreach (HouseDecorType kind in Enum.GetValues<HouseDecorType>())
            foreach (HouseDecor decor in house.GetUsedHouseDecorsByType(kind) ?? [])
                Add(game, gameView, view, decor, isNew: false, house);
    }

    internal static HouseDecorContainer? Add(HouseGame game, HouseGameView gameView, HouseView view, HouseDecor decor, bool isNew, House? house = null)
    {
        if (HouseDecorTemplate.GetById(decor.templateId) is not { } template)
            return null;
        Transform parent = Array.Find(view.decorPlacements, p => p.decorType == template.decorType).parent ?? view.Transform;
        HouseDecorContainer container = GameObject.Instantiate(Templates.Load<HouseDecorContainer>(Container)!, parent);
        container.decorView = GameObject.Instantiate((template.spritePrefab?.GetPrefab<HouseDecorSprite>() ?? usualLook.GetPrefab<HouseDecorSprite>())!, container.Transform);
        container.HouseDecor = container.decorView.HouseDecor = decor;
        container.Initialize(game, gameView, view, decor.templateId, decor.instanceId, decor.scale.X < 0);
        if (decor.instanceId > 0)
            view.HouseObjects[decor.instanceId] = container;
        container.Transform.LocalPosition = new Vector3(PlaceOf(view, house ?? game.houseManager.GetHouse(view.HouseType), decor, template), 0);
        RoomOrder.Sort(view);
        if (isNew)
            Welcome(view, container);
        return container;
    }

    internal static void Remove(HouseView view, long instanceId)
    {
        if (view.GetDecorSprite(instanceId) is not { } container)
            return;
        foreach (HouseDecorChild child in container.Children.ToArray())
            container.RemoveChild(child.Transform);
        container.decorChild?.parent?.RemoveChild(container.Transform);
        view.HouseObjects.Remove(instanceId);
        container.Unload();
        GameObject.Destroy(container.GameObject);
        RoomOrder.Sort(view);
    }

    /// <summary>Things of one kind lie on each other as the house keeps them.</summary>
    internal static void KeepOrderOf(HouseView view, House house)
    {
        List<KeyValuePair<long, IHouseObjectView>> others = [.. view.HouseObjects.Where(o => house.GetHouseDecor(o.Key) == null)];
        HouseDecorContainer[] pieces = [.. house.decorsInUse.Values.SelectMany(static kind => kind).Select(d => view.GetDecorSprite(d.instanceId)).OfType<HouseDecorContainer>()];
        view.HouseObjects.Clear();
        foreach (HouseDecorContainer piece in pieces)
            view.HouseObjects.Add(piece.InstanceId, piece);
        foreach ((long id, IHouseObjectView other) in others)
            view.HouseObjects.Add(id, other);
        RoomOrder.Sort(view);
    }

    internal static HouseDecorContainer? AddPreview(HouseGame game, HouseGameView gameView, HouseView view, House house, HouseDecor preview)
    {
        RemovePreview(view);
        // As if it stood there already: the next free place of its kind.
        preview.instanceId = PreviewId;
        house.AddHouseDecor(preview);
        HouseDecorContainer? shown = Add(game, gameView, view, preview, isNew: false, house);
        house.RemoveHouseDecor(PreviewId);
        preview.instanceId = 0;
        shown?.SetIsInteractable(false);
        return shown;
    }

    internal static void RemovePreview(HouseView view) => Remove(view, PreviewId);

    /// <summary>Floors and wallpapers are shown on the stands as well.</summary>
    internal static void ShowSample(HouseView view, HouseDecorTemplate? piece)
    {
        foreach (IHouseObjectView thing in view.HouseObjects.Values)
            if (thing is HouseDecorContainer { decorView: HouseDecorSpriteFramed stand })
                stand.coveringAssetRndr?.SetAndUpdateSprite(stand.covers == piece?.decorType ? piece.decorSprite : null);
    }

    /// <summary>In a wish each piece has its marked place; in the player's rooms it is wherever it was put.</summary>
    internal static Vector2 PlaceOf(HouseView view, House? house, HouseDecor decor, HouseDecorTemplate template)
    {
        if (template.decorType is HouseDecorType.Flooring or HouseDecorType.Wallpaper)
            return default;
        if (view.HouseType.category == HouseCategory.Ours || house == null)
            return decor.pos;
        int index = house.GetUsedHouseDecorsByType(template.decorType)?.Where(d => d.templateId == decor.templateId).ToList().IndexOf(decor) ?? 0;
        HouseTemplate? plan = HouseTemplate.GetById(house.houseTemplateId);
        string? place = plan?.GetDecorPlacementId(decor.templateId, Math.Max(0, index));
        if (place == null || view.GetPlacementPoint(place) is not { } point)
            return decor.pos;
        Vector3 at = point.GetPositionInRoomSpace();
        return new Vector2(at.X, at.Y);
    }

    /// <summary>Below "Places" each object is a place, called like what stands there.</summary>
    private static void FindPlaces(HouseView view)
    {
        foreach (Transform place in view.GameObject.Find("Places")?.Transform.Children ?? [])
            view.AddPlacementPoint(place.GetComponent<PlacementPt>() ?? place.GameObject.AddComponent<PlacementPt>());
    }

    private static void Welcome(HouseView view, HouseDecorContainer container)
    {
        Transform look = container.decorView!.Transform;
        look.LocalScale = new Vector3(0.4f);
        Tween.Scale(look, 1, 0.45f, Ease.OutBack);
        if (view.vfxDecorCreatePool?.Get() is { } sparkle)
            sparkle.Transform.Position = container.Transform.Position + new Vector3(0, container.WorldSize.Y / 2, 0);
    }
}
