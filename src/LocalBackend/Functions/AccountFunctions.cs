using System.Globalization;
using System.Text.Json.Nodes;
using Merrowdale.LocalBackend.Accounts;

namespace Merrowdale.LocalBackend.Functions;

/// <summary>Signs clients in, and creates and deletes accounts.</summary>
internal sealed class AccountFunctions(Database database, Lock databaseLock, bool isShared)
{
    private const string NewAccount = "new account";

    /// <summary>
    /// How many passwords an account keeps besides its first one, since each device has its own. A device whose password was dropped can
    /// still sign in with an old token.
    /// </summary>
    private const int MaxSparePasswords = 8;

    internal bool IsDeleted(string pid) => database.Row($"SELECT pid FROM deleted WHERE pid = {pid}") != null;

    internal JsonObject TolAuth(Call call) => call.Action switch
    {
        "CreateAccountToken" => new JsonObject { ["token"] = call.Tokens.Create(NewAccount, "") },
        "Create" => Create(call),
        "Login" => Login(call),
        "Reclaim" when !isShared => Reclaim(call),
        _ => throw new BackendError("unknown action"),
    };

    internal JsonObject AccountManagement(Call call)
    {
        string pid = call.Caller.Pid;
        switch (call.Action)
        {
            case "DeleteAccount":
                database.InTransaction(() =>
                {
                    database.Run($"INSERT OR IGNORE INTO deleted (pid) VALUES ({pid})");
                    database.Run($"DELETE FROM account WHERE pid = {pid}");
                    database.Run($"DELETE FROM identity WHERE pid = {pid}");
                    database.Run($"DELETE FROM sparePassword WHERE pid = {pid}");
                    database.Run($"DELETE FROM save WHERE pid = {pid}");
                    database.Run($"DELETE FROM oldSave WHERE pid = {pid}");
                    database.Run($"DELETE FROM aux WHERE pid = {pid}");
                    database.Run($"DELETE FROM race WHERE pid = {pid}");
                    database.Run($"DELETE FROM raceNote WHERE pid = {pid}");
                });
                database.EraseRemains();
                return new JsonObject { ["deletedPid"] = pid };
            case "PlayerAge":
                database.Run($"UPDATE account SET age = {call.Required("playerAge")}, ageAt = {call.Text("playerAgeAt")} WHERE pid = {pid}");
                return [];
            default:
                throw new BackendError("unknown action");
        }
    }

    private JsonObject Create(Call call)
    {
        if (call.Tokens.Read(call.Required("token"))?.Pid != NewAccount)
            throw new BackendError(BackendError.TokenExpired);
        string pid = Guid.CreateVersion7().ToString("N"), password = Passwords.Create(), device = call.Device;
        AddAccount(pid, password, device);
        return new JsonObject { ["pid"] = pid, ["password"] = password, ["jwt"] = call.Tokens.Create(pid, device) };
    }

    /// <summary>
    /// Signs a device in with its own password. A password that is unknown here, such as after a restore from a backup, is added if the
    /// device has a token of this account that is still valid or expired at most 180 days ago.
    /// </summary>
    private JsonObject Login(Call call)
    {
        string pid = call.Text("accountId") ?? call.Required("pid"), password = call.Text("password") ?? "", device = call.Device;
        if (!Call.IsAccountId(pid) || password == "")
            throw new BackendError(BackendError.MustReset);
        if (IsDeleted(pid))
            throw new BackendError(BackendError.AccountDeleted);
        // An unknown account means that this backend lost its data: add the account again. The client then sends its save.
        if (database.Row($"SELECT password FROM account WHERE pid = {pid}") is not [string first])
            AddAccount(pid, password, device);
        else if (!IsOneOf([first, .. SparePasswords(pid)], password))
            AddSparePassword(pid, call.OnceSignedIn == pid ? password : throw new BackendError(BackendError.WrongPassword));
        return new JsonObject { ["jwt"] = call.Tokens.Create(pid, device) };
    }

    /// <summary>
    /// Returns a new password for the given account, even if it is unknown here or was deleted: its save has come from another computer.
    /// Without an account ID, returns the account with the latest save in this database, to a game that has lost its own files. The game
    /// needs no old password: only the backend inside its process allows this.
    /// </summary>
    private JsonObject Reclaim(Call call)
    {
        string? pid = call.Text("pid"), updatedAt = null;
        if (pid == null)
        {
            if (database.Row($"SELECT pid, updatedAt FROM save WHERE tollock > 1 ORDER BY updatedAt DESC LIMIT 1") is not [string latest,
                string latestAt])
                return [];
            (pid, updatedAt) = (latest, latestAt);
        }
        else if (!Call.IsAccountId(pid))
        {
            throw new BackendError(BackendError.MustReset);
        }
        string password = Passwords.Create();
        database.Run($"DELETE FROM deleted WHERE pid = {pid}");
        AddSparePassword(pid, password);
        return new JsonObject
        {
            ["pid"] = pid,
            ["password"] = password,
            ["jwt"] = call.Tokens.Create(pid, call.Device),
            ["updatedAt"] = updatedAt
        };
    }

    /// <summary>Adds a further password to the account, so that another device can sign in with its own.</summary>
    internal void AddSparePassword(string pid, string password)
    {
        string hash = Passwords.Hash(password);
        database.InTransaction(() =>
        {
            database.Run($"INSERT INTO sparePassword (pid, password) VALUES ({pid}, {hash})");
            database.Run($"""
                DELETE FROM sparePassword WHERE pid = {pid} AND rowid NOT IN
                    (SELECT rowid FROM sparePassword WHERE pid = {pid} ORDER BY rowid DESC LIMIT {MaxSparePasswords})
                """);
        });
    }

    private void AddAccount(string pid, string password, string device)
    {
        string hash = Passwords.Hash(password), now = DateTimeOffset.UtcNow.ToString("o", CultureInfo.InvariantCulture);
        database.Run($"INSERT OR IGNORE INTO account (pid, password, device, createdAt) VALUES ({pid}, {hash}, {device}, {now})");
    }

    private IEnumerable<string> SparePasswords(string pid) =>
        database.Rows($"SELECT password FROM sparePassword WHERE pid = {pid} ORDER BY rowid DESC LIMIT {MaxSparePasswords}")
            .Select(static row => (string)row[0]!);

    private bool IsOneOf(string[] stored, string password) =>
        OutsideLock(() => Array.Exists(stored, hash => Passwords.Matches(password, hash)));

    /// <summary>
    /// Releases the database lock while a slow function runs, such as a password check, so that it doesn't delay other calls.
    /// </summary>
    private T OutsideLock<T>(Func<T> work)
    {
        databaseLock.Exit();
        try
        {
            return work();
        }
        finally
        {
            databaseLock.Enter();
        }
    }
}
