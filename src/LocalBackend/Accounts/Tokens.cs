using System.Buffers.Text;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Merrowdale.LocalBackend.Accounts;

/// <summary>Who sends a call, as its token proves.</summary>
internal sealed record Caller(string Pid, string Device);

/// <summary>Signed slips that say whose they are and how long they hold. The key stays in a file that only the owner reads.</summary>
internal sealed class Tokens(string keyFile, TimeSpan life)
{
    private readonly byte[] key = LoadKey(keyFile);

    internal string Create(string subject, string device)
    {
        string claims = Encode(Encoding.UTF8.GetBytes($"{subject}\n{device}\n{DateTimeOffset.UtcNow.Add(life).ToUnixTimeSeconds()}"));
        return $"{claims}.{Sign(claims)}";
    }

    /// <summary>None for a token that is not ours, was changed, or is out of date where that matters.</summary>
    internal Caller? Read(string? token, bool isDateChecked = true)
    {
        if (token?.Split('.') is not [var claims, var signature]
            || !CryptographicOperations.FixedTimeEquals(Encoding.ASCII.GetBytes(Sign(claims)), Encoding.ASCII.GetBytes(signature)))
            return null;
        string[] parts = Encoding.UTF8.GetString(Base64Url.DecodeFromChars(claims)).Split('\n');
        bool isOutOfDate = long.Parse(parts[2], CultureInfo.InvariantCulture) < DateTimeOffset.UtcNow.ToUnixTimeSeconds();
        return isOutOfDate && isDateChecked ? null : new Caller(parts[0], parts[1]);
    }

    private string Sign(string claims) => Encode(HMACSHA256.HashData(key, Encoding.ASCII.GetBytes(claims)));

    private static string Encode(byte[] bytes) => Base64Url.EncodeToString(bytes);

    private static byte[] LoadKey(string file)
    {
        if (!File.Exists(file))
        {
            var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
            if (!OperatingSystem.IsWindows())
                options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
            using var stream = new FileStream(file, options);
            stream.Write(RandomNumberGenerator.GetBytes(32));
        }
        return File.ReadAllBytes(file);
    }
}
