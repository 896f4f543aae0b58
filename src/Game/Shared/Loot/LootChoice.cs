/*
 * Pairs rewards with alternative prices and compares such pairs by content. The shorter
 * constructors wrap single chests in arrays. The counts treat a missing array as empty, and the
 * index getters check against them, so a bad index gives null.
 */
namespace Tolvane.Merrowdale.Loot;

/// <summary>A set of rewards with alternative prices, of which the player pays one. Without prices it is free.</summary>
[StoredType]
public class LootChoice
{
    public LootChest[]? rewards;
    public LootChest[]? costOptions;

    /// <summary>Template that rules show instead of the reward's icon.</summary>
    public TolAssetPrefab? rewardPrefab;

    public LootChoice() { }

    public LootChoice(LootChest[]? rewards, LootChest[]? costOptions, TolAssetPrefab? rewardPrefab = null) =>
        (this.rewards, this.costOptions, this.rewardPrefab) = (rewards, costOptions, rewardPrefab);

    public LootChoice(LootChest reward, LootChest[]? costOptions, TolAssetPrefab? rewardPrefab)
        : this([reward], costOptions, rewardPrefab) { }

    /// <summary>
    /// A null cost becomes a null array, not an array holding null, so the cost count is 0.
    /// </summary>
    public LootChoice(LootChest reward, LootChest? cost = null) : this([reward], cost is null ? null : [cost]) { }

    public int GetRewardCount() => rewards?.Length ?? 0;

    public int GetCostCount() => costOptions?.Length ?? 0;

    public LootChest? GetReward(int index) => ArrayUtil.IsValidIndex(index, GetRewardCount()) ? rewards![index] : null;

    public LootChest? GetCost(int index) => ArrayUtil.IsValidIndex(index, GetCostCount()) ? costOptions![index] : null;

    /// <summary>
    /// Ignores the prefab, so choices that differ only in it are equal.
    /// </summary>
    public static bool IsEquals(LootChoice? a, LootChoice? b) =>
        ReferenceEquals(a, b) || a is not null && b is not null && Same(a.rewards, b.rewards) && Same(a.costOptions, b.costOptions);

    public static bool operator ==(LootChoice? a, LootChoice? b) => IsEquals(a, b);

    public static bool operator !=(LootChoice? a, LootChoice? b) => !IsEquals(a, b);

    public override bool Equals(object? obj) => obj is LootChoice other && IsEquals(this, other);

    public override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);

    /// <summary>
    /// Order counts, and null matches only null: a null and an empty array differ, though both have
    /// count 0.
    /// </summary>
    private static bool Same(LootChest[]? a, LootChest[]? b) => a == null || b == null ? a == b : a.AsSpan().SequenceEqual(b);
}
