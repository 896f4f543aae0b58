using Tolvane.Merrowdale.Challenge;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>Hands rooms in, hears how they were liked, and judges others.</summary>
public static class ChallengeHouseAISubControllerExt
{
    /// <summary>The valley's word comes by itself in the morning.</summary>
    private const float CheckEverySec = 60;

    private static readonly LootChest voteReward = LootChest.ChestHoney(20);

    private static PlayerAuxSubManager? Backend => MetaManager.instance?.GetSubManager<PlayerAuxSubManager>() is { } backend && backend.IsInit() ? backend : null;

    internal static bool IsBackendThere => Backend != null;

    public static LootChest VoteReward => voteReward;

    public static void OnUpdateFourFPS(ChallengeHouseAISubController feature, HouseLogicContext context, float deltaTime)
    {
        feature.secTillNextCheck -= deltaTime;
        if (feature.secTillNextCheck > 0 || Backend == null)
            return;
        feature.secTillNextCheck = CheckEverySec;
        if (Challenges.Verdict(context.Game) is { normalizedRating: < 0 } due)
            feature.ClaimChallengeHouseWithServer(due.eventId!, due.challengeHouseId!, static _ => { });
    }

    /// <summary>The verdict is in when the day of the task is over.</summary>
    public static long GetChallengeHouseClaimAt(ChallengeHouse house) => house.submittedAt + UntilMorning(house.submittedAt);

    public static void SubmitChallengeHouseToServer(ChallengeHouseAISubController feature, HouseLogicContext context, string challengeHouseDefId, string houseTexEncoded, Action? doneCallback)
    {
        HouseGame game = context.Game;
        if (Challenges.Today is not { } def || def.GetChallengeHouseId() != challengeHouseDefId || game.houseManager.GetHouse(HouseType.Event) is not { } room || !RoomJudge.IsReady(room, def))
        {
            UIChallengeSubmitCeremonyExt.Fail("Challenge/TooLate");
            return;
        }
        var house = new ChallengeHouse(def.houseTemplateId, def.tagIndex) { decorsInUse = room.decorsInUse, houseUnits = room.houseUnits, startAt = room.startAt };
        Call(context, HouseChallengeEventDef.GetCurActive()!.id, "challengeSubmit", static () => UIChallengeSubmitCeremonyExt.Fail("Error/PleaseCheckConnection"), () =>
        {
            if (def.rewardSubmit is { } reward)
                game.GrantLoot(reward, AnalyticsSource.Challenge_SubmitReward, challengeHouseDefId);
            Letters.Note(game, new MailChallengeHouseSubmitted { eventId = HouseChallengeEventDef.GetCurActive()?.id, challengeHouseDefId = challengeHouseDefId }, challengeHouseDefId, def);
            doneCallback?.Invoke();
        }, new("challengeHouseId", challengeHouseDefId), new("house", SerializerUtil.Serialize(house)), new("quality", RoomJudge.Quality(room, def)), new("picture", houseTexEncoded), new("readyAt", def.voteEnd));
    }

    public static void ClaimChallengeHouseWithServer(ChallengeHouseAISubController feature, HouseLogicContext context, string challengeHouseEventId, string challengeHouseDefId, Action<bool>? doneCallback) =>
        Call(context, challengeHouseEventId, "challengeClaim", () => doneCallback?.Invoke(false), () => doneCallback?.Invoke(true), With("challengeHouseId", challengeHouseDefId));

    /// <summary>The two rooms, furnished as those bears would; none when there is nothing to judge now.</summary>
    public static void RequestVoteStartWithServer(ChallengeHouseAISubController feature, HouseLogicContext context, Action<ChallengeHouseVoteOption[]?> doneCallback)
    {
        if (Challenges.Today is not { } def)
        {
            doneCallback(null);
            return;
        }
        Call(context, HouseChallengeEventDef.GetCurActive()!.id, "challengeVoteStart", () => doneCallback(null), () =>
        {
            ChallengeHouseVoteOption[]? options = context.Game.auxChallengeHouseManager?.voteOptions;
            foreach (ChallengeHouseVoteOption option in options ?? [])
                option.house ??= RoomsOfOthers.Furnish(def, option.pid!);
            doneCallback(options);
        }, With("challengeHouseId", def.GetChallengeHouseId()));
    }

    public static void VoteToServer(ChallengeHouseAISubController feature, HouseLogicContext context, string eventId, string challengeHouseDefId, string[] pids, Action<bool>? doneCallback) =>
        Call(context, eventId, "challengeVote", () => doneCallback?.Invoke(false), () =>
        {
            context.Game.GrantLoot(voteReward, AnalyticsSource.Challenge_VoteReward, challengeHouseDefId);
            Letters.Note(context.Game, new MailChallengeHouseVoted { eventId = eventId, challengeHouseDefId = challengeHouseDefId }, challengeHouseDefId, Challenges.Find(eventId, challengeHouseDefId));
            context.Game.ModelEventAuxChallengeVoteSubmitted.Invoke(EventDataPool.instance.GetModelEventAuxChallengeVoteSubmittedData(eventId, challengeHouseDefId));
            doneCallback?.Invoke(true);
        }, With("votedPid", pids.FirstOrDefault()));

    public static LootChest[]? RollGacha(ChallengeHouseAISubController feature, HouseLogicContext context) => DayBox.Items(context.Game);

    public static void WatchAdToRerollGacha(this ChallengeHouseAISubController feature) => feature.context.Ai.WatchAd?.Invoke("ChallengeBox", state =>
    {
        if (state == AdViewState.Success && !DayBox.IsKept(feature.context.Game))
            DayBox.Roll(feature.context.Game);
    });

    public static void PurchaseGacha(this ChallengeHouseAISubController feature) => DayBox.Keep(feature.context.Game);

    /// <summary>The reward for a verdict, once.</summary>
    internal static List<LootChest> Reward(HouseGame game, ChallengeHouseResult result)
    {
        if (Challenges.IsRewarded(game, result))
            return [];
        Challenges.SetRewarded(game, result);
        List<LootChest> rewards = [.. Ratings.Reward(Challenges.Find(result.eventId, result.challengeHouseId), result.normalizedRating)];
        foreach (LootChest reward in rewards)
            game.GrantLoot(reward, AnalyticsSource.Challenge_PlacementReward, result.challengeHouseId!);
        return rewards;
    }

    private static void Call(HouseLogicContext context, string eventId, string action, Action failed, Action done, params KeyValuePair<string, object?>[] values)
    {
        if (Backend is not { } backend)
        {
            failed();
            return;
        }
        backend.ServerGeneric(action, _ =>
        {
            done();
            context.Game.ModelEventAuxChallengeHouseUpdated.Invoke(EventDataPool.instance.GetModelEventAuxChallengeHouseUpdatedData());
        }, _ =>
        {
            failed();
            return true;
        }, false, [new("eventId", eventId), .. values]);
    }

    private static KeyValuePair<string, object?> With(string key, object? value) => new(key, value);

    private static long UntilMorning(long unix) => 86400 - (unix - 7 * 3600) % 86400;
}
