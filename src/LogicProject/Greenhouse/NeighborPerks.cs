namespace Tolvane.Merrowdale.Model;

/// <summary>Perks that neighbours sell in the greenhouse. They last until the end of the race.</summary>
internal static class NeighborPerks
{
    /// <summary>Key of the variable that stores for which race a perk was bought.</summary>
    private const string TaughtIn = "Race";

    /// <summary>Returns the product of the factors of all perks of a kind that the player has bought for this race.</summary>
    internal static IdleNum Factor(CoreGame game, SpecType kind)
    {
        IdleNum factor = IdleNum.one;
        foreach (NeighborPerkTemplate perk in NeighborPerkTemplate.GetAllNeighborPerkTemplates())
            if (perk.bonusByLvl[0].specType == kind && LvlOf(game, perk) is >= 0 and var lvl)
                factor *= perk.bonusByLvl[Math.Min(lvl, perk.bonusByLvl.Length - 1)].dropCount;
        return factor;
    }

    internal static int LvlOf(CoreGame game, NeighborPerkTemplate perk) =>
        game.metaPerksManager.GetPerk(perk.templateId) is { } taught && taught.GetVar(TaughtIn, "") == LiveEventDef.GetActive()?.id
            ? taught.lvl
            : -1;

    internal static void Teach(CoreGame game, NeighborPerkTemplate perk) =>
        game.UpdatePerk(perk.templateId, PerkStatus.Unlocked, LvlOf(game, perk) + 1,
            [KeyValueGeneric.Create(TaughtIn, LiveEventDef.GetActive()?.id ?? "")]);

    /// <summary>The text and the price of a perk's next level; null if there is no such perk.</summary>
    internal static (string Text, LootChest Price)? Offer(CoreGame game, string perkId)
    {
        if (PerkTemplate.GetTemplateById(perkId) is not NeighborPerkTemplate perk
            || perk.GetCostToLvl(LvlOf(game, perk) + 1) is not { } price)
            return null;
        return (new StringParamLoc("NeighborPerk/Offer", perk.perkTitle, perk.bonusByLvl[LvlOf(game, perk) + 1].dropCount), price);
    }
}
