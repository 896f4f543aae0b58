using System.Numerics;

namespace Tolvane.Merrowdale.Model;

/// <summary>Position, direction, scale and drawing order of an object in a room.</summary>
public struct PlacementSettings
{
    public bool isFaceRight;
    public Vector3 roomPos;
    public Vector3 scale;
    public int sortingOrder;

    public PlacementSettings(bool isFaceRight, Vector3 roomPos, Vector3 scale, int sortingOrder = 0) =>
        (this.isFaceRight, this.roomPos, this.scale, this.sortingOrder) = (isFaceRight, roomPos, scale, sortingOrder);
}
