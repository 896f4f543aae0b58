/*
 * Opens the rules, then starts the main scene with a fresh or simulated player.
 */
using Lantern;
using Merrowdale.Modes;
using Tolvane;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Model;

namespace Merrowdale;

/// <summary>Opens the main scene alone, without start-up and saves.</summary>
internal static class GardenPreview
{
    internal static void Open(float minutesPlayed)
    {
        GameContent.OpenRules(Assets.Folder);
        // Zero or negative minutes skip the simulation and give a new player.
        PlayerData player = minutesPlayed > 0 ? SimulateMode.Play(minutesPlayed) : new PlayerData();
        GameObject.Instantiate(Templates.Load<CoreGameManager>("scenes/Main")!).ForceStartLoad(player);
    }
}
