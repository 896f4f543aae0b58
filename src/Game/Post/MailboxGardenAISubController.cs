using System.Collections;

namespace Tolvane.Merrowdale.AI;

public class MailboxGardenAISubController : AISubController
{
    /// <summary>Coroutine that claims a mail. Ends when the player has received the rewards.</summary>
    public IEnumerator ClaimMailbox(long instanceId)
    {
        yield return this.Hook().Ask((IEnumerator?)null, this, context, instanceId);
    }
}
