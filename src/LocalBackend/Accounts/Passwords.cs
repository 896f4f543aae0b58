using System.Security.Cryptography;
using System.Text;

namespace Merrowdale.LocalBackend.Accounts;

/// <summary>
/// Creates random passwords and checks them against salted hashes. 24 random bytes can't be guessed, so a fast hash is enough.
/// </summary>
internal static class Passwords
{
    private const int SaltSize = 32, HashSize = 32;

    /// <summary>Older versions used a slow hash (PBKDF2). Its hashes are recognised by their shorter salt.</summary>
    private const int OldSaltSize = 16, OldRounds = 50_000;

    internal static string Create() => Convert.ToBase64String(RandomNumberGenerator.GetBytes(24));

    internal static string Hash(string password)
    {
        byte[] salt = RandomNumberGenerator.GetBytes(SaltSize);
        return Convert.ToBase64String([.. salt, .. Derive(password, salt)]);
    }

    internal static bool Matches(string password, string stored)
    {
        byte[] bytes = Convert.FromBase64String(stored);
        return CryptographicOperations.FixedTimeEquals(Derive(password, bytes[..^HashSize]), bytes.AsSpan(^HashSize..));
    }

    private static byte[] Derive(string password, byte[] salt) => salt.Length == OldSaltSize
        ? Rfc2898DeriveBytes.Pbkdf2(password, salt, OldRounds, HashAlgorithmName.SHA256, HashSize)
        : HMACSHA256.HashData(salt, Encoding.UTF8.GetBytes(password));
}
