using Lantern;

namespace Tolvane;

/// <summary>Where the game's files live.</summary>
public static class DataPath
{
    private static string? folder;
    private static FileStream? claim;

    /// <summary>The player's own folder, with every save, setting and downloaded file.</summary>
    public static string persistentDataPath => folder ??= Prepare(Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "Merrowdale"));

    /// <summary>The files shipped with the game; only read.</summary>
    public static string streamingDataPath => Assets.Folder;

    /// <summary>Takes another folder in place of the player's usual one, before anything is read from it.</summary>
    public static void Use(string newFolder) => folder = Prepare(Path.GetFullPath(newFolder));

    /// <summary>Takes the folder for this run; false while another game runs in it. The system frees it however the program ends.</summary>
    public static bool TryClaim()
    {
        try
        {
            claim ??= new FileStream(Path.Combine(persistentDataPath, "running.lock"), FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
            return true;
        }
        catch (IOException)
        {
            return false;
        }
    }

    public static string GetStreamRelativePath(string streamFullPath) => Path.GetRelativePath(streamingDataPath, streamFullPath);

    public static bool IsFileExists(string path, string relativePath) => Directory.Exists(path) && File.Exists(Path.Combine(path, relativePath));

    public static bool IsDirectoryWritable(string path)
    {
        try
        {
            using FileStream probe = new(Path.Combine(path, Path.GetRandomFileName()), FileMode.CreateNew, FileAccess.Write, FileShare.None, 1, FileOptions.DeleteOnClose);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    private static string Prepare(string path)
    {
        Directory.CreateDirectory(path);
        return IsDirectoryWritable(path) ? path : throw new IOException("persistent data path not writable: " + path);
    }
}
