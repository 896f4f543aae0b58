using System.Collections;

namespace Tolvane.Merrowdale.AI;

/// <summary>Handles deep links: they open a panel or mode of the game, or enter a promo code.</summary>
public class DeepLinkGardenGameAISubController : AISubController
{
    public IEnumerator ProcessDeepLink(string deepLink)
    {
        yield return this.Hook().Ask((IEnumerator?)null, this, context, deepLink);
    }
}
