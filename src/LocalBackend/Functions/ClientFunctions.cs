using System.Globalization;
using System.Text.Json.Nodes;
using Merrowdale.LocalBackend.Files;

namespace Merrowdale.LocalBackend.Functions;

/// <summary>What a client asks before it knows who it is: version, time, files.</summary>
internal sealed class ClientFunctions(ContentFiles files, TimeProvider clock)
{
    internal static JsonObject BundleVersionChecker(Call call) => new()
    {
        ["bundleCheckResult"] = new JsonObject { ["state"] = "Supported", ["urls"] = "", ["backupUrls"] = "", ["env"] = "local" },
        ["clientConfig"] = new JsonObject { ["env"] = "local", ["initialGameState"] = "Main", ["isBackgroundDownload"] = false, ["isCheckStoreAge"] = false },
    };

    internal JsonObject ServerTime(Call call) => new()
    {
        ["serverTime"] = clock.GetUtcNow().ToString("yyyy-MM-dd\\THH:mm:ss.fffffffzzz", CultureInfo.InvariantCulture),
        ["clientTime"] = call.Text("clientTime"),
    };

    internal JsonObject FileManifest(Call call) => new() { ["manifest"] = files.Manifest(isHD: call.Text("def") != "SD") };

    internal static JsonObject Debug(Call call) => new() { ["action"] = "none" };
}
