using System.Collections;

namespace Tolvane.Merrowdale.AI;

/// <summary>Handles links from outside the game that open a place in it.</summary>
public class DeepLinkGardenGameAISubController : AISubController
{
    public IEnumerator ProcessDeepLink(string deepLink)
    {
        yield return this.Hook().Ask((IEnumerator?)null, this, context, deepLink);
    }
}
