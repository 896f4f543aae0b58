using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A page that is one list. What changes while it is hidden is shown when it is next seen.</summary>
public abstract class ListPage<TList> : UIWidget where TList : RuledGridScroller
{
    public TList? scroller;

    public bool IsInitialized { get; protected set; }

    protected bool IsNeedRefresh { get; private set; }

    public void Refresh()
    {
        IsNeedRefresh = !IsDisplayed;
        if (IsDisplayed)
            scroller?.Refresh();
    }

    public override void OnDisplay()
    {
        base.OnDisplay();
        if (IsNeedRefresh)
            Refresh();
    }

    public override void OnUnload()
    {
        scroller?.Unload();
        IsInitialized = false;
        base.OnUnload();
    }
}
