/*
 * Tests the backend from outside, through Client and plain HTTP calls, and from below, by changing
 * its files. Each test gets a temporary folder with its own data and content and a running server.
 * To change stored data or options, a test disposes the server, edits the data folder and starts
 * another server on it, which it assigns to the same field so that DisposeAsync closes it. The
 * backend reports refused calls in the reply's body, which Client.ErrorOf reads, so most tests
 * compare error texts rather than HTTP status codes.
 */
using System.Globalization;
using System.Text;
using System.Text.Json.Nodes;
using Merrowdale.LocalBackend;
using Microsoft.Data.Sqlite;

namespace Merrowdale.Tests;

public sealed class BackendTests : IAsyncLifetime
{
    /// <summary>Position of the schema format's lowest byte in the header of an SQLite file.</summary>
    private const int SchemaFormatAt = 47;

    private readonly string folder = Directory.CreateTempSubdirectory("merrowdale").FullName;
    private BackendServer server = null!;

    private string Data => Path.Combine(folder, "data");

    public async Task InitializeAsync()
    {
        Directory.CreateDirectory(Path.Combine(folder, "content", "gamedata"));
        File.WriteAllText(Path.Combine(folder, "content", "gamedata", "GardenModel.json"), "[]");
        // Lies in the content folder but outside gamedata, as a target for requests that try to
        // climb out of gamedata.
        File.WriteAllText(Path.Combine(folder, "content", "secret.json"), "{}");
        server = await BackendServer.Start(
            new BackendOptions
            {
                DataFolder = Data,
                ContentFolder = Path.Combine(folder, "content"),
                FlushInterval = TimeSpan.FromSeconds(0.1)
            });
    }

