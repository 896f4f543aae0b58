namespace Lantern;

/// <summary>
/// The directions in which a grid places its cells: first within a row or column, then from one row or column to the next.
/// </summary>
public enum GridFlow
{
    RightThenDown = 0,
    LeftThenDown = 1,
    RightThenUp = 2,
    LeftThenUp = 3,
    DownThenRight = 4,
    UpThenRight = 5,
    DownThenLeft = 6,
    UpThenLeft = 7,
}

public static class GridFlowExtensions
{
    /// <summary>Whether cells fill columns, and the grid scrolls sideways.</summary>
    public static bool IsInColumns(this GridFlow flow) => flow >= GridFlow.DownThenRight;

    public static bool IsRightToLeft(this GridFlow flow) =>
        flow is GridFlow.LeftThenDown or GridFlow.LeftThenUp or GridFlow.DownThenLeft or GridFlow.UpThenLeft;

    public static bool IsBottomToTop(this GridFlow flow) =>
        flow is GridFlow.RightThenUp or GridFlow.LeftThenUp or GridFlow.UpThenRight or GridFlow.UpThenLeft;
}
