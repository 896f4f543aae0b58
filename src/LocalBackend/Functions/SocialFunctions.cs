using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using Merrowdale.LocalBackend.Accounts;

namespace Merrowdale.LocalBackend.Functions;

/// <summary>
/// Links accounts to recovery keys that players keep themselves; only a hash of the key is stored. A device that presents the key gets its
/// own password for the account, so that other devices stay signed in.
/// </summary>
internal sealed class SocialFunctions(Database database)
{
    private const string Identity = "identity ";
    private const int ShortestKey = 16, Group = 5;

    internal JsonObject TolAuthSocial(Call call) => call.Action switch
    {
        "googleToken" => Exchange(call),
        "accountLookUp" => LookUp(call),
        "link" => Link(call),
        "recover" => Recover(call),
        _ => throw new BackendError("unknown action"),
    };

    private JsonObject Exchange(Call call)
    {
        string key = call.Required("authCode"), identity = IdentityOf(key);
        // Players used to choose their own keys, which were hashed exactly as typed. Look for such a key first.
        if (database.Row($"SELECT pid FROM identity WHERE id = {identity}") == null)
            identity = key.Count(char.IsLetterOrDigit) >= ShortestKey
                ? IdentityOf(Normalize(key))
                : throw new BackendError("ERR_KEY_TOO_SHORT");
        return new JsonObject { ["token"] = call.Tokens.Create(identity, "") };
    }

    /// <summary>Normalizes a recovery key, because players may type it in capitals or without the hyphens.</summary>
    private static string Normalize(string key) =>
        string.Join('-', key.Where(char.IsLetterOrDigit).Select(char.ToLowerInvariant).Chunk(Group)
            .Select(static part => new string(part)));

    private static string IdentityOf(string key) => Identity + Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(key)));

    private JsonObject LookUp(Call call) =>
        database.Row($"SELECT identity.pid, save.updatedAt FROM identity LEFT JOIN save ON save.pid = identity.pid WHERE id = {IdentityOf(call)}") is [string pid, var updatedAt]
            ? new JsonObject { ["accountID"] = pid, ["accountUpdatedAt"] = updatedAt?.ToString() }
            : [];

    private JsonObject Link(Call call)
    {
        string pid = call.Caller.Pid;
        if (database.Row($"SELECT pid FROM account WHERE pid = {pid}") == null
            || database.Run($"INSERT OR IGNORE INTO identity (id, pid) VALUES ({IdentityOf(call)}, {pid})") == 0)
            throw new BackendError("ERR_CANNOT_LINK");
        return [];
    }

    private JsonObject Recover(Call call)
    {
        if (database.Row($"SELECT pid FROM identity WHERE id = {IdentityOf(call)}") is not [string pid])
            throw new BackendError("ERR_NOT_LINKED");
        string password = Passwords.Create();
        call.Accounts.AddSparePassword(pid, password);
        return new JsonObject { ["accountStringId"] = pid, ["password"] = password };
    }

    private static string IdentityOf(Call call) =>
        call.Tokens.Read(call.Required("token"))?.Pid is { } subject && subject.StartsWith(Identity, StringComparison.Ordinal)
            ? subject
            : throw new BackendError(BackendError.TokenExpired);
}
