using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.EventsData;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Simulation;

/// <summary>The garden without a window, in steps of a fixed length, by a clock of its own.</summary>
internal sealed class GardenRun
{
    internal const float Step = 1 / 20f;

    private static readonly DateTimeOffset begin = new(2026, 3, 1, 9, 0, 0, TimeSpan.Zero);

    internal PlayerData Player { get; } = new();

    internal GardenRun()
    {
        ServerTime.Source = () => begin.AddSeconds(Seconds);
        OpenGarden();
    }

    internal double Seconds { get; private set; }

    internal GardenGame Game { get; private set; } = null!;

    internal GardenGameAI Ai { get; private set; } = null!;

    internal void Advance()
    {
        Seconds += Step;
        Ai.OnUpdate(Step);
        EventDataPool.instance.OnUpdate();
        // A finished garden was left: the next one opens, as after the renovation.
        if (Player.gardenSave!.status < 0)
            OpenGarden();
    }

    private void OpenGarden()
    {
        GardenGameAI.PreInitialization(Player);
        Game = new GardenGame();
        Ai = new GardenGameAI(Game, null);
        Game.Initialize(Player.gardenSave!, Player.metaSave);
        Ai.Initialize();
        Game.PostInitialize();
    }
}
