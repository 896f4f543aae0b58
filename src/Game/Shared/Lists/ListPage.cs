using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Base class of pages with a single list. If the list changes while the page is hidden, it is refreshed when the page is shown.
/// </summary>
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

/// <summary>Base class of pages with the decor for one type of place in a house.</summary>
public abstract class DecorListPage<TList> : ListPage<TList> where TList : DecorGridScroller
{
    /// <summary>Called with the ID of the clicked piece of decor.</summary>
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
