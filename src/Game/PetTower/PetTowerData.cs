using Lantern;

namespace Tolvane.Merrowdale.Model;

/// <summary>The state of the tower game. The player picks one box from each line; a box holds loot or a bomb.</summary>
[StoredType]
public class PetTowerData
{
    public PetTowerGridLineData?[] Lines = [];
    public int CurrentLine;
    public int AdsWatched;

    /// <summary>What the player has won so far, with one entry for each kind.</summary>
    public List<LootChest> Loot = [];

    public PetTowerData() { }

    public PetTowerData(int linesCount) => Lines = new PetTowerGridLineData?[linesCount];

    [NotStored] public int LinesCount => Lines.Length;

    public PetTowerGridLineData? GetLineData(int lineId) => ArrayUtil.IsValidIndex(lineId, Lines.Length)
        ? Lines[lineId]
        : throw new ArgumentOutOfRangeException(nameof(lineId), $"[PetTowerGridData].GetLineData: line index {lineId} is out of bounds");

    public void AddLoot(LootChest? newLoot)
    {
        if (newLoot is null)
            return;
        if (Loot.Find(l => l.specType == newLoot.specType) is { } held)
            held.dropCount += newLoot.dropCount;
        else
            Loot.Add(new LootChest(newLoot));
    }

    /// <summary>
    /// Returns a copy with which rules can simulate the climb. Leaves out <see cref="AdsWatched"/>, which has no effect on the climb. Not
    /// used by the shipped logic module.
    /// </summary>
    public PetTowerData Clone() => new()
    {
        Lines = [.. Lines.Select(static l => l?.Clone())],
        CurrentLine = CurrentLine,
        Loot = [.. Loot.Select(static l => new LootChest(l))],
    };
}

public class PetTowerGridLineData
{
    public List<PetTowerGridItemData> Boxes = [];

    [NotStored] public bool IsFancy => Boxes.Count > 0 && Boxes[0].IsFancy;

    [NotStored] public int LineId => Boxes.Count > 0 ? Boxes[0].Coord.Y : -1;

    [NotStored] public bool IsRevealed => Boxes.Count > 0 && Boxes[0].State != PetTowerGridItemData.States.hidden;

    [NotStored] public PetTowerGridItemData? pickedBox => Boxes.Find(static b => b.State == PetTowerGridItemData.States.picked);

    public PetTowerGridLineData Clone() => new() { Boxes = [.. Boxes.Select(static b => b.Clone())] };
}

public class PetTowerGridItemData
{
    public enum States { hidden = 0, revealed = 1, picked = 2 }

    /// <summary>The box's loot; null for a bomb.</summary>
    public LootChest? Loot;

    public States State;
    public Vector2Int Coord;
    public bool IsFancy;
    public bool HasBigIcon;

    [NotStored] public bool IsBomb => Loot is null;

    public PetTowerGridItemData Clone() => (PetTowerGridItemData)MemberwiseClone();
}
