using System.Collections;

namespace Tolvane.Merrowdale.AI;

public class MailboxGardenAISubController : AISubController
{
    /// <summary>Runs until the player has received the mail's rewards.</summary>
    public IEnumerator ClaimMailbox(long instanceId)
    {
        yield return this.Hook().Ask((IEnumerator?)null, this, context, instanceId);
    }
}
