using System.Collections;
using Lantern;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>Some words open presents, each once for every player. The presents come with the post.</summary>
public static class PromoCodeGardenAISubControllerExt
{
    private const string Used = "SecretWords";

    public static void ProcessPromoCode(GardenLogicContext context, string promoCode)
    {
        if (context.View is { } view)
            view.StartRoutine(ClaimPromoCode(context, promoCode));
    }

    public static IEnumerator ClaimPromoCode(GardenLogicContext context, string promoCode)
    {
        Perk used = context.Game.metaPerksManager.GetOrAddPerk(Used);
        if (PromoCodeDef.GetByPromoCode(promoCode) == null)
        {
            Panel.Say("Settings/PromoCodeUnknown");
            yield break;
        }
        if (used.GetVar(promoCode, 0.0) > 0)
        {
            Panel.Say("Settings/PromoCodeUsed");
            yield break;
        }
        used.SetVar(promoCode, 1.0);
        var letter = new MailPromoCode { promoCode = promoCode };
        Letters.Send(context.Game, letter);
        yield return context.Ai.GetAISubController<MailboxGardenAISubController>()!.ClaimMailbox(letter.instanceId);
    }
}

/// <summary>A letter is opened once: it is gone before its presents are given.</summary>
public static class MailboxGardenAISubControllerExt
{
    public static IEnumerator ClaimMailbox(MailboxGardenAISubController feature, GardenLogicContext context, long instanceId)
    {
        while (context.Game.mailboxManager.IsMailLock())
            yield return null;
        Mail? mail = context.Game.mailboxManager.GetMailByInstanceId(instanceId);
        context.Game.mailboxManager.RemoveMail(instanceId);
        if (mail != null)
            Letters.Give(context.Game, mail);
    }
}

/// <summary>Links lead to a few places and nowhere else.</summary>
public static class DeepLinkGardenGameAISubControllerExt
{
    private const string Word = LinkedPlaces.Scheme + "word/";

    /// <summary>Follows the link that the game was opened with, or that a poster has, as soon as nothing is in the way.</summary>
    internal static void FollowLink(GardenLogicContext context)
    {
        if (MetaManager.instance is not { deepLink: { } link } root || context.View is not { } view || !Panel.IsFreeToOpen
            || context.Ai.GetAISubController<DeepLinkGardenGameAISubController>() is not { } links)
            return;
        root.deepLink = null;
        TolAnalyticsSubManager.OnDeepLinkReceived(link);
        view.StartRoutine(links.ProcessDeepLink(link));
    }

    public static IEnumerator? ProcessDeepLink(DeepLinkGardenGameAISubController feature, GardenLogicContext context, string deepLink)
    {
        if (deepLink.StartsWith(Word, StringComparison.Ordinal))
            return PromoCodeGardenAISubControllerExt.ClaimPromoCode(context, deepLink[Word.Length..]);
        if (context.View == null || !LinkedPlaces.Enter(context.Game, context.View, deepLink))
            Log.Warning("[DeepLink] A link that leads nowhere was left alone.");
        return null;
    }
}
