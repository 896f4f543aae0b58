namespace Tolvane.Util;

public static class PlacementPtUtil
{
    /// <summary>Returns the name of the point where the gardener with this index stands.</summary>
    public static string StaffPlacementName(int staffIndex) => $"PlacementStaff{staffIndex}";
}
