using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.Endings;

/// <summary>
/// The life cycle that all events share: an event starts, runs, pays the rewards that the player hasn't taken, gives the player a last
/// chance to spend its currency, and is replaced by the next one. Each step happens once and in this order, even if the game was closed in
/// between. Subclasses define what is special about an event.
/// </summary>
internal abstract class LifeCycle<TGame>(AnalyticsSource source) where TGame : BaseGame
{
    /// <summary>Key under which the save stores the ID of the last ended event of each kind.</summary>
    private const string Left = "Left";

    /// <summary>ID of the event that the player takes part in, also after it is over; null before the first one.</summary>
    protected abstract string? Current(TGame game);

    /// <summary>ID of the event that should run now; null if there is none, or if the player hasn't unlocked this kind.</summary>
    protected abstract string? Next(TGame game);

    /// <summary>Starts an event, and removes the data of the last one.</summary>
    protected abstract void Begin(TGame game, string id);

    /// <summary>
    /// Removes the rewards that the player hasn't taken yet from the event, and returns them. See <see cref="UnclaimedRewards"/>.
    /// </summary>
    protected abstract IEnumerable<LootChest> TakeOwed(TGame game);

    /// <summary>
    /// Removes the rest of the event's currency and returns what the player gets for it. Called last, so that the player can spend the
    /// currency until then.
    /// </summary>
    protected virtual IEnumerable<LootChest> TakePurse(TGame game) => [];

    /// <summary>
    /// Whether the player can still do something in the event that is over, such as spending its currency. The next event waits for that.
    /// </summary>
    protected virtual bool HasLastChance(TGame game) => false;

    /// <summary>
    /// Opens a panel for what the player can still do in the event, such as spending its currency. Closing the panel ends the event.
    /// Without a panel (null), the event ends when <see cref="HasLastChance"/> returns false.
    /// </summary>
    protected virtual UIOverlay? OfferLastChance(TGame game, BaseGameView view) => null;

    protected static bool HasScreen => OverlaySubView.instance != null;

    internal void Follow(TGame game, BaseGameView? view)
    {
        // Wait while the player is away or busy with a panel. Also wait if there is no view: the houses have none while the player is in an
        // event's garden.
        if (HasScreen && (view == null || EventPayouts.KeepsBusy(game, view)))
            return;
        string? current = Current(game), next = Next(game);
        if (current == next)
            return;
        if (current != null && !IsLeft(game, current))
        {
            // Pay the remaining rewards before the last chance, since they can contain the event's currency. Wait until they have been
            // shown, together with those of other events that end at the same time.
            EventPayouts.Pay(game, TakeOwed(game), source);
            if (HasScreen && EventPayouts.IsWaiting)
                return;
            if (HasLastChance(game))
            {
                if (view != null && OfferLastChance(game, view) is { } panel)
                {
                    // Players who have just closed several panels with Escape would press it once more.
                    panel.AllowOnlyButtonsToClose();
                    panel.onClose.AddListener(_ => Leave(game, current));
                }
                return;
            }
        }
        else if (next == null)
            return;
        Enter(game, next);
    }

    /// <summary>
    /// Ends an event that is over, without starting the next one. Needed for kinds of events that start only when the player opens them.
    /// </summary>
    internal void Finish(TGame game)
    {
        if (Current(game) is not { } current || current == Next(game) || IsLeft(game, current))
            return;
        using var steps = new SaveLock(GetType().Name);
        Leave(game, current);
    }

    /// <summary>
    /// Ends the last event, if that hasn't happened yet, and starts the next one. Both changes are saved together. Called by
    /// <see cref="Follow"/>, or directly for events that start only when the player opens them.
    /// </summary>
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
        EventPayouts.Pay(game, TakeOwed(game), source);
        // Take the currency last: the rewards above may have added to it.
        EventPayouts.Pay(game, TakePurse(game), source);
        game.metaPerksManager.GetOrAddPerk(Left).SetVar(GetType().Name, id);
    }
}
