using System.Text.Json.Nodes;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.EventsData;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests;

public sealed class RaceTests : IDisposable
{
    private readonly GameRun game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Race_points_are_counted_once_and_each_race_pays_its_reward_once()
    {
        game.Start();
        game.Save.playerData.metaSave.perksManager.GetOrAddPerk("Renown").lvl = 3;
        var modes = new GameModes();
        modes.Load(game.Save.playerData);
        GardenGame garden = modes.gardenGame;
        LiveEventManager state = garden.liveEventManager;
        RaceGardenAISubController feature = modes.gardenGameAI.GetAISubController<RaceGardenAISubController>()!;
        feature.OnFirstUpdate();
        Drive(() => garden.auxRaceManager?.liveEventId == state.eventId && state.eventId != null);
        string race = state.eventId!;

        // Earn two stars at once, while every second reply is lost.
        game.Faults.LosesEvery = 2;
        garden.ModelEventFloorLvlUp.Invoke(
            EventDataPool.instance.GetModelEventFloorLvlUpData(garden.Template.cropFloorDefs[0].defId, 5, 24, []));
        Assert.Equal(300, garden.liveEventManager.GetRacePtsDelta());
        feature.lastSyncAt = 0;
        Drive(() => state.raceJournal.Count == 0);
        game.Faults.LosesEvery = 0;
        Assert.Equal(300, Own().score);
        Assert.Equal(20, garden.auxRaceManager!.leaderboardEntries!.Length);

        // The race's garden has a finished quest whose reward wasn't claimed: its gems are paid when the race ends.
        const int Untaken = 7;
        LTEGardenSaveGame galley = game.Save.playerData.eventSave = new LTEGardenSaveGame(race);
        galley.questManager.quest = new QuestCollectCoins(1,
            new LootChoice([LootChest.ChestGems(Untaken)], []))
        { curProgress = IdleNum.one };

        double before = Prizes();
        game.Pass(TimeSpan.FromDays(4));
        Drive(() => state.eventId != race);
        double won = Prizes() - before;
        Assert.InRange(won, 1 + Untaken, 100 + Untaken);
        Assert.Null(galley.questManager.quest);
        Drive(() => garden.auxRaceManager!.liveEventId == state.eventId);
        Assert.Equal(before + won, Prizes());

        double Prizes() => (garden.GetResourceCount(SpecType.Gems) + garden.GetResourceCount(SpecType.OutfitLootKeySmall)).Standard()
            + garden.lootboxManager.GetTotalBoxesOpened();
        dbLeaderboardEntry<Avatar> Own() => garden.auxRaceManager!.GetLeaderboardEntry(game.Save.pid!)!;
        void Drive(Func<bool> isSo) => game.Until(() =>
        {
            feature.OnUpdateFourFPS(0.25f);
            return isSo();
        });
    }

    /// <summary>Race points count once, even if a computer sends them twice, or after newer points of another computer.</summary>
    [Fact]
    public void Points_of_two_computers_count_once_each()
    {
        using Client player = new Client(game.Server!).SignUp();
        long start = game.Clock.GetUtcNow().ToUnixTimeSeconds() - 60;
        Assert.Equal([300, 300, 1000, 1000], new[] { Score(2000, 2001), Score(2001, 2000), Score(1500, 2000, 1501), Score(1500) });

        // The player has chosen a save that was played on another backend: its race score comes with it.
        var brought = new JsonObject
        {
            ["liveEventId"] = "R",
            ["leaderboardEntries"] = new JsonArray(new JsonObject { ["pid"] = player.Pid, ["score"] = 70 })
        };
        player.Call("PlayerData", "InitSync", new JsonObject
        {
            ["clientDbPlayer"] = player.Load().ToJsonString(),
            ["clientDbPlayerAux"] =
                new JsonObject { ["playerAuxData"] = new JsonObject { ["revision"] = 99, ["raceAuxManager"] = brought } }.ToJsonString(),
        });
        Assert.Equal([70, 420], new[] { Score(1500), Score(1502) });

        double Score(params int[] notes) => (double)player.Call("PlayerAux", "raceSync", new JsonObject
        {
            ["eventId"] = "R",
            ["startAt"] = start,
            ["endAt"] = start + 4 * 86400,
            ["entries"] = new JsonArray(
                [.. notes.Select(uid => new JsonObject { ["uid"] = uid, ["ts"] = start + 1, ["pts"] = uid < 2000 ? 350 : 150 })]),
        })["dbPlayerAux"]!["playerAuxData"]!["raceAuxManager"]!["leaderboardEntries"]!.AsArray()
            .Single(e => e!["pid"]!.ToString() == player.Pid)!["score"]!;
    }

