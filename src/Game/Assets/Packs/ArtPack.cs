using System.IO.Compression;
using Lantern;

namespace Tolvane;

/// <summary>Pictures that came after the game: an index and its atlas pages in one file.</summary>
internal static class ArtPack
{
    private const string Index = "sprites.txt";

    /// <summary>Takes the pack apart in a folder of its checksum, once; other files than pictures and their index are left where they are.</summary>
    internal static string Unpack(string file, string checksum)
    {
        string folder = Path.Combine(DataPath.persistentDataPath, "AB", checksum);
        if (File.Exists(Path.Combine(folder, Index)))
            return folder;
        Directory.CreateDirectory(folder);
        using ZipArchive pack = ZipFile.OpenRead(file);
        // The index comes last: where it is, everything is.
        foreach (ZipArchiveEntry entry in pack.Entries.OrderBy(static e => e.FullName == Index))
            if (entry.FullName == Index || entry.FullName == entry.Name && entry.Name.EndsWith(".png", StringComparison.Ordinal))
                entry.ExtractToFile(FileUtil.PathInside(folder, entry.Name), overwrite: true);
        return folder;
    }

    internal static void Open(string folder) => SpriteAtlas.Add(folder);
}
