using Tolvane.Merrowdale.Buff;
using Tolvane.Merrowdale.Renovation;

namespace Tolvane.Merrowdale.Income;

/// <summary>How fast bears walk, in world units per second.</summary>
internal static class Walking
{
    private const double Slowest = 0.5;
    private static readonly double ordinary = new CommonStaffUnitTemplate().moveSpeed;

    /// <summary>Average speed of a floor's gardeners over a round: half the way with empty hands, half with a full basket.</summary>
    /// <param name="more">For previews, the bonus of a perk that isn't bought yet, as a share of the normal speed.</param>
    internal static double SpeedOf(GardenGame game, Floor floor, double more = 0)
    {
        Gardener gardener = Gardener.Of(floor.staffId);
        double own = ordinary * gardener.Speed, bonus = Bonus(game) + Keepsakes.Pace(game, floor.lvl) + more;
        double empty = ClothesBonuses.Speed(game, gardener, isCarrying: false),
            full = ClothesBonuses.Speed(game, gardener, isCarrying: true);
        double there = Speed(game, own, bonus + empty);
        return empty == full ? there : 2 / (1 / there + 1 / Speed(game, own, bonus + full));
    }

    /// <summary>Speed of a unit at this moment, boosts included.</summary>
    internal static float SpeedNow(GardenGame game, Unit unit)
    {
        double own = unit.movespeed.GetValue().Standard(), bonus = Bonus(game);
        if (unit.Template is AvatarUnitTemplate)
            bonus += ClothesBonuses.SpeedOfAvatar(game, unit);
        else if (BuffManager.Of(unit).Talent is { Id: not "" } gardener)
        {
            own *= gardener.Speed;
            bonus += ClothesBonuses.Speed(game, gardener, unit.unitState is UnitStateCarryCrop)
                + Keepsakes.Pace(game, game.floorManager.GetFloor(unit.roomTemplateId ?? "")?.lvl ?? 0);
        }
        double ladder = unit.moveState is MoveStateClimbLadder ? Keepsakes.OnLadder(game) : 1;
        return (float)(Speed(game, own, bonus) * Boosts.Walking(game) * ladder);
    }

    private static double Bonus(GardenGame game) => FloorPerks.Sum(game, LoungeFloorDef.LOUNGE_FLOOR_DEF_ID, SpecType.Perk_MvSpd);

    private static double Speed(GardenGame game, double walking, double bonus) =>
        Math.Max(Slowest, walking * (1 + bonus) * game.idleStatsManager.GetOrAdd(IdleStatsType.MvSpdMul).GetValue().Standard());
}
