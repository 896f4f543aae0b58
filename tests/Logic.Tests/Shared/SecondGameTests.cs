using Lantern;
using Merrowdale.Simulation;
using Tolvane;

namespace Merrowdale.Tests;

/// <summary>Another account, or the same one after a restart of the game: nothing of the former garden is left in the program.</summary>
public sealed class SecondGameTests : IDisposable
{
    private static readonly DateTimeOffset begin = new(2027, 1, 4, 8, 0, 0, TimeSpan.Zero);

    public void Dispose() => ServerTime.Source = static () => DateTimeOffset.UtcNow;

    [Fact]
    public void A_second_garden_in_the_same_program_goes_like_the_first() => Assert.Equal(PlayADay(), PlayADay());

    /// <summary>What is saved in the end.</summary>
    private static string PlayADay()
    {
        GlobalRandom.State = RandomState.FromSeed(1);
        ServerTime.Source = static () => begin;
        StaticData.LoadFolder(Path.Combine(Assets.Folder, "gamedata"));
        var run = new GardenRun(begin);
        var player = new Visitor(run, static _ => { });
        for (int visit = 0; visit < 4; visit++)
        {
            player.Play(900, static () => { });
            run.StayAway(6 * 3600);
        }
        return SerializerUtil.Serialize(run.Player);
    }
}
