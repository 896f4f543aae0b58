using System.Collections;

namespace Tolvane.Merrowdale.AI;

/// <summary>Opens a letter. It is removed first, so that its rewards are granted only once.</summary>
public static class MailboxGardenAISubControllerExt
{
    public static IEnumerator ClaimMailbox(MailboxGardenAISubController feature, GardenLogicContext context, long instanceId)
    {
        while (context.Game.mailboxManager.IsMailLock())
            yield return null;
        Mail? mail = context.Game.mailboxManager.GetMailByInstanceId(instanceId);
        context.Game.mailboxManager.RemoveMail(instanceId);
        if (mail != null)
            Letters.Give(context.Game, mail);
    }
}
