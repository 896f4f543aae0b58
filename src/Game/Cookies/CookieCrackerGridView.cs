using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>One cookie of the tray.</summary>
public class CookieCrackerGridView : Component, IUnloadable
{
    public UIButton? button;
    public Animator? anim;
    public AnimEvent? animEvent;
    public TolAssetSpriteRenderer? cookieRndr, crackRndr;
    public UISoftMask? crackSoftMask;

    public CookieCrackerMapView? MapView { get; set; }

    public Vector2Int Pos { get; set; }

    /// <summary>The mask sprite that determines which part of the cracks is visible. Not used by the shipped logic module.</summary>
    public AssetBundle.AssetData? CrackMaskAsset { get; set; }

    [RuntimeOnly] public Action? onButtonClick;

    public void OnAnimEvent(string eventName) => this.Hook().Call(this, eventName);

    public void Unload() => (MapView, CrackMaskAsset, onButtonClick) = (null, null, null);

    protected override void Activated()
    {
        animEvent?.onEvent.AddListener(OnAnimEvent);
    }

    protected override void Deactivated()
    {
        animEvent?.onEvent.RemoveListener(OnAnimEvent);
    }

    private void OnButtonClick() => onButtonClick?.Invoke();
}
