using Lantern;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>One step. Only the first can be taken.</summary>
public class EndlessOfferItemView : Component, IUnloadable
{
    public BezierCurveFollow? curveFollow;
    public UIChestInfo? itemInfo;
    [Calls("OnButtonClick")] public UICostButton? costButton;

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

    public void Unload()
    {
        itemInfo?.OnUnload();
        costButton?.Unload();
        onButtonClick = null;
    }
}
