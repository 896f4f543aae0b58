namespace Tolvane.Merrowdale.Template;

public static class NeighborPerkTemplateExt
{
    private const double Growth = 1.6;

    /// <summary>The price for raising the perk to this level. It grows by the same factor with each level.</summary>
    public static LootChest? GetCostToLvl(this NeighborPerkTemplate template, int lvl) =>
        template.unlockCost is { } first
            ? new LootChest(first) { dropCount = IdleNumUtil.RoundBelow1K(first.dropCount * Math.Pow(Growth, lvl)) }
            : null;
}
