namespace Tolvane.Merrowdale.Model;

/// <summary>Gear and clothes of the player's bears, and how much they add to the gold.</summary>
internal static class Wearables
{
    internal static readonly GearSlot[] GearSlots = [GearSlot.Head, GearSlot.Body, GearSlot.Transport];

    internal static readonly GearSlot[] OutfitSlots = [GearSlot.Head, GearSlot.Body, GearSlot.Hand];

    /// <summary>
    /// The player's gear and patterns for a slot. Pieces that the catalogue no longer has stay in the save, but are neither shown nor used.
    /// </summary>
    internal static IEnumerable<long> Known(GardenGame game, GearSlot slot) =>
        game.gearManager.GetGidsBySlot(slot).Where(gid => GearTemplate.GetById(game.gearManager.GetEquipment(gid)!.templateId) != null);

    /// <summary>Share that gear and clothes of the player's two bears add to all gold: 0.2 is 20 %. Zero in an event's garden.</summary>
    internal static IdleNum GoldShare(BaseGame game) =>
        Events.EventGarden.IsEventGarden(game)
            ? IdleNum.zero
            : ShareOf(game, game.avatarManager.you) + ShareOf(game, game.avatarManager.partner);

    /// <summary>The share that the gear of the two invited neighbours adds to all gold.</summary>
    internal static IdleNum NeighborShare(BaseGame game) => ShareOf(game.avatarManager.invNeighbor);

    internal static IdleNum ShareOf(Neighbor? neighbor) => (neighbor?.neighbor01?.neighborProfitBonusAdditive ?? IdleNum.zero)
        + (neighbor?.neighbor02?.neighborProfitBonusAdditive ?? IdleNum.zero);

    /// <summary>
    /// Score of the worn gear, averaged over the player's two bears. Visiting neighbours get gear that fits this score. Each step of rarity
    /// counts three times as much as the one before.
    /// </summary>
    internal static double GearScore(GardenGame game)
    {
        double score = 0;
        foreach (Avatar? avatar in new[] { game.avatarManager.you, game.avatarManager.partner })
            foreach (GearSlot slot in GearSlots)
                if (GearTemplate.GetById(avatar?.GetGearBySlot(game, slot)?.templateId) is { } template)
                    score += template.rarity.ToRarityScore();
        return score / 2;
    }

    private static IdleNum ShareOf(BaseGame game, Avatar? avatar)
    {
        IdleNum share = IdleNum.zero;
        if (avatar == null)
            return share;
        foreach (GearSlot slot in GearSlots)
            if (avatar.GetGearBySlot(game, slot) is { } gear && GearTemplate.GetById(gear.templateId) is { } template)
                share += template.GetPrimaryEfxMul(gear.lvl);
        foreach (GearSlot slot in OutfitSlots)
            if (avatar.GetOutfitInstanceBySlot(game, slot) is { } outfit && OutfitTemplate.GetById(outfit.templateId) is { } template)
                share += OutfitTemplateExt.GetPrimaryEfxMul(template, outfit.lvl);
        return share;
    }
}
