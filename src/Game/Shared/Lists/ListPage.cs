using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A page with a single list. A refresh while it is hidden waits until it is shown.</summary>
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

/// <summary>The catalogue of decor for one kind of place.</summary>
public abstract class DecorListPage<TList> : ListPage<TList> where TList : DecorGridScroller
{
    /// <summary>Called with the id of the clicked piece.</summary>
    public Action<string>? onDecorClick;

    public void RefreshAlerts() => scroller?.RefreshAlerts();

    public void RefreshAlert(string decorTemplateId) => scroller?.RefreshAlert(decorTemplateId);

    public override void OnUnload()
    {
        onDecorClick = null;
        base.OnUnload();
    }

    protected void OnDecorClick(string decorId) => onDecorClick?.Invoke(decorId);
}
