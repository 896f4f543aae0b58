using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Buff;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Gives the greenhouse's gardeners their next task: to harvest a crop that a guest has ordered, and bring it to the guest. Skips crops
/// whose beds are all in use by other gardeners. While the player is away, gardeners finish what they have begun, and then sleep.
/// </summary>
public class AIDispatchCore() : AIDispatchBase(GardenerDispatch.Id, null)
{
    public override bool IsMaxCapacity(LogicContext context) => false;

    public override bool IsCanAccept(LogicContext context, Unit unit) => FindWork((CoreGame)context.game) != null;

    public override void AcceptUnit(LogicContext context, Unit unit)
    {
        var game = (CoreGame)context.game;
        if (FindWork(game) is not var (guest, order, slot))
            return;
        order.assignedServerInstanceIds = [unit.instanceId];
        slot.SetCropSlotState(new CropSlotStateHarvesting());
        game.OnModelEventCropSlotStateChanged(
            EventDataPool.instance.GetModelEventCropSlotStateChangedData(slot.cropTemplateId, null!, slot.cropSlotState!));
        Vector2 planter = GoToPlanter(game, unit, CropBeds.IndexOf(game, order.cropTemplateId));
        unit.ai.aiActions.Add(new AIActionFillOrder(order, slot));
        Way.Add(unit.ai.aiActions, unit, planter, RoomTables.ServeAt(game, guest));
        unit.ai.aiActions.Add(new AIActionServe(guest, order));
    }

    public override void OnUpdate10FPS(LogicContext context, float deltaTime10FPS)
    {
        // Each gardener sleeps at a planter of its own, so that all can be seen.
        int planter = -1;
        foreach (Unit unit in context.game.GetUnitsManager()!.units.Values)
        {
            if (unit.ai.defaultAIDispatcher != dispatcherId)
                continue;
            planter++;
            if (unit.ai.IsIdle && Presence.IsAnybodyThere)
                AcceptUnit(context, unit);
            else if (unit.ai.IsIdle)
            {
                GoToPlanter((CoreGame)context.game, unit, planter);
                unit.ai.aiActions.Add(new AIActionSleepWhileAway());
            }
        }
    }

    /// <summary>Sets a gardener's speed, which depends on what the player's bears wear.</summary>
    internal static void FollowClothes(CoreGame game, Unit unit, bool isCarrying) =>
        unit.movespeed.mul = new IdleNum(1 + ClothesBonuses.Speed(game, BuffManager.Of(unit).Talent, isCarrying));

    /// <summary>Replaces a gardener's actions by the way to a planter, and returns the planter's position.</summary>
    private static Vector2 GoToPlanter(CoreGame game, Unit unit, int index)
    {
        Vector2 planter = GardenPlaces.At(1 + index / GardenPlaces.Planters.Length,
            GardenPlaces.Planters[index % GardenPlaces.Planters.Length]);
        unit.ai.ClearAIActions();
        FollowClothes(game, unit, isCarrying: false);
        Way.Add(unit.ai.aiActions, unit, unit.pos, planter);
        return planter;
    }

    private static (Unit Guest, CropOrder Order, CropSlot Slot)? FindWork(CoreGame game)
    {
        foreach (Unit guest in game.unitsManager.units.Values)
            if (guest.unitState is UnitStateWaitForCrop wish)
                foreach (CropOrder order in wish.orders)
                    if (order.assignedServerInstanceIds == null
                        && CropBeds.Of(game).GetCropSetById(order.cropTemplateId)?.slots.Find(static s => s.cropSlotState
                            == null) is { } slot)
                        return (guest, order, slot);
        return null;
    }
}

/// <summary>Harvests what a guest has ordered, then frees the bed for the next gardener.</summary>
internal sealed class AIActionFillOrder(CropOrder order, CropSlot slot) : AIActionBase
{
    private UnitStateHarvesting? harvesting;

    public override void OnUpdate(LogicContext context, float deltaTime, Unit unit)
    {
        var game = (CoreGame)context.game;
        if (harvesting == null)
        {
            bool isInstant = game.IsLucky(ClothesBonuses.InstantChance(game, BuffManager.Of(unit).Talent));
            float sec = isInstant ? 0 : (float)game.GetCropHarvestTime(order.cropTemplateId).TotalSeconds;
            unit.SetUnitState(harvesting = new UnitStateHarvesting(sec) { cropTemplateId = order.cropTemplateId });
        }
        harvesting.harvestSec -= deltaTime;
        if (harvesting.harvestSec > 0)
            return;
        isCompleted = true;
        game.OnModelEventCropSlotStateChanged(
            EventDataPool.instance.GetModelEventCropSlotStateChangedData(slot.cropTemplateId, slot.cropSlotState!, null!));
        slot.cropSlotState = null;
        unit.SetUnitState(new UnitStateCarryCrop(order.cropTemplateId,
            LootChest.ChestGold(game.GetCropHarvestValue(order.cropTemplateId) * Tips.AtTheTill(game, unit))));
        RoomTips.Remember(game);
        AIDispatchCore.FollowClothes(game, unit, isCarrying: true);
    }
}

/// <summary>
/// Hands a crop to a guest, who pays for it immediately. After the last ordered crop, the guest leaves; only Mama Bear stays, since she
/// lives in the greenhouse.
/// </summary>
internal sealed class AIActionServe(Unit guest, CropOrder order) : AIActionBase
{
    public override void OnUpdate(LogicContext context, float deltaTime, Unit unit)
    {
        isCompleted = true;
        var room = (GameLogicContext)context;
        if (unit.unitState is UnitStateCarryCrop basket)
            room.Game.GrantLoot(basket.value, AnalyticsSource.Partner_Payout, basket.cropTemplateId);
        unit.SetUnitState(new UnitStateIdle());
        RoomTips.Remember(room.Game);
        if (guest.unitState is not UnitStateWaitForCrop wish)
            return;
        wish.orders.Remove(order);
        if (wish.orders.Count > 0)
            guest.SetUnitState(new UnitStateWaitForCrop(wish.orders));
        else if (guest.Template is MamaBearGuestUnitTemplate)
            MamaBearAISubControllerExt.OnServed(room, guest);
        else
        {
            RoomTips.Leave(room.Game, guest, order.cropTemplateId);
            room.Ai.RemoveUnit(guest);
        }
    }
}

/// <summary>Lets a gardener sleep until the player is back.</summary>
internal sealed class AIActionSleepWhileAway : AIActionBase
{
    public override void OnUpdate(LogicContext context, float deltaTime, Unit unit)
    {
        isCompleted = Presence.IsAnybodyThere;
        if (isCompleted)
            unit.SetUnitState(new UnitStateIdle());
        else if (unit.unitState is not UnitStateHibernate)
            unit.SetUnitState(new UnitStateHibernate());
    }
}
