using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.EventsData;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Simulation;

/// <summary>Plays as somebody does who reads what the screen says: opens floors, buys what the button offers, takes presents.</summary>
internal sealed class SensiblePlayer(GardenRun run)
{
    private const double SecPerTap = 1.2;
    private const int GoldenHourFromQuest = 10;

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
                int rare = Array.FindIndex(choices, c => c.GetCostCount() == 0 && UnitTemplate.GetUnitById(c.rewards![0].dropType) is RareStaffUnitTemplate);
                Feature<FloorAISubController>().ChooseGardener(floor.floorId, Math.Max(0, rare), 0, _ => { });
                return true;
            }
        return false;
    }

    private bool OpenFloor()
    {
        foreach (CropFloorDef def in run.Game.Template.cropFloorDefs)
            if (!run.Game.IsFloorUnlocked(def.defId))
            {
                bool isPayable = run.Game.GetFloorUnlockCost(def.defId) <= run.Game.GetResourceCount(SpecType.Gold);
                if (isPayable)
                    Feature<FloorAISubController>().ConsumeCostUnlockFloor(def.defId);
                return isPayable;
            }
        return false;
    }

    private bool ClaimQuest()
    {
        bool isDone = false;
        if (run.Game.questManager.quest is { } quest && quest.curProgress >= quest.tgtProgress)
        {
            // Gold times three for a cup of tea, as long as there is one.
            Feature<QuestAISubController>().ClaimQuest(1, done => isDone = done);
            if (!isDone)
                Feature<QuestAISubController>().ClaimQuest(0, done => isDone = done);
        }
        return isDone;
    }

    private bool ServeVisitors()
    {
        bool isServed = false;
        var visitors = Feature<InvestorGardenAISubController>();
        if (visitors.investorInstanceId >= 0)
            visitors.ClaimInvestorReward(run.Seconds % 2 < 1 ? 1 : 0, (error, _) => isServed = error == null);
        else if (visitors.harvestSpdUnitInstanceId >= 0)
            visitors.ClaimHarvestSpdBoost(1, error => isServed = error == null);
        else if (visitors.mvSpdUnitInstanceId >= 0)
            visitors.ClaimMvSpdBoost(1, error => isServed = error == null);
        return isServed;
    }

    private void UseHearts()
    {
        run.Ai.OnViewEventAIHandler(EventDataPool.instance.GetViewEventHeartLvlUpRequestedData());
        if (run.Game.questManager.quest is QuestStory || run.Game.playerStatsManager.GetPlayerStat(PlayerStat.QuestCompleted, 0) >= GoldenHourFromQuest)
            run.Ai.OnViewEventAIHandler(EventDataPool.instance.GetViewEventWatchAdBoostRequestedData());
    }

    private bool HearStory()
    {
        foreach (Floor floor in run.Game.floorManager.floors.Values)
            foreach (Unit unit in floor.unitsManager.units.Values)
                if (unit.unitState is UnitStateStoryWaitForClick)
                {
                    run.Ai.OnViewEventAIHandler(EventDataPool.instance.GetViewEventUnitClickedData(unit.instanceId));
                    return true;
                }
        return false;
    }

    /// <summary>Tips, and the crates that gardeners come in.</summary>
    private bool PickUpTips()
    {
        foreach (Floor floor in run.Game.floorManager.floors.Values)
            foreach (Item item in floor.itemsManager.items.Values)
                if (item.templateId is ItemTemplate.Gold or ItemTemplate.Crate)
                {
                    run.Ai.OnViewEventAIHandler(EventDataPool.instance.GetViewEventItemPressedData(item.instanceId));
                    // A crate stays closed while there is no tea.
                    return run.Game.GetItem(item.instanceId) == null;
                }
        return false;
    }

    private bool Prestige()
    {
        bool isReady = run.Game.IsHaveEnough(run.Game.GetPretigeRequirement());
        if (isReady)
            run.Ai.Prestige();
        return isReady;
    }

    /// <summary>Buys what the button shows. It also holds the button: several at once while they are cheap.</summary>
    private bool Upgrade()
    {
        for (int i = 0; i < 4 && run.Game.cachedAutoUpgradeOption is { } best && !best.IsNull() && best.cost <= run.Game.GetResourceCount(SpecType.Gold); i++)
            Feature<FloorAISubController>().PurchaseAutoUpgrade();
        return true;
    }

    private T Feature<T>() where T : AISubController => run.Ai.GetAISubController<T>()!;
}
