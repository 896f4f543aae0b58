using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Button that opens the merge event's store, in which the player pays with the event's coins.</summary>
public class UIMergeEventStoreButton : Component, IUnloadable
{
    public UIButton? button;
    public Label? timerText;
    public UIAnchor? anchorAlert;

    public Action? onClick;

    public string? EventId { get; private set; }

    public long EndAt { get; set; }

    public void Initialize(HouseGame game, HouseGameView gameView, string eventId)
    {
        EventId = eventId;
        this.Hook().Call(game, gameView, this, eventId);
    }

    public void Unload()
    {
        anchorAlert?.Unload();
        (EventId, onClick) = (null, null);
    }
}
