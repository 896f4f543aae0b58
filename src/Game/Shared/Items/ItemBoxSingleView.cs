using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows one thing for all its items.</summary>
public class ItemBoxSingleView : ItemBoxView
{
    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnClicked() => this.Hook().Call(Game, GameView, this);
}

/// <summary>Says what lies in a box in all; nothing when it is empty. It can be tapped like the box.</summary>
public class UIItemBoxView : Component, IUnloadable
{
    public UIButton? button;
    public UIResourceInfo? uiTotalValue;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public ItemBoxView? ItemBoxView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, ItemBoxView itemBoxView) => (Game, GameView, ItemBoxView) = (game, gameView, itemBoxView);

    public void Show(IdleNum total)
    {
        GameObject.SetActive(!total.isZero);
        uiTotalValue!.Initialize(Game!, ItemBoxView!.ItemBoxDef!.specType, total);
    }

    public virtual void Unload()
    {
        uiTotalValue?.OnUnload();
        (Game, GameView, ItemBoxView) = (null, null, null);
    }

    private void OnButtonPress() => ItemBoxView?.OnClicked();
}

/// <summary>Shows beside the sum what finds no room any more.</summary>
public class UIItemBoxMultiView : UIItemBoxView
{
    public UIObjectPool? overflowPool;

    public void ShowOverflow(int count)
    {
        overflowPool!.ReleaseAll();
        for (int i = 0; i < count; i++)
            overflowPool.Get();
    }

    public override void Unload()
    {
        overflowPool?.ReleaseAll();
        base.Unload();
    }
}
