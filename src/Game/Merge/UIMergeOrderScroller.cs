using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public class UIMergeOrderScroller : Component, IUnloadable
{
    public UIObjectPool? orderPool;

    /// <summary>Where guests stand that are not drawn in their cells.</summary>
    public Transform? unitParent;

    /// <summary>Where nobody stands yet.</summary>
    public GameObject? nextGuestPanel;
    public Label? nextGuestText;

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public string? EventId { get; private set; }

    public Dictionary<uint, UIMergeOrderCell> OrderCells { get; set; } = [];

    /// <summary>Who was served and has still to go, as the rules note it, and who sees them out.</summary>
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
