using Merrowdale.Simulation;
using Tolvane;

namespace Merrowdale.Tests;

/// <summary>Plays three visits of 15 minutes a day by the real rules, until all ten gardens have been reached.</summary>
public sealed class TenGardensTests : IDisposable
{
    private const int Days = 17, Gardens = 10, LongestGarden = 190, LongestLeader = 15, LongestWaitSec = 900;

    private readonly GameClock clock = new();

    public void Dispose() => clock.Dispose();

    [Fact]
    public void A_regular_player_finishes_ten_gardens_in_about_two_weeks_without_long_waits()
    {
        GameContent.Open(GameContent.FindFolder());
        Diary diary = PlayedDays.Play(Days, Visits.Regular, static diary => diary.Gardens.Count >= Gardens).Diary;

        Assert.True(diary.Gardens.Count >= Gardens, $"{diary.Gardens.Count} gardens in {Days} days");
        Assert.InRange(diary.Gardens[Gardens - 1].Until, 570, 750);
        Assert.All(diary.Gardens, static garden => Assert.InRange(garden.Own, 0, LongestGarden));
        Assert.All(diary.Gardens, static garden => Assert.InRange(garden.LongestLeader, 0, LongestLeader));
        // A longer wait for gold means that the bears have stopped working.
        Assert.All(diary.Gardens, static garden => Assert.InRange(garden.LongestEmptyPurse * 60, 0, LongestWaitSec));
        // Every visit must complete a quest. Only one is open at a time, so a quest that can't be finished would block all later ones.
        Assert.All(diary.Log.Visits, static visit => Assert.NotEqual(0, visit.Quests));
        // The garden of a race takes equally long at any stage of the game: its first prize comes within 10 minutes of play, its last
        // after one to two hours.
        Assert.All(diary.Races.Where(static race => race.Prizes.Count == 5),
            static race => Assert.True(race.Prizes[0] < 10 && race.Prizes[^1] is > 60 and < 120,
                $"{race}: {string.Join(' ', race.Prizes)}"));
        Assert.True(diary.Races.Count(static race => race.Prizes.Count == 5) >= 3);
        // Each day brings something new.
        Assert.Equal(Enumerable.Range(1, diary.Gardens[Gardens - 1].Day), diary.News.Select(static n => n.Day).Distinct());
    }

    /// <summary>
    /// The longest time without anything new is usually 4 minutes in the first hour of play and 6 in the second. Random events can add 1 or
    /// 2 minutes.
    /// </summary>
    [Theory]
    [InlineData("3x15", 3, 1)]
    [InlineData("3x15", 3, 2)]
    [InlineData("1x120", 1, 1)]
    [InlineData("1x120", 1, 2)]
    public void The_player_gets_something_new_every_few_minutes(string visits, int days, int luck)
    {
        GameContent.Open(GameContent.FindFolder());
        Diary diary = PlayedDays.Play(days, Visits.Read(visits), static _ => false, luck).Diary;

        Assert.InRange(diary.LongestWithoutNews(0, 60).Minutes, 0, 5.5);
        Assert.InRange(diary.LongestWithoutNews(60, 120).Minutes, 0, 8);
    }
}
