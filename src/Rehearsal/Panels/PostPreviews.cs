/*
 * Fills the mailbox with one letter of several kinds and opens it, and shows the card for the
 * secret word. The letters are sent while the preview opens, not in Before, so each opening
 * replaces the whole mailbox. The race letter needs an active race and takes its field from
 * RacePreviews.Standing.
 */
using Tolvane.Merrowdale.Challenge;
using Tolvane.Merrowdale.Events;

namespace Tolvane.Merrowdale.View;

internal sealed class PostPreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("letters", static (game, view) =>
        {
            SendSome(game);
            LettersPanel.Open(game, view);
        }) { NamesRace = true },
        new("secret word", static (_, _) => SecretWordCard.Open()),
    ];

    private static void SendSome(GardenGame game)
    {
        // Null on a day without a room. The result letter is then sent without a room id, and the
        // note about a submitted room is left out.
        HouseChallengeDef? today = Challenges.Today;
        // Old letters go first, so that repeated opening doesn't add the same ones again.
        game.mailboxManager.mails.Clear();
        // Otherwise the letter about today's room may bring nothing, because its reward was granted before.
        game.houseManager.completedHouseCount.Clear();
        Letters.Send(game, new MailRaceResult
        {
            eventId = LiveEventDef.GetActive()!.id,
            leaderboardEntries = RacePreviews.Standing(game),
            rank = 1
        });
        Letters.Send(game, new MailPromoCode { promoCode = "HONEYCOMB" });
        Letters.Send(game, new MailChallengeHouseResult
        {
            challengeHouseResult = new ChallengeHouseResult
            {
                eventId = HouseChallengeEventDef.GetCurActive()?.id,
                challengeHouseId = today?.GetChallengeHouseId(),
                normalizedRating = 1
            }
        });
        if (today != null)
            Letters.SendNote(game, new MailChallengeHouseSubmitted { challengeHouseDefId = today.GetChallengeHouseId() },
                today.GetChallengeHouseId(), today);
    }
}
