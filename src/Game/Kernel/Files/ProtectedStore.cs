using System.Security.Cryptography;
using System.Text;

namespace Tolvane;

/// <summary>
/// Stores secrets of this device, such as the player's login, encrypted (AES-GCM). The key is in a file that only its owner can read. It
/// isn't in the system's key ring, because the player couldn't log in while the key ring is locked.
/// </summary>
public static class ProtectedStore
{
    private const int KeySize = 32, NonceSize = 12, TagSize = 16;

    /// <summary>Two copies of the key, in case one gets lost.</summary>
    private static readonly string[] keyFiles = ["device.key", "device.key.copy"];

    /// <summary>Returns the stored text; null if there is none or it can't be decrypted.</summary>
    public static string? Read(string key) => Read(key, static text => text, out _);

    /// <summary>
    /// Returns the stored object, read from the file or from the newest backup that can be decrypted and parsed; null if there is none.
    /// </summary>
    public static T? Read<T>(string key, Func<string, T?> understand, out bool isDamaged) where T : class =>
        SafeFile.Read(PathOf(key), content => understand(Decrypt(content)), out isDamaged);

    /// <summary>
    /// Returns the contents of unreadable files that were renamed to *.bad-TIME and can be decrypted now, because their key has been
    /// restored. The caller deletes the files after merging the contents.
    /// </summary>
    public static List<(string Path, T Content)> ReadSetAside<T>(string key, Func<string, T?> understand) where T : class =>
        SafeFile.ReadSetAside(PathOf(key), content => understand(Decrypt(content)));

    /// <summary>Encrypts a text and stores it in place of the old one. If that fails, the old text is kept.</summary>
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
        // The key files may differ if the user has restored an older one, so try each.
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
                // Encrypted with another key: try the next one.
            }
        }
        throw new CryptographicException("no key fits");
    }

    /// <summary>
    /// Returns the key for new files and restores missing copies of the key file. Null if the key can't be stored: data encrypted with it
    /// would be lost.
    /// </summary>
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

    /// <summary>Returns the key in a file; null if the file is missing or damaged.</summary>
    private static byte[]? ReadKey(string file)
    {
        string path = Path.Combine(DataPath.persistentDataPath, file);
        return File.Exists(path) && SafeFile.ReadWhole(path) is { Length: KeySize } key ? key : null;
    }
}
