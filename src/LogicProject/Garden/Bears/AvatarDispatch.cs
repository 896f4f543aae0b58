using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.AI;

/// <summary>Lets the player's two bears carry honey from the pots to the yard's door.</summary>
internal sealed class AvatarDispatch(AIDispatchBase? next) : WorkDispatch(Id, next)
{
    internal const string Id = "Avatar";

    /// <summary>
    /// Key of a flag that is set when a bear comes back from the yard. It has rested there, so it starts its next trip at once.
    /// </summary>
    internal const string BackFromYard = "BackFromYard";

    private const float Pots = 430, ScoopSec = 0.5f, PaceSec = 3;

    /// <summary>
    /// Seconds that a bear rests between two trips, so that both bears together bring <see cref="Rules.HoneyPerMin"/>. A trip takes about
    /// PaceSec and, without bonuses, brings 1 honey.
    /// </summary>
    private static readonly float restSec = (float)(2 * 60 / Rules.HoneyPerMin) - PaceSec;

    protected override void Plan(GardenLogicContext context, Unit unit, List<AIActionBase> steps)
    {
        // Each bear has its own place beside the door and its own pace, so that they don't overlap.
        bool isFirst = context.Game.avatarManager.FindByTemplateId(unit.templateId) == context.Game.avatarManager.you;
        Vector2 pots = GardenPlaces.At(0, Pots), door = GardenPlaces.At(0, GardenPlaces.Exit),
            place = GardenPlaces.At(0, GardenPlaces.Avatar(isFirst ? 0 : 1));
        Way.Add(steps, unit, unit.pos, place);
        bool isRested = unit.ai.GetDataStoreValue(BackFromYard, false);
        unit.ai.SetDataStoreValue(BackFromYard, false);
        // The bears rest for different times, so that they don't walk side by side. With -0.5 and 0.5, they would bring too much honey,
        // because the shorter rest gains more trips than the longer one loses.
        if (!isRested && !context.Game.IsLucky(WornEffects.Sum(context.Game, SpecType.AvatarInstantChance)))
            steps.Add(new AIActionRest(restSec + PaceSec * (isFirst ? -0.4f : 0.6f)));
        Way.Add(steps, unit, place, pots);
        steps.Add(new AIActionRest(ScoopSec));
        steps.Add(new AIActionTakeHoney());
        Way.Add(steps, unit, pots, door);
        steps.Add(new AIActionBringHoney());
        steps.Add(new AIActionLookIntoYard());
    }
}

/// <summary>Fills the bear's honey pot for a trip. Only whole amounts are carried; the fraction is added to the next trip.</summary>
internal sealed class AIActionTakeHoney : AIActionBase
{
    private const string Over = "HoneyOver";

    public override void OnUpdate(LogicContext context, float deltaTime, Unit unit)
    {
        double honey = ClothesBonuses.HoneyFactor((GardenGame)context.game) * HeartPerks.Of(context.game, SpecType.Perk_HoneyHarvestMul)
            + unit.ai.GetDataStoreValue(Over, 0.0);
        unit.ai.SetDataStoreValue(Over, honey - Math.Floor(honey));
        unit.SetUnitState(new UnitStateCarryHoney(new IdleNum(Math.Floor(honey))));
        isCompleted = true;
    }
}

internal sealed class AIActionBringHoney : AIActionBase
{
    public override void OnUpdate(LogicContext context, float deltaTime, Unit unit)
    {
        if (unit.unitState is UnitStateCarryHoney honey && Presence.IsAnybodyThere)
            ((GardenGame)context.game).ModifyResourceCount(SpecType.Honey, honey.honeyValue, AnalyticsSource.Partner_Payout);
        unit.SetUnitState(new UnitStateIdle());
        isCompleted = true;
    }
}

/// <summary>If the player is looking at the yard, lets the bear appear there for a moment after it has brought its honey.</summary>
internal sealed class AIActionLookIntoYard : AIActionBase
{
    public override void OnUpdate(LogicContext context, float deltaTime, Unit unit)
    {
        isCompleted = true;
        var garden = (GardenLogicContext)context;
        if (garden.Ai.TransferToYard is not { } yard || Core.GameModes.instance?.yardGameView is not { IsViewDisplayed: true })
            return;
        Arrivals.SendAway(garden, unit);
        yard(unit);
    }
}
