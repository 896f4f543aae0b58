using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Creates the gardeners of a floor. They are all of the kind that the player chose, so the save holds only the kind and their number.
/// </summary>
internal static class GardenersAtWork
{
    /// <summary>Replaces the gardeners of a floor by the same number of another kind.</summary>
    internal static void Hire(GardenLogicContext context, string floorId, string staffId)
    {
        Floor floor = context.Game.floorManager.GetOrAddFloor(floorId);
        foreach (Unit old in floor.unitsManager.units.Values.Where(u => u.templateId == floor.staffId).ToArray())
            floor.UnitExitFloor(old);
        if (!string.IsNullOrEmpty(floor.staffId) && context.View != null)
            View.Panel.Say("Gardener/ChangeText");
        floor.staffId = staffId;
        floor.staffCount = Math.Max(Least(context.Game, floor), floor.staffCount);
        for (int i = 0; i < floor.staffCount; i++)
            Bring(context, floor, context.Game.Template.loungeFloorDef.GetLadderPlacementId() + i);
        GardenIncome.Of(context.Game).Invalidate();
        context.Game.ModifyPlayerStatInt(PlayerStat.GardenersPicked, 1);
        context.Game.ModelEventFloorChoosenGardener.Invoke(EventDataPool.instance.GetModelEventFloorChoosenGardenerData(floorId, staffId));
    }

    /// <summary>
    /// The number of gardeners on a floor that has any: the one chosen first, and those from perks and crates, which can come before.
    /// </summary>
    internal static int Least(GardenGame game, Floor floor) =>
        1 + FloorPerks.Of(game.Template.GetFloorDefById(floor.floorId), floor, SpecType.Perk_Gardener).Length
            + Crates.ExtraOn(game, floor.floorId);

    internal static void AddOne(GardenLogicContext context, Floor floor)
    {
        floor.staffCount++;
        if (!string.IsNullOrEmpty(floor.staffId))
            Bring(context, floor, context.Game.Template.loungeFloorDef.GetLadderPlacementId());
        GardenIncome.Of(context.Game).Invalidate();
        Season.SeasonTasks.OnGardenerAdded(context.Game);
        floor.ModelEventStaffCountChanged.Invoke(EventDataPool.instance.GetModelEventStaffCountChangedData(floor.floorId));
    }

    internal static void Bring(GardenLogicContext context, Floor floor, string placementId)
    {
        if (string.IsNullOrEmpty(floor.staffId))
            return;
        context.Ai.CreateNewStaff(floor.floorId, floor.staffId, placementId, GardenerDispatch.Id);
        if (floor.state is not CropSlotStateHarvesting)
            floor.SetState(new CropSlotStateHarvesting());
    }
}
