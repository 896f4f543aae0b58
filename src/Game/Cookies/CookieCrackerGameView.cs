using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A tray of cookies with sweets baked in. The forks are few.</summary>
public class CookieCrackerGameView : UIOverlay
{
    public CookieCrackerMapView? mapView;

    /// <summary>Makes all that is found worth more, once a tray.</summary>
    public UICostButton? richerButton;

    [RuntimeOnly] public Action<Vector2Int>? viewDigRequested;
    [RuntimeOnly] public Action? onWatchAdsToContinue, onUseGemsToContinue, onGameDone;

    public override void OnUnload()
    {
        mapView?.Unload();
        viewDigRequested = null;
        onWatchAdsToContinue = onUseGemsToContinue = onGameDone = null;
        base.OnUnload();
    }
}
