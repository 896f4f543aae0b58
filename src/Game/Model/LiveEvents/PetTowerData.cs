/*
 * Holds the state of a tower of boxes, where a line stores no flags of its own but derives them
 * from its boxes.
 */
using Lantern;

namespace Tolvane.Merrowdale.Model;

/// <summary>A tower of boxes: one from each line, loot or a bomb.</summary>
public class PetTowerData
{
    public PetTowerGridLineData?[] Lines = [];
    public int CurrentLine;
    public int AdsWatched;
    public List<LootChest> Loot = [];
}

public class PetTowerGridLineData
{
    public List<PetTowerGridItemData> Boxes = [];

    [NotStored] public bool IsFancy => Boxes.Count > 0 && Boxes[0].IsFancy;

    /// <summary>
    /// The first box speaks for the line: coordinate (2, 5) gives 5, an empty line -1.
    /// </summary>
    [NotStored] public int LineId => Boxes.Count > 0 ? Boxes[0].Coord.Y : -1;

    /// <summary>
    /// Only the first box is looked at, so the boxes of a line must leave hidden together.
    /// </summary>
    [NotStored] public bool IsRevealed => Boxes.Count > 0 && Boxes[0].State != PetTowerGridItemData.States.hidden;

    [NotStored] public PetTowerGridItemData? pickedBox => Boxes.Find(b => b.State == PetTowerGridItemData.States.picked);
}

public class PetTowerGridItemData
{
    public enum States { hidden = 0, revealed = 1, picked = 2 }

    /// <summary>None is a bomb.</summary>
    public LootChest? Loot;

    public States State;
    public Vector2Int Coord;
    public bool IsFancy;
    public bool HasBigIcon;

    [NotStored] public bool IsBomb => Loot is null;
}
