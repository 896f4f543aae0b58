using System.Globalization;

namespace Tolvane;

/// <summary>
/// Thrown if a file exists but can't be opened. The caller must not go on without the file, since it would later overwrite the content.
/// </summary>
public sealed class ClosedFileException(string path, Exception inner) :
    IOException($"{path} can't be read just now: {inner.Message}", inner)
{
    public string Path => path;
}

/// <summary>
/// Writes files atomically: writes a temporary file, flushes it to disk and then replaces the old file with it. Important files also have
/// backups: name.1 (the newest), name.2 and so on. A write adds one if the newest is at least <see cref="BackupMinutes"/> minutes old.
/// </summary>
public static class SafeFile
{
    private const double BackupMinutes = 10;
    private const int MostBackups = 9;

    /// <summary>Number of attempts to read or replace a file that another program holds, and milliseconds between them.</summary>
    private const int MostTries = 15, PauseMs = 100;

    private static readonly Lock fileLock = new();

    private static FileStreamOptions ForTheOwner
    {
        get
        {
            var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
            if (!OperatingSystem.IsWindows())
                options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
            return options;
        }
    }

    /// <param name="mayReplace">
    /// Called once the new content is on the disk, right before it replaces the old file. If it returns false, the old file stays.
    /// </param>
    public static void Write(string path, ReadOnlySpan<byte> content, int numBackups = 0, Func<bool>? mayReplace = null)
    {
        lock (fileLock)
        {
            FileUtil.CreateDirectory(path);
            string next = path + ".new";
            using (var file = new FileStream(next, ForTheOwner))
            {
                file.Write(content);
                file.Flush(flushToDisk: true);
            }
            if (mayReplace?.Invoke() == false)
            {
                FileUtil.SafeDeleteFile(next);
                return;
            }
            if (numBackups > 0 && IsBackupDue(path))
                KeepBackup(path, numBackups);
            Replace(path, next);
        }
    }

    public static void Write(string path, string text, int numBackups = 0) =>
        Write(path, System.Text.Encoding.UTF8.GetBytes(text), numBackups);

    /// <summary>Writes a file that the game can do without: a write error is only logged, and the old file stays.</summary>
    public static bool TryWrite(string path, ReadOnlySpan<byte> content, int numBackups = 0)
    {
        try
        {
            Write(path, content, numBackups);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            TolDebug.LogError("[SafeFile].TryWrite", $"{Path.GetFileName(path)}: {e.Message}");
            return false;
        }
    }

    public static bool TryWrite(string path, string text, int numBackups = 0) =>
        TryWrite(path, System.Text.Encoding.UTF8.GetBytes(text), numBackups);

    /// <summary>
    /// Returns the newest version that can be parsed: the file itself or a backup; null if there is none. Unreadable versions are renamed
    /// to name.bad-TIME. isDamaged is true if the file itself is unreadable, or missing although it has backups. Throws
    /// <see cref="ClosedFileException"/> if a version can't be opened.
    /// </summary>
    public static T? Read<T>(string path, Func<byte[], T?> understand, out bool isDamaged) where T : class
    {
        lock (fileLock)
        {
            List<string> versions = WithRetries(path, Versions);
            isDamaged = versions is [var newest, ..] && newest != path;
            foreach (string version in versions)
            {
                try
                {
                    if (understand(ReadWhole(version)) is { } content)
                        return content;
                }
                catch (Exception e) when (e is not (ClosedFileException or OutOfMemoryException))
                {
                    TolDebug.LogError("[SafeFile].Read", $"{Path.GetFileName(version)} can't be read: {e.Message}");
                }
                isDamaged = true;
                SetAside(version);
            }
            return null;
        }
    }

    /// <summary>Reads a file, with retries while another program holds it.</summary>
    public static byte[] ReadWhole(string path) => WithRetries(path, File.ReadAllBytes);

    /// <summary>
    /// Returns the contents of unreadable files that <see cref="SetAside"/> has renamed and that can be parsed now, for example because a
    /// lost encryption key has been restored.
    /// </summary>
    public static List<(string Path, T Content)> ReadSetAside<T>(string path, Func<byte[], T?> understand) where T : class
    {
        var found = new List<(string, T)>();
        string folder = Path.GetDirectoryName(path)!;
        if (!Directory.Exists(folder))
            return found;
        foreach (string file in Directory.GetFiles(folder, Path.GetFileName(path) + "*.bad-*"))
        {
            try
            {
                if (understand(File.ReadAllBytes(file)) is { } content)
                    found.Add((file, content));
            }
            catch (Exception e) when (e is not OutOfMemoryException)
            {
                // The file is still unreadable: leave it there.
            }
        }
        return found;
    }

