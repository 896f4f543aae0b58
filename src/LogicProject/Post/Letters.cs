using Tolvane.Merrowdale.Race;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>What ended while the player was busy elsewhere waits as a letter.</summary>
internal static class Letters
{
    /// <summary>What nobody opened for a month is paid out.</summary>
    private const long KeptSec = 30 * 86400;

    private const string Busy = "Busy";

    /// <summary>No present comes into a ceremony, a story or a step of the guide; and no letter is kept for ever.</summary>
    internal static void OnUpdate(GardenGame game)
    {
        bool isBusy = UI.OverlaySubView.instance?.GetOpenedOverlay<UIChestOpeningView>() != null || UI.StorySubView.instance?.StoryView?.SpeechDialog is { IsDisplayed: true }
            || Core.CoreGameManager.instance?.guideAI.IsHaveGuideLock == true;
        if (isBusy != game.mailboxManager.IsMailLock())
        {
            if (isBusy)
                game.mailboxManager.IncLock(Busy);
            else
                game.mailboxManager.DecLock(Busy);
        }
        if (!isBusy && game.mailboxManager.mails.Find(static letter => letter.ttl > 0 && letter.ttl < ServerTime.Unix) is { } old)
            PayOut(game, old);
    }

    private static void PayOut(GardenGame game, Mail letter)
    {
        game.mailboxManager.RemoveMail(letter.instanceId);
        LootChest[] presents = [.. Presents(letter)];
        foreach (LootChest present in presents)
            game.GrantLoot(present, AnalyticsSource.StartGrant, "Mail");
        if (presents.Length > 0)
            Panel.Say("Post/PaidOut");
    }

    internal static void Send(GardenGame game, Mail letter)
    {
        letter.ttl = ServerTime.Unix + KeptSec;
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
