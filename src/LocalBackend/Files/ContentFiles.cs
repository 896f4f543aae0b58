using System.Security.Cryptography;
using System.Text.Json.Nodes;

namespace Merrowdale.LocalBackend.Files;

/// <summary>The files that clients may fetch: under "gamedata/" static data and the logic module with its signature, under "assetbundles/PLATFORM/" packs of pictures.</summary>
internal sealed class ContentFiles
{
    private const string DataPath = "gamedata/", PackPath = "assetbundles/";

    /// <summary>Kept by the manifest under the names of the packs.</summary>
    private static readonly string[] byPack = ["assetBundleChecksum", "assetBundleCrcs", "fileLength"];

    /// <summary>By the address below the backend's own, and by the name of the pack, which is the same for all platforms.</summary>
    private readonly Dictionary<string, string> paths = [], packPaths = [];
    private readonly Lazy<Dictionary<string, string>> checksums;
    private readonly string? packManifest;

    internal ContentFiles(BackendOptions options)
    {
        string folder = Path.Combine(options.ContentFolder, "gamedata");
        foreach (string file in Directory.Exists(folder) ? Directory.GetFiles(folder, "*.json") : [])
            paths[DataPath + Path.GetFileName(file)] = file;
        foreach (string? file in new[] { options.LogicModule, options.LogicModule + ".sig" })
            if (File.Exists(file))
                paths[DataPath + Path.GetFileName(file)] = file;
        checksums = new(() => paths.ToDictionary(f => f.Key[DataPath.Length..], f => Convert.ToHexStringLower(MD5.HashData(File.ReadAllBytes(f.Value)))));
        string packs = Path.Combine(options.ContentFolder, "AB"), manifest = Path.Combine(packs, "manifest.json");
        packManifest = File.Exists(manifest) ? File.ReadAllText(manifest) : null;
        foreach (string name in PackManifest()[byPack[0]]?.AsObject().Select(static p => p.Key) ?? [])
            packPaths[name] = Path.Combine(packs, name);
    }

    /// <summary>What a client is told about all files. It gets the packs of its own resolution, and the small pictures.</summary>
    internal JsonObject Manifest(bool isHD)
    {
        JsonObject manifest = PackManifest();
        string otherSize = isHD ? ".sd" : ".hd";
        foreach (string list in byPack)
            foreach (string name in manifest[list]?.AsObject().Select(static p => p.Key).Where(n => n.EndsWith(otherSize, StringComparison.Ordinal) || n.EndsWith(otherSize + ".zip", StringComparison.Ordinal)).ToArray() ?? [])
                manifest[list]!.AsObject().Remove(name);
        manifest["gamedataChecksum"] = new JsonObject(checksums.Value.Select(static f => KeyValuePair.Create(f.Key, (JsonNode?)f.Value)));
        return manifest;
    }

    /// <summary>Only listed addresses have a path, so none can lead elsewhere.</summary>
    internal string? Find(string address) =>
        address.StartsWith(PackPath, StringComparison.Ordinal) ? packPaths.GetValueOrDefault(address[(address.IndexOf('/', PackPath.Length) + 1)..]) : paths.GetValueOrDefault(address);

    private JsonObject PackManifest() => packManifest == null ? [] : JsonNode.Parse(packManifest)!.AsObject();
}
