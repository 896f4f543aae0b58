using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.Model;

/// <summary>Describes where a new item on the merge board comes from, so that its arrival can be animated.</summary>
public abstract class MergeSpawnContext;

public class MergeSpawnContextBoard(Vector2Int toBoardPos) : MergeSpawnContext
{
    public Vector2Int toBoardPos = toBoardPos;

    public MergeSpawnContextBoard(int x, int y) : this(new Vector2Int(x, y)) { }
}

public class MergeSpawnContextBoardToBoard(Vector2Int fromBoardPos, Vector2Int toBoardPos) : MergeSpawnContextBoard(toBoardPos)
{
    public Vector2Int fromBoardPos = fromBoardPos;

    public MergeSpawnContextBoardToBoard(int fromX, int fromY, int toX, int toY)
        : this(new Vector2Int(fromX, fromY), new Vector2Int(toX, toY)) { }
}

/// <summary>The origin of items that are on the board when the event starts.</summary>
public class MergeSpawnContextInitialization(int x, int y) : MergeSpawnContextBoard(x, y);

public class MergeSpawnContextScreenToBoard(Vector2 fromScreenPos, Vector2Int toBoardPos) : MergeSpawnContextBoard(toBoardPos)
{
    public Vector2 fromScreenPos = fromScreenPos;
}
