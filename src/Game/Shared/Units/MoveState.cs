namespace Tolvane.Merrowdale.Model;

/// <summary>Base class for the ways in which a unit gets from one floor to another.</summary>
public abstract class MoveState(int fromFloorIndex, int toFloorIndex)
{
    public int fromFloorIndex = fromFloorIndex, toFloorIndex = toFloorIndex;

    /// <summary>For movements without a start and target floor in downloaded logic modules. The shipped module has none.</summary>
    protected MoveState() : this(0, 0) { }
}

public class MoveStateClimbLadder(int fromFloorIndex, int toFloorIndex) : MoveState(fromFloorIndex, toFloorIndex);

public class MoveStateFly(int fromFloorIndex, int toFloorIndex) : MoveState(fromFloorIndex, toFloorIndex);
