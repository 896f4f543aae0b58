using System.Collections;

namespace Tolvane.Merrowdale.AI;

public class MailboxGardenAISubController : AISubController
{
    /// <summary>Claims a mail. The routine ends when the player has received the rewards.</summary>
    public IEnumerator ClaimMailbox(long instanceId)
    {
        yield return this.Hook().Ask((IEnumerator?)null, this, context, instanceId);
    }
}
