using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows a single object for all items in the box.</summary>
public class ItemBoxSingleView : ItemBoxView
{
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
        base.OnUnload();
    }
}

/// <summary>
/// The label of a box, with the total value of its items. It is hidden while the box is empty, and can be tapped instead of the box.
/// </summary>
public class UIItemBoxView : Component, IUnloadable
{
    public UIButton? button;
    public UIResourceInfo? uiTotalValue;

    /// <summary>Callback for presses on the label. The shipped logic module doesn't use it.</summary>
    public Action? onPress;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public ItemBoxView? ItemBoxView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, ItemBoxView itemBoxView)
    {
        (Game, GameView, ItemBoxView) = (game, gameView, itemBoxView);
        this.Hook("OnInitialize").Call(game, gameView, itemBoxView, this);
        OnInitialize();
    }

    public virtual void OnInitialize() { }

    public virtual void OnModelEventItemBoxUpdated(ModelEventItemBoxUpdatedData data) => this.Hook().Call(Game, GameView, this, data);

    public void Show(IdleNum total)
    {
        GameObject.SetActive(!total.isZero);
        uiTotalValue!.Initialize(Game!, ItemBoxView!.ItemBoxDef!.specType, total);
    }

    public virtual void OnUnload() { }

    public virtual void Unload()
    {
        OnUnload();
        uiTotalValue?.OnUnload();
        (Game, GameView, ItemBoxView, onPress) = (null, null, null, null);
    }
}

/// <summary>A label that also shows an icon for each item that no longer fits into the box.</summary>
public class UIItemBoxMultiView : UIItemBoxView
{
    public UIObjectPool? overflowPool;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, ItemBoxView as ItemBoxMultiView, this);

    public void RecalculateBounds() => this.Hook().Call(Game, GameView, ItemBoxView as ItemBoxMultiView, this);

    public void ShowOverflow(int count)
    {
        overflowPool!.ReleaseAll();
        for (int i = 0; i < count; i++)
            overflowPool.Get();
    }

    public override void OnUnload() => overflowPool?.ReleaseAll();
}
