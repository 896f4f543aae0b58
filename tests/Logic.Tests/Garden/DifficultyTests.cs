using Tolvane;
using Tolvane.Merrowdale.Balance;

namespace Merrowdale.Tests;

public sealed class DifficultyTests
{
    private const int ChaptersInLap = 3, GardensInLap = 10;

    /// <summary>If prices grew much faster than renown, each lap would take longer than the one before.</summary>
    [Theory]
    [InlineData(75)]
    [InlineData(150)]
    [InlineData(501)]
    [InlineData(3000)]
    public void In_late_chapters_prices_grow_hardly_faster_than_renown(int chapter)
    {
        IdleNum dearer = Difficulty.Of(chapter + ChaptersInLap) / Difficulty.Of(chapter);
        int gardens = chapter / ChaptersInLap * GardensInLap;
        IdleNum richer = PrestigeRow.Renown(gardens + GardensInLap) / PrestigeRow.Renown(gardens);
        Assert.InRange((dearer / richer).Standard(), 1, 1.09);
    }
}
