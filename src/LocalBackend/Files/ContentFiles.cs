using System.Security.Cryptography;

namespace Merrowdale.LocalBackend.Files;

/// <summary>The files that clients may fetch: under "gamedata/" static data and the logic module with its signature, under "assetbundles/" packs of art.</summary>
internal sealed class ContentFiles
{
    private const string DataPath = "gamedata/", PackPath = "assetbundles/";

    /// <summary>By the address below the backend's own.</summary>
    private readonly Dictionary<string, string> paths = [];
    private readonly Lazy<Dictionary<string, string>> checksums;

    internal ContentFiles(BackendOptions options)
    {
        string folder = Path.Combine(options.ContentFolder, "gamedata");
        foreach (string file in Directory.Exists(folder) ? Directory.GetFiles(folder, "*.json") : [])
            paths[DataPath + Path.GetFileName(file)] = file;
        string packs = Path.Combine(options.ContentFolder, "packs");
        foreach (string file in Directory.Exists(packs) ? Directory.GetFiles(packs, "*.zip") : [])
            paths[PackPath + Path.GetFileName(file)] = file;
        foreach (string? file in new[] { options.LogicModule, options.LogicModule + ".sig" })
            if (File.Exists(file))
                paths[DataPath + Path.GetFileName(file)] = file;
        checksums = new(() => paths.ToDictionary(f => f.Key, f => Convert.ToHexStringLower(MD5.HashData(File.ReadAllBytes(f.Value)))));
    }

    internal IEnumerable<(string Name, string Checksum)> Data => Below(DataPath);

    internal IEnumerable<(string Name, string Checksum)> Packs => Below(PackPath);

    internal long SizeOf(string pack) => new FileInfo(paths[PackPath + pack]).Length;

    /// <summary>Only listed addresses have a path, so none can lead elsewhere.</summary>
    internal string? Find(string address) => paths.GetValueOrDefault(address);

    private IEnumerable<(string Name, string Checksum)> Below(string start) =>
        checksums.Value.Where(f => f.Key.StartsWith(start, StringComparison.Ordinal)).Select(f => (f.Key[start.Length..], f.Value));
}
