using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Challenge;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Merge;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Season;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests;

/// <summary>What season, school and task of the day promise.</summary>
public sealed partial class PromiseTests
{
    private (Action, (string, double)[]) OfEvents(string what) => what switch
    {
        "task of the season" => Task(),
        "guest of the season" => Guest(),
        "step of the pass" => Step(),
        "present at school" => SchoolPresent(),
        "verdict on a room" => Verdict(),
        "box of the day" => (() => DayBox.Keep(Houses), [(Furniture, DayBox.Items(Houses).Length)]),
        _ => throw new ArgumentOutOfRangeException(nameof(what)),
    };

    private BattlePassDef BeginSeason()
    {
        BattlePassDef season = BattlePassDef.GetActive()!;
        Game.battlePassManager.battlePassId = season.id;
        return season;
    }

    private (Action, (string, double)[]) Task()
    {
        BeginSeason();
        Game.BattlePassAddTask(new BPTask { taskType = BPTaskType.Login, target = 1, count = 1, rewards = [LootChest.ChestBattlePassPts(15)] });
        return (() => run.Ai.GetAISubController<BattlePassGardenAISubController>()!.CompleteTask(BPTaskType.Login), [(Points, 15)]);
    }

    /// <summary>The tea has been drunk, and the parcel is ready.</summary>
    private (Action, (string, double)[]) Guest()
    {
        BeginSeason();
        SeasonGuest.Follow(run.Ai.context);
        Game.avatarManager.invBPGuestUntil = IdleTimer.Create(ServerTime.Unix - 1, 1);
        SeasonGuest.Follow(run.Ai.context);
        return (() => SeasonGuest.Invite(run.Ai.context), [(Points, SeasonGuest.Points)]);
    }

    private (Action, (string, double)[]) Step()
    {
        BattlePassDef season = BeginSeason();
        Game.GrantLoot(new LootChest(season.tierUnlockCost!) { dropCount = season.tierUnlockCost!.dropCount * 3 }, AnalyticsSource.Cheat);
        int next = SeasonPass.Reached(Game.battlePassManager, season) + 1;
        return (() => run.Ai.GetAISubController<BattlePassGardenAISubController>()!.UnlockTierWithGems(next),
            [(season.tierUnlockCost.specType.ToString(), -season.tierUnlockCost.dropCount.Standard()), (Points, season.rewardTiers[next].req - Game.battlePassManager.battlePassPoints)]);
    }

    private (Action, (string, double)[]) SchoolPresent()
    {
        BeginSchool();
        string purse = MergeTable.Id("ManyCoins");
        MergeItem item = MergeTable.Put(Houses, new MergeSpawnContextBoard(Houses.mergeEventManager.board.FindClosestVacantLoc(Houses, default)), purse);
        return (() => MergeDeeds.Claim(Houses, item), Of([((MBLootItemTemplate)MBItemTemplate.GetById(purse)!).drop!]));
    }

    private (Action, (string, double)[]) Verdict()
    {
        const float liked = 0.8f;
        HouseChallengeDef task = Challenges.Today!;
        var verdict = new ChallengeHouseResult { eventId = HouseChallengeEventDef.GetCurActive()!.id, challengeHouseId = task.GetChallengeHouseId(), normalizedRating = liked };
        return (() => ChallengeHouseAISubControllerExt.Reward(Houses, verdict), Of(Ratings.Reward(task, liked)));
    }
}
