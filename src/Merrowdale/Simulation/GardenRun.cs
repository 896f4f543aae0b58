using Lantern;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Simulation;

/// <summary>The game without a window, in steps of a fixed length, by a clock of its own that goes on while the game is closed.</summary>
internal sealed class GardenRun
{
    internal const float Step = 1 / 20f;

    private readonly bool isRace;
    private double closedSec;

    internal PlayerData Player { get; set; }

    /// <summary>Chance is the same each time, as long as no rule and no number changes.</summary>
    internal GardenRun(DateTimeOffset begin, int seed = 1)
    {
        GlobalRandom.State = RandomState.FromSeed(seed);
        Player = new PlayerData();
        Player.metaSave.avatarManager.GiveFirstLooks();
        ServerTime.Source = () => begin.AddSeconds(ClockSec);
        OpenGame();
    }

    /// <summary>The player goes to the garden that a race has brought, while the one at home waits.</summary>
    internal GardenRun(PlayerData player)
    {
        (Player, isRace) = (player, true);
        OpenGame();
    }

    /// <summary>Time played.</summary>
    internal double Seconds { get; private set; }

    /// <summary>Time since the beginning, as the clock on the wall shows it.</summary>
    internal double ClockSec => Seconds + closedSec;

    internal GameModes Modes { get; private set; } = null!;

    internal GardenGame Game => Modes.gardenGame;

    internal GardenGameAI Ai => Modes.gardenGameAI;

    /// <summary>Where the player asks, as on the screen.</summary>
    internal GardenGameView Garden { get; private set; } = null!;

    internal YardGameView Yard { get; private set; } = null!;

    internal HouseGameView Houses { get; private set; } = null!;

    /// <summary>Told of each start of the game, and of each new garden or yard.</summary>
    internal Action<GameModes>? Opened { get; set; }

    internal bool IsOpen(CropFloorDef floor) => Game.floorManager.GetFloor(floor.defId) is { lvl: >= 0 };

    internal void Advance()
    {
        Seconds += Step;
        Modes.OnUpdate(Step);
        // A finished garden or yard was left: the next one opens, as after the move.
        if (Player.gardenSave!.status < 0
            || Player.yardSave!.yardLvl != Game.playerStatsManager.GetPlayerStat(PlayerStat.YardMainChapter, 0))
            OpenGame();
    }

    /// <summary>The game is closed for that long, or the clock is set while nobody plays, and started again.</summary>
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
