namespace Tolvane;

/// <summary>
/// Patience with the network. Where 0 makes no sense (it would stop all downloads, or let every call time out at once) the built-in
/// value holds; elsewhere it means at once.
/// </summary>
public class ClientConfigNetwork
{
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

    private static ClientConfigNetwork? Loaded => ClientConfig.config?.networkConfig;

    public static float GetMinIdleTimeout() => Or(Loaded?.minIdleTimeout, 4);

    public static float GetMaxIdleTimeout() => Or(Loaded?.maxIdleTimeout, 20);

    public static float GetTimeoutMul() => Or(Loaded?.timeoutMul, 1.5f);

    public static float GetSuccessMul() => Or(Loaded?.successMul, 0.7f);

    public static float GetDelayMul() => Loaded?.delayMul ?? 1;

    public static int GetRetryPromptCountApi() => Loaded?.retryPromptApi ?? 3;

    public static int GetRetryPromptCountFile() => Loaded?.retryPromptFile ?? 6;

    public static int GetMaxActiveDls() => (int)Or(Loaded?.maxActiveDls, 2);

    public static float GetFileIdleTimeoutMul() => Or(Loaded?.fileIdleTimeoutMul, 5);

    public static float GetFileIdleTimeoutMaxCount() => Or(Loaded?.fileIdleTimeoutMaxCount, 4);

    private static float Or(float? loaded, float usual) => loaded > 0 ? loaded.Value : usual;
}
