using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Base class for the shop of an event with its own currency. It sells offers, and decor that can be tried out in the event's room.
/// </summary>
public abstract class EventRoomPanel : GamePanel<HouseGame, HouseGameView>
{
    public ResourceView? resourceView;
    public Label? titleText;
    public UITimer? uiTimer;
    public GameObject? lastChanceText, tabs;
    public UIHouseRender? houseRender;
    public UIObjectPool? decorPool;

    public string? EventId { get; private set; }

    /// <summary>Whether the event is over, so that the player can only spend the currency that is left.</summary>
    public bool IsLastChance { get; set; }

    /// <summary>The id of the decor that the player is trying out in the room.</summary>
    public string? TriedDecorId { get; set; }

    public void Initialize(HouseGame game, HouseGameView gameView, string eventId, bool isLastChance)
    {
        (EventId, IsLastChance) = (eventId, isLastChance);
        Bind(game, gameView);
        // Hide the tabs, since the offers ended with the event.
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

    /// <summary>Lets the rules decide whether to close the panel.</summary>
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
