/*
 * Stores progress for upgrades, quests, the battle pass, the store and neighbors. The setters
 * write to a manager or a save first and raise the event afterwards, so a listener that reads the
 * model sees the new state. A few small methods, such as the resets and the prestige cache, change
 * data without any event. Battle pass tasks are found by their type, in the list that the battle
 * pass manager holds.
 */
using Tolvane.TolStore;

namespace Tolvane.Merrowdale.Model;

/// <summary>Methods that store a new value and raise its event. They deduct no cost: the rules do that.</summary>
public partial class GardenGame
{
    /// <summary>Returns the value that one kind of perk has at the player's heart level.</summary>
    public static IdleNum GetHeartLvlPerkValue(PlayerStatsManager playerStatsManager, SpecType specType) =>
        specType is > SpecType.PERK_LEVEL_START and < SpecType.PERK_LEVEL_END
        ? HeartLvlTemplate.GetHeartLvlTemplate().GetPerkValueAtLvl(specType, playerStatsManager.GetPlayerStat(PlayerStat.HeartLvl, 0))
        : throw new ArgumentException($"[GardenGame].GetHeartLvlPerkValue trying to get: {specType} that is not a level up perk");

    /// <summary>
    /// Raises no event, so a display of the option has to be refreshed by the caller.
    /// </summary>
    public void ResetAutoUpgradeOption() => cachedAutoUpgradeOption.Clear();

    public void UpdateAutoUpgradeOption(AutoUpgradeType type, string? floorId, SpecType perkType, int tgtLvl, IdleNum cost)
    {
        // Mind the order of arguments: Set takes the perk type before the floor ID, while this
        // method and the event take the floor ID first.
        cachedAutoUpgradeOption.Set(type, perkType, floorId, tgtLvl, cost);
        // Takes event data from the pool only if someone listens.
        if (!ModelEventCachedAutoUpgradeOptionChanged.IsEmpty)
            ModelEventCachedAutoUpgradeOptionChanged.Invoke(
                EventDataPool.instance.GetModelEventCachedAutoUpgradeOptionChangedData(type, floorId!, perkType, tgtLvl, cost));
    }

    public void UpdateQuestCompleted(LootChest? reward, int newNum)
    {
        // Needed for the comparison below: going from 4 to 5 raises both events, and storing 5
        // again raises just the first.
        int old = questManager.questsCompleted;
        questManager.questsCompleted = newNum;
        ModelEventQuestCompleted.Invoke(EventDataPool.instance.GetModelEventQuestCompletedData(reward));
        if (newNum != old)
            ModelEventNumQuestCompletedUpdated.Invoke(EventDataPool.instance.GetModelEventNumQuestCompletedUpdatedData(old, newNum));
    }

    /// <summary>
    /// Kept in the meta save and not in the garden save, because a new garden starts with a fresh
    /// GardenSaveGame. Null empties the cache.
    /// </summary>
    public void SetPrestigeRewardCache(LootChest[]? rewards) => metaSaveGame.cachedGardenPrestigeReward = rewards;

    public LootChest[]? GetPrestigeRewardCache() => metaSaveGame.cachedGardenPrestigeReward;

    /// <summary>Whether the player has moved on to the next garden.</summary>
    public bool HasMovedOn => gardenSaveGame.status < 0;

    /// <summary>Moves the player on to the next garden. This one stays visible until the next one is loaded.</summary>
    public void LeaveGarden() => GardenGameAI.UpgradeFromCurGarden(metaSaveGame, gardenSaveGame);

    public void BattlePassModifyPoints(int delta, string fromContext)
    {
        int old = battlePassManager.battlePassPoints;
        // The total isn't limited here, and a negative delta lowers it: 120 points and -20 give
        // 100.
        battlePassManager.battlePassPoints = old + delta;
        ModelEventBattlePassPointsUpdated.Invoke(
            EventDataPool.instance.GetModelEventBattlePassPointsUpdatedData(old, old + delta, fromContext));
    }

    public void BattlePassClearTask() => battlePassManager.tasks.Clear();

    public void BattlePassAddTask(BPTask task)
    {
        // Add one task per type at most, because progress and completion look a task up by type
        // and take the first match.
        battlePassManager.tasks.Add(task);
        ModelEventBattlePassTaskAdded.Invoke(EventDataPool.instance.GetModelEventBattlePassTaskAddedData(task));
    }

    public void BattlePassProgressTask(BPTaskType taskType, int delta)
    {
        if (battlePassManager.tasks.Find(t => t.taskType == taskType) is not { } task)
        {
            Lantern.Log.Error("[GardenGame].BattlePassProgressTask Faield to find: " + taskType);
            return;
        }
        int old = task.count;
        // Caps the count at the target: 8 of 10 with delta 5 becomes 10. Reaching the target
        // doesn't complete the task; that takes a call of BattlePassTaskMarkAsCompleted.
        task.count = Math.Min(old + delta, task.target);
        ModelEventBattlePassTaskProgressed.Invoke(EventDataPool.instance.GetModelEventBattlePassTaskProgressedData(task, old, task.count));
    }

    public void BattlePassTaskMarkAsCompleted(BPTaskType taskType)
    {
        // A task that is missing, for example because it was completed before, is ignored without
        // a log entry or an event.
        if (battlePassManager.tasks.Find(t => t.taskType == taskType) is not { } task)
            return;
        // Set before the removal and the event, so whoever still holds the task sees it as
        // claimed.
        task.isRewardClaimed = true;
        battlePassManager.tasks.Remove(task);
        ModelEventBattlePassTaskCompleted.Invoke(EventDataPool.instance.GetModelEventBattlePassTaskCompletedData(task));
    }

    /// <summary>Stores what is for sale now, and when each limited offer begins and ends.</summary>
    public void UpdateStoreData(TolStoreData? tolStoreData)
    {
        // Null is stored as well and means that there is no store data. The loops then run over
        // empty lists, and the event is still raised.
        storeManager.tolStoreData = tolStoreData;
        foreach (TolSpecialOfferSet set in tolStoreData?.limitedTimeOffers?.OfType<TolSpecialOfferSet>() ?? [])
            foreach (TolSpecialOffer offer in set.offers ?? [])
                storeManager.SetOfferStatus(offer.id, set.start.ToUnixTimeSeconds(), set.end.ToUnixTimeSeconds());
        // Raised once, after the times of all the offers are stored, so listeners can read them
        // together.
        ModelEventTolStoreUpdated.Invoke(EventDataPool.instance.GetModelEventTolStoreUpdatedData());
    }

    public void SetNeighborsChoice(NeighborChoices newChoices)
    {
        avatarManager.neighborChoices = newChoices;
        ModelEventNeighborsChoiceUpdated.Invoke(EventDataPool.instance.GetModelEventNeighborsChoiceUpdatedData(newChoices));
    }

    public void SetNeighbor(Neighbor? neighbor, Neighbor? waitingNeighbor)
    {
        (avatarManager.invNeighbor, avatarManager.waitingNeighbor) = (neighbor, waitingNeighbor);
        // The exclamation marks only quiet the compiler; null neighbors do reach the listeners.
        ModelEventNeighborUpdated.Invoke(EventDataPool.instance.GetModelEventNeighborUpdatedData(neighbor!, waitingNeighbor!));
    }
}
