/*
 * Invites the story's visitor repeatedly; Invite returns early unless one is due.
 */
namespace Tolvane.Merrowdale.AI;

public static class StoryBeatAISubControllerExt
{
    public static void OnUpdateFourFPS(GardenLogicContext context, StoryBeatAISubController feature) => Stories.Invite(context);
}
