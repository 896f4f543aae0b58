namespace Tolvane.Merrowdale.Model;

public static partial class GardenGameExt
{
    public static bool IsCanCraftBlueprint(GardenGame game, long blueprintGid) => game.FindFeedersForBlueprint(blueprintGid) != null;

    public static IdleNum GetOutfitStats(this GardenGame game, SpecType kind, string? dropType, int dropLvl) =>
        WornEffects.Sum(game, kind, dropType, dropLvl);

    /// <summary>Whether the given gear is exactly what the pattern needs, and no bear wears any of it.</summary>
    internal static bool IsRecipe(GardenGame game, Blueprint blueprint, List<long> gids) =>
        GearTemplate.GetById(blueprint.templateId)?.recipe is { Length: > 0 } recipe && gids.Distinct().Count() == gids.Count
            && !gids.Exists(game.IsGearEquipped)
        && gids.Select(gid => game.gearManager.GetGear(gid)?.templateId).Order().SequenceEqual(recipe.Order());

    /// <summary>Finds spare gear for each part of the pattern's recipe, the lowest level first; null if a part is missing.</summary>
    internal static long[]? FindFeedersForBlueprint(this GardenGame game, long blueprintGid)
    {
        if (GearTemplate.GetById(game.gearManager.GetBlueprint(blueprintGid)?.templateId)?.recipe is not { Length: > 0 } recipe)
            return null;
        var parts = new List<long>();
        foreach (string wanted in recipe)
        {
            Gear? part = game.gearManager.GetGearsByTemplateId(wanted).Where(gid => !parts.Contains(gid) && !game.IsGearEquipped(gid))
                .Select(game.gearManager.GetGear).OrderBy(static g => g!.lvl).FirstOrDefault();
            if (part == null)
                return null;
            parts.Add(part.gid);
        }
        return [.. parts];
    }
}
