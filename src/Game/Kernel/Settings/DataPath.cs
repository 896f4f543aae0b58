using Lantern;

namespace Tolvane;

/// <summary>The game can't keep anything where it has to: without that there is no garden.</summary>
public sealed class DataPathException(string path, Exception? inner = null) :
    IOException("persistent data path not writable: " + path, inner)
{
    public string Path => path;
}

/// <summary>Where the game's files live.</summary>
public static class DataPath
{
    private const string ClaimName = "running.lock";

    private static string? folder;
    private static FileStream? claim;

    /// <summary>The player's own folder, with every save, setting and downloaded file.</summary>
    public static string persistentDataPath =>
        folder ??= Prepare(Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
            "Merrowdale"));

    /// <summary>The files shipped with the game; only read.</summary>
    public static string streamingDataPath => Assets.Folder;

    /// <summary>Takes another folder in place of the player's usual one, before anything is read from it.</summary>
    public static void Use(string newFolder) => folder = Prepare(Path.GetFullPath(newFolder));

    /// <summary>Takes the folder for this run; false while another game runs in it. The system frees it however the program ends.</summary>
    public static bool TryClaim()
    {
        try
        {
            return (claim ??= Claim(persistentDataPath)) != null;
        }
        catch (UnauthorizedAccessException e)
        {
            throw new DataPathException(persistentDataPath, e);
        }
    }

    /// <summary>None while somebody else has it.</summary>
    public static FileStream? Claim(string path)
    {
        try
        {
            return new FileStream(Path.Combine(path, ClaimName), FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
        }
        catch (IOException)
        {
            return null;
        }
    }

    /// <summary>Some systems delete no folder in which a file is open.</summary>
    public static void GiveUpClaim()
    {
        claim?.Dispose();
        claim = null;
    }

    public static string GetStreamRelativePath(string streamFullPath) => streamFullPath.Replace(streamingDataPath, "");

    public static bool IsFileExists(string path, string relativePath) =>
        Directory.Exists(path) && File.Exists(Path.Combine(path, relativePath));

    public static bool IsDirectoryWritable(string path)
    {
        try
        {
            using FileStream probe = new(Path.Combine(path, Path.GetRandomFileName()), FileMode.CreateNew, FileAccess.Write, FileShare.None,
                1, FileOptions.DeleteOnClose);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    private static string Prepare(string path)
    {
        try
        {
            bool isOurs = !Directory.Exists(path) || File.Exists(Path.Combine(path, ClaimName));
            Directory.CreateDirectory(path);
            // Saves and accounts are their owner's alone. Somebody else's folder stays as it is.
            if (isOurs && !OperatingSystem.IsWindows())
                File.SetUnixFileMode(path, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            throw new DataPathException(path, e);
        }
        return IsDirectoryWritable(path) ? path : throw new DataPathException(path);
    }
}
