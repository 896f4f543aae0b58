using System.Text;

namespace Tolvane.Merrowdale.Loot;

/// <summary>
/// The record for all rewards, costs, conditions, perks and offers: a kind, an amount, and qualifiers whose meaning depends on the kind.
/// Equality compares all fields, but the amount only approximately: don't use records as dictionary keys.
/// </summary>
[StoredType]
public partial class LootChest : IEquatable<LootChest>
{
    public SpecType specType;
    public IdleNum dropCount;
    public string? dropType;
    public long dropLvl = -1;
    public string? prop1;
    public string? prop2;

    public LootChest() { }

    public LootChest(LootChest? other)
    {
        if (other is null)
            return;
        (specType, dropCount, dropType, dropLvl, prop1, prop2) = (other.specType, other.dropCount, other.dropType, other.dropLvl,
            other.prop1, other.prop2);
    }

    public LootChest(SpecType specType, IdleNum dropCount, string? dropType = null) =>
        (this.specType, this.dropCount, this.dropType) = (specType, dropCount, dropType);

    public string? GetLootName() => this.Hook().Ask((string?)null, this);

    public string? GetLootDescription() => this.Hook().Ask((string?)null, this);

    public static bool operator ==(LootChest? a, LootChest? b) => IsEquals(a, b);

    public static bool operator !=(LootChest? a, LootChest? b) => !IsEquals(a, b);

    public static bool IsEquals(LootChest? a, LootChest? b) =>
        ReferenceEquals(a, b)
        || a is not null && b is not null && a.specType == b.specType && a.dropCount == b.dropCount && a.dropType == b.dropType
        && a.dropLvl == b.dropLvl && a.prop1 == b.prop1 && a.prop2 == b.prop2;

    public bool Equals(LootChest? other) => IsEquals(this, other);

    public override bool Equals(object? obj) => obj is LootChest other && IsEquals(this, other);

    public override int GetHashCode() => HashCode.Combine(specType, dropType, dropLvl, prop1, prop2);

    public override string ToString()
    {
        var text = new StringBuilder("[LootChest].").Append(specType);
        if (!dropCount.isZero)
            text.Append("-Count:").Append(dropCount.ToValuesString());
        if (dropLvl >= 1)
            text.Append("-Lvl:").Append(dropLvl);
        if (!string.IsNullOrEmpty(dropType))
            text.Append("-Type:").Append(dropType);
        if (!string.IsNullOrEmpty(prop1))
            text.Append("-Prop1:").Append(prop1);
        return text.Append("-Prop2:").Append(prop2).ToString();
    }
}

/// <summary>A reward, and what the player actually received for it.</summary>
public class LootResult(LootChest original, LootChest[] expandedLoots)
{
    public LootChest original = original;
    public LootChest[] expandedLoots = expandedLoots;
}

/// <summary>A reward, together with the one that it replaced. In a save, it is stored as a plain LootChest.</summary>
[NotStored]
public class LootChestConverted(LootChest newChest, LootChest originalChest) : LootChest(newChest)
{
    public LootChest originalChest = originalChest;
}
