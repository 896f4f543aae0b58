using System.Numerics;
using Tolvane.Merrowdale.Yards;

namespace Tolvane.Merrowdale.AI;

/// <summary>What happens in the yard.</summary>
public static class YardGameAIExt
{
    public static void OnUpdate(YardLogicContext context, float deltaTime) => context.Ai.UpdateFeatures(deltaTime);

    public static long CreateNewAvatar(YardLogicContext context, string unitTemplateId, string placementId) => Visitors.Enter(context, unitTemplateId).instanceId;

    public static long CreateNewStaff(YardLogicContext context, string unitTemplateId, string placementId, string dispatcherId) => Visitors.Enter(context, unitTemplateId).instanceId;

    /// <summary>Nobody changes sides: bears of the garden visit, and their work waits for nobody.</summary>
    public static void AcceptUnitTransfer(YardLogicContext context, Unit unit) => Visitors.Enter(context, unit.templateId);

    public static void Prestige(YardLogicContext context) => context.Ai.GetAISubController<PrestigeYardAISubController>()!.Prestige();
}