    /// <summary>
    /// A client whose save is out of date can't change the player's public data. The player sees an error, even if the request has its own
    /// error handler.
    /// </summary>
    [Fact]
    public void A_client_with_an_outdated_save_cannot_change_the_players_public_data()
    {
        game.Start();
        game.Sync();
        PlayerAuxSubManager aux = MetaManager.instance!.GetSubManager<PlayerAuxSubManager>()!;
        game.Until(aux.IsInit);
        SetName("Here");
        game.Until(() => aux.GetDbPlayerAux()!.playerAuxData!.nameManager!.name == "Here");

        TolAuthClient account = MetaManager.instance!.GetSubManager<AccountSubManager>()!.GetCurTolAuthClient()!;
        using Client other = new Client(game.Server!).SignIn(account.pid!, account.password!);
        JsonObject garden = other.Load();
        garden["lineage"]!["writes"]!.AsArray().Add("other/1");
        Assert.Null(Client.ErrorOf(other.Save(garden)));
        SetName("Too late");
        game.Accept("Error/ConditionalUpdateError");
        Assert.Equal("Here", other.Call("PlayerAux", "list")["dbPlayerAux"]!["playerAuxData"]!["nameManager"]!["name"]!.ToString());

        void SetName(string name) =>
            aux.ServerGeneric("setName", static _ => { }, static _ => true, isAddDbPlayerData: false,
                new KeyValuePair<string, object?>("name", name));
    }

    /// <summary>
    /// The game restarts once, even after several requests, and sends the data that it has. A change requested before that is dropped.
    /// </summary>
    [Fact]
    public void If_the_database_is_restored_while_the_game_is_open_the_players_name_returns()
    {
        game.StartInnerBackend();
        game.Start();
        TolConsentManager.DeclareAge(30);
        SetName("Before");
        game.StopBackend();
        game.Copy(game.BackendFolder, "older");
        game.StartInnerBackend();
        SetName("Since");
        game.StartInnerBackend("older");

        MetaManager before = MetaManager.instance!;
        before.tolSceneManager = before.GameObject.AddComponent<TolSceneManager>();
        int restarts = RestartHelper.numTimesRestarted;
        Request("Too soon", static _ => Assert.Fail("The restart would overwrite this name"));
        Aux().ServerList(static () => { });
        game.Until(() => MetaManager.instance != before && GameRun.IsStarted && Aux().IsInit());
        Assert.Equal((1, "Since"),
            (RestartHelper.numTimesRestarted - restarts, Aux().GetDbPlayerAux()!.playerAuxData!.nameManager!.name));

        static PlayerAuxSubManager Aux() => MetaManager.instance!.GetSubManager<PlayerAuxSubManager>()!;
        static void Request(string name, Action<Dictionary<string, object?>> done) =>
            Aux().ServerGeneric("setName", done, isAddDbPlayerData: false, new KeyValuePair<string, object?>("name", name));
        void SetName(string name)
        {
            bool isDone = false;
            game.Until(Aux().IsInit);
            Request(name, _ => isDone = true);
            game.Until(() => isDone);
        }
    }

