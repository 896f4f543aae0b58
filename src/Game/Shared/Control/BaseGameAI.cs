namespace Tolvane.Merrowdale.AI;

public enum AdViewState { Unavailable = 0, Failed = 1, Success = 2 }

/// <summary>The controller of a mode.</summary>
public abstract class BaseGameAI
{
    /// <summary>Starts a rewarded break, the game's kind of ad. The callback gets the result once.</summary>
    public Action<string, Action<AdViewState>>? WatchAd;

    public abstract AIDispatchBase? GetAiDispatchCore();

    /// <summary>Shows the loading screen. A load that replaces a running one keeps its screen.</summary>
    protected static void BeginLoading(string token)
    {
        if (TolSceneManager.instance is { } scenes && !scenes.HasLock(token))
            scenes.LoadingStart(token);
    }
}
