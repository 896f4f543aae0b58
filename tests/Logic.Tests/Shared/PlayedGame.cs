using System.Collections;
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Tests;

/// <summary>Creates all modes for a new player, with the real rules and catalogue.</summary>
internal static class PlayedGame
{
    /// <summary>Uses the rules that the test assembly references, instead of loading a second copy.</summary>
    internal static void OpenRules()
    {
        LogicModule.Use(typeof(GardenIncome).Assembly);
        LoadedData.LoadFolder(Path.Combine(GameContent.FindFolder(), "gamedata"));
    }

    /// <summary>Starts a new game with the given random seed, so that each run is the same.</summary>
    internal static GameModes Begin(int luck = 1)
    {
        OpenRules();
        GlobalRandom.State = RandomState.FromSeed(luck);
        var modes = new GameModes();
        modes.Load(new PlayerData());
        modes.PostInitialize();
        return modes;
    }

    /// <summary>Simulates input, so that the player counts as present.</summary>
    internal static void Touch()
    {
        InputState.Post(new InputEvent(InputKind.Wheel, default));
        InputState.BeginFrame();
        Presence.Follow(isAway: false);
    }

    /// <summary>Uses up all tea breaks that an offer has now.</summary>
    internal static void EmptyKettle(GardenGame game, string offer)
    {
        for (int cup = TeaBreak.ChargesLeft(game, offer); cup > 0; cup--)
            TeaBreak.Spend(game, offer);
    }

    /// <summary>Runs a coroutine to its end at once.</summary>
    internal static void RunToEnd(IEnumerator routine)
    {
        while (routine.MoveNext())
            if (routine.Current is IEnumerator inner)
                RunToEnd(inner);
    }
}
