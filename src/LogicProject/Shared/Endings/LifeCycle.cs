using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.Endings;

/// <summary>
/// The life cycle of every event: it begins, runs, gives the player a last chance, pays what it still owes, and makes way for the next.
/// Each step happens once and in this order, even if the game was closed in between. Subclasses say what an event contains; its end is
/// handled here.
/// </summary>
internal abstract class LifeCycle<TGame>(AnalyticsSource source) where TGame : BaseGame
{
    /// <summary>The perk that stores, for each kind of event, the last one that was ended.</summary>
    private const string Left = "Left";

    /// <summary>The ID of the player's event, also when it is over; null before the first one.</summary>
    protected abstract string? Current(TGame game);

    /// <summary>The ID of the event that runs now; null if there is none, or if the player hasn't unlocked this kind.</summary>
    protected abstract string? Next(TGame game);

    /// <summary>Begins an event, and clears what is left of the last one.</summary>
    protected abstract void Begin(TGame game, string id);

    /// <summary>Takes the rewards that would be lost with the event; <see cref="UnclaimedRewards"/> collects them from the features.</summary>
    protected abstract IEnumerable<LootChest> TakeOwed(TGame game);

    /// <summary>Takes what is left of the event's currency. The player can spend it until the very end.</summary>
    protected virtual IEnumerable<LootChest> TakePurse(TGame game) => [];

    /// <summary>Whether the player still has something to decide. The next event waits for that.</summary>
    protected virtual bool HasLastChance(TGame game) => false;

    /// <summary>Opens the panel for that decision. Closing it ends the event.</summary>
    protected virtual UIOverlay? OfferLastChance(TGame game, BaseGameView view) => null;

    protected static bool HasScreen => OverlaySubView.instance != null;

    internal void Follow(TGame game, BaseGameView? view)
    {
        // Events don't end while a panel is open or the player is in an event's garden.
        if (HasScreen && (view == null || EventPayouts.KeepsBusy(game, view)))
            return;
        string? current = Current(game), next = Next(game);
        if (current == next)
            return;
        if (current != null && !IsLeft(game, current))
        {
            // Pay out first, so that the event's currency can still be spent. Rewards of events that end at the same moment are shown
            // together.
            PayOut(game, TakeOwed(game));
            if (HasScreen && EventPayouts.IsWaiting)
                return;
            if (HasLastChance(game))
            {
                if (view != null)
                    OfferLastChance(game, view)?.onClose.AddListener(_ => Leave(game, current));
                return;
            }
        }
        else if (next == null)
            return;
        Enter(game, next);
    }

    /// <summary>
    /// Ends an event that is over even if the next one doesn't begin yet. For events that begin only when the player enters them.
    /// </summary>
    internal void Finish(TGame game)
    {
        if (Current(game) is not { } current || current == Next(game) || IsLeft(game, current))
            return;
        using var steps = new SaveLock(GetType().Name);
        Leave(game, current);
    }

    /// <summary>Ends the last event and begins the next in one step of the save. Some begin only when the player enters them.</summary>
    internal void Enter(TGame game, string? next)
    {
        using var steps = new SaveLock(GetType().Name);
        if (Current(game) is { } current && !IsLeft(game, current))
            Leave(game, current);
        if (next != null)
            Begin(game, next);
    }

    private bool IsLeft(TGame game, string id) => game.metaPerksManager.GetPerk(Left)?.GetVar(GetType().Name, "") == id;

    private void Leave(TGame game, string id)
    {
        PayOut(game, TakeOwed(game));
        // Take the currency last: the rewards above may have added to it.
        PayOut(game, TakePurse(game));
        game.metaPerksManager.GetOrAddPerk(Left).SetVar(GetType().Name, id);
    }

    private void PayOut(TGame game, IEnumerable<LootChest> rewards)
    {
        LootChest[] all = [.. rewards];
        foreach (LootChest owed in all)
            switch (game)
            {
                case GardenGame garden: garden.GrantLoot(owed, source); break;
                case HouseGame houses: houses.GrantLoot(owed, source); break;
            }
        if (HasScreen && all.Length > 0)
            EventPayouts.Add(all);
    }
}
