using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Endings;

/// <summary>Collects what ended events have paid, and shows all of it in one chest as soon as the screen is free.</summary>
internal static class EventPayouts
{
    /// <summary>Seconds to wait after another panel or payout: by then, every ended event has paid.</summary>
    private const double RoundSec = 1;

    private static readonly PerGame<(LootChest[] Things, double Since)> unseen = new(([], 0));

    internal static bool IsWaiting => Unseen.Things.Length > 0;

    private static ref (LootChest[] Things, double Since) Unseen => ref unseen[GameModes.instance!.gardenGame];

    internal static void Add(LootChest[] paid) => Unseen = (UnclaimedRewards.Together([.. Unseen.Things, .. paid]), Clock.Time);

    /// <summary>Opens the chest when the screen is free. Returns whether the player is busy with it or with something else.</summary>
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
