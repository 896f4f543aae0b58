using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Something that lies in a room and can be picked up.</summary>
public class ItemView : SelectableGardenObjectView
{
    public SpriteRenderer? spriteRenderer;

    public Action<ViewEventItemPressedData>? ViewEventItemPressed;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public Item? Item { get; private set; }

    /// <summary>What it is worth, for as long as that is shown.</summary>
    public UIItemView? UiView { get; set; }

    /// <summary>It lies where its item lies, in the order of its room.</summary>
    public virtual void Initialize(BaseGame game, BaseGameView gameView, BaseRoomView roomView, Item item)
    {
        (Game, GameView, Item) = (game, gameView, item);
        OnInitialize(roomView, item.templateId);
        SetPositionInRoomSpace(roomView, new Vector3(item.pos, 0));
        OnBound();
    }

    /// <summary>It lies where it is put, whatever its item says.</summary>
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

    /// <summary>It has its game, its item and its place.</summary>
    protected virtual void OnBound() => this.Hook("OnInitialize").Call(Game, GameView, this);

    public override void OnUnload()
    {
        if (Game != null)
            this.Hook().Call(Game, GameView, this);
        (Game, GameView, Item) = (null, null, null);
    }
}
