using System.Numerics;

namespace Tolvane.Merrowdale.Model;

/// <summary>The mode in which a shared event was raised. Visited is a place outside the other modes, such as the greenhouse.</summary>
[Flags]
public enum CoreGameType { None = 0, Garden = 1, Yard = 2, House = 4, Visited = 8 }

public enum GameViewState { GardenGame = 0, YardGame = 1, HouseGame = 2 }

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
