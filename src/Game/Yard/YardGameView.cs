/*
 * Connects the yard's screen with its model: requests leave through the callbacks, and model
 * changes come in through a playback handler chosen by name.
 */
using System.Numerics;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the yard, and raises events for the player's requests there.</summary>
public class YardGameView : BaseGameView
{
    public Action<ViewEventDecorSlotClickedData>? ViewEventDecorSlotClicked;
    public Action<ViewEventDecorSlotUpgradeRequestedData>? ViewEventDecorSlotUpgradeRequested;
    public Action<ViewEventDecorSlotChoiceSelectedData>? ViewEventDecorSlotChoiceSelected;
    public Action<ViewEventDecorPreviewRequestedData>? ViewEventDecorPreviewRequested;
    public Action<ViewEventYardPrestigeRequestedData>? ViewEventYardPrestigeRequested;

    /// <summary>
    /// Null if the base class holds no game or one of another type.
    /// </summary>
    public new YardGame? Game => base.Game as YardGame;

    protected override void OnUnitMoved(UnitView figure, Vector2 to)
    {
        // Units lower on the screen must cover those behind, so the order follows y: 2.5 gives
        // -250, and 1 gives -100, which is in front.
        base.OnUnitMoved(figure, to);
        figure.SetSortingOrder(YardView.OrderAt(to.Y));
    }

    /// <summary>Shows a change of the yard's model.</summary>
    public void OnModelEventViewEventHandlerGeneric(EventData eventData) =>
        GameViewPlayback.Play("Tolvane.Merrowdale.View.YardModelEventViewHandler", Game, this, eventData);
}
