using System.Buffers.Text;
using System.Collections;
using System.Net;
using Lantern;

namespace Tolvane;

/// <summary>Retries calls: with a new token after the old one has expired, and after network failures.</summary>
public partial class TolRestAPI
{
    private const int MAX_RETRY_COUNT = 3;
    private const float LongestPause = 4.5f;

    /// <summary>
    /// Seconds between messages about a missing connection while the garden is open. They can be rare, because progress is also saved on
    /// the disk.
    /// </summary>
    private const double DialogIntervalSec = 120;

    /// <summary>Seconds without any data after which a request times out. Grows with failures and shrinks with successes.</summary>
    public static float timeOutTime { get; private set; } = 3.5f;

    private bool isRetryDialogOpen;
    private double nextDialogAt;

    private sealed class Outcome
    {
        internal string? Error;
        internal Dictionary<string, object?>? Reply;

        internal void Set(string? error, Dictionary<string, object?>? reply = null) => (Error, Reply) = (error, reply);
    }

    private static TolAuthClient? Account => MetaManager.instance?.GetSubManager<AccountSubManager>()?.GetCurTolAuthClient();

    public static void IncTimeout() => ChangeTimeout(ClientConfigNetwork.AboveZero(static n => n.timeoutMul));

    public static void DecTimeout() => ChangeTimeout(ClientConfigNetwork.AboveZero(static n => n.successMul));

    private static void ChangeTimeout(float factor)
    {
        float shortest = ClientConfigNetwork.AboveZero(static n => n.minIdleTimeout);
        timeOutTime = Math.Clamp(timeOutTime * factor, shortest, Math.Max(shortest, ClientConfigNetwork.GetMaxIdleTimeout()));
    }

    private IEnumerator RestAPIAutoReAuth(APICall call)
    {
        var outcome = new Outcome();
        yield return RestAPIAutoRetry(call, outcome);
        if (call.reqTokenOnError && TolRestApiUtil.isJWTExpired(outcome.Error)
            && MetaManager.instance?.GetSubManager<AccountSubManager>() is { } accounts && accounts.GetCurTolAuthClient() is { } account)
        {
            TolDebug.Log($"[TolRestAPI] {call.functionName} needs a new token");
            bool isDone = false;
            string? loginError = null;
            accounts.ServerLogin(account.pid!, account.password!, error => (isDone, loginError) = (true, error));
            while (!isDone)
                yield return null;
            if (IsValidErr(loginError))
                outcome.Set(loginError);
            else
                yield return RestAPIAutoRetry(call, outcome);
        }
        ProcessAPIDone(call, outcome.Error, outcome.Reply);
    }

    /// <summary>
    /// Makes a call, and repeats it after network failures. After some attempts, a dialog asks the player to check the connection.
    /// Background calls keep retrying while it is open.
    /// </summary>
    private IEnumerator RestAPIAutoRetry(APICall call, Outcome outcome)
    {
        // All tries carry the same id, so that the backend does nothing twice.
        string requestID = Base64Url.EncodeToString(Guid.NewGuid().ToByteArray());
        for (int i = 0; ; i++)
        {
            while (isRetryDialogOpen && i > ClientConfigNetwork.GetRetryPromptCountApi() && IsPlayerWaiting(call))
                yield return null;
            if (i > 0)
                yield return Wait.UnscaledSeconds(ClientConfigNetwork.GetDelayMul() * Math.Min(i, 4));
            if (i >= ClientConfigNetwork.GetRetryPromptCountApi() - 1)
                backendWeightedPaths.AddBackUpPaths();
            yield return RestAPIRequestWithTimeOut(call, requestID, outcome);
            if (!IsRetryable(outcome.Error))
            {
                DecTimeout();
                yield break;
            }
            IncTimeout();
            TolDebug.LogWarning($"[TolRestAPI] {call.functionName} failed {i + 1} times at {call.backendUrl}, time-out {timeOutTime}: {outcome.Error}");
            // RestAPIRequestWithTimeOut has already retried after this error: ask the player now.
            if (outcome.Error == BackendMissing)
                i = Math.Max(i, ClientConfigNetwork.GetRetryPromptCountApi());
            if (i < ClientConfigNetwork.GetRetryPromptCountApi())
                continue;
            if (call.mode == Mode.ParallelNoRetryPopUp || call.maxRetryTimes >= 1 && i > call.maxRetryTimes)
            {
                outcome.Set(call.mode == Mode.ParallelNoRetryPopUp ? nameof(APIError.CONNECTION_TIME_OUT) : "MAX_RETRY_REACHED");
                yield break;
            }
            if (IsPlayerWaiting(call) || Clock.UnscaledTime >= nextDialogAt)
                AskToRetry();
        }
    }

    /// <summary>
    /// Whether the player has to wait now. <see cref="MetaManager.IsInFirstScene"/> is false during start-up and while a scene loads.
    /// </summary>
    private static bool IsPlayerWaiting(APICall call) =>
        call.isLoadingIcon || MetaManager.instance is not { IsInFirstScene: true, isShowPleaseWaitCanvas: false };

    /// <summary>Shows one message for all calls that fail. When it is closed, each of them retries.</summary>
    private void AskToRetry()
    {
        if (isRetryDialogOpen || SystemDialog.Presenter == null)
            return;
        isRetryDialogOpen = true;
        new SystemDialog
        {
            Title = "Error/ConnectionError",
            Content = "Error/PleaseCheckConnection",
            Accept = "Word/Retry",
            OnAccept = Go,
            OnReject = Go
        }.Show();

        void Go() => (isRetryDialogOpen, nextDialogAt) = (false, Clock.UnscaledTime + DialogIntervalSec);
    }

