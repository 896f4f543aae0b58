using Lantern;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows one step of the endless offer. The player must take the steps in order, so later steps are locked.</summary>
public class EndlessOfferItemView : Component, IUnloadable
{
    public BezierCurveFollow? curveFollow;
    public UIChestInfo? itemInfo;
    [Calls("OnButtonClick")] public UICostButton? costButton;

    /// <summary>The animation that draws attention to the button.</summary>
    public Animator? buttonAnim;

    public GameObject? lockPanel;
    public SpriteSelector[] statusSpriteSelectors = [];

    /// <summary>Called with the index of the step.</summary>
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
