using Lantern;

namespace Tolvane.UI;

/// <summary>
/// The first picture of the game, long enough to be seen. It stays under the questions to a new player; where the first answer of the
/// backend takes long, the loading screen comes before it and says what is awaited.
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
        // Where nothing starts, as in the gallery, there is nothing to cover.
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
