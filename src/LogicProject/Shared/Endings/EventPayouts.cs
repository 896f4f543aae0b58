using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Events;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.Endings;

/// <summary>
/// Pays rewards at the end of events, and shows them together in one chest, as soon as no panel is open.
/// </summary>
internal static class EventPayouts
{
    /// <summary>
    /// Seconds to wait after the last panel or reward before the chest opens. By then, all events that end at the same time have paid their
    /// rewards.
    /// </summary>
    private const double RoundSec = 1;

    private static readonly PerGame<(LootChest[] Things, double Since)> unseen = new(([], 0));

    internal static bool IsWaiting => Unseen.Things.Length > 0;

    private static ref (LootChest[] Things, double Since) Unseen => ref unseen[GameModes.instance!.gardenGame];

    /// <summary>
    /// Whether rewards can be paid and shown now: no panel is open, and the player isn't in an event's garden, where gold from home can't
    /// be spent. Without a screen, as in simulations, only the garden matters.
    /// </summary>
    internal static bool CanShow(BaseGame game) => !EventGarden.IsEventGarden(game)
        && (OverlaySubView.instance == null || Panel.IsFreeToOpen && !EventGarden.IsEventGarden(GameModes.instance!.ShownGame));

    internal static void Pay(BaseGame game, IEnumerable<LootChest> rewards, AnalyticsSource source)
    {
        LootChest[] all = [.. rewards];
        foreach (LootChest owed in all)
            switch (game)
            {
                case GardenGame garden: garden.GrantLoot(owed, source); break;
                case HouseGame houses: houses.GrantLoot(owed, source); break;
            }
        if (OverlaySubView.instance != null && all.Length > 0)
            Unseen = (UnclaimedRewards.Together([.. Unseen.Things, .. all]), Clock.Time);
    }

    /// <summary>
    /// Opens the chest with the collected rewards when it is due. Returns true if it has opened, or if no rewards can be shown now.
    /// </summary>
    internal static bool KeepsBusy(BaseGame game, BaseGameView view)
    {
        if (!CanShow(game))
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
