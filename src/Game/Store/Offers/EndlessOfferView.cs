using Lantern;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>An offer whose steps go on and on: the next one, and some that come after it.</summary>
public class EndlessOfferView : RuledGardenOverlay
{
    public Label? timerText;
    public TolAssetPrefab itemViewPrefab = new();
    public EndlessOfferItemPlacement[] offerPlacements = [];

    /// <summary>The steps that are seen, the next one first.</summary>
    [RuntimeOnly] public readonly List<EndlessOfferItemView> ItemViews = [];

    /// <summary>The steps moving up after one was taken.</summary>
    public Routine? MainCoroutine { get; set; }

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

/// <summary>One step. Only the first can be taken.</summary>
public class EndlessOfferItemView : Component, IUnloadable
{
    public BezierCurveFollow? curveFollow;
    public UIChestInfo? itemInfo;
    public UICostButton? costButton;

    /// <summary>Lets the button call for a tap.</summary>
    public Animator? buttonAnim;

    public GameObject? lockPanel;
    public SpriteSelector[] statusSpriteSelectors = [];

    /// <summary>Takes the number of the step.</summary>
    public Action<int>? onButtonClick;

    public TolEndlessOffer? Offer { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView, TolEndlessOffer offer)
    {
        Offer = offer;
        this.Hook().Call(game, gameView, this, offer);
    }

    public void SetIsCanClaim(bool isCanClaim) => this.Hook().Call(this, isCanClaim);

    public void Unload()
    {
        itemInfo?.OnUnload();
        costButton?.Unload();
        onButtonClick = null;
    }

    protected override void Activated() => costButton?.onClick = OnButtonClick;

    protected override void Deactivated() => costButton?.onClick = null;

    private void OnButtonClick() => this.Hook().Call(this);
}
