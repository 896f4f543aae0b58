using System.Runtime.Versioning;
using Lantern;

namespace Tolvane;

/// <summary>Thrown if the data folder can't be written: the game couldn't save, so it doesn't start.</summary>
public sealed class DataPathException(string path, Exception? inner = null) :
    IOException("persistent data path not writable: " + path, inner)
{
    public string Path => path;
}

/// <summary>The folders that hold the game's files.</summary>
public static class DataPath
{
    private const string Name = "Merrowdale", ClaimName = "running.lock";

    /// <summary>
    /// Files by which a data folder is recognised, besides the saves. One of them is enough: the others may be lost, or a sync program may
    /// still be copying them.
    /// </summary>
    private static readonly string[] marks =
        [ClaimName, "device.key", "TOL_AUTH_MODEL.secret", Path.Combine("backend", "backend.db")];

    private static string? folder;
    private static FileStream? claim;

    /// <summary>The player's data folder, with all saves, settings and downloads.</summary>
    public static string persistentDataPath =>
        folder ??= Prepare(Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
            Name));

    /// <summary>The folder with the files shipped with the game. Read-only.</summary>
    public static string streamingDataPath => Assets.Folder;

    /// <summary>Uses another data folder. Call this before anything is read from the usual folder.</summary>
    public static void Use(string newFolder) => folder = Prepare(Path.GetFullPath(newFolder));

    /// <summary>
    /// Uses a data folder that the player has chosen. If it holds files of other programs, the game uses a subfolder, because it deletes
    /// folders with names such as "temp".
    /// </summary>
    public static void UseChosen(string chosen)
    {
        while (IsOfOthers(chosen))
            chosen = SubfolderOf(chosen);
        Use(chosen);
    }

    /// <summary>
    /// Returns the subfolder "Merrowdale", or "Merrowdale.data" if there is a file "Merrowdale", such as the program itself on Linux. Once
    /// created, "Merrowdale.data" stays in use, even if that file is gone.
    /// </summary>
    private static string SubfolderOf(string path)
    {
        string usual = Path.Combine(path, Name), other = usual + ".data";
        // A link whose target is missing also counts as a file, but its drive may be back later, with a garden on it.
        bool isFile = File.Exists(usual) && File.ResolveLinkTarget(usual, returnFinalTarget: true) is not { Exists: false };
        return isFile || Directory.Exists(other) ? other : usual;
    }

    /// <summary>
    /// Locks the data folder for this run; false if another instance of the game uses it. The system releases the lock even after a crash.
    /// </summary>
    public static bool TryLock()
    {
        try
        {
            return (claim ??= Lock(persistentDataPath)) != null;
        }
        catch (UnauthorizedAccessException e)
        {
            throw new DataPathException(persistentDataPath, e);
        }
    }

    /// <summary>Returns the lock on a data folder; null if another process holds it.</summary>
    public static FileStream? Lock(string path)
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

    /// <summary>
    /// Throws if the data folder that this run has locked is out of reach, for example because its drive isn't back yet after the
    /// computer has slept. A restarted game would find no accounts there and begin a new garden.
    /// </summary>
    public static void RequireLockedFolder()
    {
        string path = persistentDataPath;
        if (claim != null && !File.Exists(Path.Combine(path, ClaimName)) && !Directory.EnumerateFiles(path, "*.secret*").Any())
            throw new DirectoryNotFoundException($"{path} has lost its lock file and accounts: is its drive missing?");
    }

    /// <summary>
    /// Releases the lock. Call this before deleting the folder: some systems can't delete a folder that contains open files.
    /// </summary>
    public static void Unlock()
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

    /// <summary>
    /// Whether a folder has files, but isn't a data folder of the game. Three kinds don't count: hidden files, which systems add to empty
    /// folders, settings, which a player may have put there before the first start, and the game's own folders while they are empty, since
    /// a sync program may be about to fill them.
    /// </summary>
    private static bool IsOfOthers(string path)
    {
        if (!Directory.Exists(path) || HasMark(path))
            return false;
        // Once the game has been played in the subfolder, it stays there: saves that arrive here later would hide that garden.
        return HasMark(SubfolderOf(path)) || !HasSaves(Path.Combine(path, "saves"))
            && VisibleIn(path).Any(static entry => Path.GetFileName(entry) != Preferences.Name && !IsEmptyFolderOfGame(entry));
    }

    private static bool HasMark(string path) => Array.Exists(marks, mark => Path.Exists(Path.Combine(path, mark)));

    private static bool IsEmptyFolderOfGame(string path) =>
        Path.GetFileName(path) is "saves" or "backend" && Directory.Exists(path) && !VisibleIn(path).Any();

    private static IEnumerable<string> VisibleIn(string path) =>
        Directory.EnumerateFileSystemEntries(path, "*", new EnumerationOptions());

    /// <summary>
    /// Whether a folder has saves of this game, or conflict copies of them, such as "ID (conflicted copy).json". Many games have a folder
    /// "saves", and some name the files in it by hashes, which may look like an account ID.
    /// </summary>
    private static bool HasSaves(string path) =>
        Directory.Exists(path) && Directory.EnumerateFiles(path, "*", new EnumerationOptions()).Select(Path.GetFileName)
            .Any(static name => Guid.TryParse(name!.Split('.', ' ')[0], out _)
                && (name.Contains(".json", StringComparison.Ordinal) || name.Contains(".aux", StringComparison.Ordinal)));

    private static string Prepare(string path)
    {
        try
        {
            bool isOurs = !Directory.Exists(path) || File.Exists(Path.Combine(path, ClaimName));
            Directory.CreateDirectory(path);
            // An existing folder that isn't the game's keeps its permissions.
            if (isOurs && !OperatingSystem.IsWindows())
            {
                MakePrivate(path);
                // Up to version 1.2.1, the backend's folder was created readable by all users, and so was the database in it.
                if (Path.Combine(path, "backend") is var backend && Directory.Exists(backend))
                    MakePrivate(backend);
            }
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            throw new DataPathException(path, e);
        }
        return IsDirectoryWritable(path) ? path : throw new DataPathException(path);
    }

    /// <summary>
    /// Gives only this user access to the folder. Only the folder's owner may do that, and not on every drive, so a refusal is ignored: the
    /// files of saves and accounts are private by themselves, and the backend's folder, which belongs to this user, can still be made
    /// private.
    /// </summary>
    [UnsupportedOSPlatform("windows")]
    private static void MakePrivate(string path)
    {
        try
        {
            File.SetUnixFileMode(path, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { /* The game can still be played here. */ }
    }
}
