using System.Globalization;
using Merrowdale.LocalBackend;

namespace Merrowdale.Tests;

/// <summary>How game time behaves when the computer's date is changed.</summary>
public sealed class TrustedClockTests : IDisposable
{
    private static readonly TimeSpan day = TimeSpan.FromDays(1), leeway = TimeSpan.FromMinutes(1);

    private readonly string folder = Directory.CreateTempSubdirectory("merrowdale").FullName;
    private readonly ShiftedClock computer = new();
    private readonly Database database = new(":memory:");
    private TrustedClock clock;

    public TrustedClockTests() => clock = Open();

    public void Dispose()
    {
        database.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// "turns" are pairs of hours: by how much the date is changed, and how long the game is closed after that. "counted" is how many hours
    /// pass in the game each time. One chest is 16 hours of income, the most that an absence earns without perks.
    /// </summary>
    [Theory]
    [InlineData("nights", "0 8, 0 14, 0 30", "8 14 30")]
    [InlineData("a date that was an hour ahead and is set right", "1 8, -1 8, 0 8", "9 7 8")]
    [InlineData("a day ahead: a full chest is held back, once", "24 0, -24 0, 0 25, 0 25", "24 0 9 24")]
    [InlineData("a year ahead", "8760 0, -8760 0, 0 20, 0 20", "8760 0 4 20")]
    [InlineData("turned again and again", "10 0, -10 0, 10 0, -10 0, 10 0, -10 0, 0 10, 0 10", "10 0 0 0 0 0 0 10")]
    [InlineData("days away after a date that was ahead by as many", "72 0, -72 0, 0 100, 0 8", "72 0 48 8")]
    public void Game_time_never_runs_backwards_and_subtracts_hours_gained_by_a_wrong_date(string what, string turns, string counted)
    {
        var hours = new List<double>();
        foreach (double[] turn in turns.Split(", ")
            .Select(t => t.Split(' ').Select(h => double.Parse(h, CultureInfo.InvariantCulture)).ToArray()))
        {
            DateTimeOffset before = clock.GetUtcNow();
            clock.Dispose();
            computer.DateShift += TimeSpan.FromHours(turn[0]);
            computer.Shift += TimeSpan.FromHours(turn[1]);
            clock = Open();
            hours.Add((clock.GetUtcNow() - before).TotalHours);
            Assert.True(hours[^1] >= 0);
        }
        // The clock may lengthen or shorten an absence by up to 5 %, to bring the game's time of day closer to the system's.
        Assert.All(hours.Zip(counted.Split(' ').Select(double.Parse)),
            pair => Assert.True(Math.Abs(pair.First - pair.Second) <= pair.Second * 0.05 + 0.02, $"{what}: {string.Join(" ", hours)}"));
    }

    [Fact]
    public void A_date_that_is_set_while_the_computer_is_on_changes_nothing()
    {
        computer.Start = "boot";
        clock = Open();
        foreach (bool isClosed in new[] { false, true, false, true })
            foreach (double days in new[] { 40, -400, 365, -5 })
            {
                DateTimeOffset before = clock.GetUtcNow();
                computer.DateShift += day * days;
                computer.Shift += TimeSpan.FromHours(1);
                if (isClosed)
                {
                    clock.Dispose();
                    clock = Open();
                }
                Assert.InRange(clock.GetUtcNow() - before, TimeSpan.Zero, TimeSpan.FromHours(1.1));
            }
    }

    /// <summary>
    /// A virtual machine's own clocks stand still while it is paused; then its date is corrected. "turns" are pairs of hours: by how much
    /// the date is changed, and how long the machine runs after that. "counted" is how many hours pass in the game each time.
    /// </summary>
    [Theory]
    [InlineData("paused for two nights", "8 1, 8 1", "9 9", "9 9")]
    [InlineData("a date set forward and back, twice", "10 1, -10 1, 10 1, -10 1", "11 1 1 1", "11 0 2 0")]
    [InlineData("a date set back, then paused for a night and corrected", "-10 1, 18 1", "1 9", "0 10")]
    public void In_a_virtual_machine_game_time_follows_a_date_that_is_set_forward_but_never_passes_it(string what, string turns,
        string countedWhileOpen, string countedWhileClosed)
    {
        foreach ((bool isClosed, string counted) in new[] { (false, countedWhileOpen), (true, countedWhileClosed) })
        {
            (computer.Start, computer.CanPause, computer.DateShift) = ("boot", true, TimeSpan.Zero);
            File.Delete(Path.Combine(folder, "clock.json"));
            clock = Open(isShared: false);
            var hours = new List<double>();
            foreach (string[] turn in turns.Split(", ").Select(static t => t.Split(' ')))
            {
                DateTimeOffset before = clock.GetUtcNow();
                if (isClosed)
                    clock.Dispose();
                computer.DateShift += TimeSpan.FromHours(int.Parse(turn[0], CultureInfo.InvariantCulture));
                computer.Shift += TimeSpan.FromHours(int.Parse(turn[1], CultureInfo.InvariantCulture));
                if (isClosed)
                    clock = Open(isShared: false);
                hours.Add((clock.GetUtcNow() - before).TotalHours);
            }
            Assert.True(counted == string.Join(" ", hours.Select(static h => Math.Round(h))), $"{what}: {string.Join(" ", hours)}");
        }
    }

    /// <summary>
    /// A computer without a clock battery boots with the date of its last shutdown. How long it was off is only known once a time server
    /// has corrected the date.
    /// </summary>
    [Fact]
    public void A_date_corrected_soon_after_boot_tells_how_long_the_computer_was_off()
    {
        TimeSpan night = TimeSpan.FromHours(8);
        DateTimeOffset before = clock.GetUtcNow();
        clock.Dispose();
        (computer.Start, computer.On) = ("boot", -night);
        computer.Shift += night;
        computer.DateShift = -night;
        clock = Open();
        Assert.InRange(clock.GetUtcNow() - before, TimeSpan.Zero, leeway);
        computer.DateShift = TimeSpan.Zero;
        Assert.InRange(clock.GetUtcNow() - before, night - leeway, night + leeway);
        computer.Shift += leeway * 10;
        clock.GetUtcNow();
        computer.DateShift = night;
        Assert.InRange(clock.GetUtcNow() - before, night, night + leeway * 11);
    }

    [Fact]
    public void Game_time_may_differ_by_whole_days_but_not_in_the_time_of_day()
    {
        foreach (double shift in new[] { 35.5, -35.5 })
            Return(shift, 0);
        for (int i = 0; i < 30; i++)
            Return(0, 23.5);
        Assert.InRange(Math.Abs(Math.IEEERemainder((clock.GetUtcNow() - computer.GetUtcNow()).TotalDays, 1)), 0, 0.001);
        Return(0, 24 * 6);
        Assert.InRange(clock.GetUtcNow() - computer.GetUtcNow(), -leeway, leeway);

        void Return(double shift, double away)
        {
            computer.DateShift += TimeSpan.FromHours(shift);
            computer.Shift += TimeSpan.FromHours(away);
            clock = Open();
        }
    }

    private TrustedClock Open(bool isShared = true) =>
        new(new BackendOptions { DataFolder = folder, ContentFolder = folder, Clock = computer, IsShared = isShared }, database);
}
