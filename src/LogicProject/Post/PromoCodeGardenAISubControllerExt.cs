using System.Collections;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>Redeems promo codes, each once per player. The rewards arrive as a letter.</summary>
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
        // The player has just entered the code: open the mailbox, which shows the rewards.
        if (context.View is { } view)
            LettersPanel.Open(context.Game, view);
        else
            yield return context.Ai.GetAISubController<MailboxGardenAISubController>()!.ClaimMailbox(letter.instanceId);
    }

    /// <summary>Normalizes an entered code to the spelling in the game's data: in capitals and without spaces around it.</summary>
    internal static string Written(string said) => said.Trim().ToUpperInvariant();

    /// <summary>Returns the localisation key of the reason why a code is refused; null if it is valid.</summary>
    internal static string? Fault(GardenGame game, string promoCode) =>
        PromoCodeDef.GetByPromoCode(promoCode) == null ? "Settings/PromoCodeUnknown"
        : SecretWords.IsSaid(game, promoCode) ? "Settings/PromoCodeUsed"
        : null;
}
