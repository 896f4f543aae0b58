using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the decor of a house: each piece at its place, on the piece that carries it, and in the right drawing order.</summary>
internal static class Furniture
{
    private const string Container = "houses/decor_container";
    internal const long PreviewId = long.MaxValue;

    private static readonly TolAssetPrefab usualLook = new("houses/decor");

    /// <summary>The key under which a house view stores a unit: negative, so that it never equals the ID of a piece of decor.</summary>
    internal static long KeyOf(long unitInstanceId) => -unitInstanceId;

    internal static long KeyOf(IHouseObjectView thing) => thing is UnitView ? KeyOf(thing.GetInstanceId()) : thing.GetInstanceId();

    internal static void Fill(HouseGame game, HouseGameView gameView, HouseView view, House house)
    {
        FindPlaces(view);
        foreach (HouseDecor decor in house.GetAllHouseDecor())
            Show(game, gameView, view, decor);
        Follow(view, house);
    }

    internal static HouseDecorContainer? Add(HouseGame game, HouseGameView gameView, HouseView view, House house, HouseDecor decor,
        bool isNew)
    {
        HouseDecorContainer? container = Show(game, gameView, view, decor);
        Follow(view, house);
        if (isNew && container != null)
            Welcome(view, container);
        return container;
    }

    private static HouseDecorContainer? Show(HouseGame game, HouseGameView gameView, HouseView view, HouseDecor decor)
    {
        if (HouseDecorTemplate.GetById(decor.templateId) is not { } template)
            return null;
        Transform parent = Array.Find(view.decorPlacements, p => p.decorType == template.decorType).parent ?? view.Transform;
        HouseDecorContainer container = GameObject.Instantiate(Templates.Load<HouseDecorContainer>(Container)!, parent);
        container.decorView = GameObject.Instantiate(
            (template.spritePrefab?.GetPrefab<HouseDecorSprite>() ?? usualLook.GetPrefab<HouseDecorSprite>())!, container.Transform);
        container.HouseDecor = container.decorView.HouseDecor = decor;
        container.Initialize(game, gameView, view, decor.templateId, decor.instanceId, decor.scale.X < 0);
        if (decor.instanceId > 0)
            view.HouseObjects[decor.instanceId] = container;
        return container;
    }

    internal static void Remove(HouseView view, House? house, long instanceId)
    {
        if (view.GetDecorSprite(instanceId) is not { } container)
            return;
        foreach (HouseDecorChild child in container.Children.ToArray())
            container.RemoveChild(child.Transform);
        TakeOff(view, container.Transform);
        view.HouseObjects.Remove(instanceId);
        container.Unload();
        GameObject.Destroy(container.GameObject);
        if (house != null)
            Follow(view, house);
    }

    /// <summary>
    /// Updates all objects in the view: their places, and what they stand on. An object that is being dragged is left alone.
    /// </summary>
    internal static void Follow(HouseView view, House house)
    {
        KeepPlacesOf(view, house);
        Surfaces.Settle(house);
        KeepOrderOf(view, house);
        foreach (IHouseObjectView thing in view.HouseObjects.Values)
            if (ObjectDrag.Subject(thing) is { } subject && !ObjectDrag.IsInHand(view, thing))
                Put(view, thing, subject.standsOn ?? 0, Surfaces.PlaceOf(house, subject));
        RoomOrder.Sort(view);
    }

    internal static void Put(HouseView view, IHouseObjectView thing, long on, Vector2 place)
    {
        Transform transform = ((Component)thing).Transform;
        if (view.SurfaceParentByInstance.GetValueOrDefault(KeyOf(thing)) != on)
        {
            TakeOff(view, transform);
            view.GetDecorSprite(on)?.AddChild(transform);
        }
        if (thing is HouseDecorContainer { HouseDecor: { } decor } container)
        {
            if (HouseDecorTemplate.GetById(decor.templateId)?.decorType is HouseDecorType.Flooring or HouseDecorType.Wallpaper)
                return;
            if (container.isFlipped != decor.scale.X < 0)
                container.SetFlip(decor.scale.X < 0);
        }
        if (view.GetDecorSprite(on)?.HouseDecor is { } below)
            transform.LocalPosition = new Vector3(place - below.pos, 0);
        else
            transform.Position = view.RoomToWorldPosition(new Vector3(place, 0));
    }

