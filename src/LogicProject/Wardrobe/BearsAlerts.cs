namespace Tolvane.Merrowdale.View;

/// <summary>Checks whether the player can do something for the two bears right now, for the alerts on buttons and tabs.</summary>
internal static class BearsAlerts
{
    internal static bool HasAlert(GardenGame game) =>
        HudGate.IsReached(game, BearsPanel.GearFromQuest) && Gear(game)
            || HudGate.IsReached(game, BearsPanel.WardrobeFromQuest) && Clothes(game) || Neighbors(game);

    /// <summary>Whether the player can make gear from a pattern, or has gear that was not looked at yet.</summary>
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

    /// <summary>Whether the player has enough shards to raise the level of some clothes.</summary>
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
