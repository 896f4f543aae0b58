namespace Tolvane.Merrowdale.Model;

/// <summary>How a unit gets from one floor to another.</summary>
public abstract class MoveState(int fromFloorIndex, int toFloorIndex)
{
    public int fromFloorIndex = fromFloorIndex, toFloorIndex = toFloorIndex;

    /// <summary>For movements without floors.</summary>
    protected MoveState() : this(0, 0) { }
}

public class MoveStateClimbLadder(int fromFloorIndex, int toFloorIndex) : MoveState(fromFloorIndex, toFloorIndex);

public class MoveStateFly(int fromFloorIndex, int toFloorIndex) : MoveState(fromFloorIndex, toFloorIndex);
