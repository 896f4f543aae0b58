using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A mini-game: the player breaks cookies on a tray to find the sweets below, with a limited number of forks.</summary>
public class CookieCrackerGameView : UIOverlay
{
    public CookieCrackerMapView? mapView;

    /// <summary>Button to buy, once per tray, a higher reward for all its sweets, whether found before or after the purchase.</summary>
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
