using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Quests;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Runs the garden's quests. The first one begins when coins are first counted at the till, each later one shortly after the player has
/// claimed the previous reward. Quests for crop levels are checked four times a second, those for gold or coins are updated by events.
/// </summary>
public static class QuestAISubControllerExt
{
    private const double PauseSec = 1.5;

    private static readonly PerGame<double> secTillNext = new(0);

    /// <summary>
    /// Updates a quest for collected gold. Only income of this garden counts, not gold that the player spends or earns in another place,
    /// such as the greenhouse.
    /// </summary>
    internal static void CountGold(GardenGame game, ModelEventResourceUpdatedData data)
    {
        if (data.specType == SpecType.Gold && data.src != CoreGameType.Visited && data.originalDelta > IdleNum.zero
            && game.questManager.quest is QuestCollectGold quest)
            Advance(game, quest, quest.curProgress + data.originalDelta);
    }

    internal static void CountCoins(GardenGame game, ModelEventItemBoxUpdatedData data)
    {
        if (data.newItemCount >= data.oldItemCount || data.oldValue.isZero)
            return;
        if (game.questManager.questsGenerated == 0)
            Begin(game);
        else if (game.questManager.quest is QuestCollectCoins quest)
            Advance(game, quest, quest.curProgress + new IdleNum(data.oldItemCount - data.newItemCount));
    }

    public static void FirstUpdate(QuestAISubController feature, GardenLogicContext context)
    {
        if (context.Game.questManager is { quest: null, questsGenerated: > 0 })
            Begin(context.Game);
    }

    public static void OnUpdateFourFPS(QuestAISubController feature, GardenLogicContext context, float deltaTime)
    {
        GardenGame game = context.Game;
        switch (game.questManager.quest)
        {
            case null when game.questManager.questsGenerated > 0 && (secTillNext[game] -= deltaTime) <= 0: Begin(game); break;
            case QuestCropLvl quest:
                Advance(game, quest, new IdleNum(game.floorManager.GetOrAddFloor(quest.cropTemplateId).lvl + 1));
                break;
            case QuestTotalCropLvl quest: Advance(game, quest, new IdleNum(GardenProgress.TotalCropLvl(game))); break;
        }
    }

    /// <summary>
    /// Claims the reward of a completed quest. With choice 1, the player takes a tea break and gets three times the gold.
    /// </summary>
    public static void ClaimQuest(this QuestAISubController feature, int choiceIndex, Action<bool>? doneCallback)
    {
        GardenLogicContext context = feature.Garden;
        if (context.Game.questManager.quest is not { } quest || quest.curProgress < quest.tgtProgress)
        {
            doneCallback?.Invoke(false);
            return;
        }
        LootChest? price = choiceIndex == 1 ? quest.rewardChoice?.GetCost(0) : null;
        Payment.Pay(context, price, AnalyticsSource.Quest_Claim, "", error =>
        {
            bool isPaid = error == null && context.Game.questManager.quest == quest;
            if (isPaid)
                Reward(context.Game, quest, price is null ? 1 : Rules.QuestTeaMul);
            doneCallback?.Invoke(isPaid);
        });
    }

    /// <summary>
    /// Removes a completed quest that the player hadn't claimed when the garden ended. Returns its rewards without the gold, which has no
    /// value in other gardens.
    /// </summary>
    internal static LootChest[] TakeDone(GardenGame game, QuestManager quests)
    {
        if (quests.quest is not { } quest || quest.curProgress < quest.tgtProgress)
            return [];
        quests.quest = null;
        game.ModifyPlayerStatInt(PlayerStat.QuestCompleted, 1);
        return [.. quest.Rewards().Where(static reward => reward.specType != SpecType.Gold)];
    }

    private static void Begin(GardenGame game)
    {
        Quest? waiting = game.questManager.waiting.Find(static q => q.IsKnown);
        game.questManager.waiting.Remove(waiting!);
        game.questManager.quest = waiting ?? QuestMaker.Next(game);
        game.ModelEventQuestNew.Invoke(EventDataPool.instance.GetModelEventQuestNewData());
    }

    internal static void Advance(GardenGame game, Quest quest, IdleNum progress)
    {
        progress = IdleNumUtil.Min(progress, quest.tgtProgress);
        if (progress == quest.curProgress)
            return;
        IdleNum old = quest.curProgress;
        quest.curProgress = progress;
        game.ModelEventQuestProgressUpdated.Invoke(EventDataPool.instance.GetModelEventQuestProgressUpdatedData(old, progress));
    }

    private static void Reward(GardenGame game, Quest quest, int goldMul)
    {
        game.questManager.quest = null;
        secTillNext[game] = PauseSec;
        foreach (LootChest reward in quest.Rewards())
            game.GrantLoot(reward.specType == SpecType.Gold ? LootChest.ChestGold(reward.dropCount * goldMul) : reward,
                AnalyticsSource.Quest_Claim);
        game.ModifyPlayerStatInt(PlayerStat.QuestCompleted, 1);
        game.UpdateQuestCompleted(quest.rewardChoice?.GetReward(0), game.questManager.questsCompleted + 1);
        TolAnalyticsSubManager.LogQuestCompleted(
            game.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, 0),
            game.playerStatsManager.GetPlayerStat(PlayerStat.GardenSubChapter, 0), game.questManager.questsCompleted,
            ServerTime.Unix - quest.startAt);
    }
}