    internal static void TakeOff(HouseView view, Transform thing) => thing.GetComponent<HouseDecorChild>()?.parent?.RemoveChild(thing);

    /// <summary>
    /// Sorts the view's objects like those of the house: first the decor, kind by kind, then the units in the order in which they entered.
    /// </summary>
    private static void KeepOrderOf(HouseView view, House house)
    {
        KeyValuePair<long, IHouseObjectView>[] others = [.. view.HouseObjects.Where(o => house.GetHouseDecor(o.Key) == null)
            .OrderByDescending(static o => o.Key)];
        HouseDecorContainer[] pieces = [.. house.GetAllHouseDecor()
            .Select(d => view.GetDecorSprite(d.instanceId)).OfType<HouseDecorContainer>()];
        view.HouseObjects.Clear();
        foreach (HouseDecorContainer piece in pieces)
            view.HouseObjects.Add(piece.InstanceId, piece);
        foreach ((long id, IHouseObjectView other) in others)
            view.HouseObjects.Add(id, other);
    }

    internal static HouseDecorContainer? AddPreview(HouseGame game, HouseGameView gameView, HouseView view, House house, HouseDecor preview)
    {
        RemovePreview(view, house);
        // Add the piece to the house while its view is created: only pieces in the house are assigned a free spot in the room.
        preview.instanceId = PreviewId;
        house.AddHouseDecor(preview);
        HouseDecorContainer? shown = Add(game, gameView, view, house, preview, isNew: false);
        house.RemoveHouseDecor(PreviewId);
        preview.instanceId = 0;
        shown?.SetIsInteractable(false);
        return shown;
    }

    internal static void RemovePreview(HouseView view, House? house) => Remove(view, house, PreviewId);

    /// <summary>Shows a sample of wallpaper on the shop's easel, or of flooring on the shop's stage. Null clears both.</summary>
    internal static void ShowSample(HouseView view, HouseDecorTemplate? piece)
    {
        foreach (IHouseObjectView thing in view.HouseObjects.Values)
            if (thing is HouseDecorContainer { decorView: HouseDecorSpriteFramed stand })
                stand.coveringAssetRndr?.SetAndUpdateSprite(stand.covers == piece?.decorType ? piece.decorSprite : null);
    }

    /// <summary>
    /// Puts the pieces of a wish at the places that its house has for them; small ones lie on the floor until their table is there. In the
    /// player's own rooms, pieces stay where the player has put them. A piece on display in the shop doesn't stand in the place of the
    /// shop's own one.
    /// </summary>
    private static void KeepPlacesOf(HouseView view, House house)
    {
        if (view.HouseType.category == HouseCategory.Ours || HouseTemplate.GetById(house.houseTemplateId) is not { } plan)
            return;
        foreach (List<HouseDecor> kind in house.decorsInUse.Values.OfType<List<HouseDecor>>())
            for (int i = 0; i < kind.Count; i++)
                if ((kind[i].instanceId != PreviewId || view.HouseType != HouseType.DecorShop)
                    && plan.GetDecorPlacementId(kind[i].templateId,
                        kind.Take(i).Count(d => d.templateId == kind[i].templateId)) is { } place
                    && view.GetPlacementPoint(place) is { } point)
                {
                    Vector3 at = point.GetPositionInRoomSpace();
                    (kind[i].pos, kind[i].standsOn) = (new Vector2(at.X, at.Y), null);
                }
        foreach (HouseDecor small in house.GetUsedHouseDecorsByType(HouseDecorType.Accessories) ?? [])
            if (small.standsOn == null)
                Surfaces.PutDown(house, small, small.pos);
    }

    /// <summary>
    /// Registers the places for decor: each child of the object "Places" marks one, and is named after the piece that belongs there.
    /// </summary>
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
        if (container.spriteRndr?.Sprite is { } picture && view.vfxDecorCreatePool?.Get() is { } sparkle)
            sparkle.Transform.Position = container.Transform.Position + new Vector3(picture.Area.Center / Sprite.UnitsPerWorld, 0);
    }
}
