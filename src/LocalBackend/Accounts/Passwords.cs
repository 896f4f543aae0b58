using System.Security.Cryptography;

namespace Merrowdale.LocalBackend.Accounts;

/// <summary>Passwords are made here and kept only as salted hashes.</summary>
internal static class Passwords
{
    private const int SaltSize = 16, HashSize = 32, Rounds = 50_000;

    internal static string Create() => Convert.ToBase64String(RandomNumberGenerator.GetBytes(24));

    internal static string Hash(string password)
    {
        byte[] salt = RandomNumberGenerator.GetBytes(SaltSize);
        return Convert.ToBase64String([.. salt, .. Derive(password, salt)]);
    }

    internal static bool Fits(string password, string stored)
    {
        byte[] bytes = Convert.FromBase64String(stored);
        return CryptographicOperations.FixedTimeEquals(Derive(password, bytes[..SaltSize]), bytes.AsSpan(SaltSize));
    }

    private static byte[] Derive(string password, byte[] salt) =>
        Rfc2898DeriveBytes.Pbkdf2(password, salt, Rounds, HashAlgorithmName.SHA256, HashSize);
}
