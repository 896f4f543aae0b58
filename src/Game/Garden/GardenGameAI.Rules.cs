namespace Tolvane.Merrowdale.AI;

/// <summary>What the garden's controller hands to the rules.</summary>
public partial class GardenGameAI
{
    public void OnModelEventAIHandler(EventData eventData) => Hook.Named("Tolvane.Merrowdale.EventsData.ModelEventGardenAIHandler", "GetAndExecute").Call(context, eventData);

    public void OnViewEventAIHandler(EventData eventData) => Hook.Named("Tolvane.Merrowdale.EventsData.GardenViewEventAIHandler", "GetAndExecute").Call(context, eventData);

    public void ShowAd(string adViewContext, Action<AdViewState> doneCallback) => this.Hook().Call(context, adViewContext, doneCallback);

    /// <summary>Takes a unit that comes from the yard.</summary>
    public void AcceptUnitTransfer(Unit unit) => this.Hook().Call(context, unit);

    /// <summary>Ends this garden and starts anew, richer.</summary>
    public void Prestige() => this.Hook().Call(context);

    // Each makes a unit and answers its instance id.

    public long CreateNewAvatar(string unitTemplateId, string spawnPlacementId, string? defaultAIDispatcherId = null) =>
        this.Hook().Ask(-1L, context, unitTemplateId, spawnPlacementId, defaultAIDispatcherId);

    public long CreateNewStaff(string floorId, string unitTemplateId, string spawnPlacementId, string defaultAIDispatcherId) =>
        this.Hook().Ask(-1L, context, floorId, unitTemplateId, spawnPlacementId, defaultAIDispatcherId);

    public long CreateNewGuest(string floorId, string unitTemplateId, string spawnPlacementId, float awakeSecOverride, string defaultAIDispatcherId) =>
        this.Hook().Ask(-1L, context, floorId, unitTemplateId, spawnPlacementId, awakeSecOverride, defaultAIDispatcherId);

    public long CreateNewPet(string petUnitTemplateId, string spawnPlacementId) => this.Hook().Ask(-1L, context, petUnitTemplateId, spawnPlacementId, (string?)null);
}
