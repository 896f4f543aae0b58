using Tolvane.Merrowdale.Challenge;
using Tolvane.Merrowdale.Race;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// The letters in the player's mailbox. They contain the rewards of races, submitted rooms and promo codes, or confirm that a room or a
/// vote was submitted.
/// </summary>
internal static class Letters
{
    /// <summary>Seconds until a letter expires. The rewards of an unopened letter are granted then.</summary>
    private const long KeptSec = 30 * 86400;

    private const string Busy = "Busy";

    private const int LookEverySec = 5;

    private static long nextLookAt;

    /// <summary>
    /// Locks the mailbox while the player opens a loot box, listens to a story or follows the guide, so that no reward interrupts this.
    /// Grants the rewards of expired letters.
    /// </summary>
    internal static void OnUpdate(GardenGame game)
    {
        bool isBusy = UI.OverlaySubView.instance?.GetOpenedOverlay<UIChestOpeningView>() != null
            || UI.StorySubView.instance?.StoryView?.SpeechDialog is { IsDisplayed: true }
            || Core.GameModes.instance?.guideAI.IsHaveGuideLock == true;
        if (isBusy != game.mailboxManager.IsMailLock())
        {
            if (isBusy)
                game.mailboxManager.IncLock(Busy);
            else
                game.mailboxManager.DecLock(Busy);
        }
        if (!isBusy && game.mailboxManager.mails.Find(IsOver) is { } old)
            PayOut(game, old);
        if (ServerTime.Unix < nextLookAt && nextLookAt - ServerTime.Unix <= LookEverySec)
            return;
        nextLookAt = ServerTime.Unix + LookEverySec;
        TellOfRooms(game);
    }

    private static bool IsOver(Mail letter) => letter is { IsKnown: true, ttl: > 0 } && letter.ttl < ServerTime.Unix;

    /// <summary>
    /// Sends a letter for each verdict on a submitted room. Removes the letter if the player has already seen the verdict elsewhere.
    /// </summary>
    private static void TellOfRooms(GardenGame game)
    {
        game.mailboxManager.mails.RemoveAll(letter => letter is MailChallengeHouseResult { challengeHouseResult: { } heard }
            && Challenges.IsRewarded(game, heard));
        if (Challenges.Verdict(game) is { normalizedRating: >= 0 } result
            && !game.mailboxManager.mails.Exists(letter => letter is MailChallengeHouseResult { challengeHouseResult: { } told }
                && told.challengeHouseId == result.challengeHouseId && told.eventId == result.eventId))
            // Store only the IDs, since the letter needs no copy of the room.
            Send(game, new MailChallengeHouseResult
            {
                challengeHouseResult = new ChallengeHouseResult
                {
                    eventId = result.eventId,
                    challengeHouseId = result.challengeHouseId,
                    normalizedRating = result.normalizedRating
                }
            });
    }

    /// <summary>Grants a letter's rewards. For a verdict on a room, does nothing if the player already got them elsewhere.</summary>
    internal static void Give(GardenGame game, Mail letter)
    {
        if (letter is MailChallengeHouseResult { challengeHouseResult: { } result })
        {
            if (Challenges.IsRewarded(game, result))
                return;
            Challenges.SetRewarded(game, result);
        }
        AnalyticsSource source = letter switch
        {
            MailChallengeHouseResult => AnalyticsSource.Challenge_PlacementReward,
            MailRaceResult => AnalyticsSource.RaceClaim_Reward,
            MailPromoCode => AnalyticsSource.PromoCode_Reward,
            _ => AnalyticsSource.StartGrant,
        };
        foreach (LootChest present in Presents(letter).ToArray())
            game.GrantLoot(present, source, "Mail");
    }

    private static void PayOut(GardenGame game, Mail letter)
    {
        game.mailboxManager.RemoveMail(letter.instanceId);
        bool isEmpty = !Presents(letter).Any();
        Give(game, letter);
        if (!isEmpty)
            Panel.Say("Post/PaidOut");
    }

    /// <summary>
    /// Sends a letter without a reward that confirms a submitted room or a vote, and expires when the verdict is ready. Returns false if
    /// there is such a letter for this task already.
    /// </summary>
    internal static bool SendNote(BaseGame game, Mail note, string? challengeHouseDefId, HouseChallengeDef? task)
    {
        if (task == null || game.mailboxManager.mails.Exists(other => other.GetType() == note.GetType()
            && TaskOf(other) == challengeHouseDefId))
            return false;
        Send(game, note);
        note.ttl = task.voteEnd;
        return true;
    }

    internal static string? TaskOf(Mail letter) => letter switch
    {
        MailChallengeHouseSubmitted handedIn => handedIn.challengeHouseDefId,
        MailChallengeHouseVoted judged => judged.challengeHouseDefId,
        _ => null,
    };

    internal static void Send(BaseGame game, Mail letter)
    {
        letter.ttl = ServerTime.Unix + KeptSec;
        letter.instanceId = ++game.mailboxManager.instanceId;
        game.mailboxManager.mails.Add(letter);
    }

    internal static IEnumerable<LootChest> Presents(Mail letter) => letter switch
    {
        MailRaceResult race => Races.Prize(LiveEventDef.GetById(race.eventId), race.rank).GetRewards(),
        MailChallengeHouseResult { challengeHouseResult: { } result } =>
            Ratings.Reward(Challenges.Find(result.eventId, result.challengeHouseId), result.normalizedRating),
        MailPromoCode word => PromoCodeDef.GetByPromoCode(word.promoCode)?.rewards ?? [],
        _ => [],
    };
}
