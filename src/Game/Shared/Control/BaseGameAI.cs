namespace Tolvane.Merrowdale.AI;

public enum AdViewState { Unavailable = 0, Failed = 1, Success = 2 }

/// <summary>The controller of a mode.</summary>
public abstract class BaseGameAI
{
    /// <summary>Asks for a rewarded break; answers once how it ended.</summary>
    public Action<string, Action<AdViewState>>? WatchAd;

    public abstract AIDispatchBase? GetAiDispatchCore();

    /// <summary>A load that takes the place of another one goes on behind the same screen.</summary>
    protected static void BeginLoading(string token)
    {
        if (TolSceneManager.instance is { } scenes && !scenes.HasLock(token))
            scenes.LoadingStart(token);
    }
}
