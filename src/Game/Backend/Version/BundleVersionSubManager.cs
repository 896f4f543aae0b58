using Lantern;
using Tolvane.AssetBundle;

namespace Tolvane;

/// <summary>
/// Result of the version check: whether the backend supports this build, and the backend's URLs. If the build needs an update, the URLs are
/// those of the store and of a help page.
/// </summary>
public class BundleVersionCheckResult
{
    public enum State { Maintenance = 0, Update = 1, Redirect = 2, Supported = 3 }

    public State state;
    public string urls = "";
    public string backupUrls = "";
    public string? env;

    /// <summary>Returns the URL with this index, or the last one if there are fewer.</summary>
    public string GetUrl(int index)
    {
        string[] pieces = urls.Split(';');
        return pieces[Math.Clamp(index, 0, pieces.Length - 1)];
    }
}

/// <summary>Checks at start, and after a long pause, whether the backend still supports this build.</summary>
public class BundleVersionSubManager : MetaSubManager
{
    private const double RestartAfterSec = 1800, CheckAfterSec = 300;

    private static string? bundleVersion;

    private BundleVersionCheckResult? bundleVersionCheckResult;

    /// <summary>Start of the current pause; null while the game runs, or if the pause began before this object was created.</summary>
    private DateTime? pausedAt;
    private double totalPauseSec;

    public static string GetBundleVersion() => bundleVersion ??= BuildInfo.Read("build_version")?.Trim() ?? "";

    public string? GetEnv() => bundleVersionCheckResult?.env;

    public BundleVersionCheckResult.State? GetBundleVersionCheckState() => bundleVersionCheckResult?.state;

    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) => m_initState == InitState.ReadyToInit && !HasOngoingApi();

    public override void OnInit(MetaManager root, dbPlayer? db)
    {
        NumApiCallsInc("OnInit");
        ServerBundleVersionCheck((error, result) =>
        {
            // After an error this call stays counted as running, so that no other check starts before the error dialog restarts the game.
            if (TolRestAPI.IsValidErr(error) || result == null)
            {
                ShowVersionError();
                return;
            }
            NumApiCallsDec("OnInit");
            Process(result);
            base.OnInit(root, db);
        });
    }

    public void ServerBundleVersionCheck(Action<string?, BundleVersionCheckResult?> doneCallback)
    {
        const string LockId = "SERVER-BUNDLE-VERSION-CHECK";
        NumApiCallsInc(LockId);
        var payload = new Dictionary<string, object?>
        {
            ["clientBundle"] = GetBundleVersion(),
            ["platform"] = BundlePlatform.GetPlatformName()
        };
        TolRestAPI.instance.InvokeRestAPI(new APICall("BundleVersionChecker", payload, (error, reply) =>
        {
            NumApiCallsDec(LockId);
            var result = TolRestAPI.Read<BundleVersionCheckResult>(reply, "bundleCheckResult", ref error);
            var config = TolRestAPI.Read<ClientConfig>(reply, "clientConfig", ref error);
            if (TolRestAPI.IsValidErr(error))
            {
                TolDebug.LogWarning("Error Checking Version: " + error);
                doneCallback(error, null);
                return;
            }
            if (result?.state == BundleVersionCheckResult.State.Redirect)
            {
                TolRestAPI.OverrideBackendURL(result.urls, result.backupUrls);
                ServerBundleVersionCheck(doneCallback);
                return;
            }
            if (config != null)
                ClientConfig.SetClientConfig(config);
            if (reply!.GetValueOrDefault("lowMemoryForSD") is long and > 0 and var megabytes)
                TolAssetBundle.lowSystemMemorySizeThreshold = (int)megabytes;
            doneCallback(null, result);
        }));
    }

    public override void OnApplicationPause()
    {
        base.OnApplicationPause();
        pausedAt = AppLife.PausedAt;
    }

    public override void OnApplicationResume()
    {
        base.OnApplicationResume();
        if (pausedAt is not { } since)
            return;
        pausedAt = null;
        totalPauseSec += (DateTime.UtcNow - since).TotalSeconds;
        if (totalPauseSec > RestartAfterSec)
        {
            totalPauseSec = 0;
            MetaManager.instance?.ForceReloadGame();
        }
        else if (totalPauseSec > CheckAfterSec)
        {
            totalPauseSec = 0;
            SetDirty();
        }
        // Each resume reduces the sum to a quarter, so that many short pauses don't add up to a long one.
        totalPauseSec *= 0.25;
    }

    private void Process(BundleVersionCheckResult result)
    {
        BundleVersionCheckResult? before = bundleVersionCheckResult;
        bundleVersionCheckResult = result;
        switch (result.state)
        {
            case BundleVersionCheckResult.State.Maintenance:
                SystemDialog.ShowAndRestart("Error/ServerMaintenance");
                break;
            case BundleVersionCheckResult.State.Update:
                ShowUpdate(result.GetUrl(0), result.GetUrl(1));
                break;
            case BundleVersionCheckResult.State.Supported when before == null || before.state == result.state && before.urls == result.urls:
                TolRestAPI.OverrideBackendURL(result.urls, result.backupUrls);
                break;
            default:
                ShowVersionError();
                break;
        }
    }

    private static void ShowVersionError() => SystemDialog.ShowAndRestart("Error/VersionCheck");

    private static void ShowUpdate(string storeUrl, string helpUrl) => new SystemDialog
    {
        Title = "Updater/Title",
        Content = "Updater/Des",
        Accept = "Updater/UpdateNow",
        Reject = "Updater/UpdateTrouble",
        OnAccept = () => OpenAndRestart(storeUrl),
        OnReject = () => OpenAndRestart(helpUrl),
    }.Show();

    private static void OpenAndRestart(string url)
    {
        ExternalLink.Open(url);
        MetaManager.instance?.ForceReloadGame();
    }
}
