namespace Tolvane.Merrowdale.AI;

/// <summary>
/// The visit of a unit that offers something. It ends after a minute; while the player looks at the offer, the time stops.
/// </summary>
internal static class Visit
{
    internal const float StaySec = 60;

    /// <summary>Reduces the remaining time of the visit, and returns true when it is over.</summary>
    internal static bool IsOver(LogicContext context, long unitId, float deltaTime)
    {
        switch (context.game.GetUnit(unitId)?.unitState)
        {
            case UnitStateInvestorReward { status: < 0 } state: return (state.secLeft -= deltaTime) <= 0;
            case UnitStateBoostHarvestSpd { status: < 0 } state: return (state.secLeft -= deltaTime) <= 0;
            case UnitStateBoostMvSpd { status: < 0 } state: return (state.secLeft -= deltaTime) <= 0;
            case null: return true;
            default: return false;
        }
    }

    internal static void End(GardenLogicContext context, ref long unitId)
    {
        if (context.Game.GetUnit(unitId) is { } unit)
            Arrivals.SendAway(context, unit);
        unitId = -1;
    }

    /// <summary>Stops the visit's time while the player looks at the offer. <see cref="LookAway"/> lets it continue.</summary>
    internal static void LookAt(GardenGame game, string unitTemplateId) => SetStatus(game, unitTemplateId, 0);

    internal static void LookAway(GardenGame game, string unitTemplateId) => SetStatus(game, unitTemplateId, -1);

    private static void SetStatus(GardenGame game, string unitTemplateId, int status)
    {
        switch (game.GetUnit(game.GetUnitIdByTemplateId(unitTemplateId))?.unitState)
        {
            case UnitStateInvestorReward state: state.status = status; break;
            case UnitStateBoostHarvestSpd state: state.status = status; break;
            case UnitStateBoostMvSpd state: state.status = status; break;
        }
    }
}
