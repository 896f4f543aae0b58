namespace Tolvane.Merrowdale.Template;

/// <summary>
/// The values of gear at each level. Gear increases all gold that the player earns; rarer gear starts higher, rises faster and has more
/// levels. Consumed gear passes on most of its experience.
/// </summary>
public static class GearTemplateExt
{
    /// <summary>Share of its experience that gear passes on when it is consumed.</summary>
    private const double Handed = 0.8;

    private const double FirstLevelXp = 4, XpGrowth = 1.35;

    private static readonly Dictionary<GearRarity, (double Start, double PerLevel, int MaxLvl)> curves = new()
    {
        [GearRarity.Common] = (0.03, 0.01, 10),
        [GearRarity.Rare] = (0.06, 0.02, 15),
        [GearRarity.Epic] = (0.12, 0.035, 20),
        [GearRarity.Legendary] = (0.25, 0.06, 25),
    };

    /// <summary>Whether the gear is made from other gear. The player first gets a pattern for it.</summary>
    public static bool IsBlueprint(this GearTemplate template) => template.recipe is { Length: > 0 };

    public static IdleNum GetPrimaryEfxMul(this GearTemplate template, int gearLvl) =>
        gearLvl < 0 ? IdleNum.zero : new(Curve(template).Start + Curve(template).PerLevel * gearLvl);

    public static LootChest GetPrimaryEfx(this GearTemplate template, int gearLvl) =>
        LootChest.ChestGearCoinMulAdditive(GetPrimaryEfxMul(template, gearLvl));

    public static bool IsAtMaxLvl(GearTemplate template, int gearLvl) => gearLvl >= GetMaxLvl(template);

    public static int GetMaxLvl(this GearTemplate template) => Curve(template).MaxLvl;

    public static IdleNum GetXpToNextLvl(GearTemplate template, int gearLvl) =>
        new(Math.Round(FirstLevelXp * Math.Pow(XpGrowth, gearLvl) * template.rarity.ToRarityScore() / 3));

    /// <summary>
    /// Experience that a piece gives when it is consumed: a fixed part for its rarity, and most of the experience that it has gained.
    /// </summary>
    public static IdleNum GetGearXpValue(this GearTemplate template, int gearLvl, IdleNum xp)
    {
        IdleNum learnt = xp;
        for (int lvl = 0; lvl < gearLvl; lvl++)
            learnt += GetXpToNextLvl(template, lvl);
        return new(template.rarity.ToRarityScore() + Math.Floor((double)learnt * Handed));
    }

    public static IdleNum GetBlueprintXpValue(this GearTemplate template) => new(template.rarity.ToRarityScore());

    private static (double Start, double PerLevel, int MaxLvl) Curve(GearTemplate template) => curves[template.rarity];
}
