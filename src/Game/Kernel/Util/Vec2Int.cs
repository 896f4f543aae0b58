namespace Tolvane.Util;

/// <summary>A pair of whole numbers in the game's data files.</summary>
public readonly record struct Vec2Int(int x, int y);

public static class PlacementPtUtil
{
    /// <summary>Returns the name of the point where the gardener with this index stands.</summary>
    public static string StaffPlacementName(int staffIndex) => $"PlacementStaff{staffIndex}";
}
