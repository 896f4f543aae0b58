using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Simulation;

/// <summary>The garden without a window, in steps of a fixed length, by a clock of its own.</summary>
internal sealed class GardenRun
{
    internal const float Step = 1 / 20f;

    private GameModes modes = null!;

    internal PlayerData Player { get; } = new();

    internal GardenRun(DateTimeOffset begin)
    {
        ServerTime.Source = () => begin.AddSeconds(Seconds);
        OpenGarden();
    }

    internal double Seconds { get; private set; }

    internal GardenGame Game => modes.gardenGame;

    internal GardenGameAI Ai => modes.gardenGameAI;

    internal void Advance()
    {
        Seconds += Step;
        modes.OnUpdate(Step);
        // A finished garden was left: the next one opens, as after the renovation.
        if (Player.gardenSave!.status < 0)
            OpenGarden();
    }

    private void OpenGarden()
    {
        modes = new GameModes();
        modes.Load(Player);
        modes.PostInitialize();
    }
}