    public async Task DisposeAsync()
    {
        // The server has files open in the folder, so it must be closed before the folder can be
        // deleted.
        await server.DisposeAsync();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_client_cannot_load_save_or_delete_another_account()
    {
        using Client owner = new Client(server).SignUp(), stranger = new Client(server).SignUp();
        JsonObject document = owner.Load();
        // Kept aside because the loop below overwrites the client's token.
        string own = stranger.Token!;

        // The stranger calls with the owner's account ID, and with the stranger's own token, a changed one, malformed ones, or none.
        stranger.Pid = owner.Pid;
        foreach (string? token in new[] { own, own[..^2] + "AA", "x.y", "", null })
        {
            stranger.Token = token;
            Assert.Equal("JWT_EXPIRED", Client.ErrorOf(stranger.Call("PlayerData", "InitSync")));
            Assert.Equal("JWT_EXPIRED", Client.ErrorOf(stranger.Call("AccountManagement", "DeleteAccount")));
        }

        using Client other = new Client(server).SignUp();
        // This client is signed in correctly. What must be refused is the document, which belongs
        // to the owner.
        Assert.NotNull(Client.ErrorOf(other.Save(document)));
        // Asks for the owner's ID twice with a single token. A foreign token yields nothing, and
        // the owner's yields one save, so a repeated ID doesn't double the result.
        JsonObject GetMulti(string? token) =>
            other.Call("PlayerDataReadOnly", "GetMulti",
                new JsonObject { ["pids"] = new JsonArray(owner.Pid, owner.Pid), ["tokens"] = new JsonArray(token) });
        Assert.Empty(GetMulti(other.Token)["dbPlayerStrings"]!.AsArray());
        Assert.Single(GetMulti(owner.Token)["dbPlayerStrings"]!.AsArray());
        Assert.Null(new Client(server).SignIn(owner.Pid!, "guess").Token);
        // A successful save raises tollock by one. It is still 1, so none of the attempts above
        // has changed the save.
        Assert.Equal(1, (int)owner.Load()["tollock"]!);
    }

    /// <summary>The computer boots with a date long past, which is corrected while the backend runs.</summary>
    [Theory]
    [InlineData(1970)]
    [InlineData(2000)]
    public async Task If_the_computer_boots_with_an_old_date_game_time_goes_on_from_the_last_save(int year)
    {
        // Leaves a moment in the database from which the restarted backend can continue its time.
        new Client(server).SignUp().Load();
        await server.DisposeAsync();
        var clock = new ShiftedClock { DateShift = new DateTimeOffset(year, 1, 1, 0, 0, 0, TimeSpan.Zero) - DateTimeOffset.UtcNow };
        server = await BackendServer.Start(
            new BackendOptions { DataFolder = Data, ContentFolder = Path.Combine(folder, "content"), Clock = clock });
        // Measures how far the backend's time is ahead of the real time. A negative result means
        // that it is behind.
        TimeSpan Ahead() => DateTimeOffset.Parse(new Client(server).Call("ServerTime", "")["serverTime"]!.ToString(),
            CultureInfo.InvariantCulture) - DateTimeOffset.UtcNow;

        // The clock is decades behind, but the backend continues from its last save, which is at
        // most a little in the past.
        Assert.InRange(Ahead(), TimeSpan.FromMinutes(-1), TimeSpan.FromSeconds(1));
        // The clock is now set right, here 8 hours past the real time so that the change shows.
        // The backend must follow it instead of counting on from the last save.
        clock.DateShift = TimeSpan.FromHours(8);
        Assert.InRange(Ahead(), TimeSpan.FromHours(7.9), TimeSpan.FromHours(8.1));
    }

    [Fact]
    public void No_forged_ID_or_token_opens_another_account()
    {
        using Client owner = new Client(server).SignUp(), stranger = new Client(server).SignUp();
        owner.Load();
        // The first two IDs begin with the owner's real one and add text that could pass for
        // further fields. The upper-case ID shows that letter case matters.
        foreach (string id in new[]
        {
            owner.Pid + "\nx\n99999999999", $"{owner.Pid}\",\"", owner.Pid!.ToUpperInvariant(), "new account", ""
        })
            Assert.Null(new Client(server).SignIn(id, "guess").Token);
        // The device ID becomes part of the token. One that looks like further fields must not change the token's expiry time.
        Assert.Null(new Client(server, "x\n99999999999\n").SignIn(stranger.Pid!, stranger.Password!).Token);
        // A token for creating an account can't be used to load a save.
        stranger.Token = stranger.Call("TolAuth", "CreateAccountToken")["token"]!.ToString();
        stranger.Pid = "new account";
        Assert.Equal("JWT_EXPIRED", Client.ErrorOf(stranger.Call("PlayerData", "InitSync")));
        // Deleting an account also invalidates its tokens.
        owner.Call("AccountManagement", "DeleteAccount");
        Assert.Equal("JWT_EXPIRED", Client.ErrorOf(owner.Call("PlayerData", "InitSync")));
    }

    /// <summary>Tokens of this backend expire 181 days before they are issued.</summary>
    [Fact]
    public async Task An_expired_token_opens_no_save_and_after_half_a_year_lets_no_device_sign_in()
    {
        using Client player = new Client(server).SignUp();
        await server.DisposeAsync();
        server = await BackendServer.Start(new BackendOptions
        {
            DataFolder = Data,
            ContentFolder = Path.Combine(folder, "content"),
            TokenLife = TimeSpan.FromDays(-181)
        });
        using Client later = new Client(server).SignIn(player.Pid!, player.Password!);
        // The password is right, so signing in gives a token, but that token is already expired
        // when it is issued.
        Assert.Equal("JWT_EXPIRED", Client.ErrorOf(later.Call("PlayerData", "InitSync")));
        // A token can make up for a password the backend doesn't know, but not when it expired
        // this long ago.
        Assert.Null(later.SignIn(player.Pid!, "unknown here").Token);
    }

    [Fact]
    public async Task The_five_saves_before_the_last_one_are_kept_until_their_account_is_deleted()
    {
        using Client leaving = new Client(server).SignUp(), staying = new Client(server).SignUp();
        // Each save is based on a fresh load, because the backend refuses a document with an
        // outdated tollock.
        for (int i = 0; i < 7; i++)
            foreach (Client player in new[] { leaving, staying })
                Assert.Null(Client.ErrorOf(player.Save(player.Load())));
        leaving.Call("PlayerAux", "setName", new JsonObject { ["name"] = "Quetzalina" });
        leaving.Call("AccountManagement", "DeleteAccount");
        await server.DisposeAsync();
        // Latin1 turns each byte into one character, so the raw file can be searched as text. That
        // also covers remains of deleted rows, which a query wouldn't show.
        Assert.DoesNotContain("Quetzalina", File.ReadAllText(Path.Combine(Data, "backend.db"), Encoding.Latin1));
        // Run returns the number of rows deleted. All five belong to the player who stayed; rows
        // left from the deleted account would raise the count.
        Assert.Equal(5, StoredGardens.Run(Data, "DELETE FROM oldSave"));
    }

    [Fact]
    public async Task A_game_reaches_its_own_backend_without_a_connection()
    {
        // InnerBackend is the message handler of this HttpClient, so it answers the requests
        // inside the process and the host name is never looked up. It gets a data folder of its
        // own because the test's server is using the other one.
        using var http = new HttpClient(
            new InnerBackend(new BackendOptions { DataFolder = Data + "2", ContentFolder = Path.Combine(folder, "content") }));
        using HttpResponseMessage reply = await http.PostAsync("http://merrowdale/api/",
            new StringContent("{\"functionName\":\"ServerTime\"}"));
        Assert.Contains("serverTime", await reply.Content.ReadAsStringAsync());
        Assert.Equal("[]", await http.GetStringAsync("http://merrowdale/gamedata/GardenModel.json?checksum=1"));
        Assert.Equal(404, (int)(await http.GetAsync("http://merrowdale/gamedata/..%2fsecret.json")).StatusCode);
    }

    /// <summary>The file can't be written, as when another program has locked it, another user owns it, or the disk is full.</summary>
    [Fact]
    public async Task A_database_file_that_cannot_be_written_is_still_read_and_updated_later()
    {
        using Client player = new Client(server).SignUp();
        // Signs in anew for each call, because the server may have been replaced since the last
        // one. It returns the name in the reply, so "list" reads the stored name and "setName"
        // shows the one just set.
        string Name(string action, string name = "") => new Client(server).SignIn(player.Pid!, player.Password!)
            .Call("PlayerAux", action,
                new JsonObject { ["name"] = name })["dbPlayerAux"]!["playerAuxData"]!["nameManager"]!["name"]!.ToString();
        // Runs the given step between stop and start, while no server is using the data folder.
        async Task StartAnew(Action meanwhile)
        {
            await server.DisposeAsync();
            meanwhile();
            server = await BackendServer.Start(new BackendOptions { DataFolder = Data, ContentFolder = Path.Combine(folder, "content") });
        }
        // SQLite creates its rollback journal under this name before it changes the database. A
        // folder in its place makes writing fail while reading still works.
        string inTheWay = Path.Combine(Data, "backend.db-journal");

        Name("setName", "Zoe");
        await StartAnew(() => Directory.CreateDirectory(inTheWay));
        Assert.Equal("Zoe", Name("list"));
        await StartAnew(static () => { });
        Assert.Equal("Zoe", Name("list"));
        // A change made while the file can't be written is kept and written later.
        Name("setName", "Mia");
        // The obstacle goes while the server still holds the change in memory. Stopping the server
        // next gives it the chance to write.
        Directory.Delete(inTheWay);
        await StartAnew(static () => { });
        Assert.Equal("Mia", Name("list"));
        // A file that merely can't be written must not be mistaken for a damaged one and set
        // aside.
        Assert.Empty(Directory.GetFiles(Data, "*.bad-*"));
    }

    [Fact]
    public void A_repeated_request_is_executed_once_and_its_client_gets_the_same_reply()
    {
        using Client player = new Client(server).SignUp();
        JsonObject document = player.Load();
        string answer = player.Save(document, requestId: "1").ToJsonString();
        // The same document under a new request ID would be refused as outdated, so an equal reply
        // means that the first one was repeated.
        Assert.Equal(answer, player.Save(document, requestId: "1").ToJsonString());
        // The first load has tollock 1, and one executed save makes it 2.
        Assert.Equal(2, (int)player.Load()["tollock"]!);

        using Client other = new Client(server).SignUp();
        // Request IDs count per client: another player's "1" must not fetch the first player's
        // reply.
        Assert.NotEqual(answer, other.Save(document, requestId: "1").ToJsonString());
    }

    [Fact]
    public void Invalid_names_are_refused_and_an_unchanged_name_uses_up_no_name_change()
    {
        using Client player = new Client(server).SignUp();
        // The first name costs nothing and leaves 3 changes. Sending it again leaves 3 as well,
        // and the two later names bring it to 2 and 1. The zeros beside refused names are not
        // compared.
        foreach ((string name, string? error, int changesLeft) in new[]
        {
            ("Zoe", null, 3), ("Zoe", null, 3), ("A!!", "ERR_NAME", 0), ("Zoe_99", "ERR_NAME", 0), ("Zo", "ERR_NAME", 0),
            ("Zoé O’Neil", null, 2), ("明", null, 1)
        })
        {
            JsonObject reply = player.Call("PlayerAux", "setName", new JsonObject { ["name"] = name });
            Assert.Equal(error, Client.ErrorOf(reply));
            if (error == null)
                Assert.Equal((name, changesLeft),
                    (reply["dbPlayerAux"]!["playerAuxData"]!["nameManager"]!["name"]!.ToString(),
                        (int)reply["dbPlayerAux"]!["playerAuxData"]!["nameManager"]!["nameChangeCredits"]!));
        }
    }

    /// <summary>
    /// Each call contains a lone surrogate, which is valid JSON but not a valid string. The backend must reply that it can't be read.
    /// </summary>
    [Theory]
    [InlineData("""{"requestID":"\ud800"}""")]
    [InlineData("""{"functionName":"\ud800","requestID":"1"}""")]
    [InlineData("""{"functionName":"ServerTime","tolAuth":{"jwt":"\ud800"}}""")]
    [InlineData("""{"functionName":"TolAuth","action":"\ud800"}""")]
    public async Task Calls_with_lone_surrogates_get_an_error(string call)
    {
        using var http = new HttpClient();
        using HttpResponseMessage reply = await http.PostAsync(server.Url + "/api/", new StringContent(call));
        // The failure is reported in the body, and the HTTP status stays 200.
        Assert.Equal(200, (int)reply.StatusCode);
        Assert.Contains("can't be read", JsonNode.Parse(await reply.Content.ReadAsStringAsync())!["errorMessage"]!.ToString());
    }

    [Fact]
    public void Another_device_that_knows_an_older_save_can_not_replace_the_newer_one()
    {
        using Client first = new Client(server, "first").SignUp();
        using Client second = new Client(server, "second").SignIn(first.Pid!, first.Password!);
        JsonObject old = first.Load();
        // The clone leaves the old document as the second device knows it, without the mark and
        // with tollock 1.
        JsonObject newer = old.DeepClone().AsObject();
        newer["playerData"]!["mark"] = 7;
        Assert.Equal(2, (int)first.Save(newer)["tollock"]!);

        Assert.Equal("ConditionalUpdateError", Client.ErrorOf(second.Save(old)));
        Assert.Equal("ConditionalUpdateError", Client.ErrorOf(second.Save(old, "Check")));
        // Unlike the two calls before, InitSync answers an outdated document with the stored one,
        // so the second device receives the newer garden.
        JsonObject reply = second.Save(old, "InitSync");
        Assert.Equal(7, (int)JsonNode.Parse(reply["dbPlayer"]!.ToString())!["playerData"]!["mark"]!);
    }

    /// <summary>
    /// If a save can't be read, the backend falls back to the player's previous one, however many saves other players have sent since.
    /// </summary>
    [Fact]
    public async Task If_a_stored_save_is_damaged_the_one_before_it_is_loaded()
    {
        using Client rare = new Client(server).SignUp(), busy = new Client(server).SignUp();
        // Saves the given number of times and marks each save with its number, so the mark later
        // tells which save was loaded.
        void Play(Client player, int times)
        {
            for (int i = 1; i <= times; i++)
            {
                JsonObject document = player.Load();
                document["playerData"]!["mark"] = i;
                document["lineage"] = new JsonObject { ["writes"] = new JsonArray($"run/{i}") };
                Assert.Null(Client.ErrorOf(player.Save(document)));
            }
        }
        Play(rare, 2);
        // These eight saves come after the first player's two. If old saves were limited in total
        // instead of per player, they would push out the one that the first player needs.
        Play(busy, 8);
        await server.DisposeAsync();
        // Cuts the last save of each player to its first 20 bytes, which makes it unreadable. The
        // result of 2 confirms that one row per player was changed and the earlier saves are
        // intact.
        Assert.Equal(2, StoredGardens.Replace(Data, "substr(document, 1, 20)"));
        server = await BackendServer.Start(new BackendOptions { DataFolder = Data, ContentFolder = Path.Combine(folder, "content") });
        // Of 2 saves, number 1 must come back, and of 8 saves, number 7.
        foreach ((Client player, int mark) in new[] { (rare, 1), (busy, 7) })
        {
            using Client other = new Client(server).SignIn(player.Pid!, player.Password!);
            JsonObject garden = other.Load();
            JsonNode? kept = garden["playerData"]?["mark"];
            Assert.True((int?)kept == mark, $"the save before the last one, {mark}, is gone; there is {kept?.ToString() ?? "none"}");
            // The recovered garden must also be accepted as the base of the next save, or the
            // player would be stuck with it.
            Assert.Null(Client.ErrorOf(other.Save(garden)));
        }
    }

    [Fact]
    public async Task Uncompressed_saves_of_an_older_database_can_still_be_loaded()
    {
        using Client player = new Client(server).SignUp();
        JsonObject document = player.Load();
        await server.DisposeAsync();
        // Puts the plain JSON text in place of the compressed document while the server is
        // stopped.
        Assert.Equal(1, StoredGardens.Replace(Data, "$text", document.ToJsonString()));
        server = await BackendServer.Start(new BackendOptions { DataFolder = Data, ContentFolder = Path.Combine(folder, "content") });
        using Client again = new Client(server).SignIn(player.Pid!, player.Password!);
        Assert.Equal(document.ToJsonString(), again.Load().ToJsonString());
        Assert.Equal(2, (int)again.Save(document)["tollock"]!);
    }

    [Fact]
    public async Task A_shared_backend_leaves_the_data_of_a_newer_one_alone()
    {
        await server.DisposeAsync();
        // SQLite keeps user_version for the application's own use. The value 99 makes the data
        // look as if a much newer backend had written it.
        StoredGardens.Run(Data, "PRAGMA user_version = 99");
        var options = new BackendOptions { DataFolder = Data, ContentFolder = Path.Combine(folder, "content") };
        await Assert.ThrowsAsync<InvalidDataException>(() => BackendServer.Start(options));
        // The same data is no obstacle once the backend isn't shared. Assigning the server also
        // gives DisposeAsync one to close.
        server = await BackendServer.Start(options with { IsShared = false });
    }

    /// <summary>"Reclaim" opens any account, or the one played last, without its password. A shared backend must refuse it.</summary>
    [Fact]
    public async Task A_backend_is_shared_unless_it_is_inside_a_game()
    {
        // These options don't set IsShared. BackendServer then refuses "Reclaim", while
        // InnerBackend allows it with the same options.
        var options = new BackendOptions { DataFolder = Data, ContentFolder = Path.Combine(folder, "content") };
        using Client owner = new Client(server).SignUp(), stranger = new(server);
        Assert.Null(Client.ErrorOf(owner.Save(owner.Load())));
        Assert.Equal("unknown action", Client.ErrorOf(stranger.Call("TolAuth", "Reclaim")));
        Assert.Equal("unknown action", Client.ErrorOf(stranger.Call("TolAuth", "Reclaim", new JsonObject { ["pid"] = owner.Pid })));
        await server.DisposeAsync();
        using (var game = new HttpClient(new InnerBackend(options)))
        {
            // Without an ID, the reply names the account played last, here the owner's. With an
            // ID, it names that one, even if the backend has never seen it.
            foreach (string? pid in new[] { null, owner.Pid, new string('a', 32) })
            {
                var call = new JsonObject { ["functionName"] = "TolAuth", ["action"] = "Reclaim", ["pid"] = pid };
                using HttpResponseMessage reply = await game.PostAsync("http://merrowdale/api/", new StringContent(call.ToJsonString()));
                Assert.Contains(pid ?? owner.Pid!, await reply.Content.ReadAsStringAsync());
            }
        }
        server = await BackendServer.Start(options);
    }

    /// <summary>With a full disk, the data stays in memory. A power cut after the disk has room again must not lose it.</summary>
    [Fact]
    public async Task Data_kept_in_memory_while_the_disk_was_full_is_written_later()
    {
        using Client before = new Client(server).SignUp();
        // A folder under the journal's name blocks writing just as a full disk would.
        string file = Path.Combine(Data, "backend.db"), inTheWay = file + "-journal";
        Directory.CreateDirectory(inTheWay);
        using Client meanwhile = new Client(server).SignUp();
        // The server flushes every 0.1 s, so several attempts to write have failed by now and the
        // account exists in memory alone.
        Thread.Sleep(300);
        Assert.DoesNotContain(meanwhile.Pid!, File.ReadAllText(file, Encoding.Latin1));
        Directory.Delete(inTheWay);
        // Waits up to 5 s for a flush to succeed, and goes on as soon as the account is in the
        // file.
        for (int i = 0; i < 50 && !File.ReadAllText(file, Encoding.Latin1).Contains(meanwhile.Pid!); i++)
            Thread.Sleep(100);
        using Client after = new Client(server).SignUp();

        string copy = Path.Combine(folder, "after a power cut");
        Directory.CreateDirectory(copy);
        // Copies the file while the server is still running, as a power cut would leave it.
        // Nothing that is only written at shutdown can help, not even for the account created just
        // before.
        File.Copy(file, Path.Combine(copy, "backend.db"));
        await using BackendServer next =
            await BackendServer.Start(new BackendOptions { DataFolder = copy, ContentFolder = Path.Combine(folder, "content") });
        foreach (Client player in new[] { before, meanwhile, after })
        {
            using Client again = new(next);
            // A backend that objects to the password knows the account. This proves that the
            // account was in the copied file without needing the right password.
            Assert.Equal("ERR_WRONG_PASSWORD",
                Client.ErrorOf(again.Call("TolAuth", "Login", new JsonObject { ["pid"] = player.Pid, ["password"] = "none of theirs" })));
        }
    }

    /// <summary>
    /// The drive with the data folder is away while a player saves, or a backup replaces a database that has lost a save. The backend runs
    /// on.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task A_folder_that_returns_and_a_backup_put_in_place_keep_their_saves(bool isBackup)
    {
        using Client before = new Client(server).SignUp(), meanwhile = new Client(server).SignUp();
        JsonObject first = before.Load(), second = meanwhile.Load();
        (first["playerData"]!["mark"], second["playerData"]!["mark"]) = (1, 2);
        Assert.Null(Client.ErrorOf(before.Save(first)));
        string file = Path.Combine(Data, "backend.db"), away = Path.Combine(folder, "away");
        // The backup is made while it still holds the first player's save, then that save is
        // deleted from the live database, and the backup takes its place. The backend is running
        // all the time and isn't told.
        if (isBackup)
        {
            File.Copy(file, away);
            StoredGardens.Run(Data, "DELETE FROM save");
            File.Move(away, file, overwrite: true);
        }
        else
        {
            Directory.Move(Data, away);
        }
        // The save must be accepted in both cases, even while the data folder is gone.
        Assert.Null(Client.ErrorOf(meanwhile.Save(second)));
        if (!isBackup)
            Directory.Move(away, Data);

        await server.DisposeAsync();
        server = await BackendServer.Start(new BackendOptions { DataFolder = Data, ContentFolder = Path.Combine(folder, "content") });
        // Mark 1 can only come from the returned folder or the backup. Mark 2 was saved after the
        // interruption and must have been written to the file that is in place now.
        Assert.Equal([1, 2], new[] { before, meanwhile }.Select(player =>
            (int?)new Client(server).SignIn(player.Pid!, player.Password!).Load()["playerData"]!["mark"]));
    }

    /// <summary>If a newer SQLite wrote the file, the backend starts empty in memory. That database must never replace the file.</summary>
    [Fact]
    public async Task A_database_that_cannot_be_read_is_not_overwritten()
    {
        await server.DisposeAsync();
        string file = Path.Combine(Data, "backend.db");
        byte[] newer = File.ReadAllBytes(file);
        // Raises the schema format beyond what this SQLite knows, so it refuses to read the file
        // although the rest of it is intact.
        newer[SchemaFormatAt] = 99;
        File.WriteAllBytes(file, newer);
        // The database is closed before the comparison, so a write made on closing would be
        // noticed too.
        using (var database = new Database(file))
            database.Recover(new SqliteException("out of memory", SQLitePCL.raw.SQLITE_NOMEM));
        Assert.Equal(newer, File.ReadAllBytes(file));
    }

    /// <summary>A damaged database that was set aside may hold the last copy of a garden from before the deleted one.</summary>
    [Fact]
    public void Deleting_a_garden_erases_only_the_damaged_databases_that_contain_it()
    {
        string file = Path.Combine(folder, "own.db"), earlier = file + ".bad-1";
        File.WriteAllText(earlier, "garden 1");
        File.WriteAllText(file + ".bad-2", "garden 1, garden 2");
        using var database = new Database(file);
        // The inserted value has no quotes around it in the SQL, so Run has to pass it as a
        // parameter and not as text.
        database.Run($"INSERT INTO deleted (pid) VALUES ({"garden 2"})");
        database.EraseRemains();
        // Only the file that mentions garden 2 is erased. The first one holds another garden and
        // stays.
        Assert.Equal([earlier], Directory.GetFiles(folder, "*.bad-*"));
    }

    /// <summary>
    /// A simulated fault hits each call only once. Otherwise retries could fail again and again, and tests would fail by chance.
    /// </summary>
    [Fact]
    public async Task A_simulated_fault_hits_each_call_only_once()
    {
        await using BackendServer faulty = await BackendServer.Start(
            new BackendOptions { DataFolder = Data + "2", ContentFolder = Path.Combine(folder, "content") },
            middleware: new Faults { FailsEvery = 2 }.Inject);
        using var client = new Client(faulty);
        // Every second call fails, so /second gets 500 as call number two. As call number four it
        // would be due again, but it has already been hit and gets the 404 of an unknown path.
        Assert.Equal([404, 500, 404, 404], new[] { "/first", "/second", "/third", "/second" }.Select(client.StatusOf));
    }

    [Fact]
    public void Only_listed_files_are_served()
    {
        using var client = new Client(server);
        Assert.Equal(200, client.StatusOf("/gamedata/GardenModel.json?checksum=1"));
        // An encoded slash, %2f, isn't a path separator until it is decoded, so these paths test
        // the check after decoding as well. The last path is the folder itself, which isn't a
        // listed file.
        foreach (string path in new[]
        {
            "/gamedata/../secret.json", "/gamedata/..%2fsecret.json", "/gamedata/..%2f..%2fdata%2fbackend.key", "/secret.json", "/gamedata/"
        })
            Assert.Equal(404, client.StatusOf(path));
        // The checksum belongs to the exact text "[]" that InitializeAsync writes, so changing
        // that content changes this value too.
        Assert.Equal("d751713988987e9331980363e24189ce",
            client.Call("FileManifest", "")["manifest"]!["gamedataChecksum"]!["GardenModel.json"]!.ToString());
    }

    /// <summary>
    /// The bodies range from no JSON at all to valid JSON with the wrong kind of value, a repeated
    /// key, and SQL in place of an ID.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("[]")]
    [InlineData("{\"functionName\":\"PlayerData\",\"tolAuth\":7}")]
    [InlineData("{\"functionName\":{\"a\":1},\"requestID\":[]}")]
    [InlineData("{\"functionName\":\"ServerTime\",\"functionName\":\"Debug\"}")]
    [InlineData("{\"functionName\":\"TolAuth\",\"action\":\"Login\",\"pid\":\"' OR 1=1 --\",\"password\":null}")]
    public async Task Malformed_calls_get_an_error(string body)
    {
        using var http = new HttpClient();
        using HttpResponseMessage reply = await http.PostAsync(server.Url + "/api/",
            new StringContent(body, Encoding.UTF8, "application/json"));
        Assert.Contains("errorMessage", await reply.Content.ReadAsStringAsync());
    }

    /// <summary>
    /// The first case has valid numbers whose difference, 2 to the power of 64 less 1, doesn't fit
    /// into 64 bits. The others have incomplete entries, values of the wrong kind, or dates at the
    /// very end of the range.
    /// </summary>
    [Theory]
    [InlineData("{\"startAt\":-9223372036854775808,\"endAt\":9223372036854775807}")]
    [InlineData("{\"startAt\":1,\"endAt\":9,\"entries\":[{\"uid\":1}]}")]
    [InlineData("{\"startAt\":1,\"endAt\":9,\"entries\":[{}]}")]
    [InlineData("{\"startAt\":[],\"endAt\":{}}")]
    [InlineData("{\"startAt\":9223372036854774807,\"endAt\":9223372036854775807}")]
    public void Race_calls_with_invalid_dates_or_entries_get_an_error(string payload)
    {
        using Client player = new Client(server).SignUp();
        JsonObject call = JsonNode.Parse(payload)!.AsObject();
        // The event ID is supplied here, so its absence can't be the reason for the error.
        call["eventId"] = "race";
        Assert.NotNull(Client.ErrorOf(player.Call("PlayerAux", "raceSync", call)));
    }

    [Fact]
    public async Task A_shared_backend_limits_the_data_stored_for_each_player()
    {
        const int Notes = 800;
        await using BackendServer shared = await BackendServer.Start(
            new BackendOptions { DataFolder = Data + "2", ContentFolder = Path.Combine(folder, "content") });
        using Client player = new Client(shared).SignUp();
        // The race began a minute ago, so it is running when the entries arrive.
        long start = DateTimeOffset.UtcNow.ToUnixTimeSeconds() - 60;
        // The backend accepts at most 500 race entries per call and returns their IDs. Games send the rest with the next call.
        Assert.Equal(new int?[] { 500, Notes - 500 }, new[] { Race("R", 0)?.AsArray().Count, Race("R", 500)?.AsArray().Count });
        // Apart from its 501 characters, the name is used just like "R" above, so its length is
        // what gets the call refused.
        Assert.Null(Race(new string('R', 501), 0));

        // Two houses of 150,000 characters fit within a player's limit, and the third, at 450,000
        // in all, goes beyond it.
        string house = new JsonObject { ["picture"] = new string('x', 150_000) }.ToJsonString();
        Assert.Equal([null, null, "ERR_TOO_MUCH"], Enumerable.Range(0, 3).Select(room => Client.ErrorOf(player.Call("PlayerAux",
            "challengeSubmit", new JsonObject { ["eventId"] = "S", ["challengeHouseId"] = $"{room}", ["house"] = house }))));

        // Sends the entries after the first "from" ones. With 0 it sends all 800, of which 500 are
        // accepted, and with 500 it sends the remaining 300. A refused call has no countedUids and
        // gives null.
        JsonNode? Race(string name, int from) => player.Call("PlayerAux", "raceSync", new JsonObject
        {
            ["eventId"] = name,
            ["startAt"] = start,
            ["endAt"] = start + 86400,
            ["entries"] = new JsonArray(
                [.. Enumerable.Range(1, Notes).Skip(from).Select(uid => new JsonObject { ["uid"] = uid, ["ts"] = start, ["pts"] = 1 })]),
        })["countedUids"];
    }

    /// <summary>
    /// Each "recover" adds a password to the account. The backend keeps only the newest, because it compares a wrong password with all of
    /// them, which takes time.
    /// </summary>
    [Fact]
    public void An_account_keeps_its_newest_passwords_and_a_device_with_a_dropped_one_signs_in_by_token()
    {
        using Client owner = new Client(server).SignUp();
        JsonObject token = new()
        {
            ["token"] = owner.Call("TolAuthSocial", "googleToken",
            new JsonObject { ["authCode"] = "carrots sleep better" })["token"]!.ToString()
        };
        // Links the Google account to the player first, because "recover" finds the garden through
        // that link. Each call gets its own clone of the payload.
        owner.Call("TolAuthSocial", "link", token.DeepClone().AsObject());
        string[] passwords = [.. Enumerable.Range(0, 30)
            .Select(_ => owner.Call("TolAuthSocial", "recover", token.DeepClone().AsObject())["password"]!.ToString())];

        // The password from signing up is the oldest of all but is kept, together with the newest
        // recovered ones.
        foreach (string kept in new[] { owner.Password!, passwords[^1], passwords[^5] })
            Assert.NotNull(new Client(server).SignIn(owner.Pid!, kept).Token);
        // A new client has no token, so a dropped password alone isn't enough. With the owner's
        // token, the next line signs in using the same password.
        Assert.Null(new Client(server).SignIn(owner.Pid!, passwords[0]).Token);
        Assert.NotNull(new Client(server) { Token = owner.Token }.SignIn(owner.Pid!, passwords[0]).Token);
    }

    [Fact]
    public async Task Calls_have_a_maximum_length_which_is_higher_for_signed_in_clients()
    {
        using Client player = new Client(server).SignUp();
        // The limit lies between 200 and 300 KB without a token and between 1000 and 1100 KB with
        // one. The body is only spaces, but a call of permitted length still gets status 200.
        Assert.Equal((200, 413), (await Send(200, null), await Send(300, null)));
        Assert.Equal((200, 413), (await Send(1000, player.Token), await Send(1100, player.Token)));
        string creationToken = player.Call("TolAuth", "CreateAccountToken")["token"]!.ToString();
        // Neither a changed token nor one for creating an account raises the limit: 300 KB is
        // refused with both, though a signed-in player may send it.
        Assert.Equal((413, 413), (await Send(300, player.Token![..^2] + "AA"), await Send(300, creationToken)));

        async Task<int> Send(int kilobytes, string? token)
        {
            using var http = new HttpClient();
            // Expect: 100-continue: the client waits for the refusal before it sends the body. Otherwise the connection could break before
            // the reply arrives.
            using var call = new HttpRequestMessage(HttpMethod.Post,
                server.Url + "/api/")
            {
                Content = new StringContent(new string(' ', kilobytes * 1024)),
                Headers = { ExpectContinue = true }
            };
            call.Headers.Authorization = token == null ? null : new("Bearer", token);
            using HttpResponseMessage reply = await http.SendAsync(call);
            return (int)reply.StatusCode;
        }
    }

    [Fact]
    public void Passwords_are_not_stored_and_only_the_owner_can_read_the_backends_files()
    {
        using Client player = new Client(server).SignUp();
        foreach (string file in Directory.GetFiles(Data))
        {
            // The server still has these files open, so sharing must be allowed for reading and
            // writing.
            using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
            using var reader = new StreamReader(stream, Encoding.Latin1);
            Assert.DoesNotContain(player.Password!, reader.ReadToEnd());
        }
        // Windows has no Unix file modes, so the rest can't be checked there.
        if (OperatingSystem.IsWindows())
            return;
        Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Path.Combine(Data, "backend.key")));
        // The folder also needs the execute bit, without which its owner couldn't open the files
        // in it.
        Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute, File.GetUnixFileMode(Data));
    }
}
