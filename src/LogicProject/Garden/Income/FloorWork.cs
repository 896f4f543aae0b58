namespace Tolvane.Merrowdale.Income;

/// <summary>Values of one crop floor from which the garden's income is computed.</summary>
internal struct FloorWork
{
    internal CropFloorDef Def;
    internal Floor Floor;

    /// <summary>The floor's index in the garden, from the bottom: 0 is the lounge, 1 the first crop floor.</summary>
    internal int Index;

    internal int Staff;

    /// <summary>Seconds of a gardener's round: at the planter, and on the way to the till and back.</summary>
    internal double PickSec, WaySec;

    /// <summary>Whether the gardeners never wait at a full till.</summary>
    internal bool IsServedAtOnce;

    /// <summary>Value of one delivery with tips at the till, without the factors for the whole garden.</summary>
    internal IdleNum Value;

    internal readonly bool IsOpen => Floor.lvl >= 0;

    /// <summary>Seconds from one harvest to the next, including payment at the till, but no waiting in line.</summary>
    internal readonly double RoundSec => PickSec + WaySec + Rules.UnloadSec;

    /// <summary>Seconds of a round that the gardeners wait at the till, if the others wait for <paramref name="line"/> seconds.</summary>
    internal readonly double WaitSec(double line) => IsServedAtOnce ? 0 : line;
}
