using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.Endings;

/// <summary>
/// The life of every event: it begins, runs, has its last chance, pays out whatever it still owes, and makes way for the next. Once and
/// in this order, however long nobody was there, and wherever the game was closed in between. An event says what it is about;
/// its end is here.
/// </summary>
internal abstract class LifeCycle<TGame>(AnalyticsSource source) where TGame : BaseGame
{
    /// <summary>Remembers for each kind of event the last one that the player has left.</summary>
    private const string Left = "Left";

    /// <summary>The one that the player is in, also when it is over; none before the first.</summary>
    protected abstract string? Current(TGame game);

    /// <summary>The one that is on now, for a player who knows such events.</summary>
    protected abstract string? Next(TGame game);

    /// <summary>Clears away all that is left of the last one.</summary>
    protected abstract void Begin(TGame game, string id);

    /// <summary>What would be lost now? <see cref="Owed"/> asks each feature that keeps something as long as the event.</summary>
    protected abstract IEnumerable<LootChest> TakeOwed(TGame game);

    /// <summary>The event's own money. It can be spent until the very end.</summary>
    protected virtual IEnumerable<LootChest> TakePurse(TGame game) => [];

    /// <summary>Something is left that only the player can decide. The next event waits for it.</summary>
    protected virtual bool HasLastChance(TGame game) => false;

    /// <summary>Opens the panel in which they can; closing it is their answer.</summary>
    protected virtual UIOverlay? OfferLastChance(TGame game, BaseGameView view) => null;

    protected static bool HasScreen => OverlaySubView.instance != null;

    internal void Follow(TGame game, BaseGameView? view)
    {
        // Nothing ends under an open panel, or while the player is away in an event's garden.
        if (HasScreen && (view == null || StillYours.KeepsBusy(game, view)))
            return;
        string? current = Current(game), next = Next(game);
        if (current == next)
            return;
        if (current != null && !IsLeft(game, current))
        {
            // What is paid in the event's own money comes in time to be spent. Others may end in the same moment: all is shown together.
            PayOut(game, TakeOwed(game));
            if (HasScreen && StillYours.IsWaiting)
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

    /// <summary>For events that begin only when the player comes in: one that is over ends nevertheless.</summary>
    internal void Finish(TGame game)
    {
        if (Current(game) is not { } current || current == Next(game) || IsLeft(game, current))
            return;
        using var steps = new SaveLock(GetType().Name);
        Leave(game, current);
    }

    /// <summary>Out of the last one, into the next, in one step of the save. Some begin only when the player comes in.</summary>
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
        // Some of that went into it.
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
            StillYours.Add(all);
    }
}
