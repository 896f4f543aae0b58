namespace Tolvane.Merrowdale.Income;

/// <summary>What the gardeners of one crop floor bring, in the figures that income is made of.</summary>
internal struct FloorWork
{
    internal CropFloorDef Def;
    internal Floor Floor;

    /// <summary>0 is the lounge.</summary>
    internal int Index;

    internal int Staff;

    /// <summary>At the planter, and on the way to the till and back.</summary>
    internal double PickSec, WaySec;

    /// <summary>One delivery's worth, tips at the till included, before what holds for the whole garden.</summary>
    internal IdleNum Value;

    internal readonly bool IsOpen => Floor.lvl >= 0;

    /// <summary>From one harvest to the next, without waiting at the till.</summary>
    internal readonly double RoundSec => PickSec + WaySec + Rules.UnloadSec;
}
