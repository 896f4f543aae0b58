namespace Tolvane.Merrowdale.Template;

/// <summary>Sets the reward tiers of a season: its own ones if its data contains any, otherwise the default ones.</summary>
public static class BattlePassDefExt
{
    private const int Tiers = 30, PointsPerTier = 100;

    public static void InitRewardTiers(BattlePassDef def) =>
        def._cachedRewardTiers = def._rewardTiers is { Length: > 0 } written ? written : [.. Enumerable.Range(0, Tiers).Select(Tier)];

    /// <summary>A default tier: small rewards, better ones on every fifth tier, and the best on the last.</summary>
    private static BattlePassRewardTier Tier(int index)
    {
        int step = index + 1;
        LootChest free = step == Tiers ? Chest(SpecType.LootboxKeyLarge, 1) : step % 10 == 5
            ? Chest(SpecType.OutfitLootKeySmall, 1)
            : step % 5 == 0 ? Chest(SpecType.LootboxKeySmall, 1) : step % 2 == 0
            ? Chest(SpecType.Gems, 5)
            : Chest(SpecType.GoldTokenSmall, 1);
        LootChest premium = step == Tiers ? Chest(SpecType.OutfitLootKeyGuaranteed, 1) : step % 5 == 0
            ? Chest(SpecType.LootboxKeyMid, 1)
            : step % 2 == 0 ? Chest(SpecType.Honey, 60) : Chest(SpecType.Gems, 8);
        return BattlePassRewardTier.Create(index * PointsPerTier, free, premium);
    }

    private static LootChest Chest(SpecType kind, double count) => new(kind, new IdleNum(count));
}
