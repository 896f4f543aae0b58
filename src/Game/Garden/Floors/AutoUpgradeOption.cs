/*
 * Holds one candidate upgrade as a mutable value, where the type None means that there is no
 * candidate. Set and Clear overwrite the five fields that IsSame compares, so a holder can tell
 * whether a new option differs from the one it keeps.
 */
namespace Tolvane.Merrowdale.Model;

public enum AutoUpgradeType { None = 0, AutoUpgradeLevel = 1, AutoUpgradePerk = 2 }

/// <summary>An upgrade that the player could buy next.</summary>
public struct AutoUpgradeOption
{
    public AutoUpgradeType upgradeType;
    public SpecType perkType;
    public string? floorId;
    public int tgtLvl;
    public IdleNum cost;

    /// <summary>Texts of the option. Not used by the shipped logic module.</summary>
    public string? name, des;

    public void Set(AutoUpgradeType upgradeType, SpecType perkType, string? floorId, int tgtLvl, IdleNum cost) =>
        (this.upgradeType, this.perkType, this.floorId, this.tgtLvl, this.cost) = (upgradeType, perkType, floorId, tgtLvl, cost);

    /// <summary>
    /// Leaves the level at -1, not 0, so a cleared option is not the same as a default struct,
    /// though IsNull is true for both. The texts name and des keep their values.
    /// </summary>
    public void Clear() => Set(AutoUpgradeType.None, SpecType.None, null, -1, IdleNum.zero);

    public readonly bool IsNull() => upgradeType == AutoUpgradeType.None;

    public readonly bool IsSame(AutoUpgradeOption other) =>
        IsSame(other.upgradeType, other.perkType, other.floorId, other.tgtLvl, other.cost);

    public readonly bool IsSame(AutoUpgradeType upgradeType, SpecType perkType, string? floorId, int tgtLvl, IdleNum cost) =>
        this.upgradeType == upgradeType && this.perkType == perkType && this.floorId == floorId && this.tgtLvl == tgtLvl
            && this.cost == cost;

    public override readonly string ToString() =>
        $"[AutoUpgradeOption] Type: {upgradeType} FloorId: {floorId} Perk: {perkType} Lvl: {tgtLvl} Cost: {cost.ToValuesString()}";
}
