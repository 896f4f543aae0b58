/*
 * Carries the daily room task between the game and the backend. Requests go through Call, which
 * adds the event's id, runs one callback for success or failure, and raises the update event after
 * a success. A countdown in OnUpdateFourFPS pays submit rewards and claims a verdict that is due.
 * A room is handed in by the player or by HandInLate, and both ways meet in HandIn. Rewards for
 * votes are paid only in the success callback.
 */
using Tolvane.Merrowdale.Challenge;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>Submits rooms to the backend, fetches their verdicts, and votes on the rooms of others.</summary>
public static class ChallengeHouseAISubControllerExt
{
    /// <summary>Seconds between two background checks for new verdicts.</summary>
    private const float CheckEverySec = 60;

    private static readonly LootChest voteReward = LootChest.ChestHoney(20);

    /// <summary>
    /// Looked up anew at each use, and null until the manager exists and is initialized, so callers
    /// must be ready for a backend that appears late.
    /// </summary>
    private static PlayerAuxSubManager? Backend =>
        MetaManager.instance?.GetSubManager<PlayerAuxSubManager>() is { } backend && backend.IsInit() ? backend : null;

    internal static bool IsBackendThere => Backend != null;

    public static LootChest VoteReward => voteReward;

    public static void OnUpdateFourFPS(ChallengeHouseAISubController feature, HouseLogicContext context, float deltaTime)
    {
        feature.secTillNextCheck -= deltaTime;
        // The countdown restarts only once a backend is found. Until then it stays below zero, so
        // the check is tried at each update and runs as soon as the backend is there.
        if (feature.secTillNextCheck > 0 || Backend == null)
            return;
        feature.secTillNextCheck = CheckEverySec;
        Challenges.GrantSubmitRewards(context.Game);
        TaskLife.Instance.Finish(context.Game);
        // A rating below zero marks a verdict that is not claimed yet. The result needs no
        // callback here, because Call raises the update event; if the rating is still negative a
        // minute later, the claim is sent again.
        if (Challenges.Verdict(context.Game) is { normalizedRating: < 0 } due)
            feature.ClaimChallengeHouseWithServer(due.eventId!, due.challengeHouseId!, static _ => { });
    }

    /// <summary>Unix time at which the verdict is ready: when the next game day starts after the submission.</summary>
    public static long GetReadyToClaimAt(this ChallengeHouse house) => house.submittedAt + UntilMorning(house.submittedAt);

    /// <summary>
    /// Checks again that the task is still today's and the room is ready, since both can change
    /// before the player submits. doneCallback runs only after a success; a failure goes to the
    /// ceremony's Fail instead.
    /// </summary>
    public static void SubmitChallengeHouseToServer(this ChallengeHouseAISubController feature, string challengeHouseDefId,
        string houseTexEncoded, Action? doneCallback)
    {
        HouseGame game = feature.context.Game;
        if (Challenges.Today is not { } def || def.GetChallengeHouseId() != challengeHouseDefId
            || game.houseManager.GetHouse(HouseType.Event) is not { } room || !RoomJudge.IsReady(room, def))
        {
            UIChallengeSubmitCeremonyExt.Fail("Challenge/TooLate");
            return;
        }
        HandIn(game, HouseChallengeEventDef.GetCurActive()!.id, def, room, houseTexEncoded,
            static () => UIChallengeSubmitCeremonyExt.Fail("Error/PleaseCheckConnection"), doneCallback);
    }

    /// <summary>Submits a finished room that the player did not hand in before its day ended.</summary>
    internal static void HandInLate(HouseGame game)
    {
        (string? eventId, string? id) = (game.houseManager.challengeEventId, game.houseManager.challengeHouseDefId);
        // The saved ids are used rather than today's task, which may already be another one. A
        // room that was submitted before is left out, so it is not handed in twice. The request
        // carries no picture, and a failure is not shown to the player.
        if (eventId != null && Challenges.Find(eventId, id) is { } def && game.houseManager.GetHouse(HouseType.Event) is { } room
            && RoomJudge.IsReady(room, def) && Challenges.Submitted(game, eventId, def) == null)
            HandIn(game, eventId, def, room, "", static () => { }, null);
    }

    private static void HandIn(HouseGame game, string eventId, HouseChallengeDef def, House room, string picture, Action failed,
        Action? done)
    {
        string id = def.GetChallengeHouseId();
        // Only the furniture, the units and the start time are taken over from the room. The copy
        // is serialized and the quality is judged before the request leaves, so what the player
        // changes afterwards does not alter the submission.
        var house = new ChallengeHouse(def.houseTemplateId, def.tagIndex)
        {
            decorsInUse = room.decorsInUse,
            houseUnits = room.houseUnits,
            startAt = room.startAt
        };
        Call(game, eventId, "challengeSubmit", failed, () =>
        {
            // Rewards are granted before done runs, so the caller's callback already finds them
            // paid.
            Challenges.GrantSubmitRewards(game);
            done?.Invoke();
        }, new("challengeHouseId", id), new("house", SerializerUtil.Serialize(house)), new("quality", RoomJudge.Quality(room, def)),
            new("picture", picture), new("readyAt", def.voteEnd));
    }

