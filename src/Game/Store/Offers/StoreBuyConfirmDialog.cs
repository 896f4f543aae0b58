using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Confirmation dialog for a purchase.</summary>
public class StoreBuyConfirmDialog : UIOverlay
{
    public UIObjectPool? offerItemInfoPool;
    public UICostButton? buyButton;
    public UIButton? cancelButton;
    public Action? AcceptCallback;

    public string? BuyId { get; set; }

    public override void OnUnload()
    {
        buyButton?.Unload();
        offerItemInfoPool?.ReleaseAll();
        (BuyId, AcceptCallback) = (null, null);
        base.OnUnload();
    }

    private void OnBuyButtonClick() => AcceptCallback?.Invoke();

    private void OnCancelButtonClick() => RequestClose();
}

/// <summary>Component on an offer's background. Contains the background's unscaled size, in canvas units.</summary>
public class StoreOfferBackground : Component
{
    public Vector2 size;
}
