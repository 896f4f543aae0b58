using System.Collections;
using System.Security.Cryptography;

namespace Tolvane;

/// <summary>Reads, writes and checks files. Shipped files are ordinary files, so the parameter isStreamingAsset has no effect.</summary>
public static class FileUtil
{
    /// <summary>Creates the folder that will contain the file.</summary>
    public static void CreateDirectory(string fullPath) => Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(fullPath))!);

    public static string ReadFile(string filePath, FileMode fileMode = FileMode.Open)
    {
        using var reader = new StreamReader(new FileStream(filePath, fileMode, FileAccess.Read));
        return reader.ReadToEnd();
    }

    /// <summary>Writes a text file, by default replacing the old one. For data that must not be lost use <see cref="SafeFile"/>.</summary>
    public static void WriteFile(string filePath, string data, FileMode fileMode = FileMode.Create)
    {
        using var writer = new StreamWriter(new FileStream(filePath, fileMode, FileAccess.Write));
        writer.Write(data);
    }

    public static void SafeDeleteFile(string filePath)
    {
        try { File.Delete(filePath); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }
    }

    /// <summary>Deletes a folder and its contents. Symbolic links are removed, but the files and folders they point to are kept.</summary>
    public static void DelDir(string dirName)
    {
        if (!Directory.Exists(dirName))
            return;
        try
        {
            Directory.Delete(dirName, recursive: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            TolDebug.Log("[FileUtil].DelDir Error: " + e.Message);
            TolDebug.LogError("[FileUtil] DelDir: " + Path.GetRelativePath(DataPath.persistentDataPath, dirName));
        }
    }

    public static bool FileExists(string filename, bool isStreamingAsset = false) => File.Exists(filename);

    public static bool TryReadAllBytesFromStream(string path, out byte[]? bytes, bool isStreamingAsset = false)
    {
        bytes = File.Exists(path) ? File.ReadAllBytes(path) : null;
        return bytes != null;
    }

    /// <summary>Returns the MD5 of a file in lower-case hex; empty if it can't be read.</summary>
    public static string GetFileCheckSum(string filename, bool isStreamingAsset = false)
    {
        try
        {
            using FileStream file = File.OpenRead(filename);
            return Convert.ToHexStringLower(MD5.HashData(file));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ArgumentException)
        {
            return "";
        }
    }

    public static bool IsMatchCheckSum(string filename, string? checksum, bool isStreamingAsset, out string fileChecksum) =>
        IsMatchCheckSum(filename, checksum, out fileChecksum);

    public static bool IsMatchCheckSum(string filename, string? checksum, out string fileChecksum)
    {
        fileChecksum = GetFileCheckSum(filename);
        return fileChecksum != "" && fileChecksum.Equals(checksum, StringComparison.OrdinalIgnoreCase);
    }

    /// <summary>Coroutine that computes a file's checksum on another thread.</summary>
    public static IEnumerator GetFileCheckSumAsync(string filename, bool isStreamingAsset, Action<string>? doneCallback)
    {
        Task<string> job = Task.Run(() => GetFileCheckSum(filename));
        while (!job.IsCompleted)
            yield return null;
        doneCallback?.Invoke(job.Result);
    }

    /// <summary>
    /// Returns the path of a file in a folder. The name is untrusted: if it leads out of the folder, an exception is thrown.
    /// </summary>
    public static string PathInside(string folder, string relativeName)
    {
        string root = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)) + Path.DirectorySeparatorChar;
        string path = Path.GetFullPath(Path.Combine(root, relativeName));
        return path.StartsWith(root, StringComparison.Ordinal)
            ? path
            : throw new IOException($"\"{relativeName}\" leads out of its folder");
    }

    public static void SetIsReadOnly(string filepath, bool isReadOnly)
    {
        if (File.Exists(filepath))
            new FileInfo(filepath).IsReadOnly = isReadOnly;
        else
            TolDebug.LogError("[FileUtil].SetIsReadOnly: File not found: " + filepath);
    }
}

public static class MD5Util
{
    /// <summary>Returns the MD5 in lower-case hex; empty for null.</summary>
    public static string CalculateMD5(byte[]? buffer) => buffer == null ? "" : Convert.ToHexStringLower(MD5.HashData(buffer));
}
