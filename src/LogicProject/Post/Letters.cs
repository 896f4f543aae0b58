using Tolvane.Merrowdale.Race;

namespace Tolvane.Merrowdale.AI;

/// <summary>What ended while the player was busy elsewhere waits as a letter, as long as it takes.</summary>
internal static class Letters
{
    internal static void Send(GardenGame game, Mail letter)
    {
        letter.instanceId = ++game.mailboxManager.instanceId;
        game.mailboxManager.mails.Add(letter);
    }

    internal static IEnumerable<LootChest> Presents(Mail letter) => letter switch
    {
        MailRaceResult race => Races.Prize(LiveEventDef.GetById(race.eventId), race.rank).GetRewards(),
        MailPromoCode word => PromoCodeDef.GetByPromoCode(word.promoCode)?.rewards ?? [],
        _ => [],
    };
}
