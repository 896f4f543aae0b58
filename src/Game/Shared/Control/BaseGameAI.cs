namespace Tolvane.Merrowdale.AI;

public enum AdViewState { Unavailable = 0, Failed = 1, Success = 2 }

/// <summary>The controller of a mode.</summary>
public abstract class BaseGameAI
{
    /// <summary>Asks for a rewarded break; answers once how it ended.</summary>
    public Action<string, Action<AdViewState>>? WatchAd;

    public abstract AIDispatchBase? GetAiDispatchCore();
}
