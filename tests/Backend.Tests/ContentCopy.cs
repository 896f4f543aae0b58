using Lantern;

namespace Merrowdale.Tests;

/// <summary>Copy of the game's content, for a backend that offers other files than the game was shipped with.</summary>
internal sealed class ContentCopy : IDisposable
{
    internal ContentCopy()
    {
        foreach (string part in new[] { "gamedata", "BuildInfo" })
        {
            Directory.CreateDirectory(this[part]);
            foreach (string file in Directory.GetFiles(Path.Combine(Assets.Folder, part)))
                File.Copy(file, this[part, Path.GetFileName(file)]);
        }
    }

    internal string Folder { get; } = Directory.CreateTempSubdirectory("merrowdale").FullName;

    internal string this[params string[] parts] => Path.Combine([Folder, .. parts]);

    /// <summary>Marks the content as that of another game version.</summary>
    internal void MakeFor(string version) => File.WriteAllText(this["BuildInfo", "build_version.txt"], version);

    public void Dispose() => Directory.Delete(Folder, recursive: true);
}
