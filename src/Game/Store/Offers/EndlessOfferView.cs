using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>An offer whose steps go on and on: the next one, and some that come after it.</summary>
public class EndlessOfferView : RuledGardenOverlay
{
    public Label? timerText;
    public TolAssetPrefab itemViewPrefab = new();
    public EndlessOfferItemPlacement[] offerPlacements = [];

    /// <summary>The steps that are seen, the next one first.</summary>
    [RuntimeOnly] public List<EndlessOfferItemView> ItemViews = [];

    /// <summary>The steps moving up after one was taken.</summary>
    public Routine? MainCoroutine { get; set; }

    /// <summary>What is still to be shown after that, for rules that queue it.</summary>
    public List<System.Collections.IEnumerator> ItemAnimQueue { get; set; } = [];

    protected override HookRef Rule(string method) => this.Hook(method);
}

/// <summary>A place for a step, and the way that leads to it.</summary>
public class EndlessOfferItemPlacement : Component, IUnloadable
{
    public BezierCurve? curveToPlacement;
    public Transform? itemParent;

    public EndlessOfferItemView? ItemView { get; private set; }

    public void SetItemView(EndlessOfferItemView itemView) => ItemView = itemView;

    public void Unload() => ItemView = null;
}
