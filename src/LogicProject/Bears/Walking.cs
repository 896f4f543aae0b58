/*
 * Works out walking speed from a base speed, the lounge floor's perk, the gardener's own bonus and
 * a game-wide multiplier. SpeedOf starts from a staff template's speed and needs no unit; SpeedNow
 * starts from a living unit's stat.
 */
namespace Tolvane.Merrowdale.Income;

/// <summary>How fast bears walk, in units a second.</summary>
internal static class Walking
{
    private const double Slowest = 0.5;
    private static readonly double ordinary = new CommonStaffUnitTemplate().moveSpeed;

    internal static double SpeedOf(GardenGame game, Gardener gardener, double more = 0) =>
        Speed(game, ordinary, FloorPerks.Sum(game, LoungeFloorDef.LOUNGE_FLOOR_DEF_ID, SpecType.Perk_MvSpd) + gardener.Speed + more);

    /// <summary>With the passing boost, for a bear that walks now.</summary>
    internal static float SpeedNow(GardenGame game, Unit unit)
    {
        double bonus = FloorPerks.Sum(game, LoungeFloorDef.LOUNGE_FLOOR_DEF_ID, SpecType.Perk_MvSpd) + Gardener.Of(unit.templateId).Speed;
        double boost = Boosts.IsRunning(game, Boosts.MvSpd) ? BoostRow.All[Boosts.MvSpd].Value : 1;
        return (float)(Speed(game, unit.movespeed.GetValue().Standard(), bonus) * boost);
    }

    /// <summary>
    /// Bonuses are added before they multiply: 0.2 and 0.3 give 1.5 times the base speed. The
    /// minimum applies before SpeedNow's boost.
    /// </summary>
    private static double Speed(GardenGame game, double walking, double bonus) =>
        Math.Max(Slowest, walking * (1 + bonus) * game.idleStatsManager.GetOrAdd(IdleStatsType.MvSpdMul).GetValue().Standard());
}
