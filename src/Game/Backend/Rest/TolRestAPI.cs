using System.Collections;
using Lantern;
using Tolvane.AssetBundle;

namespace Tolvane;

/// <summary>
/// Client for the backend. Queued calls run one after the other, parallel ones start immediately. Each call ends exactly once, with an
/// error text or with the backend's reply.
/// </summary>
public partial class TolRestAPI : Component
{
    public enum Mode
    {
        Queue = 0,

        /// <summary>Like <see cref="Queue"/>, but no further call can be queued until the queue is empty.</summary>
        Lock = 1,
        Parallel = 2,

        /// <summary>Like <see cref="Parallel"/>, but the call fails instead of asking the player to try again.</summary>
        ParallelNoRetryPopUp = 3,
    }

    /// <summary>The preference that holds the URL given to <see cref="DebugForceBackendURL"/>.</summary>
    public const string PLAYER_PREF_DEBUG_BACKEND = "TOL_REST_API_FORCEDBACKEND";

    /// <summary>Prefix of the IDs under which calls show the wait screen.</summary>
    private const string WaitId = "TolRestAPI.InvokeRestAPI.";

    private const int maxNumAPICalls = 50;

    private static TolRestAPI? current;
    private static BackendWeightedPaths? paths;

    private readonly LinkedList<APICall> apiCallQueue = [];
    private Mode callMode = Mode.Queue;

    /// <summary>The only client, created when first needed. A restart of the game destroys it, with all calls under way.</summary>
    public static TolRestAPI instance
    {
        get
        {
            if (!current.IsAlive())
            {
                var home = new GameObject("TolRestAPI");
                Scenes.Keep(home);
                current = home.AddComponent<TolRestAPI>();
            }
            return current;
        }
    }

    /// <summary>The backend's URLs: those in BuildInfo/backend until the backend names others.</summary>
    public static BackendWeightedPaths backendWeightedPaths
    {
        get
        {
            if (paths == null)
            {
                string[] lines = (BuildInfo.Read("backend") ?? "").Split('\n', StringSplitOptions.TrimEntries);
                foreach (string address in lines.Take(2).SelectMany(static l => l.Split(';', StringSplitOptions.TrimEntries)))
                    if (address != "" && !(Uri.TryCreate(address, UriKind.Absolute, out Uri? whole) && whole.Scheme is "http" or "https"))
                        TolDebug.LogError("BuildInfo/backend.txt", $"\"{address}\" has to begin with https://");
                paths = new BackendWeightedPaths(lines[0], lines.ElementAtOrDefault(1));
            }
            return paths;
        }
    }

    /// <summary>Number of running requests that the player waits for.</summary>
    public int pendingRequestCount { get; private set; }

    public bool hasPendingRequest => pendingRequestCount > 0;

    public bool isAPIQueueEmpty => apiCallQueue.Count == 0;

    public static bool IsValidErr(string? err) => !string.IsNullOrEmpty(err);

    /// <summary>
    /// Returns the version for support requests, with a letter for the environment (QA, staging, live) and one for the texture resolution
    /// (high, standard).
    /// </summary>
    public static string GetVersionString() =>
        $"v{BundleVersionSubManager.GetBundleVersion()}{ClientConfig.config?.env switch { "qa" => "Q", "staging" => "S", "live" => "L", _ => "" }}{(TolAssetBundle.IsHD() ? "H" : "S")}";

    /// <summary>Replaces the backend's URLs; an empty text changes nothing.</summary>
    public static void OverrideBackendURL(string? newBackend, string? newBackendBackup)
    {
        if (!string.IsNullOrEmpty(newBackend))
            (paths, HttpSender.InProcessClient) = (new BackendWeightedPaths(newBackend, newBackendBackup), null);
    }

    /// <summary>
    /// Stores a backend's URL for the developer tools of a logic module. No call goes there: a changed preference must not lead the game to
    /// another backend.
    /// </summary>
    public void DebugForceBackendURL(string forcedBackend) => Preferences.SetString(PLAYER_PREF_DEBUG_BACKEND, forcedBackend);

    /// <summary>Returns the URL that <see cref="DebugForceBackendURL"/> has stored; null if there is none.</summary>
    public string? GetDebugForceBackendURL() =>
        Preferences.HasKey(PLAYER_PREF_DEBUG_BACKEND) ? Preferences.GetString(PLAYER_PREF_DEBUG_BACKEND) : null;

    /// <summary>Does nothing: the client has no socket connection. Logic modules may pass the URL that the backend names for one.</summary>
    public void OverrideSocketIOURL(string? socketioURL) { }

    /// <summary>Whether the backend runs inside this process, for this game alone.</summary>
    public static bool isBackendOwn => HttpSender.InProcessClient != null;

    /// <summary>Sends all calls and downloads to a backend inside this process from now on.</summary>
    public static void UseOwnBackend(HttpMessageHandler backend)
    {
        OverrideBackendURL("http://merrowdale", null);
        HttpSender.InProcessClient = new HttpClient(backend) { Timeout = Timeout.InfiniteTimeSpan };
    }

