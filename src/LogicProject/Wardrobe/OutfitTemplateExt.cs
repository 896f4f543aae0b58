namespace Tolvane.Merrowdale.Template;

/// <summary>
/// The levels of clothes. The first shard makes them wearable; further shards raise the level, which unlocks secondary effects one by one.
/// </summary>
public static class OutfitTemplateExt
{
    private const int MaxLvl = 9, LevelsPerSideEffect = 3;

    private static readonly int[] shardsToNextLvl = [1, 2, 3, 5, 8, 12, 18, 26, 36, 50];

    private static readonly Dictionary<GearRarity, double> perLevel = new()
    {
        [GearRarity.Common] = 0.02,
        [GearRarity.Rare] = 0.04,
        [GearRarity.Epic] = 0.08,
        [GearRarity.Legendary] = 0.15,
        [GearRarity.FeaturedLegendary] = 0.15,
    };

    public static IdleNum GetPrimaryEfxMul(OutfitTemplate template, int gearLvl) =>
        gearLvl < 0 ? IdleNum.zero : new(perLevel[template.rarity] * (gearLvl + 1));

    public static LootChest GetPrimaryEfx(this OutfitTemplate template, int gearLvl) =>
        LootChest.ChestOutfitAllCoinMulAdditive(GetPrimaryEfxMul(template, gearLvl));

    /// <summary>The secondary effects that are unlocked at a level: the first at level 3, the others at 6 and 9.</summary>
    public static LootChest[] GetSecondaryEfx(OutfitTemplate template, int gearLvl) =>
        template.secondaryEfx is { } effects ? effects[..Math.Clamp(gearLvl / LevelsPerSideEffect, 0, effects.Length)] : [];

    public static bool IsAtMaxLvl(OutfitTemplate template, int gearLvl) => gearLvl >= MaxLvl;

    public static int GetMaxLvl(OutfitTemplate template) => MaxLvl;

    public static int GetShardsToNextLvl(OutfitTemplate template, int gearLvl) =>
        shardsToNextLvl[Math.Clamp(gearLvl + 1, 0, shardsToNextLvl.Length - 1)];
}
