using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using Merrowdale.LocalBackend.Accounts;

namespace Merrowdale.LocalBackend.Functions;

/// <summary>
/// Ties accounts to keys that players keep themselves. Only the hash of a key is stored; who shows the key gets a password of their
/// own for the account, so that other devices keep theirs.
/// </summary>
internal sealed class SocialFunctions(Database database)
{
    private const string Identity = "identity ";
    private const int ShortestKey = 16;

    internal JsonObject TolAuthSocial(Call call) => call.Action switch
    {
        "googleToken" => Exchange(call),
        "accountLookUp" => LookUp(call),
        "link" => Link(call),
        "recover" => Recover(call),
        _ => throw new BackendError("unknown action"),
    };

    private static JsonObject Exchange(Call call)
    {
        string key = call.Needed("authCode");
        if (key.Length < ShortestKey)
            throw new BackendError("ERR_KEY_TOO_SHORT");
        return new JsonObject { ["token"] = call.Tokens.Create(Identity + Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(key))), "") };
    }

    private JsonObject LookUp(Call call) =>
        database.Row($"SELECT identity.pid, save.updatedAt FROM identity LEFT JOIN save ON save.pid = identity.pid WHERE id = {IdentityOf(call)}") is [string pid, var updatedAt]
            ? new JsonObject { ["accountID"] = pid, ["accountUpdatedAt"] = updatedAt?.ToString() }
            : [];

    private JsonObject Link(Call call)
    {
        string pid = call.Tokens.Read(call.Needed("jwtToken"))?.Pid ?? throw new BackendError(BackendError.TokenExpired);
        if (database.Row($"SELECT pid FROM account WHERE pid = {pid}") == null || database.Run($"INSERT OR IGNORE INTO identity (id, pid) VALUES ({IdentityOf(call)}, {pid})") == 0)
            throw new BackendError("ERR_CANNOT_LINK");
        return [];
    }

    private JsonObject Recover(Call call)
    {
        if (database.Row($"SELECT pid FROM identity WHERE id = {IdentityOf(call)}") is not [string pid])
            throw new BackendError("ERR_NOT_LINKED");
        string password = Passwords.Create();
        database.Run($"INSERT INTO sparePassword (pid, password) VALUES ({pid}, {Passwords.Hash(password)})");
        return new JsonObject { ["accountStringId"] = pid, ["password"] = password };
    }

    private static string IdentityOf(Call call) =>
        call.Tokens.Read(call.Needed("token"))?.Pid is { } subject && subject.StartsWith(Identity, StringComparison.Ordinal) ? subject : throw new BackendError(BackendError.TokenExpired);
}
