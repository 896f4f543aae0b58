namespace Tolvane.Util;

/// <summary>Two whole numbers that belong together, as static data holds them.</summary>
public readonly record struct Vec2Int(int x, int y);

public static class PlacementPtUtil
{
    /// <summary>The place in a room where so many gardeners stand.</summary>
    public static string StaffPlacementName(int staffIndex) => $"PlacementStaff{staffIndex}";
}
