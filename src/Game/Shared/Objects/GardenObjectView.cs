/*
 * Places an object's view in its room and keeps its drawing order, layer and direction. An
 * OnInitialize overload stores the room and template id; later reads of the room position convert
 * through that stored room. Without a room, room and world coordinates count as the same.
 * Destruction runs Unload, which calls the OnUnload hook.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

public enum GardenSortingLayer { Background = 0, Default = 1, Foreground = 2 }

/// <summary>Base class for the view of an object in a room, with its position, drawing order and direction.</summary>
public abstract class GardenObjectView : Component, IUnloadable
{
    public List<SortingGroup> sortingGroups = [];

    public Action<bool>? onOrientationChanged;

    public string? TemplateId { get; private set; }

    public bool IsFacingRight { get; private set; } = true;

    public BaseRoomView? RoomView { get; private set; }

    public void OnInitialize(BaseRoomView? roomView, string? templateId, PlacementSettings placementSettings)
    {
        (TemplateId, RoomView) = (templateId, roomView);
        SetSortingOrder(placementSettings.sortingOrder);
        SetPositionInRoomSpace(roomView, placementSettings.roomPos);
        Transform.LocalScale = placementSettings.scale;
        SetOrientation(placementSettings.isFaceRight);
    }

    /// <summary>
    /// Takes only the drawing order from the room; position, scale and direction stay as they are.
    /// </summary>
    public void OnInitialize(BaseRoomView roomView, string? templateId)
    {
        (TemplateId, RoomView) = (templateId, roomView);
        SetSortingOrder(roomView.GetSortingOrder());
    }

    public virtual void SetOrientation(bool isFacingRight)
    {
        IsFacingRight = isFacingRight;
        onOrientationChanged?.Invoke(isFacingRight);
    }

    public void SetSortingOrder(int sortOrder)
    {
        foreach (SortingGroup group in sortingGroups.Live())
            group.SortingOrder = sortOrder;
    }

    public void SetSortingLayer(GardenSortingLayer layer)
    {
        foreach (SortingGroup group in sortingGroups.Live())
            group.SortingLayer = layer switch
            {
                GardenSortingLayer.Background => "Background",
                GardenSortingLayer.Foreground =>
                "Foreground",
                _ => "Default"
            };
    }

    /// <summary>
    /// A group added here doesn't receive an order or layer set earlier, because the setters only
    /// reach groups already in the list.
    /// </summary>
    public void AddSortingGroup(SortingGroup group) => sortingGroups.Add(group);

    /// <summary>
    /// Converts through the room passed in, not the stored RoomView, so a different room here makes
    /// GetPositionInRoomSpace return other coordinates.
    /// </summary>
    public void SetPositionInRoomSpace(BaseRoomView? roomView, Vector3 position) =>
        Transform.Position = roomView?.RoomToWorldPosition(position) ?? position;

    public void SetPositionInWorldSpace(Vector3 position) => Transform.Position = position;

    public Vector2 GetPositionInRoomSpace()
    {
        Vector3 room = RoomView?.WorldToRoomPosition(Transform.Position) ?? Transform.Position;
        return new Vector2(room.X, room.Y);
    }

    public Vector2 GetPositionInWorldSpace() => new(Transform.Position.X, Transform.Position.Y);

    public virtual void Unload()
    {
        // The hook runs while TemplateId is still set, so overrides can read it. After an explicit
        // Unload, destruction calls the hook again.
        OnUnload();
        TemplateId = null;
    }

    public virtual void OnUnload() { }

    protected override void Destroyed() => Unload();
}
