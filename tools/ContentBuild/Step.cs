using System.Security.Cryptography;
using System.Text;

namespace Merrowdale.ContentBuild;

/// <summary>
/// A part of the content build. It runs only when its sources, the tool itself or what it names as version have changed since it last
/// succeeded.
/// </summary>
public sealed record Step(string Name, string[] Sources, Action Run, object? Version = null)
{
    /// <summary>Answers whether there was anything to do.</summary>
    public bool RunIfChanged(string contentFolder, string stampFolder)
    {
        string stampFile = Path.Combine(stampFolder, Name + ".stamp");
        string stamp = Stamp(contentFolder);
        if (File.Exists(stampFile) && File.ReadAllText(stampFile) == stamp)
            return false;
        File.Delete(stampFile);
        Run();
        File.WriteAllText(stampFile, stamp);
        return true;
    }

    private string Stamp(string contentFolder)
    {
        // A module's id changes with its code, not with every build.
        var text = new StringBuilder().Append(typeof(Step).Module.ModuleVersionId).Append(Version);
        foreach (string source in Sources)
        {
            string path = Path.Combine(contentFolder, source);
            IEnumerable<string> files = File.Exists(path) ? [path] : Directory.Exists(path)
                ? Directory.EnumerateFiles(path, "*", SearchOption.AllDirectories)
                : [];
            foreach (string file in files.Order(StringComparer.Ordinal))
                text.Append(file).Append(new FileInfo(file).Length).Append(File.GetLastWriteTimeUtc(file).Ticks);
        }
        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text.ToString())));
    }
}
