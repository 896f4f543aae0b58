using System.Text.Json;
using System.Text.Json.Nodes;
using Merrowdale.LocalBackend.Accounts;
using Merrowdale.LocalBackend.Files;
using Merrowdale.LocalBackend.Functions;
using Merrowdale.LocalBackend.Saves;
using Microsoft.Data.Sqlite;

namespace Merrowdale.LocalBackend;

/// <summary>
/// Answers calls: JSON in, JSON out. What can be told to the client is its "errorMessage". Beside them it has files to fetch.
/// </summary>
public sealed class Backend : IDisposable
{
    private readonly Database database;
    private readonly ContentFiles files;
    private readonly SoundClock clock;
    private readonly Tokens tokens;
    private readonly AccountFunctions accounts;
    private readonly Dictionary<string, BackendFunction> functions;
    private readonly RequestMemory memory = new();
    private readonly Lock turn = new();
    private readonly Timer keeping;

    public Backend(BackendOptions options)
    {
        CreateFolder(options.DataFolder);
        database = new Database(Path.Combine(options.DataFolder, "backend.db"), options.IsShared);
        options = options with { Clock = clock = new SoundClock(options, database) };
        files = new ContentFiles(options);
        tokens = new Tokens(Path.Combine(options.DataFolder, "backend.key"), options.TokenLife);
        accounts = new AccountFunctions(database, turn, options.IsShared);
        var store = new SaveStore(database, options.Clock);
        var aux = new AuxFunctions(database, store, options.Clock, options.IsShared);
        var saves = new SaveFunctions(store, aux);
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
        keeping = new Timer(_ => KeepAll(), null, options.BetweenRescues, options.BetweenRescues);
    }

    /// <exception cref="SqliteException">The database can't be used just now: the client may try again.</exception>
    public string Answer(string body)
    {
        Call call;
        string? functionName, requestId, sender;
        try
        {
            call = new(JsonNode.Parse(body, documentOptions: Call.Strict) as JsonObject ?? throw new JsonException(), tokens, accounts);
            (functionName, requestId, sender) = (call.Text("functionName"), call.Text("requestID"), call.OnceSignedIn);
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            // The second is for half a letter, which is JSON all the same.
            return Error("the request can't be read");
        }
        return memory.Answer(requestId, sender, () => Work(functionName ?? "", call));
    }

    /// <summary>Whether a slip was once given for a garden here, whichever that was. Everybody gets those for other things.</summary>
    public bool HasSignedIn(string token) => tokens.Read(token, TimeSpan.MaxValue) is { } caller && Call.IsAccountId(caller.Pid);

    /// <summary>Where the file lies that a path below the backend's address means; none for what clients may not have.</summary>
    public string? FindFile(string path) => files.Find(path.TrimStart('/'));

    /// <summary>After the call that is under way.</summary>
    public void Dispose()
    {
        keeping.Dispose();
        lock (turn)
        {
            clock.Dispose();
            database.Dispose();
        }
    }

    /// <summary>A disk that was full for a moment must not leave everything since to chance.</summary>
    private void KeepAll()
    {
        lock (turn)
            database.TryPutBack();
    }

    private string Work(string functionName, Call call)
    {
        if (!functions.TryGetValue(functionName, out BackendFunction? function))
            return Error("unknown function");
        try
        {
            // What takes long and needs no database comes before the turn that all calls share, or after it.
            _ = call.Save;
            JsonObject reply;
            lock (turn)
                reply = Try(function, call);
            return reply.ToJsonString(SentSave.Plain);
        }
        catch (BackendError e)
        {
            return Error(e.Message);
        }
        catch (Exception e) when (e is not OutOfMemoryException && !(e is SqliteException error && Database.IsOfFile(error)))
        {
            // A value that is missing or of the wrong kind; what the client sent stays out of the log.
            Console.Error.WriteLine($"{functionName}: {e.GetType().Name}");
            return Error("a value can't be read");
        }
    }

    /// <summary>Once more where the database broke under the call and could be replaced.</summary>
    private JsonObject Try(BackendFunction function, Call call)
    {
        try
        {
            return function(call);
        }
        catch (SqliteException e) when (database.Recover(e))
        {
            return function(call);
        }
    }

    /// <summary>Without it all is kept in memory.</summary>
    private static void CreateFolder(string path)
    {
        try
        {
            Directory.CreateDirectory(path);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"The backend's folder can't be made: {e.Message}");
        }
    }

    private static string Error(string text) => new JsonObject { ["errorMessage"] = text }.ToJsonString();
}
