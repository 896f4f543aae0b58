namespace Tolvane.Merrowdale.Model;

/// <summary>What the neighbours have taught those who tend the greenhouse. They teach it anew in each.</summary>
internal static class NeighborPerks
{
    /// <summary>What the perks of a kind multiply by.</summary>
    internal static IdleNum Factor(CoreGame game, SpecType kind)
    {
        IdleNum factor = IdleNum.one;
        foreach (NeighborPerkTemplate perk in NeighborPerkTemplate.GetAllNeighborPerkTemplates())
            if (perk.bonusByLvl[0].specType == kind && LvlOf(game, perk) is >= 0 and var lvl)
                factor *= perk.bonusByLvl[Math.Min(lvl, perk.bonusByLvl.Length - 1)].dropCount;
        return factor;
    }

    internal static int LvlOf(CoreGame game, NeighborPerkTemplate perk) => game.persistVarsManager.GetVar(perk.templateId, -1);

    internal static void Learn(CoreGame game, NeighborPerkTemplate perk)
    {
        PerkStatus old = LvlOf(game, perk) < 0 ? PerkStatus.Locked : PerkStatus.Unlocked;
        game.persistVarsManager.SetVar(perk.templateId, LvlOf(game, perk) + 1);
        game.ModelEventPerkStatusChanged.Invoke(EventDataPool.instance.GetModelEventPerkStatusChangedData(perk.templateId, old, PerkStatus.Unlocked));
    }

    /// <summary>What they would teach next: in words, and its price.</summary>
    internal static (string Text, LootChest Price)? Offer(CoreGame game, string perkId)
    {
        if (PerkTemplate.GetTemplateById(perkId) is not NeighborPerkTemplate perk || perk.GetCostToLvl(LvlOf(game, perk) + 1) is not { } price)
            return null;
        return (new StringParamLoc("NeighborPerk/Offer", perk.perkTitle, perk.bonusByLvl[LvlOf(game, perk) + 1].dropCount), price);
    }
}
