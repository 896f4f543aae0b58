using System.Globalization;
using System.Text.Json.Nodes;
using Merrowdale.LocalBackend.Accounts;

namespace Merrowdale.LocalBackend.Functions;

/// <summary>Sign-in, new accounts and what belongs to an account itself.</summary>
internal sealed class AccountFunctions(Database database, Lock turn, bool isShared)
{
    private const string NewAccount = "new account";

    /// <summary>
    /// So many computers keep their password for a garden beside the one that it began on. Others prove by a slip that they had one.
    /// </summary>
    private const int MostSpares = 8;

    /// <summary>Its player has given it back for good.</summary>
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
                database.Together(() =>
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
                return new JsonObject { ["deletedPid"] = pid };
            case "PlayerAge":
                database.Run($"UPDATE account SET age = {call.Needed("playerAge")}, ageAt = {call.Text("playerAgeAt")} WHERE pid = {pid}");
                return [];
            default:
                throw new BackendError("unknown action");
        }
    }

    private JsonObject Create(Call call)
    {
        if (call.Tokens.Read(call.Needed("token"))?.Pid != NewAccount)
            throw new BackendError(BackendError.TokenExpired);
        string pid = Guid.CreateVersion7().ToString("N"), password = Passwords.Create(), device = call.Device;
        Add(pid, password, device);
        return new JsonObject { ["pid"] = pid, ["password"] = password, ["jwt"] = call.Tokens.Create(pid, device) };
    }

    /// <summary>
    /// Each computer has a password of its own. One that a copy of the data doesn't know counts from now on, if the computer still has a
    /// slip that was signed here for this garden in the last months.
    /// </summary>
    private JsonObject Login(Call call)
    {
        string pid = call.Text("accountId") ?? call.Needed("pid"), password = call.Text("password") ?? "", device = call.Device;
        if (!Call.IsAccountId(pid) || password == "")
            throw new BackendError(BackendError.MustReset);
        if (IsDeleted(pid))
            throw new BackendError(BackendError.GivenBack);
        // A backend that lost its data takes its players in again, with the gardens that they still have.
        if (database.Row($"SELECT password FROM account WHERE pid = {pid}") is not [string first])
            Add(pid, password, device);
        else if (!IsOneOf([first, .. Spares(pid)], password))
            AddSpare(pid, call.OnceSignedIn == pid ? password : throw new BackendError(BackendError.WrongPassword));
        return new JsonObject { ["jwt"] = call.Tokens.Create(pid, device) };
    }

    /// <summary>For a game that has lost its accounts: a new password for the garden that was tended last.</summary>
    private JsonObject Reclaim(Call call)
    {
        if (database.Row($"SELECT pid, updatedAt FROM save WHERE tollock > 1 ORDER BY updatedAt DESC LIMIT 1") is not [string pid,
            string updatedAt])
            return [];
        string password = Passwords.Create();
        AddSpare(pid, password);
        return new JsonObject
        {
            ["pid"] = pid,
            ["password"] = password,
            ["jwt"] = call.Tokens.Create(pid, call.Device),
            ["updatedAt"] = updatedAt
        };
    }

    /// <summary>For one more computer.</summary>
    internal void AddSpare(string pid, string password)
    {
        string hash = Passwords.Hash(password);
        database.Together(() =>
        {
            database.Run($"INSERT INTO sparePassword (pid, password) VALUES ({pid}, {hash})");
            database.Run($"""
                DELETE FROM sparePassword WHERE pid = {pid} AND rowid NOT IN
                    (SELECT rowid FROM sparePassword WHERE pid = {pid} ORDER BY rowid DESC LIMIT {MostSpares})
                """);
        });
    }

    /// <summary>The first to sign in anew after a loss is the one who is remembered.</summary>
    private void Add(string pid, string password, string device)
    {
        string hash = Passwords.Hash(password), now = DateTimeOffset.UtcNow.ToString("o", CultureInfo.InvariantCulture);
        database.Run($"INSERT OR IGNORE INTO account (pid, password, device, createdAt) VALUES ({pid}, {hash}, {device}, {now})");
    }

    private IEnumerable<string> Spares(string pid) =>
        database.Rows($"SELECT password FROM sparePassword WHERE pid = {pid} ORDER BY rowid DESC LIMIT {MostSpares}")
            .Select(static row => (string)row[0]!);

    private bool IsOneOf(string[] stored, string password) => Aside(() => Array.Exists(stored, hash => Passwords.Fits(password, hash)));

    /// <summary>Comparing with older hashes takes 0.1 s each. Meanwhile others have their turn with the database.</summary>
    private T Aside<T>(Func<T> work)
    {
        turn.Exit();
        try
        {
            return work();
        }
        finally
        {
            turn.Enter();
        }
    }
}
