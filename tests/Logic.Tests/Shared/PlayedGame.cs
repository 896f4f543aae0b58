using System.Collections;
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Tests;

/// <summary>All modes of a new player, with the real rules and catalogue.</summary>
internal static class PlayedGame
{
    /// <summary>The same rules that the tests call themselves, not a copy of them.</summary>
    internal static void OpenRules()
    {
        LogicModule.Use(typeof(GardenIncome).Assembly);
        LoadedData.LoadFolder(Path.Combine(GameContent.FindFolder(), "gamedata"));
    }

    /// <summary>Luck is the same each time.</summary>
    internal static GameModes Begin(int luck = 1)
    {
        OpenRules();
        GlobalRandom.State = RandomState.FromSeed(luck);
        var modes = new GameModes();
        modes.Load(new PlayerData());
        modes.PostInitialize();
        return modes;
    }

    /// <summary>The player turns the wheel over the window.</summary>
    internal static void Touch()
    {
        InputState.Post(new InputEvent(InputKind.Wheel, default));
        InputState.BeginFrame();
        Presence.Follow(isAway: false);
    }

    /// <summary>Drinks all cups that an offer has now.</summary>
    internal static void EmptyKettle(GardenGame game, string offer)
    {
        for (int cup = TeaBreak.ChargesLeft(game, offer); cup > 0; cup--)
            TeaBreak.Spend(game, offer);
    }

    /// <summary>What a view would run frame by frame.</summary>
    internal static void RunToEnd(IEnumerator routine)
    {
        while (routine.MoveNext())
            if (routine.Current is IEnumerator inner)
                RunToEnd(inner);
    }
}
