/*
 * Ties a room to its game and view, and lets others find its placement points by id or type.
 * Initialize stores the references, hands the room to its points, starts the event binding and
 * then calls the OnInitialize hook. The id map is built on first use and kept until
 * AddPlacementPoint discards it. Unload stops the binding before its hook, and destruction runs
 * Unload too.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A room, with the points where objects and characters stand. Room coordinates start at <see cref="origin"/>.</summary>
public abstract class BaseRoomView : Component, IUnloadable
{
    public Transform? origin;
    public PlacementPt[] placementPoints = [];

    /// <summary>Points of this room alone, in addition to those that all rooms of its kind have.</summary>
    public List<PlacementPt> roomSpecificPlacementPts = [];

    /// <summary>
    /// Null means that the map must be built. Changing the point collections directly doesn't
    /// refresh a map that already exists.
    /// </summary>
    private Dictionary<string, PlacementPt>? placementIdToPts_;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public string? TemplateId { get; private set; }

    public IReadOnlyDictionary<string, PlacementPt> placementIdToPts => placementIdToPts_ ??= BuildMap();

    public void Initialize(BaseGame game, BaseGameView gameView, string templateId)
    {
        (Game, GameView, TemplateId) = (game, gameView, templateId);
        // Done before the hook, so that points in the map already know their room when
        // OnInitialize runs.
        InitializePlacementPoints();
        EventBinding.Start(this, game, gameView);
        OnInitialize();
    }

    public void PostInitialize() => OnPostInitialize();

    public virtual void Unload()
    {
        EventBinding.Stop(this);
        OnUnload();
    }

    public PlacementPt? GetPlacementPoint(string placementId) => placementIdToPts.GetValueOrDefault(placementId);

    /// <summary>
    /// Compares the exact type, so asking for PlacementObject doesn't find a PlacementCrop. Points
    /// nested inside other points aren't searched.
    /// </summary>
    public T? GetPlacementPointByType<T>() where T : PlacementPt =>
        placementPoints.Concat(roomSpecificPlacementPts).FirstOrDefault(p => p.GetType() == typeof(T)) as T;

    public void AddPlacementPoint(PlacementPt placementPt)
    {
        if (roomSpecificPlacementPts.Contains(placementPt))
            return;
        roomSpecificPlacementPts.Add(placementPt);
        // Must come before the next call, which reads the map and thereby rebuilds it with the new
        // point.
        placementIdToPts_ = null;
        InitializePlacementPoints();
    }

    public Vector3 WorldToRoomPosition(Vector3 world) => origin?.InverseTransformPoint(world) ?? world;

    public Vector3 RoomToWorldPosition(Vector3 room) => origin?.TransformPoint(room) ?? room;

    public virtual void InitializePlacementPoints()
    {
        foreach (PlacementPt point in placementIdToPts.Values)
            point.Initialize(this);
    }

    public virtual int GetSortingOrder() => 0;

    public virtual void OnUpdateFourFPS() { }

    public virtual void OnInitialize() { }

    public virtual void OnPostInitialize() { }

    public virtual void OnUnload() { }

    protected override void Destroyed() => Unload();

    private Dictionary<string, PlacementPt> BuildMap()
    {
        var map = new Dictionary<string, PlacementPt>();
        // The first point with an id stays, so the shared points take precedence over
        // room-specific ones of the same name.
        foreach (PlacementPt? point in placementPoints.Concat(roomSpecificPlacementPts))
            point?.AddAllPlacements(map);
        return map;
    }
}

public class RoomView : BaseRoomView;

/// <summary>The part of a mode's view that holds its rooms.</summary>
public abstract class RoomSubView : BaseGameSubView
{
    public Transform? roomParent;

    public abstract BaseRoomView? GetRoomView();

    /// <summary>
    /// Ignores the id unless overridden, which suits a view with a single room.
    /// </summary>
    public virtual BaseRoomView? GetRoomView(string roomId) => GetRoomView();
}
