using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>What an event sells for money of its own: pieces for its room, which can be tried out there, and its offers.</summary>
public abstract class EventRoomPanel : GamePanel<HouseGame, HouseGameView>
{
    public ResourceView? resourceView;
    public Label? titleText;
    public UITimer? uiTimer;
    public GameObject? lastChanceText, tabs;
    public UIHouseRender? houseRender;
    public UIObjectPool? decorPool;

    public string? EventId { get; private set; }

    /// <summary>The event is over; what is left of its money can still be spent.</summary>
    public bool IsLastChance { get; set; }

    /// <summary>The piece that stands in the room to be looked at.</summary>
    public string? TriedDecorId { get; set; }

    public void Initialize(HouseGame game, HouseGameView gameView, string eventId, bool isLastChance)
    {
        (EventId, IsLastChance) = (eventId, isLastChance);
        Bind(game, gameView);
        // The offers went with the event.
        tabs?.SetActive(!isLastChance);
        Rule(nameof(Initialize)).Call(game, gameView, this);
    }

    public override void OnOpen()
    {
        base.OnOpen();
        Rule(nameof(OnOpen)).Call(Game, GameView, this);
    }

    public override void OnClose()
    {
        base.OnClose();
        Rule(nameof(OnClose)).Call(Game, GameView, this);
    }

    public override void OnUpdateFourFPS()
    {
        base.OnUpdateFourFPS();
        if (Game != null)
            Rule(nameof(OnUpdateFourFPS)).Call(Game, GameView, this);
    }

    /// <summary>The rules close it, when it may close.</summary>
    public override void OnCloseButtonClick() => Rule(nameof(OnCloseButtonClick)).Call(Game, GameView, this);

    protected abstract HookRef Rule(string method);

    protected override void Unloading()
    {
        try { Rule(nameof(OnUnload)).Call(Game, GameView, this); }
        finally
        {
            decorPool?.ReleaseAll();
            houseRender?.Unload();
            resourceView?.Unload();
            (EventId, TriedDecorId) = (null, null);
        }
    }
}
