using System.Text.Json.Nodes;
using Tolvane;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Tests;

/// <summary>
/// One account on three computers that share a backend, through a month with every kind of failure. Each visit writes an entry to the save,
/// so that at the end every visit can be found exactly once.
/// </summary>
public sealed class ThreeComputersTests : IDisposable
{
    private const string Home = "home", Work = "work", Laptop = "laptop";

    /// <summary>Name and device ID of another client of the same account. It adds a visit to the save, but no race points.</summary>
    private const string Stranger = "garden key";

    private readonly GameRun game = new();
    private readonly List<string> visits = [];
    private readonly List<long> days = [];
    private long? raceAt;
    private string? name;

    /// <summary>How often the player had to choose between two saves.</summary>
    private int numQuestions;

    public void Dispose() => game.Dispose();

    [Fact]
    public void No_change_made_on_three_computers_is_lost_or_counted_twice()
    {
        // The player sets a name while the game has its own backend, changes to the shared one, and copies the folder to two other
        // computers, as the settings advise. The three computers are then used in turn.
        game.StartInnerBackend(Path.Combine(Home, "backend"));
        Visit(Home, meanwhile: () => MetaManager.instance!.GetSubManager<PlayerAuxSubManager>()!
            .ServerGeneric("setName", static _ => { }, isAddDbPlayerData: false, new KeyValuePair<string, object?>("name", "Zoe")));
        game.StartBackend();
        Visit(Home);
        TakeAlong(Home, Work);
        TakeAlong(Home, Laptop);
        foreach (string computer in new[] { Work, Laptop, Home, Home, Work, Laptop })
            Visit(computer);
        Assert.Equal(0, numQuestions);

        // The connection breaks at home and the program is killed. The player only has to choose between two saves if another computer is
        // used next.
        Visit(Home, isCutOff: true);
        Visit(Home);
        Assert.Equal(0, numQuestions);
        Visit(Home, isCutOff: true);
        Visit(Work);
        Visit(Home);
        Assert.Equal(1, numQuestions);
        Visit(Work);
        Visit(Laptop);
        Assert.Equal(1, numQuestions);

        // Two computers at the same time: the player also uses another one while the game at home is open.
        Visit(Home, meanwhile: () => VisitByHand(Stranger));
        Visit(Home);
        Assert.Equal(2, numQuestions);

        // The backend is restored from a backup. A computer that has played since then sends its newer save, and one that hasn't gets that
        // save. Nobody has to choose.
        CopyBackend("copy");
        Visit(Work);
        Visit(Laptop);
        PutBackend("copy");
        Visit(Laptop);
        Visit(Work);
        Visit(Home);
        Assert.Equal(2, numQuestions);

        // The backend is restored again, but now the computer that has not played since the backup comes first.
        CopyBackend("second copy");
        Visit(Work);
        PutBackend("second copy");
        Visit(Home);
        Visit(Work);
        Assert.Equal(3, numQuestions);

        // Some days offline, each computer with its own backend, and then together again.
        Visit(Laptop);
        Alone(Laptop, 3);
        Visit(Laptop);
        Assert.Equal(3, numQuestions);
        Visit(Work);
        Alone(Laptop, 2);
        Alone(Work, 3);
        Visit(Work);
        Assert.Equal(3, numQuestions);
        Visit(Laptop);
        Assert.Equal(4, numQuestions);

        // The backend's computer has a wrong date for a while.
        foreach (int wrongDays in new[] { 365, -400 })
        {
            game.Clock.DateShift = TimeSpan.FromDays(wrongDays);
            Visit(Home);
            game.Clock.DateShift = TimeSpan.Zero;
            Visit(Work);
        }

        foreach (string computer in new[] { Home, Work, Laptop, Home, Work, Laptop })
            Open(computer);
        Assert.Equal(4, numQuestions);
        Assert.Equal(Enumerable.Range(0, days.Count).Select(i => days[0] + i), days);
        Assert.Equal("Zoe", name);
        JsonObject[] gardens = [.. Gardens()];
        Assert.Equal(visits.Order(), gardens.SelectMany(static g => g.Select(static visit => visit.Key)).Distinct().Order());
        Assert.All(gardens.SelectMany(static g => g), static visit => Assert.Equal(1, (int)visit.Value!));
    }

    /// <summary>Opens the game one day later, plays, and closes it.</summary>
    private void Visit(string computer, bool isCutOff = false, Action? meanwhile = null)
    {
        game.Clock.Shift += TimeSpan.FromDays(1);
        Open(computer, () =>
        {
            days.Add(ServerTimeSubManager.startOfDayInLA.ToUnixTimeSeconds() / 86400);
            meanwhile?.Invoke();
            Leave(game.Save, $"{computer} {visits.Count}");
            game.Faults.IsDown = isCutOff;
            Race(isHeard: !isCutOff && meanwhile == null);
        });
        // Restart the backend, so that no call still under way can arrive later.
        if (isCutOff)
            game.StartBackend();
        game.Faults.IsDown = false;
    }

