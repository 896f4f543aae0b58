using System.Text.Json.Nodes;
using Lantern;
using Merrowdale.LocalBackend;
using Merrowdale.Simulation;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Balance;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Season;
using Tolvane.Merrowdale.Store;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests;

/// <summary>The player plays with a wrong computer date, corrects it, and plays on.</summary>
public sealed class ChangedDateTests : IDisposable
{
    private static readonly DateTimeOffset begin = Saves.OldSaveTests.SavedAt;

    private readonly GameClock gameClock = new(begin);
    private readonly string folder = Directory.CreateTempSubdirectory("merrowdale").FullName;
    private readonly Database database = new(":memory:");
    private readonly GardenRun run;
    private readonly Computer computer;
    private readonly Visitor player;
    private TrustedClock? clock;

    public ChangedDateTests()
    {
        GlobalRandom.State = RandomState.FromSeed(1);
        PlayedGame.OpenRules();
        run = new GardenRun(begin);
        computer = new Computer(run);
        ServerTime.Source = () =>
            (clock ??= new TrustedClock(new BackendOptions { DataFolder = folder, ContentFolder = folder, Clock = computer },
                database)).GetUtcNow();
        player = new Visitor(run, static _ => { });
    }

    private IEnumerable<(string Path, double Days)> Waits => Times(JsonNode.Parse(SerializerUtil.Serialize(run.Player))!)
        .Select(static time => (time.Path, (time.Unix - ServerTime.Unix) / 86400)).Where(static wait => wait.Item2 > 0);

    public void Dispose()
    {
        gameClock.Dispose();
        database.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// Waiting times in a save usually last up to a day. One of more than four days would come from the wrong date. The game's clock must
    /// prevent this, because the features that store these times don't know that the date was wrong.
    /// </summary>
    [Fact]
    public void No_waiting_time_exceeds_four_days_after_a_wrong_date_was_corrected()
    {
        run.Player = Saves.OldSaveTests.Read();
        Visit(60);
        Assert.True(Waits.Count() > 5);
        foreach (int days in new[] { 1, 40, 365 })
        {
            Visit(300, dateShift: days);
            Visit(60, dateShift: -days);
            Assert.All(Waits, wait => Assert.True(wait.Days <= 4, $"{days} days ahead: {wait}"));
            Visit(60);
            Assert.Equal(LiveEventDef.GetActive()!.id, run.Game.liveEventManager.eventId);
        }
    }

    /// <summary>
    /// The player uses up tea breaks and buys a tea pass while the date is a year ahead. Once the date is corrected, new tea breaks and the
    /// pass's rewards come as usual, not a year later.
    /// </summary>
    [Fact]
    public void Tea_breaks_and_passes_started_on_a_future_date_go_on_after_its_correction()
    {
        const string GoldenHour = "AdBoost";
        Visit(60, dateShift: 365);
        PlayedGame.EmptyKettle(run.Game, GoldenHour);
        run.Game.storeManager.IncPurchaseCount(TeaPass.OfferId, 1);
        Visit(60, hoursAway: 0);
        int mornings = TeaPass.MorningsLeft(run.Game);
        Visit(1, dateShift: -365, hoursAway: 0);
        Visit(1, hoursAway: 25);
        Assert.Equal(2, TeaBreak.ChargesLeft(run.Game, GoldenHour));
        for (int day = 0; day < 3; day++)
            Visit(1, hoursAway: 24);
        Assert.InRange(TeaPass.MorningsLeft(run.Game), mornings - 4, mornings - 3);
    }

    /// <summary>
    /// The player plays with a date that is a year ahead, and goes on with the same save on another computer, whose date was always right.
    /// </summary>
    [Fact]
    public void Another_computer_ignores_times_that_were_stored_on_a_future_date()
    {
        run.Player = Saves.OldSaveTests.Read();
        Visit(60, dateShift: 365);
        foreach (string offer in BoostRow.All.Keys)
            PlayedGame.EmptyKettle(run.Game, offer);
        run.Game.storeManager.IncPurchaseCount(TeaPass.OfferId, 1);
        AvatarManager visits = run.Game.avatarManager;
        (visits.bpGuestId, visits.bpGuestInvCD) = (null, ServerTime.Unix + SeasonGuest.AwaySec);
        run.Game.SetNeighbor(null, null);
        var neighbours = run.Ai.GetAISubController<AvatarGardenAISubController>()!;
        neighbours.GeneratePossibleNeighbors();
        neighbours.InviteNeighbor(visits.neighborChoices!.choices![0].neighborId, Assert.Null);
        player.Play(10, static () => { });
        (int streak, int mornings) = (run.Game.dailyStreakManager.curStreakDay, TeaPass.MorningsLeft(run.Game));

        ServerTime.Source = () => begin.AddSeconds(run.ClockSec);
        for (int day = 1; day <= 2; day++)
        {
            run.StayAway(86400);
            Assert.All(BoostRow.All, offer => Assert.Equal(offer.Value.MaxCharges, TeaBreak.ChargesLeft(run.Game, offer.Key)));
            PlayedGame.Touch();
            for (int i = 0; i < 20; i++)
                run.Advance();
            Assert.Equal((streak + day, mornings - day), (run.Game.dailyStreakManager.curStreakDay, TeaPass.MorningsLeft(run.Game)));
        }
        Assert.NotNull(visits.bpGuestId);
        for (double end = run.Seconds + 1800; run.Seconds < end;)
            run.Advance();
        Assert.Equal((null, -1), (visits.invNeighbor, visits.neighborInvCD));
    }

    private void Visit(double seconds, double hoursAway = 6, int dateShift = 0)
    {
        DateTimeOffset before = ServerTime.Utc;
        clock!.Dispose();
        clock = null;
        computer.Ahead += TimeSpan.FromDays(dateShift);
        run.StayAway(hoursAway * 3600);
        Assert.True(ServerTime.Utc >= before);
        player.Play(seconds, static () => { });
    }

    /// <summary>All numbers in a save that can be Unix times of the present.</summary>
    private static IEnumerable<(string Path, double Unix)> Times(JsonNode node) => node switch
    {
        JsonObject members => members.Where(static m => m.Key is not ("rng" or "ttl"))
            .SelectMany(static m => m.Value is { } value ? Times(value) : []),
        JsonArray items => items.SelectMany(static item => item is null ? [] : Times(item)),
        JsonValue value when value.TryGetValue(out double number) && number is > 1.7e9 and < int.MaxValue => [(value.GetPath(), number)],
        _ => [],
    };

    private sealed class Computer(GardenRun run) : DeviceClock
    {
        internal TimeSpan Ahead { get; set; }

        public override string? Boot => null;

        public override DateTimeOffset GetUtcNow() => begin.AddSeconds(run.ClockSec) + Ahead;

        public override long GetTimestamp() => (long)(run.ClockSec * TimestampFrequency);
    }
}
