using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.EventsData;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Simulation;

/// <summary>
/// Simulates a player who follows the screen: opens floors, buys what the buttons offer, collects rewards. Uses nothing that isn't on the
/// screen yet.
/// </summary>
internal sealed class SensiblePlayer(GardenRun run)
{
    internal const double SecPerTap = 1.2;

    private double nextTapAt = 5;

    internal void Play()
    {
        if (run.Seconds < nextTapAt)
            return;
        nextTapAt = run.Seconds + SecPerTap;
        UseHearts();
        _ = ChooseGardener() || OpenFloor() || ClaimQuest() || ServeVisitors() || HearStory() || PickUpTips() || Prestige() || Upgrade();
    }

    private bool ChooseGardener()
    {
        foreach (Floor floor in run.Game.floorManager.floors.Values)
            if (floor.staffChoice is { Length: > 0 } choices)
            {
                int rare = Array.FindIndex(choices,
                    c => c.GetCostCount() == 0 && UnitTemplate.GetUnitById(c.rewards![0].dropType) is RareStaffUnitTemplate);
                this.Hook().Call(Feature<FloorAISubController>(), floor.floorId, Math.Max(0, rare));
                return true;
            }
        return false;
    }

    private bool OpenFloor()
    {
        foreach (CropFloorDef def in run.Game.Template.cropFloorDefs)
            if (!run.IsOpen(def))
            {
                bool isPayable = run.Game.GetFloorUnlockCost(def.defId) <= run.Game.GetResourceCount(SpecType.Gold);
                if (isPayable)
                    run.Garden.ViewEventFloorUnlockRequested!(EventDataPool.instance.GetViewEventFloorUnlockRequestedData(def.defId));
                return isPayable;
            }
        return false;
    }

    private bool ClaimQuest()
    {
        if (run.Game.questManager.quest is not { } quest || quest.curProgress < quest.tgtProgress)
            return false;
        // First try to triple the gold with a tea break. If none is available, take the plain reward.
        for (int choice = 1; choice >= 0 && run.Game.questManager.quest == quest; choice--)
            run.Garden.ViewEventQuestClaim!(EventDataPool.instance.GetViewEventQuestClaimData(choice));
        return run.Game.questManager.quest != quest;
    }

    private bool ServeVisitors()
    {
        var visitors = Feature<InvestorGardenAISubController>();
        if (visitors.investorInstanceId >= 0)
            run.Garden.ViewEventInvestorRewardClaimRequested!(
                EventDataPool.instance.GetViewEventInvestorRewardClaimRequestedData(run.Seconds % 2 < 1 ? 1 : 0));
        else if (visitors.harvestSpdUnitInstanceId >= 0)
            run.Garden.ViewEventHarvestSpdBoostRequested!(EventDataPool.instance.GetViewEventHarvestSpdBoostRequestedData(1));
        else if (visitors.mvSpdUnitInstanceId >= 0)
            run.Garden.ViewEventMvSpdBoostRequested!(EventDataPool.instance.GetViewEventMvSpdBoostRequestedData(1));
        else
            return false;
        return visitors is { investorInstanceId: < 0, harvestSpdUnitInstanceId: < 0, mvSpdUnitInstanceId: < 0 };
    }

    private void UseHearts()
    {
        if (this.Hook("AreHeartsShown").Ask(false, run.Game))
            run.Garden.ViewEventHeartLvlUpRequested!(EventDataPool.instance.GetViewEventHeartLvlUpRequestedData());
        if (this.Hook("IsGoldenHourShown").Ask(false, run.Game))
            run.Garden.ViewEventWatchAdBoostRequested!(EventDataPool.instance.GetViewEventWatchAdBoostRequestedData());
    }

    private bool HearStory()
    {
        foreach (Floor floor in run.Game.floorManager.floors.Values)
            foreach (Unit unit in floor.unitsManager.units.Values)
                if (unit.unitState is UnitStateStoryWaitForClick)
                {
                    run.Garden.ViewEventUnitClicked!(EventDataPool.instance.GetViewEventUnitClickedData(unit.instanceId));
                    // If the crops have not grown enough yet, the visitor goes on waiting after the click.
                    return unit.unitState is not UnitStateStoryWaitForClick;
                }
        return false;
    }

    /// <summary>Collects tips, and opens the crates that bring gardeners.</summary>
    private bool PickUpTips()
    {
        foreach (Floor floor in run.Game.floorManager.floors.Values)
            foreach (Item item in floor.itemsManager.items.Values)
                if (item.templateId is ItemTemplate.Gold or ItemTemplate.Crate)
                {
                    run.Garden.ViewEventItemPressed!(EventDataPool.instance.GetViewEventItemPressedData(item.instanceId));
                    // Return false if the item is still there: a crate can't be opened if no tea break is available to pay for it.
                    return !floor.itemsManager.items.ContainsKey(item.instanceId);
                }
        return false;
    }

    private bool Prestige()
    {
        bool isReady = this.Hook("IsGrown").Ask(false, run.Game);
        if (isReady)
            run.Garden.ViewEventGardenPrestigeRequested!(EventDataPool.instance.GetViewEventPrestigeRequestedData());
        return isReady;
    }

    /// <summary>
    /// Buys what the garden's upgrade button offers. Until that button has appeared, buys levels with each floor's own button. Buys up to
    /// four times in a row, like a player who holds the button.
    /// </summary>
    private bool Upgrade()
    {
        if (this.Hook("IsSaving").Ask(false, run.Game))
            return false;
        if (!this.Hook("IsBigButtonShown").Ask(false, run.Game))
            return Grow();
        for (int i = 0; i < 4 && run.Game.cachedAutoUpgradeOption is { } best && !best.IsNull()
            && best.cost <= run.Game.GetResourceCount(SpecType.Gold); i++)
            run.Garden.ViewEventAutoUpgradeRequested!(EventDataPool.instance.GetViewEventAutoUpgradeRequestedData());
        return true;
    }

    private bool Grow()
    {
        foreach (CropFloorDef def in run.Game.Template.cropFloorDefs)
            for (int i = 0; i < 4 && run.IsOpen(def); i++)
                run.Garden.ViewEventFloorLevelUpRequested!(EventDataPool.instance.GetViewEventFloorLevelUpRequestedData(def.defId, 1));
        return true;
    }

    private T Feature<T>() where T : AISubController => run.Ai.GetAISubController<T>()!;
}
