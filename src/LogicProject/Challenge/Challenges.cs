using Tolvane.Merrowdale.Houses;
using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Challenge;

/// <summary>The task of the day, the player's room for it, and the verdicts on earlier rooms.</summary>
internal static class Challenges
{
    internal const int FromQuest = 52;

    private const int FromGarden = 6;

    private const string RoomThanks = "RoomThanks", Until = "Until";

    internal static bool IsKnown(BaseGame game) => HouseGate.IsOpen(game) && GardenProgress.HasCome(game, FromQuest, FromGarden);

    internal static HouseChallengeDef? Today => HouseChallengeEventDef.GetCurActive()?.GetHouseChallengeDefReadyForEntry();

    /// <summary>Whether there is a task today that the player has not looked at yet.</summary>
    internal static bool IsNew(BaseGame game) =>
        IsKnown(game) && Today is { } today && game.houseManager.newLabelSeenChallengeHouseDefId != today.GetChallengeHouseId();

    internal static void SetSeen(BaseGame game) => game.houseManager.newLabelSeenChallengeHouseDefId = Today?.GetChallengeHouseId();

    /// <summary>The room as it was submitted; null while the player is still furnishing it.</summary>
    internal static ChallengeHouse? Submitted(BaseGame game, string? eventId, HouseChallengeDef def) =>
        Array.Find(game.auxChallengeHouseManagers ?? [], m => m.challengeId == eventId)?.GetChallengeHouse(def.GetChallengeHouseId());

    /// <summary>
    /// Returns the earliest verdict that is ready and not claimed yet. <paramref name="told"/> limits the search to one room, such as the
    /// one that a letter is about.
    /// </summary>
    internal static ChallengeHouseResult? Verdict(BaseGame game, ChallengeHouseResult? told = null) =>
        HandedIn(game).FirstOrDefault(r => (told == null || Key(r) == Key(told)) && !IsRewarded(game, r)
            && ServerTime.Unix >= ((ChallengeHouse)r.house!).GetReadyToClaimAt());

    /// <summary>
    /// Grants the reward for each submitted room exactly once, also for rooms that were submitted on another device. The save stores the
    /// time at which the last rewarded room was submitted.
    /// </summary>
    internal static void GrantSubmitRewards(HouseGame game)
    {
        long until = game.metaPerksManager.GetPerk(RoomThanks)?.GetVar(Until, 0L) ?? 0;
        foreach (ChallengeHouseResult room in HandedIn(game).Where(room => ArrivedAt(room) > until))
        {
            game.metaPerksManager.GetOrAddPerk(RoomThanks).SetVar(Until, ArrivedAt(room));
            HouseChallengeDef? task = Find(room.eventId, room.challengeHouseId);
            var note = new MailChallengeHouseSubmitted { eventId = room.eventId, challengeHouseDefId = room.challengeHouseId };
            // Older saves don't contain the time of the last rewarded room. But if there is a letter about this room already, SendNote
            // returns false, and the reward isn't granted again.
            if (!IsRewarded(game, room) && AI.Letters.SendNote(game, note, room.challengeHouseId, task)
                && task!.rewardSubmit is { } present)
                game.GrantLoot(present, AnalyticsSource.Challenge_SubmitReward, room.challengeHouseId!);
        }
    }

    /// <summary>
    /// Whether the reward for this verdict was granted. Stored in the same save as the reward, so that neither is kept without the other.
    /// </summary>
    internal static bool IsRewarded(BaseGame game, ChallengeHouseResult result) =>
        game.houseManager.completedHouseCount.ContainsKey(Key(result));

    internal static void SetRewarded(BaseGame game, ChallengeHouseResult result) => game.houseManager.AddCompletedHouseId(Key(result));

    internal static HouseChallengeDef? Find(string? eventId, string? challengeHouseId) =>
        HouseChallengeEventDef.GetEventDef(eventId, challengeHouseId)?.GetHouseChallengeDef(challengeHouseId);

    /// <summary>Returns the room for the task, and builds it if the player has none yet.</summary>
    internal static House Room(HouseGame game, HouseChallengeDef def)
    {
        string id = def.GetChallengeHouseId();
        if (game.houseManager.challengeHouseDefId == id && game.houseManager.GetHouse(HouseType.Event) is { } room)
        {
            // A room from an older version may lack the furniture that the task provides: add it.
            foreach (LootChest lent in def.hDecorReq ?? [])
                if (room.CountHouseDecor(lent.dropType!) == 0)
                    game.CreateHouseDecorInstanceOnly(HouseType.Event, lent.dropType!, isPlayerOwned: false, isCanRemove: false,
                        RoomSpace.Start(HouseDecorTemplate.GetById(lent.dropType)!.decorType), System.Numerics.Vector2.One,
                        isPlayVfx: false);
            return room;
        }
        TaskLife.Instance.Enter(game, id);
        return game.houseManager.GetHouse(HouseType.Event)!;
    }

    /// <summary>All rooms that the player has submitted, the earliest first.</summary>
    private static IEnumerable<ChallengeHouseResult> HandedIn(BaseGame game) =>
        (game.auxChallengeHouseManagers ?? [])
            .SelectMany(static season =>
                season.houses.Select(h =>
                    new ChallengeHouseResult
                    {
                        eventId = season.challengeId,
                        challengeHouseId = h.Key,
                        house = h.Value,
                        normalizedRating = h.Value.normalizedRating
                    }))
            .OrderBy(ArrivedAt);

    private static long ArrivedAt(ChallengeHouseResult room) => ((ChallengeHouse)room.house!).submittedAt;

    private static string Key(ChallengeHouseResult result) => $"{result.eventId}/{result.challengeHouseId}";
}
