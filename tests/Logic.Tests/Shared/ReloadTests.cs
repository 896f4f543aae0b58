using System.Runtime.CompilerServices;
using Lantern;
using Merrowdale.Simulation;
using Tolvane;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Tests;

/// <summary>
/// Loads a game after another one in the same process: all it needs is in its save, and nothing of the former game stays in memory.
/// </summary>
public sealed class ReloadTests : IDisposable
{
    private const int Visits = 4;

    private static readonly DateTimeOffset begin = Saves.OldSaveTests.SavedAt;

    private readonly GameClock clock = new(begin);

    public void Dispose() => clock.Dispose();

    [Fact]
    public void A_garden_that_is_saved_and_loaded_goes_on_like_one_that_stayed_in_memory() =>
        Assert.Equal(Play(isSaved: false), Play(isSaved: true));

    /// <summary>
    /// The next garden uses the same player data. Subscriptions left in it would make the former garden react to new events.
    /// </summary>
    [Fact]
    public void Player_data_keep_no_subscriptions_of_the_former_garden()
    {
        PlayedGame.OpenRules();
        var run = new GardenRun(begin);
        WeakReference former = PlayOnce(run);
        run.StayAway(60);
        new Visitor(run, static _ => { }).Play(5, static () => { });
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        Assert.False(former.IsAlive);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference PlayOnce(GardenRun run)
    {
        new Visitor(run, static _ => { }).Play(600, static () => { });
        return new WeakReference(run.Modes);
    }

    /// <summary>
    /// Simulates several visits of a player and returns the final save. <paramref name="isSaved"/>: save and load the game after each.
    /// </summary>
    private static string Play(bool isSaved)
    {
        GlobalRandom.State = RandomState.FromSeed(1);
        LoadedData.LoadFolder(Path.Combine(Assets.Folder, "gamedata"));
        var run = new GardenRun(begin) { Player = Saves.OldSaveTests.Read() };
        run.StayAway(3600);
        var player = new Visitor(run, static _ => { });
        for (int visit = 0; visit < Visits; visit++)
        {
            player.Play(300, static () => { });
            if (isSaved)
                run.Player = SaveAndLoad(run.Player);
            run.StayAway(6 * 3600);
        }
        // Sort this set, because the saves are compared as text and a HashSet has no fixed order.
        GearManager gear = run.Player.metaSave!.gearManager;
        gear.unseenGearTemplateIds = [.. gear.unseenGearTemplateIds.Order()];
        return SerializerUtil.Serialize(run.Player);
    }

    private static PlayerData SaveAndLoad(PlayerData player)
    {
        // Constructors draw random seeds, which are then replaced by the stored ones. Restore the random state, so that saving and loading
        // doesn't change the rest of the run.
        RandomState before = GlobalRandom.State;
        player = SerializerUtil.Deserialize<PlayerData>(SerializerUtil.Serialize(player))!;
        GlobalRandom.State = before;
        return player;
    }
}
