using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel of the endless offer: the next step and some that follow it.</summary>
public class EndlessOfferView : RuledGardenOverlay
{
    public Label? timerText;
    public TolAssetPrefab itemViewPrefab = new();
    public EndlessOfferItemPlacement[] offerPlacements = [];

    /// <summary>The visible steps, the next one first.</summary>
    [RuntimeOnly] public List<EndlessOfferItemView> ItemViews = [];

    /// <summary>The routine that moves the steps up after the player has taken one.</summary>
    public Routine? MainCoroutine { get; set; }

    /// <summary>Animations that wait for their turn. Not used by the shipped logic module.</summary>
    public List<System.Collections.IEnumerator> ItemAnimQueue { get; set; } = [];

    protected override HookRef Rule(string method) => this.Hook(method);
}

/// <summary>One of the panel's places for a step of the offer, and the curve along which a step moves to this place.</summary>
public class EndlessOfferItemPlacement : Component, IUnloadable
{
    public BezierCurve? curveToPlacement;
    public Transform? itemParent;

    public EndlessOfferItemView? ItemView { get; private set; }

    public void SetItemView(EndlessOfferItemView itemView) => ItemView = itemView;

    public void Unload() => ItemView = null;
}
