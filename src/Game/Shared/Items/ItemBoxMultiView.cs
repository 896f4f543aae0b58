using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the items of a box in rows and stacks, and a sign when the box is full.</summary>
public class ItemBoxMultiView : ItemBoxView
{
    public Transform? origin, fullSign;
    public Vector2 colDelta = new(0.16f, 0), stackDelta = new(0, 0.055f);
    public int columns = 3;
    public GameObjectPool? itemPool;

    [RuntimeOnly] public List<GameObject> ItemViews = [];

    /// <summary>Whether an item is falling into the box. The shipped logic module doesn't use it.</summary>
    public bool IsItemDropping { get; set; }

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnClicked() => this.Hook().Call(Game, GameView, this);

    public override void OnModelEventItemBoxUpdated(ModelEventItemBoxUpdatedData data)
    {
        this.Hook().Call(Game, GameView, this, data);
        base.OnModelEventItemBoxUpdated(data);
    }

    public override void OnUnload()
    {
        if (Game != null)
            this.Hook().Call(Game, GameView, this);
        itemPool?.ReleaseAll();
        ItemViews.Clear();
        base.OnUnload();
    }
}
