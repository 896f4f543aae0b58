using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Asks once more before something is paid for.</summary>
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

/// <summary>The size for which the offer's background was drawn.</summary>
public class StoreOfferBackground : Component
{
    public Vector2 size;
}
