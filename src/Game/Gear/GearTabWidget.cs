using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The tabs of the gear panel, one for each slot.</summary>
public class GearTabWidget : Component, IUnloadable
{
    public UITabWidget? tabWidget;

    /// <summary>Anchors for the marks on tabs with something new, or something that can be crafted.</summary>
    public UIAnchor?[] anchorAlerts = [];

    public GardenGame? Game { get; private set; }

    public GardenGameView? GameView { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView)
    {
        (Game, GameView) = (game, gameView);
        this.Hook().Call(game, gameView, this);
    }

    public virtual void Unload()
    {
        tabWidget?.Unload();
        foreach (UIAnchor? alert in anchorAlerts)
            alert?.Unload();
        (Game, GameView) = (null, null);
    }

    protected override void Activated() => tabWidget?.onTabChanged += OnTabChanged;

    protected override void Deactivated() => tabWidget?.onTabChanged -= OnTabChanged;

    private void OnTabChanged(int tabIndex, bool isDisplay)
    {
        if (Game != null)
            this.Hook().Call(Game, GameView, this, tabIndex, isDisplay);
    }
}

/// <summary>The page of one gear slot. Changes made while it is hidden are shown when it opens again.</summary>
public class GearSlotWidget : ListPage<GearScroller>
{
    public void Initialize(GardenGame game, GardenGameView gameView, GearSlot gearSlot)
    {
        scroller?.Initialize(game, gameView, gearSlot, isDelayLoad: true);
        IsInitialized = true;
    }
}
