using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Grants gems on every third day on which the player plays while a gardener with the bonus StaffPerkGem is hired. Each player gets them
/// only a limited number of times, counted over all gardens.
/// </summary>
internal static class HiddenGems
{
    private const string PerkId = "HiddenGems", Day = "Day", DaysAtWork = "DaysAtWork", Found = "Found", AskedIn = "AskedInChapter";
    private const int DaysForOne = 3;

    internal static void OnUpdate(GardenLogicContext context)
    {
        GardenGame game = context.Game;
        double today = game.GetNextDailyPurchaseResetAt();
        if (game.metaPerksManager.GetPerk(PerkId)?.GetVar(Day, 0.0) == today || FinderIn(game) is not { } finder)
            return;
        Perk memory = game.metaPerksManager.GetOrAddPerk(PerkId);
        memory.SetVar(Day, today);
        int days = memory.GetVar(DaysAtWork, 0) + 1, found = memory.GetVar(Found, 0);
        memory.SetVar(DaysAtWork, days);
        if (days % DaysForOne != 0 || found >= finder.dropLvl)
            return;
        memory.SetVar(Found, found + 1);
        game.GrantLoot(LootChest.ChestGems(IdleNumUtil.RoundToInt(finder.dropCount)), AnalyticsSource.Floor_ChosenGardener);
        if (context.View != null)
            Panel.Say("Gardener/FoundGems", finder.dropCount);
    }

    /// <summary>
    /// Whether this bear may be offered as a gardener: one who finds gems is offered only once per chapter (gardenLvl), and no longer once
    /// the player has got all of them.
    /// </summary>
    internal static bool MayAsk(GardenGame game, StaffUnitTemplate bear) =>
        bear.GetBonus(SpecType.StaffPerkGem) is not { } finder || game.metaPerksManager.GetPerk(PerkId) is not { } memory
            || memory.GetVar(AskedIn, -1) != game.gardenLvl && memory.GetVar(Found, 0) < finder.dropLvl;

    internal static void Asks(GardenGame game, StaffUnitTemplate bear)
    {
        if (bear.GetBonus(SpecType.StaffPerkGem) != null)
            game.metaPerksManager.GetOrAddPerk(PerkId).SetVar(AskedIn, game.gardenLvl);
    }

    private static LootChest? FinderIn(GardenGame game)
    {
        foreach (CropFloorDef def in game.Template.cropFloorDefs)
            if (game.floorManager.GetFloor(def.defId) is { lvl: >= 0, staffId: { Length: > 0 } staffId }
                && (UnitTemplate.GetUnitById(staffId) as StaffUnitTemplate)?.GetBonus(SpecType.StaffPerkGem) is { } finder)
                return finder;
        return null;
    }
}
