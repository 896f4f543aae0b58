using System.Collections;
using System.Security.Cryptography;

namespace Tolvane;

/// <summary>
/// Files in and out, and whether they are what they should be. Shipped files are plain files as well: who says that one is
/// (isStreamingAsset) gets the same.
/// </summary>
public static class FileUtil
{
    /// <summary>Creates the folder that the file is to lie in.</summary>
    public static void CreateDirectory(string fullPath) => Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(fullPath))!);

    public static string ReadFile(string filePath, FileMode fileMode = FileMode.Open)
    {
        using var reader = new StreamReader(new FileStream(filePath, fileMode, FileAccess.Read));
        return reader.ReadToEnd();
    }

    /// <summary>Writes a text, as a rule in place of what was there. What must never be lost goes through <see cref="SafeFile"/>.</summary>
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

    /// <summary>Deletes a folder with all it holds. Links inside it go, what they lead to stays.</summary>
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

    /// <summary>The MD5 of a file in lower-case digits; empty when it can't be read.</summary>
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

    /// <summary>A routine that waits for the checksum while another thread reads the file.</summary>
    public static IEnumerator GetFileCheckSumAsync(string filename, bool isStreamingAsset, Action<string>? doneCallback)
    {
        Task<string> job = Task.Run(() => GetFileCheckSum(filename));
        while (!job.IsCompleted)
            yield return null;
        doneCallback?.Invoke(job.Result);
    }

    /// <summary>The path of a file named from outside. A name that leads out of the folder is an error.</summary>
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
    /// <summary>Empty for nothing.</summary>
    public static string CalculateMD5(byte[]? buffer) => buffer == null ? "" : Convert.ToHexStringLower(MD5.HashData(buffer));
}
