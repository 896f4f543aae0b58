using System.Collections;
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
