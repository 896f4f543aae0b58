using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Quests;

/// <summary>
/// Creates the next quest. Some quests are fixed for a garden, such as the one for its story. All others are general quests, whose kinds
/// take turns; each takes a few minutes at the current income.
/// </summary>
internal static class QuestMaker
{
    /// <summary>Lowest gold per second used to calculate rewards, since there is no income before the first harvest.</summary>
    private static readonly IdleNum leastRate = new(4);

    private const int FewestLevels = 3;

    /// <summary>A quest for crop levels may take this many times as long as other quests.</summary>
    private const double LongestWhile = 2;

    internal static Quest Next(GardenGame game)
    {
        // There are only general quests in an event's garden, and in all gardens after the first round through the chapters.
        bool isFirstRound = game is not LTEGardenGame && game.gardenLvl < ChapterTemplate.ChapterCount();
        int place = ++game.questManager.questsGenerated;
        QuestRow row = (isFirstRound && !Stories.IsTold(game) ? QuestRow.StoryBefore(game.gardenTemplateId, place) : null)
            ?? RowNow(game, QuestRow.For(game.gardenTemplateId, place, isFirstRound));
        LootChoice reward = Reward(game, row);
        Quest quest = row.Kind switch
        {
            nameof(QuestCropLvl) => row.Target > 0 ? new QuestCropLvl(row.CropId, row.Target, reward) : CropLvl(game, reward),
            nameof(QuestTotalCropLvl) => new QuestTotalCropLvl(row.Target > 0 ? row.Target : TotalTarget(game), reward),
            nameof(QuestCollectCoins) => new QuestCollectCoins(row.Target > 0 ? row.Target : CoinTarget(game), reward),
            nameof(QuestCollectGold) =>
                new QuestCollectGold(IdleNumUtil.Truncated(IdleNumUtil.Max(GardenIncome.Of(game).Rate, leastRate) * Rules.QuestSec, 2),
                    reward),
            nameof(QuestStory) => new QuestStory(
                game.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, 0),
                game.playerStatsManager.GetPlayerStat(PlayerStat.GardenSubChapter, 0), row.Order, reward),
            _ => throw new InvalidOperationException($"There is no quest of the kind {row.Kind}."),
        };
        quest.startAt = ServerTime.Unix;
        game.questManager.lastKind = row.Kind;
        return quest;
    }

    /// <summary>
    /// Returns the given quest if it fits now, otherwise a quest for gold or coins that rewards at least as many gems. Quests with a fixed
    /// target always fit. Quests for crop levels fit if there are levels left that aren't too expensive. All other quests fit if the
    /// previous quest was of a different kind.
    /// </summary>
    private static QuestRow RowNow(GardenGame game, QuestRow row)
    {
        if (row.Target > 0 || (row.Kind is nameof(QuestCropLvl) or nameof(QuestTotalCropLvl)
            ? IsTimeToGrow(game)
            : row.Kind != game.questManager.lastKind))
            return row;
        QuestRow other = QuestRow.OfRotation(game.questManager.lastKind == nameof(QuestCollectGold)
            ? nameof(QuestCollectCoins)
            : nameof(QuestCollectGold));
        return other with { Gems = Math.Max(other.Gems, row.Gems) };
    }

    private static bool IsTimeToGrow(GardenGame game) => GardenProgress.TotalCropLvl(game) < HighestTotal(game)
        && (GardenIncome.Of(game).Rate is var rate && rate.isZero || LevelsOfAWhile(game).Cost <= rate * (Rules.QuestSec * LongestWhile));

    private static int HighestTotal(GardenGame game) => game.Template.cropFloorDefs.Length * (int)game.Template.gardenMaxLvlType;

    private static LootChoice Reward(GardenGame game, QuestRow row)
    {
        List<LootChest> rewards = [
            LootChest.ChestGold(IdleNumUtil.RoundBelow1K(IdleNumUtil.Max(GardenIncome.Of(game).Rate, leastRate) * row.RewardSec))];
        if (row.Gems > 0)
            rewards.Add(LootChest.ChestGems(row.Gems));
        if (row.Hearts > 0)
            rewards.Add(LootChest.ChestHeart(new IdleNum(row.Hearts)));
        return new LootChoice([.. rewards], [TeaBreak.Price("QuestTriple")]);
    }

    private static QuestCropLvl CropLvl(GardenGame game, LootChoice reward)
    {
        (CropFloorDef def, int levels, _) = LevelsOfAWhile(game);
        return new QuestCropLvl(def.defId, game.floorManager.GetOrAddFloor(def.defId).lvl + 1 + levels, reward);
    }

    private static int TotalTarget(GardenGame game) =>
        Math.Min(GardenProgress.TotalCropLvl(game) + Math.Max(FewestLevels, (int)Math.Round(LevelsOfAWhile(game).Levels * 1.5)),
            HighestTotal(game));

    private static int CoinTarget(GardenGame game) =>
        Math.Max(10, (int)Math.Round(Rules.QuestSec * GardenIncome.Of(game).DeliveriesPerSec / 10) * 10);

    /// <summary>
    /// The crop whose next level pays back soonest, with the number of levels that a few minutes of income can buy, and their price.
    /// </summary>
    private static (CropFloorDef Def, int Levels, IdleNum Cost) LevelsOfAWhile(GardenGame game)
    {
        int highest = FloorPrices.HighestLvl(game);
        CropFloorDef def = game.Template.cropFloorDefs
            .Where(d => game.floorManager.GetOrAddFloor(d.defId) is { lvl: >= 0 } f && f.lvl < highest)
            .MinBy(d => PaybackSec(game, d))
            ?? game.Template.cropFloorDefs[0];
        int lvl = Math.Max(0, game.floorManager.GetOrAddFloor(def.defId).lvl), levels = 0;
        IdleNum budget = GardenIncome.Of(game).Rate * Rules.QuestSec, cost = IdleNum.zero;
        for (; lvl + levels < highest && (cost < budget || levels < FewestLevels); levels++)
            cost += FloorPrices.Level(game, def, lvl + levels + 1);
        return (def, levels, cost);
    }

    /// <summary>
    /// Payback time of a crop's next level in seconds. The upgrade button uses the same value, so a player who follows the button completes
    /// the quest.
    /// </summary>
    private static double PaybackSec(GardenGame game, CropFloorDef def)
    {
        int next = game.floorManager.GetOrAddFloor(def.defId).lvl + 1;
        IdleNum gain = GardenIncome.Of(game).GainOfLevel(game.Template.GetFloorIndex(def.defId) - 1, next);
        return gain.isZero ? double.MaxValue : (FloorPrices.Level(game, def, next) / gain).Standard();
    }
}
