using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows one thing for all its items.</summary>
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

/// <summary>Says what lies in a box in all; nothing when it is empty. It can be tapped like the box.</summary>
public class UIItemBoxView : Component, IUnloadable
{
    public UIButton? button;
    public UIResourceInfo? uiTotalValue;

    /// <summary>What the rules want to hear of a press.</summary>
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

/// <summary>Shows beside the sum what finds no room any more.</summary>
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