    /// <summary>
    /// Reports true once the backend has accepted the claim, and false on an error or without a
    /// backend. It pays nothing itself; Reward does that.
    /// </summary>
    public static void ClaimChallengeHouseWithServer(this ChallengeHouseAISubController feature, string challengeHouseEventId,
        string challengeHouseDefId, Action<bool>? doneCallback) =>
        Call(feature.context.Game, challengeHouseEventId, "challengeClaim", () => doneCallback?.Invoke(false),
            () => doneCallback?.Invoke(true), With("challengeHouseId", challengeHouseDefId));

    /// <summary>
    /// Asks the backend for two bears whose rooms the player can vote on next, and generates these rooms. The callback gets null if there
    /// is no task today, the player has no votes left, or the backend can't be reached.
    /// </summary>
    public static void RequestVoteStartWithServer(this ChallengeHouseAISubController feature,
        Action<ChallengeHouseVoteOption[]?> doneCallback)
    {
        HouseLogicContext context = feature.context;
        if (Challenges.Today is not { } def)
        {
            doneCallback(null);
            return;
        }
        Call(context.Game, HouseChallengeEventDef.GetCurActive()!.id, "challengeVoteStart", () => doneCallback(null), () =>
        {
            // The options are read inside the callback, after the answer. A room that an option
            // already has is kept, and only a missing one is generated. Without options the loop
            // does nothing and the caller gets null, as after a failure.
            ChallengeHouseVoteOption[]? options = context.Game.auxChallengeHouseManager?.voteOptions;
            foreach (ChallengeHouseVoteOption option in options ?? [])
                option.house ??= RoomsOfOthers.Furnish(def, option.pid!);
            doneCallback(options);
        }, With("challengeHouseId", def.GetChallengeHouseId()));
    }

    /// <summary>
    /// Sends only the first of the pids, or null if the array is empty. The honey, the letter and
    /// the event follow once the backend has accepted the vote, so a failed one pays nothing.
    /// </summary>
    public static void VoteToServer(this ChallengeHouseAISubController feature, string eventId, string challengeHouseDefId, string[] pids,
        Action<bool>? doneCallback) =>
        Call(feature.context.Game, eventId, "challengeVote", () => doneCallback?.Invoke(false), () =>
        {
            feature.context.Game.GrantLoot(voteReward, AnalyticsSource.Challenge_VoteReward, challengeHouseDefId);
            Letters.SendNote(feature.context.Game,
                new MailChallengeHouseVoted { eventId = eventId, challengeHouseDefId = challengeHouseDefId }, challengeHouseDefId,
                Challenges.Find(eventId, challengeHouseDefId));
            feature.context.Game.ModelEventAuxChallengeVoteSubmitted.Invoke(
                EventDataPool.instance.GetModelEventAuxChallengeVoteSubmittedData(eventId, challengeHouseDefId));
            doneCallback?.Invoke(true);
        }, With("votedPid", pids.FirstOrDefault()));

    public static LootChest[] RollGacha(this ChallengeHouseAISubController feature) => DayBox.Items(feature.context.Game);

    public static void WatchAdToRerollGacha(this ChallengeHouseAISubController feature)
    {
        // No ad is requested if there are no other items to roll.
        if (DayBox.HasOthers(feature.context.Game))
            feature.context.Ai.WatchAd?.Invoke("ChallengeBox", state =>
            {
                // Asked again after the ad, because the box may have been kept in the meantime,
                // and a new roll would then replace its items.
                if (state == AdViewState.Success && !DayBox.IsKept(feature.context.Game))
                    DayBox.Roll(feature.context.Game);
            });
    }

    public static void PurchaseGacha(this ChallengeHouseAISubController feature) => DayBox.Keep(feature.context.Game);

    /// <summary>Grants the reward for a verdict, but only once.</summary>
    internal static List<LootChest> Reward(HouseGame game, ChallengeHouseResult result)
    {
        if (Challenges.IsRewarded(game, result))
            return [];
        // Marked before anything is granted, so that a second call, even one set off by the
        // granting itself, gets an empty list and pays nothing.
        Challenges.SetRewarded(game, result);
        List<LootChest> rewards = [.. Ratings.Reward(Challenges.Find(result.eventId, result.challengeHouseId), result.normalizedRating)];
        foreach (LootChest reward in rewards)
            game.GrantLoot(reward, AnalyticsSource.Challenge_PlacementReward, result.challengeHouseId!);
        return rewards;
    }

    /// <summary>
    /// Without a backend, failed runs at once, before this method returns; otherwise one of the
    /// callbacks runs when the answer comes. done runs before the update event, so listeners see
    /// what it has changed.
    /// </summary>
    private static void Call(HouseGame game, string eventId, string action, Action failed, Action done,
        params KeyValuePair<string, object?>[] values)
    {
        if (Backend is not { } backend)
        {
            failed();
            return;
        }
        backend.ServerGeneric(action, _ =>
        {
            done();
            game.ModelEventAuxChallengeHouseUpdated.Invoke(EventDataPool.instance.GetModelEventAuxChallengeHouseUpdatedData());
        }, _ =>
        {
            failed();
            return true;
        }, false, [new("eventId", eventId), .. values]);
    }

    private static KeyValuePair<string, object?> With(string key, object? value) => new(key, value);

    /// <summary>
    /// Seconds until the next game day starts. One hour after a day's start, 86400 - 3600 = 82800
    /// are left; exactly at the start it is a full 86400, not 0.
    /// </summary>
    private static long UntilMorning(long unix) => 86400 - (unix - ServerTimeSubManager.DayStartHour * 3600) % 86400;
}
