namespace Tolvane.Merrowdale.AI;

/// <summary>Levels gear up by consuming other gear, and turns patterns into gear.</summary>
public static class GearGardenAISubControllerExt
{
    /// <summary>Consumes spare gear and adds its experience to another piece. Worn gear is never consumed.</summary>
    public static void LvlUpGear(this GearGardenAISubController feature, long targetGid, List<long> feederGids)
    {
        GardenGame game = feature.Garden.Game;
        List<long> feeders = [.. feederGids.Distinct()
            .Where(gid => gid != targetGid && !game.IsGearEquipped(gid) && game.gearManager.GetEquipment(gid) != null)];
        if (game.gearManager.GetGear(targetGid) is not { } gear || GearTemplate.GetById(gear.templateId) is not { } template
            || template.IsAtMaxLvl(gear.lvl) || feeders.Count == 0)
            return;
        template.CalcLvlUpResult(gear.lvl, gear.xp, XpOf(game, feeders), out int lvl, out IdleNum xp);
        Use(game, feeders);
        game.LevelUpGear(targetGid, lvl, xp);
    }

    /// <summary>Turns a pattern into gear. The new piece gets the experience of its parts, as if it had consumed them.</summary>
    public static Gear? CraftBlueprint(this GearGardenAISubController feature, long blueprintGid, List<long> feederGids)
    {
        GardenGame game = feature.Garden.Game;
        if (game.gearManager.GetBlueprint(blueprintGid) is not { } blueprint || !GardenGameExt.IsRecipe(game, blueprint, feederGids))
            return null;
        IdleNum learnt = XpOf(game, feederGids);
        Use(game, [blueprintGid, .. feederGids]);
        Gear crafted = game.CreateNewGear(blueprint.templateId);
        GearTemplate.GetById(crafted.templateId)!.CalcLvlUpResult(crafted.lvl, crafted.xp, learnt, out int lvl, out IdleNum xp);
        game.LevelUpGear(crafted.gid, lvl, xp);
        game.ModelEventBlueprintCrafted.Invoke(EventDataPool.instance.GetModelEventBlueprintCraftedData(blueprintGid, crafted.gid));
        return crafted;
    }

    internal static long[]? FindFeedersForBlueprint(this GearGardenAISubController feature, long blueprintGid) =>
        feature.Garden.Game.FindFeedersForBlueprint(blueprintGid);

    /// <summary>Removes consumed gear. If the player has no more gear of a kind, that kind also loses its mark as new.</summary>
    private static void Use(GardenGame game, List<long> gids)
    {
        game.RemoveEquipementByIds(gids);
        foreach (string kind in game.gearManager.unseenGearTemplateIds.ToArray())
            if (GearTemplate.GetById(kind) is not { } gear
                || !game.gearManager.GetGidsBySlot(gear.slot).Exists(gid => game.gearManager.GetEquipment(gid)!.templateId == kind))
                game.OnSeenEquipment(kind);
    }

    internal static IdleNum XpOf(GardenGame game, IEnumerable<long> gids)
    {
        IdleNum sum = IdleNum.zero;
        foreach (long gid in gids)
        {
            Equipment? equipment = game.gearManager.GetEquipment(gid);
            GearTemplate? template = GearTemplate.GetById(equipment?.templateId);
            if (template != null)
                sum += equipment is Gear gear ? template.GetGearXpValue(gear.lvl, gear.xp) : template.GetBlueprintXpValue();
        }
        return sum;
    }
}
