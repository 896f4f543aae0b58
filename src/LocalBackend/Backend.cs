using System.Text.Json;
using System.Text.Json.Nodes;
using Merrowdale.LocalBackend.Accounts;
using Merrowdale.LocalBackend.Files;
using Merrowdale.LocalBackend.Functions;
using Merrowdale.LocalBackend.Saves;
using Microsoft.Data.Sqlite;

namespace Merrowdale.LocalBackend;

/// <summary>
/// Answers the clients' calls, JSON in and JSON out, with errors as "errorMessage". Also finds the files that clients may download.
/// </summary>
public sealed class Backend : IDisposable
{
    private readonly string databaseFile, keyFile;
    private readonly Database database;
    private readonly ContentFiles files;
    private readonly TrustedClock clock;
    private readonly Tokens tokens;
    private readonly AccountFunctions accounts;
    private readonly Dictionary<string, BackendFunction> functions;
    private readonly ReplyCache replies = new();
    private readonly Lock databaseLock = new();
    private readonly Timer flushTimer;

    public Backend(BackendOptions options)
    {
        CreateFolder(options.DataFolder);
        (databaseFile, keyFile) = (Path.Combine(options.DataFolder, "backend.db"), Path.Combine(options.DataFolder, "backend.key"));
        database = new Database(databaseFile, options.IsShared);
        options = options with { Clock = clock = new TrustedClock(options, database) };
        files = new ContentFiles(options);
        tokens = new Tokens(keyFile, options.TokenLife);
        accounts = new AccountFunctions(database, databaseLock, options.IsShared);
        var store = new SaveStore(database, options.Clock);
        var aux = new AuxFunctions(database, store, options.Clock, options.IsShared);
        var saves = new SaveFunctions(store, aux, options.IsShared);
        var client = new ClientFunctions(files, options);
        functions = new()
        {
            ["BundleVersionChecker"] = client.BundleVersionChecker,
            ["ServerTime"] = client.ServerTime,
            ["FileManifest"] = client.FileManifest,
            ["Debug"] = client.Debug,
            ["TolAuth"] = accounts.TolAuth,
            ["TolAuthSocial"] = new SocialFunctions(database).TolAuthSocial,
            ["AccountManagement"] = accounts.AccountManagement,
            ["PlayerData"] = saves.PlayerData,
            ["PlayerDataReadOnly"] = saves.PlayerDataReadOnly,
            ["PlayerAux"] = aux.PlayerAux,
        };
        flushTimer = new Timer(_ => FlushToFile(), null, options.FlushInterval, options.FlushInterval);
    }

    /// <exception cref="SqliteException">The database can't be used just now: the client may try again.</exception>
    public string Answer(string body)
    {
        Call call;
        string? functionName, requestId, sender;
        try
        {
            call = new(JsonElement.Parse(body, Call.Strict), tokens, accounts);
            (functionName, requestId, sender) = (call.Text("functionName"), call.Text("requestID"), call.OnceSignedIn);
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            // A text with a lone surrogate is valid JSON, but reading it as a string throws an InvalidOperationException.
            return Error("the request can't be read");
        }
        return replies.Answer(requestId, sender, () => Execute(functionName ?? "", call));
    }

    /// <summary>
    /// Whether this backend issued the token to an account, even if it has expired. Tokens for a new account or a recovery key don't
    /// count: any client can get them.
    /// </summary>
    public bool HasSignedIn(string token) => tokens.Read(token, TimeSpan.MaxValue) is { } caller && Call.IsAccountId(caller.Pid);

    /// <summary>Maps a URL path to a local file; null for files that clients may not fetch.</summary>
    public string? FindFile(string path) => files.Find(path.TrimStart('/'));

    /// <summary>Waits for the current call to finish, then saves the game time and closes the database.</summary>
    public void Dispose()
    {
        flushTimer.Dispose();
        lock (databaseLock)
        {
            clock.Dispose();
            database.Dispose();
        }
    }

    /// <summary>
    /// If the database is held in memory after a file error, tries to write it to its file, so that a power cut doesn't erase it.
    /// </summary>
    private void FlushToFile()
    {
        // A folder with neither file is probably the mount point of a drive that is away: a new database would be hidden when it returns.
        if (!File.Exists(databaseFile) && !File.Exists(keyFile))
            return;
        lock (databaseLock)
            database.TryFlushToFile();
    }

    private string Execute(string functionName, Call call)
    {
        if (!functions.TryGetValue(functionName, out BackendFunction? function))
            return Error("unknown function");
        try
        {
            // Parse the save before taking the lock that all calls share, and serialize the reply after releasing it.
            _ = call.Save;
            JsonObject reply;
            lock (databaseLock)
                reply = RunWithRetry(function, call);
            return reply.ToJsonString(SentSave.UnescapedJson);
        }
        catch (BackendError e)
        {
            return Error(e.Message);
        }
        catch (Exception e) when (e is not OutOfMemoryException && !(e is SqliteException error && Database.IsFileError(error)))
        {
            // The client left out a value or sent one of the wrong type, or this code is at fault. The log has the method and line, but
            // not the exception's message, which may quote what the client sent.
            string? place = e.StackTrace?.Split('\n').FirstOrDefault(static frame => frame.Contains(nameof(Merrowdale)))?.Trim();
            Console.Error.WriteLine($"{functionName}: {e.GetType().Name} {place}");
            return Error("a value can't be read");
        }
    }

    /// <summary>
    /// Runs the call. After an error of the database file, switches to a new file or to memory if possible, and runs the call again.
    /// </summary>
    private JsonObject RunWithRetry(BackendFunction function, Call call)
    {
        try
        {
            return function(call);
        }
        catch (SqliteException e)
        {
            // Not in an exception filter, which runs before the transaction is rolled back: until then, SQLite can't copy the database.
            if (!database.Recover(e))
                throw;
            return function(call);
        }
    }

    /// <summary>
    /// Creates the data folder, unless it exists. Only its owner can open the new folder, since it will contain saves. If it can't be
    /// created, the backend keeps its data in memory.
    /// </summary>
    private static void CreateFolder(string path)
    {
        try
        {
            if (OperatingSystem.IsWindows())
                Directory.CreateDirectory(path);
            else
                Directory.CreateDirectory(path, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"The backend's folder can't be made: {e.Message}");
        }
    }

    private static string Error(string text) => new JsonObject { ["errorMessage"] = text }.ToJsonString();
}
