using System.Text.Json.Nodes;
using Tolvane;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Tests;

/// <summary>
/// One garden on three computers that share a backend, for a month in which all goes wrong that can. Each visit leaves a mark in the
/// garden, so that at the end all visits have to be somewhere, and none twice.
/// </summary>
public sealed class SharedMonthTests : IDisposable
{
    private const string Home = "home", Work = "work", Laptop = "laptop";

    /// <summary>Plays without racing.</summary>
    private const string Stranger = "garden key";

    private readonly GameRun game = new();
    private readonly List<string> visits = [];
    private readonly List<long> days = [];
    private long? raceAt;
    private string? name;

    /// <summary>How often the player was asked which garden to open.</summary>
    private int numQuestions;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Nothing_that_was_played_is_gone_and_nothing_counts_twice()
    {
        // In turn: who began alone comes along with the name, and takes the folder to the other computers, as the settings advise.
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

        // Cut off: the connection breaks off at home, and the program with it; the next day is spent elsewhere.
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

        // At once: somebody else plays at work while the game at home is open.
        Visit(Home, meanwhile: () => VisitByHand(Stranger));
        Visit(Home);
        Assert.Equal(2, numQuestions);

        // The backend is put back from a copy of the day before: who has played since goes on, and who has not is up to date after it.
        CopyBackend("copy");
        Visit(Work);
        Visit(Laptop);
        PutBackend("copy");
        Visit(Laptop);
        Visit(Work);
        Visit(Home);
        Assert.Equal(2, numQuestions);

        // Now the one that has not comes first.
        CopyBackend("second copy");
        Visit(Work);
        PutBackend("second copy");
        Visit(Home);
        Visit(Work);
        Assert.Equal(3, numQuestions);

        // Alone for some days, each with a backend of its own, and then together again.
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

        // The backend's date is wrong for a while.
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

    /// <summary>A day later somebody opens the garden, plays, and closes the game.</summary>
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
        // What was under way must not arrive now.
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

    /// <summary>This garden one time, the other one the next.</summary>
    private bool AnswerQuestion()
    {
        if (game.Dialogs.Find(static d => d.Content.term == "Save/TwoStates") is not { } question)
            return false;
        game.Dialogs.Remove(question);
        (numQuestions++ % 2 == 0 ? question.OnAccept : question.OnReject)!();
        return true;
    }

    /// <summary>A point for each visit: all that were earned in this garden count, and none twice.</summary>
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

    /// <summary>A game that has only the account, and writes while another one is open.</summary>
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

    /// <summary>The visits in each garden that can be opened on one of the computers.</summary>
    private IEnumerable<JsonObject> Gardens() => new[] { Home, Work, Laptop }
        .SelectMany(computer => Directory.GetFiles(Path.Combine(game.Folder, computer, "saves"), "*.json"))
        .Select(static file => JsonNode.Parse(
            File.ReadAllText(file))!["playerData"]!["metaSave"]!["mergeEventManager"]!["mergePurchaseCount"]!.AsObject());
}
