using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The resource counters at the top of the screen. They stay when a panel hides only the buttons.</summary>
public class ResourcesSubView : HeadsUpDisplaySubView
{
    public ResourceViewList? ResourceViewList;

    /// <summary>
    /// Parent object of the temporary counters. The rules create such a counter from <see cref="hiddenResourcePrefab"/> when the player
    /// gains a resource that has no counter in the row.
    /// </summary>
    public RectTransform? hiddenResourceParent;
    public TolAssetPrefab? hiddenResourcePrefab;

    /// <summary>The temporary counters that exist now; maintained by the rules.</summary>
    [RuntimeOnly] public List<ResourceView> ResourceViews = [];

    public override void OnInitialize()
    {
        base.OnInitialize();
        ResourceViewList?.Initialize(Game!, GameView!);
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnHeadsUpDisplayChanged(string requestId, bool isDisplay, bool isInstant, bool isIncludeResources)
    {
        if (isIncludeResources)
            base.OnHeadsUpDisplayChanged(requestId, isDisplay, isInstant, isIncludeResources);
        this.Hook().Call(Game, GameView, this, requestId, isDisplay, isInstant, isIncludeResources);
    }

    public override void OnViewDisplayChanged(bool newDisplay) => this.Hook().Call(Game, GameView, this, newDisplay);

    public override void OnUnload()
    {
        ResourceViewList?.Unload();
        base.OnUnload();
    }
}
