namespace Tolvane.Merrowdale.AI;

/// <summary>Calls from the garden's controller to the rules in the logic module.</summary>
public partial class GardenGameAI
{
    public void OnModelEventAIHandler(EventData eventData) =>
        Hook.Named("Tolvane.Merrowdale.EventsData.ModelEventGardenAIHandler", "GetAndExecute").Call(context, eventData);

    public void OnViewEventAIHandler(EventData eventData) =>
        Hook.Named("Tolvane.Merrowdale.EventsData.GardenViewEventAIHandler", "GetAndExecute").Call(context, eventData);

    public void ShowAd(string adViewContext, Action<AdViewState> doneCallback) => this.Hook().Call(context, adViewContext, doneCallback);

    /// <summary>Receives a unit that moves from the yard to the garden.</summary>
    public void AcceptUnitTransfer(Unit unit) => this.Hook().Call(context, unit);
}
