using System.Text.Json.Nodes;
using Lantern;
using Merrowdale.LocalBackend;
using Merrowdale.Simulation;
using Tolvane;

namespace Merrowdale.Tests;

/// <summary>Somebody plays while the computer's date is wrong, sets it right, and plays on.</summary>
public sealed class ChangedDateTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("merrowdale").FullName;

    public void Dispose()
    {
        ServerTime.Source = static () => DateTimeOffset.UtcNow;
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Of all that comes back after a while, nothing takes longer than a race, and nothing in the game has to know of the date.</summary>
    [Fact]
    public void No_wait_gets_longer()
    {
        var begin = new DateTimeOffset(2027, 1, 4, 8, 0, 0, TimeSpan.Zero);
        GlobalRandom.State = RandomState.FromSeed(1);
        ServerTime.Source = () => begin;
        GameContent.OpenRules(Assets.Folder);
        var run = new GardenRun(begin);
        var computer = new Computer(run, begin);
        using var database = new Database(":memory:");
        SoundClock? clock = null;
        ServerTime.Source = () => (clock ??= new SoundClock(new BackendOptions { DataFolder = folder, ContentFolder = folder, Clock = computer }, database)).GetUtcNow();
        var player = new Visitor(run, static _ => { });
        for (int i = 0; i < 10; i++)
            Visit(900, dateShift: 0);
        Assert.True(Waits().Count() > 5);
        foreach (int days in new[] { 1, 40, 365 })
        {
            Visit(300, days);
            Visit(60, -days);
            Assert.All(Waits(), wait => Assert.True(wait.Days <= 4, $"{days} days ahead: {wait}"));
            Visit(60, dateShift: 0);
        }

        void Visit(double seconds, int dateShift)
        {
            DateTimeOffset before = ServerTime.Utc;
            clock!.Dispose();
            clock = null;
            computer.Ahead += TimeSpan.FromDays(dateShift);
            run.StayAway(6 * 3600);
            Assert.True(ServerTime.Utc >= before);
            player.Play(seconds, static () => { });
        }

        IEnumerable<(string Path, double Days)> Waits() => Times(JsonNode.Parse(SerializerUtil.Serialize(run.Player))!)
            .Select(static time => (time.Path, (time.Unix - ServerTime.Unix) / 86400)).Where(static wait => wait.Item2 > 0);
    }

    /// <summary>Whatever in a save reads as a moment of these years.</summary>
    private static IEnumerable<(string Path, double Unix)> Times(JsonNode node) => node switch
    {
        JsonObject members => members.Where(static m => m.Key != "rng").SelectMany(static m => m.Value is { } value ? Times(value) : []),
        JsonArray items => items.SelectMany(static item => item is null ? [] : Times(item)),
        JsonValue value when value.TryGetValue(out double number) && number is > 1.7e9 and < int.MaxValue => [(value.GetPath(), number)],
        _ => [],
    };

    private sealed class Computer(GardenRun run, DateTimeOffset begin) : DeviceClock
    {
        internal TimeSpan Ahead { get; set; }

        public override string? Boot => null;

        public override DateTimeOffset GetUtcNow() => begin.AddSeconds(run.ClockSec) + Ahead;

        public override long GetTimestamp() => (long)(run.ClockSec * TimestampFrequency);
    }
}
