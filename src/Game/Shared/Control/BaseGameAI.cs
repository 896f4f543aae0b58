namespace Tolvane.Merrowdale.AI;

public enum AdViewState { Unavailable = 0, Failed = 1, Success = 2 }

/// <summary>Base class of the controllers of a mode: garden, yard, houses, greenhouse and mirror.</summary>
public abstract class BaseGameAI
{
    /// <summary>Starts a tea break, the game's replacement for a rewarded ad. The callback is called once, with the result.</summary>
    public Action<string, Action<AdViewState>>? WatchAd;

    public abstract AIDispatchBase? GetAiDispatchCore();

    /// <summary>Shows the loading screen, unless a previous load with the same token still shows it.</summary>
    protected static void BeginLoading(string token)
    {
        if (TolSceneManager.instance is { } scenes && !scenes.HasLock(token))
            scenes.LoadingStart(token);
    }
}
