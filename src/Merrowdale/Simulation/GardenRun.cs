using Lantern;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Simulation;

/// <summary>
/// Runs the game without a window in steps of fixed length. It has its own clock, which continues while the game is closed.
/// </summary>
internal sealed class GardenRun
{
    internal const float Step = 1 / 20f;

    private readonly bool isRace;
    private double closedSec;

    internal PlayerData Player { get; set; }

    /// <summary>
    /// Starts a new game. Runs with the same seed are identical, as long as neither the rules nor the balance tables change.
    /// </summary>
    internal GardenRun(DateTimeOffset begin, int seed = 1)
    {
        GlobalRandom.State = RandomState.FromSeed(seed);
        Player = new PlayerData();
        Player.metaSave.avatarManager.CreateDefaultLooks();
        ServerTime.Source = () => begin.AddSeconds(ClockSec);
        OpenGame();
    }

    /// <summary>Opens the garden of a race, instead of the one at home, for an existing player.</summary>
    internal GardenRun(PlayerData player)
    {
        (Player, isRace) = (player, true);
        OpenGame();
    }

    /// <summary>Seconds of play.</summary>
    internal double Seconds { get; private set; }

    /// <summary>Seconds since the beginning, including the time while the game was closed.</summary>
    internal double ClockSec => Seconds + closedSec;

    internal GameModes Modes { get; private set; } = null!;

    internal GardenGame Game => Modes.gardenGame;

    internal GardenGameAI Ai => Modes.gardenGameAI;

    /// <summary>Simulated players and tests send requests through these three views, as the buttons on the screen do.</summary>
    internal GardenGameView Garden { get; private set; } = null!;

    internal YardGameView Yard { get; private set; } = null!;

    internal HouseGameView Houses { get; private set; } = null!;

    /// <summary>Called at each start of the game and for each new garden or yard.</summary>
    internal Action<GameModes>? Opened { get; set; }

    internal bool IsOpen(CropFloorDef floor) => Game.floorManager.GetFloor(floor.defId) is { lvl: >= 0 };

    internal void Advance()
    {
        Seconds += Step;
        Modes.OnUpdate(Step);
        // The player has left a finished garden or yard, so open the next one.
        if (Player.gardenSave!.status < 0
            || Player.yardSave!.yardLvl != Game.playerStatsManager.GetPlayerStat(PlayerStat.YardMainChapter, 0))
            OpenGame();
    }

    /// <summary>Closes the game for that many seconds and starts it again.</summary>
    internal void StayAway(double seconds)
    {
        closedSec += seconds;
        OpenGame();
    }

    private void OpenGame()
    {
        Modes = new GameModes(isEventGarden: isRace);
        Modes.Load(Player);
        Modes.PostInitialize();
        (Garden, Yard, Houses) = (new GardenGameView(), new YardGameView(), new HouseGameView());
        Modes.Answer(Garden, Yard, Houses);
        Opened?.Invoke(Modes);
    }
}
