using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Builds the house from the bottom up: the open floors, the next one to buy, then the roof.</summary>
public static class GardenViewExt
{
    private const float RiseSec = 0.5f, RoomAboveRoof = 1.25f;

    public static void OnInitialize(GardenGame game, GardenGameView gameView, GardenView view)
    {
        if (ChapterTemplate.IsByNight(game.gardenLvl))
            TurnToNight(gameView, view);
        view.LoungeFloorView = Add(game, gameView, view, game.Template.loungeFloorDef, 0);
        AddFloors(game, gameView, view, isInstant: true);
        gameView.GetSubView<ItemsSubView>()?.CreateItemBoxView(game, gameView, view, game.Template.loungeFloorDef.itemBoxDef!);
    }

    /// <summary>
    /// Raises the camera's start position so that the highest floor that can still be upgraded is visible. If this is the first crop floor,
    /// the second one is visible, too.
    /// </summary>
    public static void OnPostInitialize(GardenGame game, GardenGameView gameView, GardenView view)
    {
        var eye = gameView.GetSubView<CameraSubView>()?.GetComponentInChildren<GardenCameraControl>();
        float seen = eye == null ? 0 : eye.locScreenTopNoUI!.Position.Y - eye.locScreenBot!.Position.Y;
        for (int i = view.CropFloorViews.Count - 1; i >= 0; i--)
            if (game.floorManager.GetOrAddFloor(view.CropFloorViews[i].FloorId!).lvl is >= 0 and var lvl
                && lvl < Income.FloorPrices.HighestLvl(game))
            {
                float bottom = view.CropFloorViews[Math.Max(i, Math.Min(1, view.CropFloorViews.Count - 1))].GetBounds().Max.Y - seen;
                view.locBotStart!.Position = view.locBotStart.Position with { Y = Math.Max(view.locBotStart.Position.Y, bottom) };
                return;
            }
    }

    /// <summary>Adds the floors that have become visible: all open ones and the next.</summary>
    internal static void AddFloors(GardenGame game, GardenGameView gameView, GardenView view, bool isInstant)
    {
        CropFloorDef[] defs = game.Template.cropFloorDefs;
        int open = defs.TakeWhile(d => game.IsFloorUnlocked(d.defId)).Count();
        int seen = Math.Min(open + 1, defs.Length);
        float rise = (seen + 1) * GardenPlaces.FloorHeight - view.roof!.LocalPosition.Y;
        for (int i = view.CropFloorViews.Count; i < seen; i++)
        {
            FloorView floor = Add(game, gameView, view, defs[i], i + 1);
            view.CropFloorViews.Add(floor);
            if (!isInstant)
                RiseUnderRoof(floor, rise);
        }
        RaiseRoof(view, isInstant);
        if (!isInstant)
            Show(gameView, view);
    }

    private static FloorView Add(GardenGame game, GardenGameView gameView, GardenView view, FloorDef def, int index)
    {
        FloorView floor = def.floorPrefab!.Instantiate<FloorView>(view.floorParent)!;
        floor.Transform.LocalPosition = new Vector3(GardenPlaces.X(0), (index + 1) * GardenPlaces.FloorHeight, 0);
        floor.Initialize(game, gameView, game.gardenTemplateId, def.defId);
        if (ChapterTemplate.IsByNight(game.gardenLvl))
            NightLook.Apply(floor.Transform);
        return floor;
    }

    /// <summary>Gives the sky, the roof and the land their night look. Call this before there are floors: each gets its own.</summary>
    private static void TurnToNight(GardenGameView gameView, GardenView view)
    {
        // Usually the land beside the house is created some frames later, and would then look as by day.
        view.GameObject.Find("Yard")?.GetComponent<TolAssetPrefabInstantiator>()?.Instantiate();
        NightLook.Apply(view.Transform);
        if (gameView.GetSubView<CameraSubView>() is { } eye)
            NightLook.Apply(eye.Transform);
    }

    /// <summary>Scrolls to the top floor: the next one to buy or, if the player has all floors, the last one.</summary>
    private static void Show(GardenGameView gameView, GardenView view)
    {
        float top = (view.CropFloorViews.Count + 1) * GardenPlaces.FloorHeight;
        gameView.GetSubView<CameraSubView>()?.GetComponentInChildren<GardenCameraControl>()?.MakeVisible(
            Lantern.Rect.FromMinMax(new(0, top - GardenPlaces.FloorHeight), new(0, top)));
    }

    /// <summary>Lets a new floor rise from behind the house together with the roof, so that no gap appears between them.</summary>
    private static void RiseUnderRoof(FloorView floor, float rise)
    {
        Vector3 place = floor.Transform.LocalPosition;
        floor.Transform.LocalPosition = place with { Y = place.Y - rise };
        SortingGroup behindHouse = floor.GameObject.AddComponent<SortingGroup>();
        (behindHouse.SortingLayer, behindHouse.SortingOrder) = ("Background", -1);
        Tween.Move(floor.Transform, place, RiseSec, Ease.OutCubic, () => GameObject.Destroy(behindHouse));
    }

    private static void RaiseRoof(GardenView view, bool isInstant)
    {
        float top = (view.CropFloorViews.Count + 1) * GardenPlaces.FloorHeight;
        view.locTop!.Position = new Vector3(0, top + RoomAboveRoof, 0);
        view.locTopAbs!.Position = new Vector3(0, top + RoomAboveRoof + 0.5f, 0);
        Vector3 place = new(GardenPlaces.X(0), top, 0);
        if (isInstant)
            view.roof!.LocalPosition = place;
        else
            Tween.Move(view.roof!, place, RiseSec, Ease.OutCubic);
    }
}
