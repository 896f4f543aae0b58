using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The counters at the top. They stay when a panel hides only the buttons.</summary>
public class ResourcesSubView : HeadsUpDisplaySubView
{
    public ResourceViewList? ResourceViewList;

    /// <summary>Where counters appear for what has none in the row, and what they look like.</summary>
    public RectTransform? hiddenResourceParent;
    public TolAssetPrefab? hiddenResourcePrefab;

    /// <summary>The counters outside the row. The rules keep the list.</summary>
    [RuntimeOnly] public readonly List<ResourceView> ResourceViews = [];

    /// <summary>The counter of that kind, in the row or outside it.</summary>
    public ResourceView? GetResourceView(SpecType specType) => this.Hook().Ask((ResourceView?)null, Game, GameView, this, specType);

    /// <summary>Where things of that kind fly to: to their counter, or to one that appears for them.</summary>
    public LootFlyUpReceiver? GetLootFlyUpReceiver(SpecType specType) => this.Hook().Ask((LootFlyUpReceiver?)null, Game, GameView, this, specType);

    public ResourceView? AddOrGetHiddenResourceView(SpecType specType, TolAssetPrefab? resourceViewPrefab) =>
        this.Hook().Ask((ResourceView?)null, Game, GameView, this, specType, resourceViewPrefab);

    public void RemoveHiddenResourceView(SpecType specType) => this.Hook().Call(Game, GameView, this, specType);

    public override void OnInitialize()
    {
        base.OnInitialize();
        ResourceViewList?.Initialize(Game!, GameView!);
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnUpdateFourFPS()
    {
        base.OnUpdateFourFPS();
        ResourceViewList?.OnUpdateFourFPS();
    }

    public override void OnHeadsUpDisplayChanged(string requestId, bool isDisplay, bool isInstant, bool isIncludeResources)
    {
        if (isIncludeResources)
            base.OnHeadsUpDisplayChanged(requestId, isDisplay, isInstant, isIncludeResources);
    }

    public override void OnUnload()
    {
        ResourceViewList?.Unload();
        base.OnUnload();
    }
}

/// <summary>One counter, which follows its resource.</summary>
public class ResourceView : Component, IUnloadable
{
    public SpecType specType;
    public UIResourceInfo? resourceInfo;
    public UIButton? button;
    public ResourceMultiplierView? multView;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    /// <summary>Where what is gained flies to.</summary>
    public Vector3 Target => Transform.Position;

    public void Initialize(BaseGame game, BaseGameView gameView)
    {
        (Game, GameView) = (game, gameView);
        Hearing.Start(this, game, gameView);
        multView?.Initialize(game, gameView);
        OnInitialize();
    }

    protected virtual void OnInitialize() => Hook.For<ResourceView>("OnInitialize").Call(Game, GameView, this);

    public virtual void Unload()
    {
        Hearing.Stop(this);
        (Game, GameView) = (null, null);
        resourceInfo?.OnUnload();
        multView?.Unload();
    }

    protected virtual void OnButtonClick() => this.Hook().Call(Game, GameView, this);

    protected override void Activated() => button?.onClick.AddListener(OnButtonClick);

    protected override void Deactivated() => button?.onClick.RemoveListener(OnButtonClick);
}
