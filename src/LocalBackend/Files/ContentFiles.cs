using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text.Json.Nodes;

namespace Merrowdale.LocalBackend.Files;

/// <summary>
/// The files that clients may download: static data and the signed logic module under "gamedata/", texture packs under
/// "assetbundles/PLATFORM/". They can be replaced or added while the backend runs.
/// </summary>
internal sealed class ContentFiles(BackendOptions options)
{
    private const string DataPath = "gamedata/", PackPath = "assetbundles/";

    /// <summary>Manifest entries that are keyed by pack name.</summary>
    private static readonly string[] byPack = ["assetBundleChecksum", "assetBundleCrcs", "fileLength"];

    private readonly string dataFolder = Path.Combine(options.ContentFolder, "gamedata"),
        packFolder = Path.Combine(options.ContentFolder, "AB");

    /// <summary>MD5 checksums of the files. A file whose time and size haven't changed is not read again.</summary>
    private readonly ConcurrentDictionary<(string File, DateTime Time, long Size), string> checksums = [];

    /// <summary>Lists all files with their checksums. Texture packs of the other resolution are left out.</summary>
    internal JsonObject Manifest(bool isHD)
    {
        JsonObject manifest = PackManifest();
        string otherSize = isHD ? ".sd" : ".hd", version = Path.Combine(options.ContentFolder, "BuildInfo", "build_version.txt");
        foreach (string list in byPack)
            foreach (string name in manifest[list]?.AsObject().Select(static p => p.Key)
                .Where(n => n.EndsWith(otherSize, StringComparison.Ordinal) || n.EndsWith(otherSize + ".zip", StringComparison.Ordinal))
                .ToArray() ?? [])
                manifest[list]!.AsObject().Remove(name);
        manifest["gamedataChecksum"] = new JsonObject(DataFiles()
            .Select(f => KeyValuePair.Create(Path.GetFileName(f), (JsonNode?)ChecksumOf(f))));
        manifest["buildVersion"] = File.Exists(version) ? File.ReadAllText(version).Trim() : "";
        return manifest;
    }

    /// <summary>Maps a URL path to a file. Finds only files that are in the manifest, so that clients can't read any others.</summary>
    internal string? Find(string address)
    {
        if (!address.StartsWith(PackPath, StringComparison.Ordinal))
            return DataFiles().FirstOrDefault(f => DataPath + Path.GetFileName(f) == address);
        string pack = address[(address.IndexOf('/', PackPath.Length) + 1)..];
        return PackManifest()[byPack[0]]?.AsObject().ContainsKey(pack) == true ? Path.Combine(packFolder, pack) : null;
    }

    private IEnumerable<string> DataFiles() =>
        (Directory.Exists(dataFolder)
            ? Directory.GetFiles(dataFolder, "*.json")
            : []).Concat(new[] { options.LogicModule, options.LogicModule + ".sig" }.OfType<string>().Where(File.Exists));

    private string ChecksumOf(string file)
    {
        var now = new FileInfo(file);
        return checksums.GetOrAdd((file, now.LastWriteTimeUtc, now.Length),
            static key => Convert.ToHexStringLower(MD5.HashData(File.ReadAllBytes(key.File))));
    }

    private JsonObject PackManifest()
    {
        string file = Path.Combine(packFolder, "manifest.json");
        return File.Exists(file) ? JsonNode.Parse(File.ReadAllText(file))!.AsObject() : [];
    }
}
