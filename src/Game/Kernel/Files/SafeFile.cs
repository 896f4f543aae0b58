using System.Globalization;

namespace Tolvane;

/// <summary>
/// Files that are never half written: new content goes to a file beside, is flushed to the disk and then put in place. Of those
/// that matter most a few older ones are kept, at least <see cref="BackupMinutes"/> apart, as name.1, name.2 and so on.
/// </summary>
public static class SafeFile
{
    private const double BackupMinutes = 10;
    private const int MostBackups = 9;

    private static readonly Lock turn = new();

    public static void Write(string path, ReadOnlySpan<byte> content, int numBackups = 0)
    {
        lock (turn)
        {
            FileUtil.CreateDirectory(path);
            string next = path + ".new";
            using (var file = new FileStream(next, FileMode.Create, FileAccess.Write))
            {
                file.Write(content);
                file.Flush(flushToDisk: true);
            }
            if (numBackups > 0 && IsBackupDue(path))
                KeepBackup(path, numBackups);
            File.Move(next, path, overwrite: true);
        }
    }

    public static void Write(string path, string text, int numBackups = 0) => Write(path, System.Text.Encoding.UTF8.GetBytes(text), numBackups);

    /// <summary>
    /// Reads the newest version that can be understood, the file first and then its backups. A file that can't is set aside as
    /// name.bad-TIME, never deleted. Null when nothing is left.
    /// </summary>
    public static T? Read<T>(string path, Func<byte[], T?> understand, out bool isDamaged) where T : class
    {
        lock (turn)
        {
            isDamaged = false;
            foreach (string version in Versions(path))
            {
                try
                {
                    if (understand(File.ReadAllBytes(version)) is { } content)
                        return content;
                }
                catch (Exception e) when (e is not OutOfMemoryException)
                {
                    TolDebug.LogError("[SafeFile].Read", $"{Path.GetFileName(version)} can't be read: {e.Message}");
                }
                isDamaged = true;
                string time = DateTime.UtcNow.ToString("yyyyMMdd-HHmmss-fff", CultureInfo.InvariantCulture);
                File.Move(version, $"{version}.bad-{time}", overwrite: true);
            }
            return null;
        }
    }

    /// <summary>Keeps the file as it is now, as the newest of its backups.</summary>
    public static void KeepBackup(string path, int numBackups)
    {
        lock (turn)
        {
            if (!File.Exists(path))
                return;
            for (int i = numBackups - 1; i >= 1; i--)
                if (File.Exists(Backup(path, i)))
                    File.Move(Backup(path, i), Backup(path, i + 1), overwrite: true);
            File.Copy(path, Backup(path, 1), overwrite: true);
        }
    }

    public static bool Exists(string path) => Versions(path).Any();

    /// <summary>Deletes the file with all its backups.</summary>
    public static void Delete(string path)
    {
        foreach (string version in Versions(path))
            File.Delete(version);
    }

    /// <summary>The newest first. Numbers may be missing where a damaged one was set aside.</summary>
    private static List<string> Versions(string path) => [.. Enumerable.Range(1, MostBackups).Select(i => Backup(path, i)).Prepend(path).Where(File.Exists)];

    private static string Backup(string path, int number) => string.Create(CultureInfo.InvariantCulture, $"{path}.{number}");

    private static bool IsBackupDue(string path) =>
        !File.Exists(Backup(path, 1)) || (DateTime.UtcNow - File.GetLastWriteTimeUtc(Backup(path, 1))).Duration().TotalMinutes >= BackupMinutes;
}
