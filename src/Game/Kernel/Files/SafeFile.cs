using System.Globalization;

namespace Tolvane;

/// <summary>A file is there and stays closed to the game. Whoever went on without it would lose what is in it.</summary>
public sealed class ClosedFileException(string path, Exception inner) :
    IOException($"{path} can't be read just now: {inner.Message}", inner)
{
    public string Path => path;
}

/// <summary>
/// Files that are never half written: new content goes to a file beside, is flushed to the disk and then put in place. Of those
/// that matter most a few older ones are kept, at least <see cref="BackupMinutes"/> apart, as name.1, name.2 and so on.
/// </summary>
public static class SafeFile
{
    private const double BackupMinutes = 10;
    private const int MostBackups = 9;

    /// <summary>So long somebody else may hold a file.</summary>
    private const int MostTries = 15, PauseMs = 100;

    private static readonly Lock turn = new();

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

    public static void Write(string path, ReadOnlySpan<byte> content, int numBackups = 0)
    {
        lock (turn)
        {
            FileUtil.CreateDirectory(path);
            string next = path + ".new";
            using (var file = new FileStream(next, ForTheOwner))
            {
                file.Write(content);
                file.Flush(flushToDisk: true);
            }
            if (numBackups > 0 && IsBackupDue(path))
                KeepBackup(path, numBackups);
            File.Move(next, path, overwrite: true);
        }
    }

    public static void Write(string path, string text, int numBackups = 0) =>
        Write(path, System.Text.Encoding.UTF8.GetBytes(text), numBackups);

    /// <summary>For what the running game can do without: a disk that takes nothing is logged, and the old file stays.</summary>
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
    /// Reads the newest version that can be understood, the file first and then its backups. A file that can't is set aside as
    /// name.bad-TIME, never deleted. Null when nothing is left. Also damaged is what lacks the file itself and has only backups. One
    /// that only can't be opened ends it all with a <see cref="ClosedFileException"/>.
    /// </summary>
    public static T? Read<T>(string path, Func<byte[], T?> understand, out bool isDamaged) where T : class
    {
        lock (turn)
        {
            List<string> versions = Patiently(path, Versions);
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

    /// <summary>Waits a little where another program holds the file.</summary>
    public static byte[] ReadWhole(string path) => Patiently(path, File.ReadAllBytes);

    /// <summary>Those that were set aside and can be understood by now, with their paths: what was missing may be back.</summary>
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
                // Still as it was.
            }
        }
        return found;
    }

    /// <summary>
    /// The newest version that suits, as it stands on the disk. Nothing is set aside: those that don't suit may not be at fault.
    /// </summary>
    public static string? Find(string path, Func<byte[], bool> suits)
    {
        lock (turn)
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

    /// <summary>Keeps the file as it is now, as the newest of its backups. A disk without room for one more leaves all as it was.</summary>
    public static void KeepBackup(string path, int numBackups)
    {
        lock (turn)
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

    /// <summary>Takes a file out of the way, under a name from which it can be brought back.</summary>
    public static void SetAside(string file)
    {
        string time = DateTime.UtcNow.ToString("yyyyMMdd-HHmmss-fff", CultureInfo.InvariantCulture);
        try
        {
            File.Move(file, $"{file}.bad-{time}", overwrite: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // It stays where it is; the backups are read all the same.
            TolDebug.LogError("[SafeFile].SetAside", $"{Path.GetFileName(file)}: {e.Message}");
        }
    }

    private static T Patiently<T>(string path, Func<string, T> read)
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

    /// <summary>The newest first. Numbers may be missing where a damaged one was set aside.</summary>
    private static List<string> Versions(string path)
    {
        string folder = Path.GetDirectoryName(path)!;
        // The whole folder is asked: in one that is closed to us no single file seems to exist.
        HashSet<string> files = Directory.Exists(folder) ? [.. Directory.EnumerateFiles(folder, Path.GetFileName(path) + "*")] : [];
        return [.. Enumerable.Range(1, MostBackups).Select(i => Backup(path, i)).Prepend(path).Where(files.Contains)];
    }

    private static string Backup(string path, int number) => string.Create(CultureInfo.InvariantCulture, $"{path}.{number}");

    private static bool IsBackupDue(string path) =>
        !File.Exists(Backup(path, 1))
            || (DateTime.UtcNow - File.GetLastWriteTimeUtc(Backup(path, 1))).Duration().TotalMinutes >= BackupMinutes;
}
