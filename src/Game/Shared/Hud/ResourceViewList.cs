using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A row of resource counters.</summary>
public class ResourceViewList : Component, IUnloadable
{
    /// <summary>The row's priority. If several rows show the same resource, icons fly to the one with the highest priority.</summary>
    public int flyUpPriority;

    public List<ResourceView> resourceViews = [];

    /// <summary>The pool from which the rules take additional counters.</summary>
    public UIObjectPool? resourceViewPool;

    public void Initialize(BaseGame game, BaseGameView gameView)
    {
        foreach (ResourceView view in resourceViews)
            view.Initialize(game, gameView);
        this.Hook("OnInitialize").Call(game, gameView, this);
    }

    public ResourceView? AddResourceView(BaseGame game, BaseGameView gameView, SpecType specType, float widthFactor) =>
        this.Hook().Ask((ResourceView?)null, game, gameView, this, specType, widthFactor);

    public void RemoveResourceView(BaseGame game, BaseGameView gameView, SpecType specType) =>
        this.Hook().Call(game, gameView, this, specType);

    public ResourceView? GetResourceView(SpecType specType) => resourceViews.Find(v => v.specType == specType);

    public void Unload()
    {
        this.Hook("OnUnload").Call(this);
        foreach (ResourceView view in resourceViews)
            view.Unload();
    }
}

/// <summary>
/// Shows a row of resource counters above a panel, and hides the heads-up display while the panel is open. The row is
/// <see cref="BaseGameView.purse"/>, unless the panel's template sets another one.
/// </summary>
public class UIOverlayWidgetResourceViews : UIOverlayWidget
{
    public UIAnchor? anchorResourceViewList;

    private string displayId_ = "";

    public override void OnOpen()
    {
        base.OnOpen();
        if (GameView == null)
            return;
        if (anchorResourceViewList?.prefab.IsSet() == false)
            anchorResourceViewList.SetPrefab(GameView.purse);
        anchorResourceViewList?.AddOrGetChild<ResourceViewList>()?.Initialize(Game!, GameView);
        displayId_ = $"OverlayResources_{Overlay?.InstanceId}";
        GameView.SetHeadsUpDisplay(displayId_, isDisplay: false, isInstant: false, isIncludeResources: true);
    }

    public override void OnClose()
    {
        if (GameView.IsAlive())
            GameView.SetHeadsUpDisplay(displayId_, isDisplay: true, isInstant: false, isIncludeResources: true);
        anchorResourceViewList?.Unload();
        base.OnClose();
    }
}
