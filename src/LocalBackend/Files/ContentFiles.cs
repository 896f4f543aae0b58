using System.Security.Cryptography;

namespace Merrowdale.LocalBackend.Files;

/// <summary>The files that clients may fetch under "gamedata/": static data and the logic module with its signature.</summary>
internal sealed class ContentFiles
{
    private readonly Dictionary<string, string> paths = [];
    private readonly Lazy<Dictionary<string, string>> checksums;

    internal ContentFiles(BackendOptions options)
    {
        string folder = Path.Combine(options.ContentFolder, "gamedata");
        foreach (string file in Directory.Exists(folder) ? Directory.GetFiles(folder, "*.json") : [])
            paths[Path.GetFileName(file)] = file;
        foreach (string? file in new[] { options.LogicModule, options.LogicModule + ".sig" })
            if (File.Exists(file))
                paths[Path.GetFileName(file)] = file;
        checksums = new(() => paths.ToDictionary(f => f.Key, f => Convert.ToHexStringLower(MD5.HashData(File.ReadAllBytes(f.Value)))));
    }

    internal IReadOnlyDictionary<string, string> Checksums => checksums.Value;

    /// <summary>Only listed names have a path, so none can lead elsewhere.</summary>
    internal string? Find(string name) => paths.GetValueOrDefault(name);
}
