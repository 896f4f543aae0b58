using Tolvane.Merrowdale.View;
using Tolvane.Merrowdale.Yards;

namespace Tolvane.Merrowdale.AI;

/// <summary>Updates the yard and its visitors, and creates new visitors. They move only while the player looks at the yard.</summary>
public static class YardGameAIExt
{
    public static void OnUpdate(YardLogicContext context, float deltaTime)
    {
        context.Ai.UpdateFeatures(deltaTime);
        bool isSeen = context.View is { IsViewDisplayed: true };
        // Work on a copy: units may leave during the update.
        List<Unit> present = ListPool<Unit>.Get();
        present.AddRange(context.Game.unitsManager.units.Values);
        foreach (Unit unit in present)
            if (isSeen)
                context.Ai.UpdateUnit(unit, deltaTime);
            else if (Visitors.IsOwn(unit))
                Visitors.Leave(context, unit);
        ListPool<Unit>.Release(present);
    }

    public static void OnUpdate10FPS(YardLogicContext context, float deltaTime10FPS)
    {
        if (context.View is not { IsViewDisplayed: true })
            return;
        context.Ai.aiDispatchCore.OnUpdate10FPS(context, deltaTime10FPS);
        // Let the player choose the look for a step that is already paid for, in case the game was closed before the choice.
        if (Panel.IsFreeToOpen && Places.Unchosen(context.Game) is { } slot)
            DecorSlotSelectViewExt.Open(context, slot.decorSlotId);
    }

    public static long CreateNewStaff(this YardGameAI ai, string unitTemplateId, string spawnPlacementId, string? defaultAIDispatcherId)
    {
        Unit unit = ai.context.Game.unitsManager.Create(unitTemplateId, isAdd: false);
        unit.ai.defaultAIDispatcher = defaultAIDispatcherId;
        return Visitors.Enter(ai.context, unit, spawnPlacementId).instanceId;
    }

    /// <summary>
    /// Creates one of the player's bears in the yard. If the garden already has this bear, both exist until the one in the yard leaves.
    /// </summary>
    internal static long CreateNewAvatar(this YardGameAI ai, string unitTemplateId, string spawnPlacementId) =>
        ai.CreateNewStaff(unitTemplateId, spawnPlacementId, null);

    /// <summary>Receives one of the player's bears from the garden, for a short visit to the yard.</summary>
    public static void AcceptUnitTransfer(YardLogicContext context, Unit unit) =>
        Visitors.Enter(context, unit, YardTemplate.PLACEMENT_ENTRANCE);

    public static void Prestige(this YardGameAI ai) => ai.context.Ai.GetAISubController<PrestigeYardAISubController>()!.Prestige();
}
