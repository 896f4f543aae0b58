/*
 * Runs the greenhouse's units from arrival to exit. Initialize restores what the save holds and
 * brings a gardener for each planted crop; after that, OnUpdate updates the units that are
 * present, while OnUpdate10FPS lets the dispatcher hand out tasks. Units come in through Bring and
 * leave through RemoveUnit, which both keep the room and the units manager in step.
 */
using System.Numerics;
using Tolvane.Merrowdale.Buff;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>Updates the greenhouse and creates its units: a gardener for each crop and a guest for each table.</summary>
public static class CoreGameAIExt
{
    public static void Initialize(GameLogicContext context)
    {
        (CoreGame game, CoreGameAI ai) = (context.Game, context.Ai);
        CoreGameExt.RestoreTables(game);
        RoomTips.TakeLeft(game);
        game.ModelEventCropUnlocked.Subscribe(ai.OnModelEventAIHandler);
        if (context.View is { } view)
            Listen(view, ai);
        // Crops from the save are planted without an unlock event, so their gardeners have to be
        // brought here.
        foreach (CropSet crop in CropBeds.Of(game).crops)
            BringGardener(context, crop.templateId);
        game.isInitialized = true;
    }

    public static void OnUpdate(GameLogicContext context, float deltaTime)
    {
        context.Ai.UpdateFeatures(deltaTime);
        // Work on a copy: units may leave during the update.
        List<Unit> present = ListPool<Unit>.Get();
        present.AddRange(context.Game.unitsManager.units.Values);
        // A guest that is removed midway is still in the copy, so UpdateUnit may be called for it
        // once more.
        foreach (Unit unit in present)
            context.Ai.UpdateUnit(unit, deltaTime);
        ListPool<Unit>.Release(present);
    }

    /// <summary>
    /// Gives idle gardeners their next task. Doesn't advance the play time, because the main garden goes on running and counts it.
    /// </summary>
    public static void OnUpdate10FPS(GameLogicContext context, float deltaTime10FPS) =>
        context.Ai.aiDispatchCore.OnUpdate10FPS(context, deltaTime10FPS);

    public static long CreateNewGuest(this CoreGameAI ai, string unitTemplateId, string spawnPlacementId, string? defaultAIDispatcherId) =>
        Bring(ai.context, unitTemplateId, spawnPlacementId, defaultAIDispatcherId);

    public static long CreateNewStaff(this CoreGameAI ai, string unitTemplateId, string spawnPlacementId, string? defaultAIDispatcherId) =>
        Bring(ai.context, unitTemplateId, spawnPlacementId, defaultAIDispatcherId);

    public static long CreateNewPartner(this CoreGameAI ai, string unitTemplateId, string spawnPlacementId,
        string? defaultAIDispatcherId) =>
        Bring(ai.context, unitTemplateId, spawnPlacementId, defaultAIDispatcherId);

    /// <summary>
    /// Undoes both registrations made by Bring. AIActionServe calls this when a guest other than
    /// Mama Bear has got its last crop.
    /// </summary>
    public static void RemoveUnit(this CoreGameAI ai, Unit unit)
    {
        ai.context.Game.room.UnitExitRoom(unit);
        ai.context.Game.unitsManager.Remove(unit.instanceId);
    }

    public static void OnModelEventAIHandler(this CoreGameAI ai, EventData eventData) =>
        ModelEventAIHandler.GetAndExecute(ai.context, eventData);

    public static void OnViewEventAIHandler(this CoreGameAI ai, EventData eventData) =>
        ViewEventAIHandler.GetAndExecute(ai.context, eventData);

    /// <summary>
    /// The dispatcher ID is what makes AIDispatchCore give this unit work, as it passes over units
    /// with another one. The bear follows from the crop's index, wrapping round when there are more
    /// crops than first offers.
    /// </summary>
    internal static void BringGardener(GameLogicContext context, string cropTemplateId)
    {
        string bear = CropBeds.GardenerOf(context.Game, cropTemplateId);
        context.Ai.CreateNewStaff(bear, CropBeds.Garden(context.Game).loungeFloorDef.GetLadderPlacementId(), GardenerDispatch.Id);
        context.Game.ModelEventStaffUnlocked.Invoke(EventDataPool.instance.GetModelEventStaffUnlockedData(bear));
    }

    /// <summary>
    /// Puts the unit in at level 0, whereas planters are counted from level 1, and returns the
    /// instance ID under which the manager keeps it.
    /// </summary>
    private static long Bring(GameLogicContext context, string unitTemplateId, string placementId, string? dispatcherId)
    {
        Unit unit = context.Game.unitsManager.Create(unitTemplateId, isAdd: true);
        unit.ai.defaultAIDispatcher = dispatcherId;
        BuffManager.Of(unit).Take(unit.Template!);
        Vector2 place = GardenPlaces.At(0, Arrivals.PixelOf(placementId));
        context.Game.room.UnitEnterRoom(0, unit, new PlacementSettings(isFaceRight: true, new Vector3(place, 0), Vector3.One));
        return unit.instanceId;
    }

    private static void Listen(CoreGameView view, CoreGameAI ai)
    {
        Requests.Answer(view, ai.OnViewEventAIHandler);
    }
}
