using Lantern;

namespace Tolvane.UI;

/// <summary>Covers the first moments: the version check, and questions to a new player. It goes as soon as the loading screen stands before it.</summary>
public class UISplashScreen : Component
{
    protected override void EachFrame()
    {
        // Where nothing starts, as in the gallery, there is nothing to cover.
        if (MetaManager.instance is not { IsActiveAndEnabled: true, IsInitialVersionCheckDone: false })
            GameObject.Destroy(GameObject);
    }
}