    private void Open(string computer, Action? play = null)
    {
        game.Begin(computer);
        game.Until(() => AnswerQuestion() || GameRun.IsStarted);
        game.Until(static () => GameRun.IsStarted);
        PlayerAuxSubManager backend = MetaManager.instance!.GetSubManager<PlayerAuxSubManager>()!;
        game.Until(backend.IsInit);
        name = backend.GetDbPlayerAux()!.playerAuxData!.nameManager!.name;
        play?.Invoke();
        if (game.Faults.IsDown)
            GameRun.Stop();
        else
            game.Close();
        Assert.All(game.Dialogs, static d => Assert.Equal("Error/TendedTwice", d.Content.term));
        game.Dialogs.Clear();
    }

    /// <summary>
    /// If the game asks which save to open, chooses the later and the earlier one alternately. Returns false if it doesn't ask.
    /// </summary>
    private bool AnswerQuestion()
    {
        if (game.Dialogs.Find(static d => d.Content.term == "Save/TwoStates") is not { } question)
            return false;
        game.Dialogs.Remove(question);
        (numQuestions++ % 2 == 0 ? question.OnAccept : question.OnReject)!();
        return true;
    }

    /// <summary>
    /// Earns one race point, unless the race has ended. If the reply is awaited, also checks the score: one point for each visit in the
    /// save, except the second client's.
    /// </summary>
    private void Race(bool isHeard)
    {
        raceAt ??= ServerTime.Unix;
        long endAt = raceAt.Value + 31 * 86400;
        if (ServerTime.Unix > endAt)
            return;
        LiveEventManager notes = game.Save.playerData.metaSave.liveEventManager;
        notes.AddNewRaceEntry(1, 0, 0, 0, 0);
        double? score = null;
        PlayerAuxSubManager backend = MetaManager.instance!.GetSubManager<PlayerAuxSubManager>()!;
        backend.ServerGeneric("raceSync", reply =>
        {
            notes.RemoveJournalEntries(JsonUtil.Deserialize<ulong[]>(reply, "countedUids"));
            score = backend.GetDbPlayerAux()!.playerAuxData!.raceAuxManager!.GetLeaderboardEntry(game.Save.pid!)!.score;
        }, isAddDbPlayerData: false, new KeyValuePair<string, object?>("eventId", "R"), new("startAt", raceAt), new("endAt", endAt),
            new("entries", notes.raceJournal.ToArray()));
        if (!isHeard)
            return;
        game.Until(() => score != null);
        Assert.Equal(game.Save.playerData.metaSave.mergeEventManager.mergePurchaseCount.Keys.Count(static v =>
            !v.StartsWith(Stranger, StringComparison.Ordinal)), score!.Value);
    }

    private void Leave(dbPlayer garden, string visit)
    {
        visits.Add(visit);
        garden.playerData.metaSave.mergeEventManager.IncMergeEventPurchaseCount(visit);
    }

    /// <summary>Writes to the account from a second client while the game is open.</summary>
    private void VisitByHand(string name)
    {
        TolAuthClient account = MetaManager.instance!.GetSubManager<AccountSubManager>()!.GetCurTolAuthClient()!;
        using Client client = new Client(game.Server, name).SignIn(account.pid!, account.password!);
        dbPlayer garden = SerializerUtil.Deserialize<dbPlayer>(client.Load().ToJsonString())!;
        Leave(garden, $"{name} {visits.Count}");
        garden.lineage.writes.Add(name + "/1");
        Assert.Null(Client.ErrorOf(client.Save(JsonNode.Parse(SerializerUtil.Serialize(garden))!.AsObject())));
    }

    private void TakeAlong(string from, string to) => game.Copy(Path.Combine(game.Folder, from), to);

    private void CopyBackend(string name)
    {
        game.StopBackend();
        game.Copy(game.BackendFolder, name);
        game.StartBackend();
    }

    private void PutBackend(string name)
    {
        game.StopBackend();
        Directory.Delete(game.BackendFolder, recursive: true);
        game.Copy(Path.Combine(game.Folder, name), "backend");
        game.StartBackend();
    }

    private void Alone(string computer, int numVisits)
    {
        game.StartInnerBackend(Path.Combine(computer, "backend"));
        for (int i = 0; i < numVisits; i++)
            Visit(computer);
        game.StartBackend();
    }

    /// <summary>The visits recorded in each save on the three computers.</summary>
    private IEnumerable<JsonObject> Gardens() => new[] { Home, Work, Laptop }
        .SelectMany(computer => Directory.GetFiles(Path.Combine(game.Folder, computer, "saves"), "*.json"))
        .Select(static file => JsonNode.Parse(
            File.ReadAllText(file))!["playerData"]!["metaSave"]!["mergeEventManager"]!["mergePurchaseCount"]!.AsObject());
}
