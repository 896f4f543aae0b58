namespace Tolvane;

/// <summary>
/// Network timeouts and retries, set by the backend. If it sends only some of the values, the others are 0, or their defaults where 0
/// can't work. If it sends none, all defaults apply.
/// </summary>
public class ClientConfigNetwork
{
    private static readonly ClientConfigNetwork usual = new()
    {
        minIdleTimeout = 4,
        maxIdleTimeout = 20,
        timeoutMul = 1.5f,
        successMul = 0.7f,
        delayMul = 1,
        retryPromptApi = 3,
        retryPromptFile = 6,
        maxActiveDls = 2,
        fileIdleTimeoutMul = 5,
        fileIdleTimeoutMaxCount = 4,
    };

    public float minIdleTimeout;
    public float maxIdleTimeout;
    public float timeoutMul;
    public float successMul;
    public float delayMul;
    public int retryPromptApi;
    public int retryPromptFile;
    public int maxActiveDls;
    public float fileIdleTimeoutMul;
    public int fileIdleTimeoutMaxCount;

    private static ClientConfigNetwork Current => ClientConfig.config?.networkConfig ?? usual;

    public static float GetMinIdleTimeout() => Current.minIdleTimeout;

    public static float GetMaxIdleTimeout() => AboveZero(static n => n.maxIdleTimeout);

    public static float GetTimeoutMul() => Current.timeoutMul;

    public static float GetSuccessMul() => Current.successMul;

    public static float GetDelayMul() => Current.delayMul;

    public static int GetRetryPromptCountApi() => Current.retryPromptApi;

    public static int GetRetryPromptCountFile() => Current.retryPromptFile;

    public static int GetMaxActiveDls() => (int)AboveZero(static n => n.maxActiveDls);

    public static float GetFileIdleTimeoutMul() => Current.fileIdleTimeoutMul;

    public static float GetFileIdleTimeoutMaxCount() => Current.fileIdleTimeoutMaxCount;

    /// <summary>
    /// Returns a setting, or its default if the setting is 0, which would stop all downloads or make every call time out at once.
    /// </summary>
    internal static float AboveZero(Func<ClientConfigNetwork, float> value) => value(Current) is > 0 and var wanted ? wanted : value(usual);
}
