namespace Tolvane.Merrowdale.View;

/// <summary>The yard on the screen.</summary>
public class YardGameView : BaseGameView
{
    public Action<ViewEventDecorSlotClickedData>? ViewEventDecorSlotClicked;
    public Action<ViewEventDecorSlotUpgradeRequestedData>? ViewEventDecorSlotUpgradeRequested;
    public Action<ViewEventDecorSlotChoiceSelectedData>? ViewEventDecorSlotChoiceSelected;
    public Action<ViewEventDecorPreviewRequestedData>? ViewEventDecorPreviewRequested;
    public Action<ViewEventYardPrestigeRequestedData>? ViewEventYardPrestigeRequested;

    public new YardGame? Game => base.Game as YardGame;

    /// <summary>Shows a change of the yard.</summary>
    public void OnModelEventViewEventHandlerGeneric(EventData eventData) => GameViewPlayback.Play("Tolvane.Merrowdale.View.YardModelEventViewHandler", Game, this, eventData);
}
