using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.AI;

/// <summary>The story of a garden: somebody comes to the door, and tells it when they are asked in.</summary>
internal static class Stories
{
    private const string Visitor = "MadamePlumGuestUnitTemplate";

    /// <summary>While the quest wants a story and nobody tells it, somebody comes.</summary>
    internal static void Invite(GardenLogicContext context)
    {
        if (context.Game.questManager.quest is not QuestStory { } quest || quest.curProgress >= quest.tgtProgress || context.Game.IsHaveUnitByTemplateId(Visitor))
            return;
        long id = context.Ai.CreateNewStoryUnit(Visitor);
        context.Game.GetUnit(id)!.SetUnitState(new UnitStateStoryWaitForClick());
    }

    internal static void Tell(GardenLogicContext context, Unit unit)
    {
        Arrivals.SendAway(context, unit);
        if (context.Game.questManager.quest is QuestStory quest)
            QuestAISubControllerExt.Advance(context.Game, quest, quest.tgtProgress);
    }
}
