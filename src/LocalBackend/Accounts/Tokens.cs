using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Merrowdale.LocalBackend.Accounts;

/// <summary>The account and device that sent a call, as proven by its token.</summary>
internal sealed record Caller(string Pid, string Device);

/// <summary>
/// Creates and checks signed tokens, each with a subject and an expiry time. The signing key is in a file that only its owner can read.
/// </summary>
internal sealed class Tokens(string keyFile, TimeSpan life)
{
    private const int KeySize = 32;

    private readonly byte[] key = LoadKey(keyFile);

    private sealed record Claims(string Subject, string Device, long Until);

    internal string Create(string subject, string device)
    {
        string claims = Base64Url.EncodeToString(
            JsonSerializer.SerializeToUtf8Bytes(new Claims(subject, device, DateTimeOffset.UtcNow.Add(life).ToUnixTimeSeconds())));
        return $"{claims}.{Sign(claims)}";
    }

    /// <summary>Returns null for a token that was forged, changed, or expired longer ago than <paramref name="grace"/>.</summary>
    internal Caller? Read(string? token, TimeSpan grace = default)
    {
        if (token?.Split('.') is not [var text, var signature]
            || !CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(Sign(text)), Encoding.UTF8.GetBytes(signature))
            || Parse(text) is not { } claims)
            return null;
        bool isOver = claims.Until + grace.TotalSeconds < DateTimeOffset.UtcNow.ToUnixTimeSeconds();
        return isOver ? null : new Caller(claims.Subject, claims.Device);
    }

    /// <summary>
    /// Returns null for tokens in the old format, which isn't supported any more because a field could contain the separator.
    /// </summary>
    private static Claims? Parse(string text)
    {
        try
        {
            return JsonSerializer.Deserialize<Claims>(Base64Url.DecodeFromChars(text));
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private string Sign(string claims) => Base64Url.EncodeToString(HMACSHA256.HashData(key, Encoding.UTF8.GetBytes(claims)));

    /// <summary>
    /// Replaces a missing or damaged key by a new one; clients then have to sign in again. A key that can't be saved lasts until the
    /// backend stops.
    /// </summary>
    private static byte[] LoadKey(string file)
    {
        byte[] fresh = RandomNumberGenerator.GetBytes(KeySize);
        try
        {
            if (File.Exists(file) && File.ReadAllBytes(file) is { Length: KeySize } known)
                return known;
            File.Delete(file);
            var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
            if (!OperatingSystem.IsWindows())
                options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
            using var stream = new FileStream(file, options);
            stream.Write(fresh);
            stream.Flush(flushToDisk: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"The backend's key can't be kept: {e.Message}");
        }
        return fresh;
    }
}
