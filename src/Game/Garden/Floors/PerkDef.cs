namespace Tolvane.Merrowdale.Template;

/// <summary>A perk that the player can buy: what it grants, its price, and the prop that appears with it.</summary>
public class PerkDef
{
    public string perkId = "";
    public LootChest perk = new();
    public LootChest cost = new();
    public PropId propId;
    [Refers(typeof(LocalizationDataModel))] public string? term;

    public PerkDef() { }

    public PerkDef(string perkId, LootChest perk, LootChest cost, string? term) =>
        (this.perkId, this.perk, this.cost, this.term) = (perkId, perk, cost, term);

    /// <summary>Copies only the perk and its price: the copy shows no prop and has no text of its own.</summary>
    public PerkDef(PerkDef other) : this(other.perkId, other.perk, other.cost, term: null) { }

    /// <summary>
    /// Whether the perk is generic: for example, it unlocks a staff member but doesn't say which. Not used by the shipped logic module.
    /// </summary>
    public bool IsPerkAbstract() => perk.specType is > SpecType.PERK_ABSTRACT_START and < SpecType.PERK_ABSTRACT_END;
}

public enum PropType { None = 0, Initial = 1, New = 2, CropEvo = 3 }

public record struct PropId
{
    public PropType type;
    public int index;

    public PropId(PropType type, int index) => (this.type, this.index) = (type, index);

    public readonly PropType GetPropType() => type;

    public readonly int GetPropIndex() => index;
}

/// <summary>Rule for a prop that a floor shows once it reaches level <c>lvlNum</c>, counted from 1.</summary>
public class LvlPropIdRule
{
    public int lvlNum;
    public int index;

    public LvlPropIdRule() { }

    public LvlPropIdRule(int lvlNum, int index) => (this.lvlNum, this.index) = (lvlNum, index);

    public virtual PropType GetPropType() => PropType.Initial;

    /// <summary>Whether a floor's level, counted from 1, is a multiple of <c>lvlNum</c>. Not used by the shipped logic module.</summary>
    public virtual bool IsApplyRule(int floorLvl) => lvlNum != 0 && (floorLvl + 1) % lvlNum == 0;
}

/// <summary>Rule that shows the crop's next sprite once the floor reaches level <c>lvlNum</c>.</summary>
public class CropEvoLvlPropId : LvlPropIdRule
{
    public CropEvoLvlPropId() { }

    public CropEvoLvlPropId(int lvlNum, int index) : base(lvlNum, index) { }

    public override PropType GetPropType() => PropType.CropEvo;

    public override bool IsApplyRule(int floorLvl) => floorLvl + 1 == lvlNum;
}
