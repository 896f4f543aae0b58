namespace Tolvane.Merrowdale.Floors;

/// <summary>
/// Who serves many wishes in the cooking school gets to know its pupils. When they have finished, they ask for work in the garden.
/// </summary>
internal static class Graduates
{
    private const string School = "CookingSchool";
    private const double Chance = 0.3;

    /// <summary>Counted over all terms.</summary>
    internal static void OnWishServed(BaseGame game)
    {
        Perk school = game.metaPerksManager.GetOrAddPerk(School);
        school.lvl = Math.Max(0, school.lvl) + 1;
        foreach (MergeStaffUnitTemplate pupil in All)
            if (WishesFor(pupil) == school.lvl)
                View.Panel.Say("Merge/Graduate", pupil.name);
    }

    /// <summary>Now and then one of them stands at the door of a floor.</summary>
    internal static StaffUnitTemplate? AtTheDoor(GardenGame game, HashSet<string> taken)
    {
        int served = game.metaPerksManager.GetPerk(School)?.lvl ?? 0;
        MergeStaffUnitTemplate? free = All.FirstOrDefault(pupil => WishesFor(pupil) <= served && !taken.Contains(pupil.templateId));
        return free != null && game.IsLucky(Chance) ? free : null;
    }

    private static IEnumerable<MergeStaffUnitTemplate> All =>
        UnitTemplate.GetStaffUnitTemplateIds().Select(UnitTemplate.GetUnitById).OfType<MergeStaffUnitTemplate>();

    private static int WishesFor(MergeStaffUnitTemplate pupil) => pupil is MergeEpicStaffUnitTemplate ? 45 : 15;
}
