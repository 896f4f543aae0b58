using System.Collections;

namespace Tolvane.Merrowdale.AI;

/// <summary>Links from outside that lead to a place in the game.</summary>
public class DeepLinkGardenGameAISubController : AISubController
{
    public IEnumerator ProcessDeepLink(string deepLink)
    {
        yield return this.Hook().Ask((IEnumerator?)null, this, context, deepLink);
    }
}
