using System.Globalization;
using System.Text.Json.Nodes;
using Merrowdale.LocalBackend.Files;

namespace Merrowdale.LocalBackend.Functions;

/// <summary>Functions that need no sign-in: version, time, file list and messages.</summary>
internal sealed class ClientFunctions(ContentFiles files, BackendOptions options)
{
    /// <summary>Feature flags of the client's services. None of them sends data off the player's computer.</summary>
    private const int Enabled = 1 << 0, KeepsEvents = 1 << 2, LogsPurchases = 1 << 3, ReportsCrashes = 1 << 4;

    internal JsonObject BundleVersionChecker(Call call) => new()
    {
        ["bundleCheckResult"] = new JsonObject { ["state"] = "Supported", ["urls"] = "", ["backupUrls"] = "", ["env"] = "local" },
        ["clientConfig"] = new JsonObject
        {
            ["env"] = "local",
            ["initialGameState"] = "Main",
            ["isBackgroundDownload"] = false,
            ["tapTwiceToExit"] = true,
            ["isCheckStoreAge"] = true,
            ["debugToolsEnabled"] = options.ShowsFrameRate || options.IsShared,
            ["adConfigs"] = new JsonArray(Entry("networkId", "AppLovin", Enabled), Entry("networkId", "AdMob", Enabled)),
            ["mmpConfigs"] = new JsonArray(
                Entry("mmpId", "GameAnalytics", Enabled | LogsPurchases), Entry("mmpId", "Adjust", Enabled | LogsPurchases),
                Entry("mmpId", "Firebase", Enabled | KeepsEvents | ReportsCrashes)),
        },
    };

    internal JsonObject ServerTime(Call call) => new()
    {
        ["serverTime"] = options.Clock.GetUtcNow().ToString("yyyy-MM-dd\\THH:mm:ss.fffffffzzz", CultureInfo.InvariantCulture),
        ["clientTime"] = call.Text("clientTime"),
    };

    internal JsonObject FileManifest(Call call) => new() { ["manifest"] = files.Manifest(isHD: call.Text("def") != "SD") };

    /// <summary>
    /// Tells running games which message to show, and whether to show their frame rate. Each game calls this every few minutes, or every
    /// few seconds if debug tools are enabled.
    /// </summary>
    internal JsonObject Debug(Call call) => new() { ["action"] = "none", ["say"] = options.Say, ["fps"] = options.ShowsFrameRate };

    private static JsonObject Entry(string idName, string id, int mode) => new() { [idName] = id, ["mode"] = mode, ["weight"] = 1 };
}