    [Fact]
    public void Rivals_gain_race_points_while_the_player_is_away_and_never_lose_any()
    {
        using Client player = new Client(game.Server!).SignUp();
        long start = game.Clock.GetUtcNow().ToUnixTimeSeconds() - 60, end = start + 4 * 86400;
        Dictionary<string, double> before = Field();
        for (int i = 0; i < 8; i++)
        {
            game.Clock.Shift += TimeSpan.FromHours(13);
            Dictionary<string, double> now = Field();
            Assert.All(now, r => Assert.True(r.Value >= before[r.Key]));
            before = now;
        }
        Assert.Equal(before, Field());
        Assert.True(before.Values.Max() > 9000 && before.Values.Where(static v => v > 0).Min() < 4000, string.Join(" ", before.Values));

        Dictionary<string, double> Field() => player.Call("PlayerAux", "raceSync",
            new JsonObject { ["eventId"] = "R", ["startAt"] = start, ["endAt"] = end })
            ["dbPlayerAux"]!["playerAuxData"]!["raceAuxManager"]!["leaderboardEntries"]!.AsArray()
            .ToDictionary(e => e!["pid"]!.ToString(), e => (double)e!["score"]!);
    }

    [Fact]
    public void Rivals_adapt_so_that_a_steady_player_finishes_in_the_upper_half()
    {
        using Client player = new Client(game.Server!).SignUp();
        // Measured points of a player with three visits of 15 minutes a day, one number for each race.
        int[] usual = [15925, 15050, 24700, 10400, 16425, 24550, 24750, 13225, 14000, 25325, 14525, 13475, 24225];
        int races = 0;
        int[] places = [.. usual.Select(Run)];
        Assert.All(places.Skip(1), place => Assert.InRange(place, 1, 11));
        Assert.Equal(1, Run(2 * (int)usual.TakeLast(3).Average()));
        Assert.InRange(Run((int)usual.Average() / 4), 12, 20);

        int Run(int points)
        {
            const int AtOnce = 5000;
            long start = game.Clock.GetUtcNow().ToUnixTimeSeconds();
            game.Clock.Shift += TimeSpan.FromDays(4);
            JsonArray entries = [.. Enumerable.Range(0, points / AtOnce + 1)
                .Select(i => new JsonObject { ["uid"] = i + 1, ["ts"] = start + i, ["pts"] = Math.Min(AtOnce, points - i * AtOnce) })];
            JsonArray standing = player.Call("PlayerAux", "raceSync",
                new JsonObject
                {
                    ["eventId"] = $"R{races++}",
                    ["startAt"] = start,
                    ["endAt"] = start + 4 * 86400 - 1,
                    ["entries"] = entries
                })
                ["dbPlayerAux"]!["playerAuxData"]!["raceAuxManager"]!["leaderboardEntries"]!.AsArray();
            return 1 + standing.TakeWhile(static e => e!["pid"]!.ToString().StartsWith("bear-", StringComparison.Ordinal)).Count();
        }
    }

    [Fact]
    public void A_first_race_entered_on_its_last_evening_slows_down_no_rivals_later()
    {
        const long Length = 4 * 86400;
        const int Points = 4000;
        using Client player = new Client(game.Server!).SignUp();
        long start = game.Clock.GetUtcNow().ToUnixTimeSeconds();
        game.Clock.Shift += TimeSpan.FromSeconds(Length) - TimeSpan.FromHours(3);
        Pace(0);
        game.Clock.Shift += TimeSpan.FromHours(4);
        double[] paces = [.. Enumerable.Range(1, 3).Select(race =>
        {
            double pace = Pace(race);
            game.Clock.Shift += TimeSpan.FromSeconds(Length);
            return pace;
        })];
        Assert.InRange(paces[0], 21_000, 22_000);
        Assert.Equal([4 * Points, 4 * Points], paces[1..]);

        double Pace(int race)
        {
            long now = game.Clock.GetUtcNow().ToUnixTimeSeconds();
            return (double)player.Call("PlayerAux", "raceSync", new JsonObject
            {
                ["eventId"] = $"R{race}",
                ["startAt"] = start + race * Length,
                ["endAt"] = start + (race + 1) * Length - 1,
                ["entries"] = new JsonArray([.. Enumerable.Range(0, race == 0 ? 1 : 4)
                    .Select(i => new JsonObject { ["uid"] = now * 1000 + i, ["ts"] = now, ["pts"] = Points })]),
            })["dbPlayerAux"]!["playerAuxData"]!["raceAuxManager"]!["pace"]!;
        }
    }
}
