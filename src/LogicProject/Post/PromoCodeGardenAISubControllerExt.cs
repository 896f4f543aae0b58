using System.Collections;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>Some words open presents, each once for every player. The presents come with the post.</summary>
public static class PromoCodeGardenAISubControllerExt
{
    public static void ProcessPromoCode(this PromoCodeGardenAISubController feature, string promoCode)
    {
        GardenLogicContext context = feature.Garden;
        if (context.View is { } view)
            view.StartRoutine(ClaimPromoCode(context, promoCode));
    }

    public static IEnumerator ClaimPromoCode(GardenLogicContext context, string promoCode)
    {
        if (Fault(context.Game, promoCode) is { } fault)
        {
            Panel.Say(fault);
            yield break;
        }
        SecretWords.SetSaid(context.Game, promoCode);
        var letter = new MailPromoCode { promoCode = promoCode };
        Letters.Send(context.Game, letter);
        while (context.Game.mailboxManager.IsMailLock())
            yield return null;
        // Whoever knew the word wants to see what it opens.
        if (context.View is { } view)
            LettersPanel.Open(context.Game, view);
        else
            yield return context.Ai.GetAISubController<MailboxGardenAISubController>()!.ClaimMailbox(letter.instanceId);
    }

    /// <summary>A word as the content writes it, however it was said.</summary>
    internal static string Written(string said) => said.Trim().ToUpperInvariant();

    /// <summary>Why a word opens nothing; null when it does.</summary>
    internal static string? Fault(GardenGame game, string promoCode) =>
        PromoCodeDef.GetByPromoCode(promoCode) == null ? "Settings/PromoCodeUnknown"
        : SecretWords.IsSaid(game, promoCode) ? "Settings/PromoCodeUsed"
        : null;
}
