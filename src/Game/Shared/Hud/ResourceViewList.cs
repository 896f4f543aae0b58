using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A row of counters.</summary>
public class ResourceViewList : Component, IUnloadable
{
    /// <summary>Of several rows that count the same, what is won flies to the highest.</summary>
    public int flyUpPriority;

    public List<ResourceView> resourceViews = [];

    /// <summary>For counters that the rules add.</summary>
    public UIObjectPool? resourceViewPool;

    public void Initialize(BaseGame game, BaseGameView gameView)
    {
        foreach (ResourceView view in resourceViews)
            view.Initialize(game, gameView);
        this.Hook("OnInitialize").Call(game, gameView, this);
    }

    public void OnUpdateFourFPS()
    {
        foreach (ResourceView view in resourceViews)
            view.multView?.OnUpdateFourFPS();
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
/// Gives its panel counters of its own, for whoever buys something there: those of the mode, where the panel names no others. The buttons
/// and counters of the game make way meanwhile.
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
