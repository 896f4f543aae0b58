using Lantern;

namespace Tolvane.UI;

/// <summary>Covers the first moments: the version check, and questions to a new player. It goes as soon as the loading screen stands before it.</summary>
public class UISplashScreen : Component
{
    protected override void EachFrame()
    {
        if (MetaManager.instance is { IsInitialVersionCheckDone: true })
            GameObject.Destroy(GameObject);
    }
}
