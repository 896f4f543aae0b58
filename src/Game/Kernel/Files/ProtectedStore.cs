using System.Security.Cryptography;
using System.Text;

namespace Tolvane;

/// <summary>
/// Secrets of this device, encrypted, with the key in a file that only the owner can read. The system's own key ring is not
/// used: one that stays locked for a day would hide the player's garden.
/// </summary>
public static class ProtectedStore
{
    private const int NonceSize = 12, TagSize = 16;

    private static string PathOf(string key) => FileUtil.PathInside(DataPath.persistentDataPath, key + ".secret");

    /// <summary>The stored text; none when there never was one, or none that can be read.</summary>
    public static string? Read(string key) => Read(key, out _);

    public static string? Read(string key, out bool isDamaged) => SafeFile.Read(PathOf(key), static content => Decrypt(content), out isDamaged);

    public static void Write(string key, string text)
    {
        byte[] plain = Encoding.UTF8.GetBytes(text), content = new byte[NonceSize + TagSize + plain.Length];
        RandomNumberGenerator.Fill(content.AsSpan(0, NonceSize));
        using var cipher = new AesGcm(Key(), TagSize);
        cipher.Encrypt(content.AsSpan(0, NonceSize), plain, content.AsSpan(NonceSize + TagSize), content.AsSpan(NonceSize, TagSize));
        SafeFile.Write(PathOf(key), content, numBackups: 2);
    }

    private static string Decrypt(byte[] content)
    {
        byte[] plain = new byte[Math.Max(0, content.Length - NonceSize - TagSize)];
        using var cipher = new AesGcm(Key(), TagSize);
        cipher.Decrypt(content.AsSpan(0, NonceSize), content.AsSpan(NonceSize + TagSize), content.AsSpan(NonceSize, TagSize), plain);
        return Encoding.UTF8.GetString(plain);
    }

    private static byte[] Key()
    {
        string file = Path.Combine(DataPath.persistentDataPath, "device.key");
        if (!File.Exists(file))
        {
            var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
            if (!OperatingSystem.IsWindows())
                options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
            using var stream = new FileStream(file, options);
            stream.Write(RandomNumberGenerator.GetBytes(32));
            stream.Flush(flushToDisk: true);
        }
        return File.ReadAllBytes(file);
    }
}