    /// <summary>
    /// Searches a file and its backups, newest first, and returns the path of the first whose content meets a condition. Unlike
    /// <see cref="Read"/>, it doesn't rename the rejected files, since they may be intact.
    /// </summary>
    public static string? Find(string path, Func<byte[], bool> suits)
    {
        lock (fileLock)
        {
            return Versions(path).Find(version =>
            {
                try
                {
                    return suits(File.ReadAllBytes(version));
                }
                catch (Exception e) when (e is not OutOfMemoryException)
                {
                    return false;
                }
            });
        }
    }

    /// <summary>Copies the file to name.1 and renumbers the older backups. If the disk is full, nothing changes.</summary>
    public static void KeepBackup(string path, int numBackups)
    {
        lock (fileLock)
        {
            if (!File.Exists(path))
                return;
            string copy = path + ".copy";
            try
            {
                File.Copy(path, copy, overwrite: true);
                for (int i = numBackups - 1; i >= 1; i--)
                    if (File.Exists(Backup(path, i)))
                        File.Move(Backup(path, i), Backup(path, i + 1), overwrite: true);
                File.Move(copy, Backup(path, 1), overwrite: true);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                FileUtil.SafeDeleteFile(copy);
                TolDebug.LogError("[SafeFile].KeepBackup", $"{Path.GetFileName(path)}: {e.Message}");
            }
        }
    }

    public static bool Exists(string path) => Versions(path).Any();

    public static bool IsBackup(string path, string file) => Enumerable.Range(1, MostBackups).Any(i => Backup(path, i) == file);

    /// <summary>
    /// Renames an unreadable file to name.bad-TIME, so that it can still be recovered. TIME is when it was written: if a sync program keeps
    /// bringing the same file back, there is only one.
    /// </summary>
    public static void SetAside(string file)
    {
        try
        {
            DateTime time = File.GetLastWriteTimeUtc(file);
            string aside = NameAt(time);
            // Some disks and sync programs give different files the same time.
            while (File.Exists(aside) && !IsSame(file, aside))
                aside = NameAt(time = time.AddMilliseconds(1));
            File.Move(file, aside, overwrite: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // The file couldn't be renamed. Only log this, so that the caller can go on and read the backups.
            TolDebug.LogError("[SafeFile].SetAside", $"{Path.GetFileName(file)}: {e.Message}");
        }

        string NameAt(DateTime time) => string.Create(CultureInfo.InvariantCulture, $"{file}.bad-{time:yyyyMMdd-HHmmss-fff}");
    }

    private static bool IsSame(string file, string other)
    {
        try
        {
            return File.ReadAllBytes(file).AsSpan().SequenceEqual(File.ReadAllBytes(other));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>Windows refuses to replace a file while another program reads it, such as a virus scanner: try again then.</summary>
    private static void Replace(string path, string next)
    {
        for (int tries = 1; ; tries++)
        {
            try
            {
                File.Move(next, path, overwrite: true);
                return;
            }
            catch (Exception e) when (OperatingSystem.IsWindows() && tries < MostTries && e is IOException or UnauthorizedAccessException)
            {
                Thread.Sleep(PauseMs);
            }
        }
    }

    private static T WithRetries<T>(string path, Func<string, T> read)
    {
        for (int tries = 1; ; tries++)
        {
            try
            {
                return read(path);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                if (tries == MostTries)
                    throw new ClosedFileException(path, e);
                Thread.Sleep(PauseMs);
            }
        }
    }

    /// <summary>
    /// Returns the paths of a file and its backups, newest first. Missing ones are left out, such as damaged backups that were renamed.
    /// </summary>
    private static List<string> Versions(string path)
    {
        string folder = Path.GetDirectoryName(path)!;
        // Lists the folder, which throws if access is denied. File.Exists would only return false.
        HashSet<string> files = Directory.Exists(folder) ? [.. Directory.EnumerateFiles(folder, Path.GetFileName(path) + "*")] : [];
        return [.. Enumerable.Range(1, MostBackups).Select(i => Backup(path, i)).Prepend(path).Where(files.Contains)];
    }

    private static string Backup(string path, int number) => string.Create(CultureInfo.InvariantCulture, $"{path}.{number}");

    private static bool IsBackupDue(string path) =>
        !File.Exists(Backup(path, 1))
            || (DateTime.UtcNow - File.GetLastWriteTimeUtc(Backup(path, 1))).Duration().TotalMinutes >= BackupMinutes;
}
