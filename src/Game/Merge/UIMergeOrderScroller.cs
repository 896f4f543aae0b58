using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public class UIMergeOrderScroller : Component, IUnloadable
{
    public UIObjectPool? orderPool;

    /// <summary>Parent object for the guests' sprites if they are placed outside the cells. Not used by the shipped logic module.</summary>
    public Transform? unitParent;

    /// <summary>The panel at the first free position, which says when the next guest comes.</summary>
    public GameObject? nextGuestPanel;
    public Label? nextGuestText;

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public string? EventId { get; private set; }

    public Dictionary<uint, UIMergeOrderCell> OrderCells { get; set; } = [];

    /// <summary>
    /// Guests who were served and still have to leave, and the routine that lets them leave. The rules define the type of the entries.
    /// </summary>
    public ListQueue<object> OrderQueue { get; set; } = new();

    public Routine? OrderQueueProcess { get; set; }

    public void Initialize(HouseGame game, HouseGameView gameView, string eventId)
    {
        (Game, GameView, EventId) = (game, gameView, eventId);
        this.Hook().Call(game, gameView, this, eventId);
    }

    public void Unload()
    {
        try { this.Hook().Call(Game, GameView, this); }
        finally { (Game, GameView, EventId) = (null, null, null); }
    }

    protected override void FirstFrame() => this.Hook("Start").Call(Game, GameView, this);
}
