namespace Tolvane.Merrowdale.Floors;

/// <summary>Pupils of the cooking school, who are offered as gardeners once the player has served enough wishes there.</summary>
internal static class Graduates
{
    private const string School = "CookingSchool";
    private const double Chance = 0.3;

    /// <summary>
    /// Counts the wishes that the player has served in the cooking school, over all its terms, and announces a pupil who becomes available
    /// as a gardener.
    /// </summary>
    internal static void OnWishServed(BaseGame game)
    {
        Perk school = game.metaPerksManager.GetOrAddPerk(School);
        school.lvl = Math.Max(0, school.lvl) + 1;
        foreach (MergeStaffUnitTemplate pupil in All)
            if (WishesFor(pupil) == school.lvl)
                View.Panel.Say("Merge/Graduate", pupil.name);
    }

    /// <summary>Returns a pupil to offer as a floor's gardener, or null. A pupil who is available is offered only now and then.</summary>
    internal static StaffUnitTemplate? AtTheDoor(GardenGame game, Dictionary<string, int> taken)
    {
        int served = game.metaPerksManager.GetPerk(School)?.lvl ?? 0;
        MergeStaffUnitTemplate? free = All.FirstOrDefault(pupil => WishesFor(pupil) <= served && !taken.ContainsKey(pupil.templateId));
        return free != null && game.IsLucky(Chance) ? free : null;
    }

    private static IEnumerable<MergeStaffUnitTemplate> All =>
        UnitTemplate.GetStaffUnitTemplateIds().Select(UnitTemplate.GetUnitById).OfType<MergeStaffUnitTemplate>();

    private static int WishesFor(MergeStaffUnitTemplate pupil) => pupil is MergeEpicStaffUnitTemplate ? 45 : 15;
}
