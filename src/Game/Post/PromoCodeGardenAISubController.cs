using System.Collections;

namespace Tolvane.Merrowdale.AI;

public class PromoCodeGardenAISubController : AISubController
{
    public void ProcessPromoCode(string promoCode) => this.Hook().Call(context, promoCode);

    public IEnumerator ClaimPromoCode(string promoCode)
    {
        yield return this.Hook().Ask((IEnumerator?)null, context, promoCode);
    }
}
