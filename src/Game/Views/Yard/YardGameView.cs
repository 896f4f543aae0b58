/*
 * Offers the yard's view events for upgrading, choosing and previewing decor and for prestige, and
 * hands model events to GameViewPlayback under the name of the yard handler.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>The yard on the screen.</summary>
public class YardGameView : BaseGameView
{
    public GameEvent<ViewEventDecorSlotUpgradeRequestedData> ViewEventDecorSlotUpgradeRequested;
    public GameEvent<ViewEventDecorSlotChoiceSelectedData> ViewEventDecorSlotChoiceSelected;
    public GameEvent<ViewEventDecorPreviewRequestedData> ViewEventDecorPreviewRequested;
    public GameEvent<ViewEventYardPrestigeRequestedData> ViewEventYardPrestigeRequested;

    /// <summary>
    /// Hides the base property with a typed one, which is null for another kind of game.
    /// </summary>
    public new YardGame? Game => base.Game as YardGame;

    /// <summary>Shows a change of the yard.</summary>
    public void OnModelEventViewEventHandlerGeneric(EventData eventData) => GameViewPlayback.Play("Tolvane.Merrowdale.View.YardModelEventViewHandler", Game, this, eventData);
}
