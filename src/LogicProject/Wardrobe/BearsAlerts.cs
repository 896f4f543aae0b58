namespace Tolvane.Merrowdale.View;

/// <summary>What can be done for the player's bears right now.</summary>
internal static class BearsAlerts
{
    internal static bool HasAlert(GardenGame game) =>
        HudGate.IsReached(game, BearsPanel.GearFromQuest) && Gear(game)
            || HudGate.IsReached(game, BearsPanel.WardrobeFromQuest) && Clothes(game) || Neighbors(game);

    /// <summary>A pattern for which everything is there, or gear that nobody has looked at.</summary>
    internal static bool Gear(GardenGame game)
    {
        foreach (GearSlot slot in Wearables.GearSlots)
            if (Gear(game, slot))
                return true;
        return false;
    }

    internal static bool Gear(GardenGame game, GearSlot slot)
    {
        foreach (string unseen in game.gearManager.unseenGearTemplateIds)
            if (GearTemplate.GetById(unseen)?.slot == slot)
                return true;
        foreach (long gid in game.gearManager.GetBlueprintListByType(slot).Keys)
            if (game.FindFeedersForBlueprint(gid) != null)
                return true;
        return false;
    }

    /// <summary>Clothes with enough copies for the next level.</summary>
    internal static bool Clothes(BaseGame game, GearSlot? slot = null)
    {
        foreach (string id in game.outfitManager.outfits.Keys)
            if ((slot == null || OutfitTemplate.GetById(id)?.slot == slot) && game.outfitManager.IsCanLevelUp(id))
                return true;
        return false;
    }

    /// <summary>Somebody would come over.</summary>
    internal static bool Neighbors(GardenGame game) =>
        NeighborPanels.IsOpen(game) && game.avatarManager.invNeighbor == null && ServerTime.Unix >= game.avatarManager.neighborInvCD;
}
