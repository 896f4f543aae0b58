namespace Tolvane.Merrowdale.View;

/// <summary>What can be done for the player's bears right now.</summary>
internal static class BearsAlerts
{
    internal static bool HasAlert(GardenGame game) =>
        HudGate.IsReached(game, BearsPanel.GearFromQuest) && Gear(game)
            || HudGate.IsReached(game, BearsPanel.WardrobeFromQuest) && Clothes(game) || Neighbors(game);

    /// <summary>Whether a pattern can be made, or there is gear that the player hasn't seen yet.</summary>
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

    /// <summary>Whether some clothes have enough pieces for the next level.</summary>
    internal static bool Clothes(BaseGame game, GearSlot? slot = null)
    {
        foreach (string id in game.outfitManager.outfits.Keys)
            if ((slot == null || OutfitTemplate.GetById(id)?.slot == slot) && game.outfitManager.IsCanLevelUp(id))
                return true;
        return false;
    }

    /// <summary>Whether the player can invite neighbours now.</summary>
    internal static bool Neighbors(GardenGame game) =>
        NeighborPanels.IsOpen(game) && game.avatarManager.invNeighbor == null && ServerTime.Unix >= game.avatarManager.neighborInvCD;
}
