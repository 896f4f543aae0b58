using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The view of an item that lies in a room and can be picked up.</summary>
public class ItemView : SelectableGardenObjectView
{
    public SpriteRenderer? spriteRenderer;

    public Action<ViewEventItemPressedData>? ViewEventItemPressed;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public Item? Item { get; private set; }

    /// <summary>The label with the item's value; null while it isn't shown.</summary>
    public UIItemView? UiView { get; set; }

    /// <summary>Places the view at the position of its item, with the drawing order of the room.</summary>
    public virtual void Initialize(BaseGame game, BaseGameView gameView, BaseRoomView roomView, Item item)
    {
        (Game, GameView, Item) = (game, gameView, item);
        OnInitialize(roomView, item.templateId);
        SetPositionInRoomSpace(roomView, new Vector3(item.pos, 0));
        OnBound();
    }

    /// <summary>Places the view by these settings instead of the item's position.</summary>
    public void Initialize(BaseGame game, BaseGameView gameView, BaseRoomView roomView, Item? item, PlacementSettings placementSettings)
    {
        (Game, GameView, Item) = (game, gameView, item);
        OnInitialize(roomView, item?.templateId, placementSettings);
        OnBound();
    }

    public override void OnClicked()
    {
        base.OnClicked();
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnPressed()
    {
        base.OnPressed();
        this.Hook().Call(Game, GameView, this);
    }

    /// <summary>Called after game, item and position have been set.</summary>
    protected virtual void OnBound() => this.Hook("OnInitialize").Call(Game, GameView, this);

    public override void OnUnload()
    {
        if (Game != null)
            this.Hook().Call(Game, GameView, this);
        (Game, GameView, Item) = (null, null, null);
    }
}
