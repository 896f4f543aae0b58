/*
 * Passes a promo code claim to a hook and yields what it answers.
 */
using System.Collections;

namespace Tolvane.Merrowdale.AI;

public class PromoCodeGardenAISubController : AISubController
{
    public IEnumerator ClaimPromoCode(string promoCode)
    {
        yield return this.Hook().Ask((IEnumerator?)null, context, promoCode);
    }
}
