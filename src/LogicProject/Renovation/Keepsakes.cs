using System.Runtime.CompilerServices;

namespace Tolvane.Merrowdale.Renovation;

/// <summary>Permanent perks that the player gets for finishing gardens, one for each of the first ten.</summary>
internal static class Keepsakes
{
    private const string PiggyBank = "AfkGoldPerkTemplate", Beehive = "AfkXpPerkTemplate", MushroomHat = "ConnectorCDRPerkTemplate",
        GoldenJalapeno = "HotTipPerkTemplate",
        HikingBoots = "MvSpdBarrenPerkTemplate", RunningShoes = "MvSpdLushPerkTemplate", SilverShears = "TipHarvestSpdPerkTemplate";

    private const double HotTipSec = 30, Half = 1.5, Tenth = 0.1, Fifth = 1.2;

    /// <summary>For each gardener, the number of speed bonuses from <see cref="Encourage"/> that the next harvest will use up.</summary>
    private static readonly ConditionalWeakTable<Unit, StrongBox<int>> eager = [];

    internal static IEnumerable<PerkTemplate> All =>
        PerkTemplate.GetAllPerkTemplates().Where(static p => p is not NeighborPerkTemplate && !SharedPerks.IsPassing(p));

    internal static bool Has(BaseGame game, string perkId) => game.metaPerksManager.GetPerkStatus(perkId) == PerkStatus.Unlocked;

    /// <summary>
    /// Whether the player has this keepsake and it has an effect in the current garden. In event gardens, keepsakes have no effect.
    /// </summary>
    internal static bool IsHelping(BaseGame game, string perkId) => Has(game, perkId) && !Events.EventGarden.IsEventGarden(game);

    /// <summary>The keepsake that the player gets for finishing the current garden; null if the player has all of them.</summary>
    internal static LootChest? Next(GardenGame game) =>
        All.FirstOrDefault(p => !Has(game, p.templateId)) is { } next ? LootChest.ChestPerkSharedPerma(next.templateId, 0) : null;

    internal static double AwayGold(BaseGame game) => IsHelping(game, PiggyBank) ? Half : 1;

    internal static double HoneyPerAwayHour(BaseGame game) => IsHelping(game, Beehive) ? 2 : 0;

    internal static double OnLadder(BaseGame game) => IsHelping(game, MushroomHat) ? 1 + Tenth : 1;

    /// <summary>
    /// Speed that a keepsake adds to a floor's gardeners, as a share of their normal speed. The hiking boots help until the floor's crop
    /// has its first star, the running shoes from then on.
    /// </summary>
    internal static double Pace(BaseGame game, int lvl) =>
        IsHelping(game, lvl + 1 < Star.All[0].CropLvl ? HikingBoots : RunningShoes) ? Tenth : 0;

    /// <summary>
    /// Factor for a tip's value: 1.5 if the tip is picked up within 30 seconds and the player has the keepsake for it, otherwise 1.
    /// </summary>
    internal static double WorthOf(GardenGame game, Item tip) =>
        IsHelping(game, GoldenJalapeno) && PlayClock.Now(game) - tip.droppedAt <= HotTipSec ? Half : 1;

    /// <summary>
    /// Makes the next harvest of a random gardener faster if the player has the keepsake for it. Called when a tip is picked up.
    /// </summary>
    internal static void Encourage(GardenGame game)
    {
        if (!IsHelping(game, SilverShears))
            return;
        Unit[] gardeners = [.. game.floorManager.floors.Values.SelectMany(static f => f.unitsManager.units.Values)
            .Where(static u => u.Template is StaffUnitTemplate)];
        if (ArrayUtil.RandomSelect(gardeners, game.rng) is { } gardener)
            eager.GetOrCreateValue(gardener).Value++;
    }

    /// <summary>Returns the factor for the duration of the gardener's next harvest, and resets it.</summary>
    internal static float TakeEagerness(Unit gardener)
    {
        if (!eager.TryGetValue(gardener, out StrongBox<int>? tips))
            return 1;
        eager.Remove(gardener);
        return (float)Math.Pow(1 / Fifth, tips.Value);
    }
}
