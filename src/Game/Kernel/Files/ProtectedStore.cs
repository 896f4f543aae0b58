using System.Security.Cryptography;
using System.Text;

namespace Tolvane;

/// <summary>
/// Secrets of this device, encrypted, with the key in a file that only the owner can read. The system's own key ring is not
/// used: one that stays locked for a day would hide the player's garden.
/// </summary>
public static class ProtectedStore
{
    private const int KeySize = 32, NonceSize = 12, TagSize = 16;

    /// <summary>One of them may get lost.</summary>
    private static readonly string[] keyFiles = ["device.key", "device.key.copy"];

    /// <summary>The stored text; none when there never was one, or none that can be read.</summary>
    public static string? Read(string key) => Read(key, static text => text, out _);

    /// <summary>The newest version that can be decrypted and understood.</summary>
    public static T? Read<T>(string key, Func<string, T?> understand, out bool isDamaged) where T : class =>
        SafeFile.Read(PathOf(key), content => understand(Decrypt(content)), out isDamaged);

    /// <summary>
    /// Versions that could not be read once and can be now, because their key is back. Who has taken them in deletes them.
    /// </summary>
    public static List<(string Path, T Content)> ReadSetAside<T>(string key, Func<string, T?> understand) where T : class =>
        SafeFile.ReadSetAside(PathOf(key), content => understand(Decrypt(content)));

    /// <summary>A disk that takes nothing leaves the old text in place.</summary>
    public static void Write(string key, string text)
    {
        if (KeepKey() is not { } secret)
            return;
        byte[] plain = Encoding.UTF8.GetBytes(text), content = new byte[NonceSize + TagSize + plain.Length];
        RandomNumberGenerator.Fill(content.AsSpan(0, NonceSize));
        using var cipher = new AesGcm(secret, TagSize);
        cipher.Encrypt(content.AsSpan(0, NonceSize), plain, content.AsSpan(NonceSize + TagSize), content.AsSpan(NonceSize, TagSize));
        SafeFile.TryWrite(PathOf(key), content, numBackups: 2);
    }

    private static string PathOf(string key) => FileUtil.PathInside(DataPath.persistentDataPath, key + ".secret");

    private static string Decrypt(byte[] content)
    {
        byte[] plain = new byte[Math.Max(0, content.Length - NonceSize - TagSize)];
        // Where somebody put an older key back, each has its files.
        foreach (byte[] key in Keys())
        {
            using var cipher = new AesGcm(key, TagSize);
            try
            {
                cipher.Decrypt(content.AsSpan(0, NonceSize), content.AsSpan(NonceSize + TagSize), content.AsSpan(NonceSize, TagSize),
                    plain);
                return Encoding.UTF8.GetString(plain);
            }
            catch (AuthenticationTagMismatchException)
            {
                // Another key's.
            }
        }
        throw new CryptographicException("no key fits");
    }

    /// <summary>The key for new files, put where one is missing. None when it can't be kept: what it encrypts would be lost.</summary>
    private static byte[]? KeepKey()
    {
        try
        {
            byte[] key = Keys().FirstOrDefault() ?? RandomNumberGenerator.GetBytes(KeySize);
            bool isKept = false;
            foreach (string file in keyFiles)
                isKept |= ReadKey(file)?.AsSpan().SequenceEqual(key) == true
                    || SafeFile.TryWrite(Path.Combine(DataPath.persistentDataPath, file), key);
            return isKept ? key : null;
        }
        catch (ClosedFileException e)
        {
            TolDebug.LogError("[ProtectedStore].KeepKey", e.Message);
            return null;
        }
    }

    private static IEnumerable<byte[]> Keys() => keyFiles.Select(ReadKey).OfType<byte[]>();

    /// <summary>None where the file is missing or damaged.</summary>
    private static byte[]? ReadKey(string file)
    {
        string path = Path.Combine(DataPath.persistentDataPath, file);
        return File.Exists(path) && SafeFile.ReadWhole(path) is { Length: KeySize } key ? key : null;
    }
}
