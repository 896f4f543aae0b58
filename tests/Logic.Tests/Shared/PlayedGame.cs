using System.Collections;
using Tolvane;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Tests.Houses;

/// <summary>All modes of a new player, with the real rules and catalogue.</summary>
internal static class PlayedGame
{
    internal static GameModes Begin()
    {
        LogicModule.Use(typeof(GardenIncome).Assembly);
        StaticData.LoadFolder(Path.Combine(GameContent.FindFolder(), "gamedata"));
        var modes = new GameModes();
        modes.Load(new PlayerData());
        modes.PostInitialize();
        return modes;
    }

    /// <summary>What a view would run frame by frame.</summary>
    internal static void RunToEnd(IEnumerator routine)
    {
        while (routine.MoveNext())
            if (routine.Current is IEnumerator inner)
                RunToEnd(inner);
    }
}
