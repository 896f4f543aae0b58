using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Endings;

/// <summary>What events paid while nobody looked: one chest for all that ended, as soon as somebody does.</summary>
internal static class StillYours
{
    /// <summary>So long after another panel every event has had its turn.</summary>
    private const double RoundSec = 1;

    private static readonly PerGame<(LootChest[] Things, double Since)> unseen = new(([], 0));

    internal static bool IsWaiting => Unseen.Things.Length > 0;

    private static ref (LootChest[] Things, double Since) Unseen => ref unseen[GameModes.instance!.gardenGame];

    internal static void Add(LootChest[] paid) => Unseen = (Owed.Together([.. Unseen.Things, .. paid]), Clock.Time);

    /// <summary>Shows it when it is time, and answers whether the player looks at that or at something else.</summary>
    internal static bool KeepsBusy(BaseGame game, BaseGameView view)
    {
        if (!Panel.IsFreeToOpen)
        {
            Unseen.Since = Clock.Time;
            return true;
        }
        if (!IsWaiting || Clock.Time - Unseen.Since < RoundSec)
            return false;
        UIChestOpeningViewExt.Present(game, view, Unseen.Things, ScriptLocalization.Event.StillYours);
        Unseen = ([], 0);
        return true;
    }
}