    /// <summary>Makes one attempt, with a few immediate retries if the server is busy or the connection breaks.</summary>
    private IEnumerator RestAPIRequestWithTimeOut(APICall call, string requestID, Outcome outcome)
    {
        for (int retry = 0; ; retry++)
        {
            float timeout = Math.Max(call.minTimeout, timeOutTime);
            int mode = ClientConfig.GetHttpPostMode();
            Task<HttpReply> request;
            try
            {
                string body = Envelope(call, requestID);
                call.backendUrl = backendWeightedPaths.GetNewBackendPath(call.backendUrl);
                string path = (mode & 2) == 0 ? call.relativeUrl : $"{call.relativeUrl}?ts={DateTimeOffset.UtcNow.ToUnixTimeSeconds()}";
                request = HttpSender.Send(HttpMethod.Post, NetworkUtil.UrlCombine(call.backendUrl, path), body, timeout,
                    isFresh: (mode & 1) != 0, token: Account?.jwt);
            }
            catch (Exception e) when (e is SerializerException or FileNotFoundException or InvalidOperationException)
            {
                outcome.Set("Error Sending HTTP Request: " + e.Message);
                yield break;
            }
            if (call.isLoadingIcon)
                pendingRequestCount++;
            yield return Wait.For(request);
            if (call.isLoadingIcon)
                pendingRequestCount--;

            if (call.isVerbose)
                TolDebug.Log($"[TolRestAPI] {call.functionName} {requestID}: {(int)request.Result.Status}, {request.Result.Body.Length} bytes");
            bool isAgain = HandlePostRequestFinished(call, request.Result, outcome);
            if (request.Result.Error == null && !request.Result.IsOverloaded)
                backendWeightedPaths.OnSuccess(call.backendUrl);
            else
                backendWeightedPaths.OnTimeoutOrError(call.backendUrl);
            if (!isAgain || retry == MAX_RETRY_COUNT)
                yield break;
            // Try the backup URLs before asking the player.
            if (retry > 0 && outcome.Error == BackendMissing)
                backendWeightedPaths.AddBackUpPaths();
            IncTimeout();
            yield return Wait.UnscaledSeconds(Math.Min(timeOutTime, LongestPause));
        }
    }

    /// <summary>Sets the outcome. Returns true if the request should be sent again.</summary>
    private static bool HandlePostRequestFinished(APICall call, HttpReply reply, Outcome outcome)
    {
        if (reply.Error != null)
        {
            outcome.Set(reply.Error);
            return !IsUnreachable(reply.Error);
        }
        if (reply.IsOverloaded)
        {
            outcome.Set(BackendMissing);
            return true;
        }
        string badStatus = $"Server response error code {(int)reply.Status}";
        if (reply.Status == HttpStatusCode.RequestEntityTooLarge)
        {
            outcome.Set(badStatus);
            return false;
        }
        if (reply.Body.Length == 0)
        {
            outcome.Set(call.isVerbose ? "Invalid Server Response" : null, call.isVerbose ? null : []);
            return call.isVerbose;
        }
        Dictionary<string, object?> content;
        try
        {
            content = JsonUtil.DeserializePayload(reply.Body);
        }
        catch (SerializerException e)
        {
            TolDebug.LogWarning($"[TolRestAPI] The reply to {call.functionName} ({reply.Body.Length} bytes) can't be read: {e.Message}");
            outcome.Set(reply.Status == HttpStatusCode.OK ? $"{TolRestApiUtil.UnreadableReply}: {e.Message}" : badStatus);
            return true;
        }
        // Some backends send an empty errorMessage with a success.
        if (content.GetValueOrDefault("errorMessage") is not (null or "") and var error)
            outcome.Set(error as string ?? JsonUtil.Serialize(error), ReadDetails(content.GetValueOrDefault("result")));
        else if ((int)reply.Status >= 400)
            outcome.Set(badStatus);
        else
            Succeed(call, content, outcome);
        return false;
    }

    /// <summary>
    /// Returns the details of an error, given as an object or as JSON text. If they can't be parsed, the error is reported without them.
    /// </summary>
    private static Dictionary<string, object?>? ReadDetails(object? result)
    {
        try { return result is string { Length: > 0 } json ? JsonUtil.DeserializePayload(json) : result as Dictionary<string, object?>; }
        catch (SerializerException) { return null; }
    }

    private static void Succeed(APICall call, Dictionary<string, object?> content, Outcome outcome)
    {
        outcome.Set(null, content);
        if (!call.isTollock || content.GetValueOrDefault("tollockData") == null)
            return;
        try
        {
            MetaManager.instance?.GetSubManager<PlayerDataSubManager>()?.UpdateTolLock(
            JsonUtil.Deserialize<TolLockData>(content, "tollockData")!);
        }
        catch (SerializerException e)
        {
            TolDebug.LogWarning(
            $"[TolRestAPI] {call.functionName} brought a lock that can't be read: {e.Message}");
        }
    }

    /// <summary>Serializes the payload with the fields that all calls have in common.</summary>
    private static string Envelope(APICall call, string requestID)
    {
        Dictionary<string, object?> payload = call.payload;
        payload["functionName"] = call.functionName;
        payload["bundleVersion"] = BundleVersionSubManager.GetBundleVersion();
        if (Account is { jwt: not null } account)
            payload["tolAuth"] = account.GetRestAPICredentials();
        call.readyToProcessAddPayload?.Invoke(payload);
        if (call.isTollock && MetaManager.instance?.GetSubManager<PlayerDataSubManager>()?.GetTolLockData() is { } lockData)
            payload["tollockData"] = lockData;
        payload["requestID"] = requestID;
        return JsonUtil.Serialize(payload);
    }
}
