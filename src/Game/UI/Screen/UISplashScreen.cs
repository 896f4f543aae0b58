using Lantern;

namespace Tolvane.UI;

/// <summary>
/// The splash screen. It is visible for a minimum time, and stays behind the dialogs that ask a new player for age and consent. If the
/// backend's first answer takes long, the loading screen covers it and says what the game is waiting for.
/// </summary>
public class UISplashScreen : Component
{
    private const string SlowStart = "SPLASH";

    public float minDuration = 1.5f, maxDuration = 8, animDuration = 0.7f;

    private float elapsed;
    private bool isHandedOver;

    protected override void EachFrame()
    {
        elapsed += Clock.UnscaledDelta;
        // Remove the splash screen at once in the gallery, which shows all widgets to developers and doesn't start the game.
        if (MetaManager.instance is not { IsActiveAndEnabled: true } root)
        {
            GameObject.Destroy(GameObject);
        }
        else if (!root.IsInitialVersionCheckDone)
        {
            if (elapsed < maxDuration || isHandedOver || OverlaySubView.instance?.GetOpenedCriticalOverlayCount() != 0)
                return;
            isHandedOver = true;
            root.tolSceneManager?.LoadingStart(SlowStart);
        }
        else if (isHandedOver || elapsed >= minDuration)
        {
            if (isHandedOver)
                root.tolSceneManager?.LoadingEnd(SlowStart);
            Enabled = false;
            UILoadingScreen.FadeAway(GameObject, animDuration);
        }
    }
}