    /// <summary>Drops all calls under way. Their callbacks don't run.</summary>
    public static void ForgetCalls()
    {
        if (current.IsAlive())
            GameObject.Destroy(current.GameObject);
        current = null;
    }

    public void InvokeRestAPI(APICall call)
    {
        ShowErrorsSoon();
        if (call.mode is Mode.Parallel or Mode.ParallelNoRetryPopUp)
        {
            ProcessAPICall(call);
            return;
        }
        if (callMode == Mode.Lock || apiCallQueue.Count >= maxNumAPICalls)
        {
            string error = callMode == Mode.Lock ? "QUEUE_IN_LOCK_MODE" : "TOO_MANY_CMD_QUEUED";
            TolDebug.LogWarning($"[TolRestAPI] {call.functionName} is refused: {error}");
            call.doneCallback(error, null);
            return;
        }
        apiCallQueue.AddLast(call);
        if (call.mode == Mode.Lock || apiCallQueue.Count == maxNumAPICalls)
            callMode = Mode.Lock;
        if (call.isLoadingIcon || callMode == Mode.Lock)
            MetaManager.instance?.ShowPleaseWaitCanvas(WaitId + call.functionName);
        if (apiCallQueue.Count == 1)
            ProcessAPICall(call);
    }

    /// <summary>
    /// Ends the pause between messages about a missing connection if the player has just clicked, scrolled or pressed a key. The next call
    /// that fails then shows a message.
    /// </summary>
    internal void ShowErrorsSoon()
    {
        if (InputState.HasActed)
            nextDialogAt = 0;
    }

    /// <summary>
    /// Calls a backend function, for callers without an <see cref="APICall"/>. All payloads use one serializer, so
    /// <paramref name="isUseReflectiveSerializer"/> has no effect.
    /// </summary>
    public void InvokeRestAPI(
        string functionName, Dictionary<string, object?>? payload, ApiDoneCallback doneCallback, string relativeUrl = "/api/",
        Action<Dictionary<string, object?>>? readyToProcessAddPayload = null, bool reqTokenOnError = true, bool isLoadingIcon = false,
        Mode mode = Mode.Parallel, bool isUseReflectiveSerializer = false, bool isUseTolLock = false, int maxRetryTimes = -1,
        bool isVerbose = true, float minTimeout = 0) => InvokeRestAPI(new APICall(functionName, payload, doneCallback)
        {
            relativeUrl = relativeUrl,
            readyToProcessAddPayload = readyToProcessAddPayload,
            reqTokenOnError = reqTokenOnError,
            isLoadingIcon = isLoadingIcon,
            mode = mode,
            isTollock = isUseTolLock,
            maxRetryTimes = maxRetryTimes,
            isVerbose = isVerbose,
            minTimeout = minTimeout
        });

    /// <summary>Sends a call in parallel, and returns its routine so that the caller can wait for it.</summary>
    public Routine RestAPICoroutineParallel(
        string functionName, Dictionary<string, object?>? payload, ApiDoneCallback doneCallback, bool reqTokenOnError = true,
        bool isLoadingIcon = false) => ProcessAPICall(
            new APICall(functionName, payload, doneCallback) { reqTokenOnError = reqTokenOnError, isLoadingIcon = isLoadingIcon });

    /// <summary>Keeps the wait screen up until all queued calls are done.</summary>
    public void LockScreenUntilIdle()
    {
        if (!isAPIQueueEmpty)
            StartRoutine(WaitTillServerIdle());
    }

    /// <summary>Logs the names of the waiting calls, but not their payloads, which contain credentials.</summary>
    public void LogAPICallQueue()
    {
        foreach (APICall call in apiCallQueue)
            TolDebug.LogWarning($"API Call: {call.functionName}");
    }

    private Routine ProcessAPICall(APICall call)
    {
        call.isProcessing = true;
        return StartRoutine(RestAPIAutoReAuth(call));
    }

    private static IEnumerator WaitTillServerIdle()
    {
        const string Id = "TolRestAPI.WaitTillServerIdle";
        MetaManager.instance?.ShowPleaseWaitCanvas(Id);
        while (!instance.isAPIQueueEmpty)
            yield return null;
        MetaManager.instance?.HidePleaseWaitCanvas(Id);
    }

    private void ProcessAPIDone(APICall call, string? error, Dictionary<string, object?>? reply)
    {
        if (!apiCallQueue.Remove(call))
        {
            call.doneCallback(error, reply);
            return;
        }
        if (apiCallQueue.Count == 0)
            callMode = Mode.Queue;
        MetaManager.instance?.HidePleaseWaitCanvas(WaitId + call.functionName);
        try
        {
            call.doneCallback(error, reply);
        }
        catch (Exception e)
        {
            TolDebug.LogError($"[TolRestAPI] ProcessAPIDone Error on Callback: {e.Message} FOR {call.functionName}");
        }
        // Don't start the next call twice: if the finished call's callback has added it to an empty queue, it is running already.
        if (apiCallQueue.First?.Value is { isProcessing: false } next)
            ProcessAPICall(next);
    }
}
