using Lantern;

namespace Tolvane;

/// <summary>What the player gets to see of errors.</summary>
public partial class TolRestAPI
{
    /// <summary>Something answers, and the backend behind it doesn't.</summary>
    private const string NobodyBehind = "Nobody behind the address";

    /// <summary>Restarts done so far without a word to the player; after a few the same error is worth a message.</summary>
    private static int autoReloadTimes;

    /// <summary>The backend can't be reached, or has no time: the call is made again.</summary>
    private static bool IsWorthAnotherTry(string? error) =>
        TolRestApiUtil.isInternetProblem(error) || TolRestApiUtil.Has(error, "QUEUE_OVERLOAD") || error == NobodyBehind;

    /// <summary>There is no way to the backend at all.</summary>
    private static bool IsCutOff(string? error) =>
        TolRestApiUtil.isNoConnection(error) || TolRestApiUtil.isNoSuchHostKnown(error) || TolRestApiUtil.isNoRouteToHost(error);

    /// <summary>One record of a reply; what can't be read is an error like any other.</summary>
    internal static T? Read<T>(Dictionary<string, object?>? reply, string name, ref string? error)
    {
        if (IsValidErr(error))
            return default;
        try
        {
            return JsonUtil.Deserialize<T>(reply!, name);
        }
        catch (SerializerException e)
        {
            error = e.Message;
            return default;
        }
    }

    /// <summary>
    /// The usual answer to an error: a message with a fresh start behind it, a silent restart for the first few unknown ones, or
    /// the caller's own. False when the caller wants to deal with unknown errors itself.
    /// </summary>
    public static bool HandleTypicalErrors(string? error, bool isHandleAll = true, bool isHandleLoading = false, string suffixMsg = "",
        int maxAutoRetries = 3, Action<string>? customErrorCallback = null)
    {
        if (!IsValidErr(error))
            return true;
        Log.Error("[TolRestAPI] " + error);
        if (TolRestApiUtil.Has(error, "QUEUE_IN_LOCK_MODE"))
        {
            new SystemDialog
            {
                Title = "Error/ConnectionError",
                Content = WithSuffix("Error/LockedQueue", suffixMsg),
                Accept = "Word/Ok"
            }.Show();
            return true;
        }
        string? term = TolRestApiUtil.Has(error, "SERVER_MAINTENANCE") ? "Error/ServerMaintenance"
            : IsCutOff(error) ? "Error/NoInternet"
            : TolRestApiUtil.isJWTExpired(error) ? "Error/Login"
            : TolRestApiUtil.isConditionalCheckFailedException(error) ? "Error/ConditionalUpdateError"
            : TolRestApiUtil.isBuildPassMismatch(error) ? "Build Pass Mismatch, Please Update"
            : null;
        if (term == null && !isHandleAll)
            return false;
        if (term == null && autoReloadTimes < maxAutoRetries)
        {
            autoReloadTimes++;
            MetaManager.instance?.ForceReloadGame();
        }
        else if (term == null && customErrorCallback != null)
        {
            customErrorCallback(error!);
        }
        else
        {
            ShowErrorMessageAndForceReload(isHandleLoading, WithSuffix(term ?? "Error/Login", suffixMsg));
        }
        return true;
    }

    public static void ShowErrorMessageAndForceReload(bool isHandleLoading, StringParamLoc message)
    {
        const string Token = "TOL_REST_ERR_HANDLE";
        if (isHandleLoading)
            TolSceneManager.instance?.LoadingStart(Token);
        SystemDialog.ShowAndRestart(message, beforeRestart: () =>
        {
            if (isHandleLoading && TolSceneManager.instance?.HasLock(Token) == true)
                TolSceneManager.instance.LoadingEnd(Token);
        });
    }

    private static StringParamLoc WithSuffix(string term, string suffix) =>
        suffix == "" ? term : StringParamLoc.Literal(CommonUtil.LString(term) + suffix);
}
