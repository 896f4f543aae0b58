/*
 * Passes model events from one game to the others, so that each mode can react to changes made
 * elsewhere. The constructor calls ShareEvents once, after the views are wired and before the
 * rules are. Events registered with Share travel from whichever mode raised them to the rest, and
 * the src field of the data keeps them from going round again. Events registered with Forward have
 * one fixed source. Visit and Leave add a visited place to the sharing array and remove it; the
 * handlers read this array at each event.
 */
namespace Tolvane.Merrowdale.Core;

/// <summary>Forwards events between the modes: some to all of them, some in one direction only.</summary>
public sealed partial class GameModes
{
    /// <summary>
    /// Returns a reference to the event field of a game, so that Subscribe and Invoke act on the
    /// field itself and not on a copy of its value.
    /// </summary>
    private delegate ref GameEvent<T> EventOf<T>(BaseGame game) where T : EventData;

    /// <summary>
    /// Replaced as a whole, not changed in place: a handler that is looping over the old array
    /// finishes with it, even if a visit starts or ends meanwhile.
    /// </summary>
    private (CoreGameType Mode, BaseGame Game)[] sharing = [];

    private void ShareEvents()
    {
        // Must come before the Share calls, which subscribe to the games listed here. With the
        // initial empty array, they would subscribe to none.
        sharing = [(CoreGameType.Garden, gardenGame), (CoreGameType.Yard, yardGame), (CoreGameType.House, houseGame)];
        Share(static (BaseGame game) => ref game.ModelEventResourceUpdated);
        Share(static (BaseGame game) => ref game.ModelEventTolStorePurchased);
        Share(static (BaseGame game) => ref game.ModelEventTolStoreUpdated);
        Share(static (BaseGame game) => ref game.ModelEventHouseDecorCatalogUnlocked);
        Share(static (BaseGame game) => ref game.ModelEventPlayerStatUpdated);
        Share(static (BaseGame game) => ref game.ModelEventAuxChallengeHouseUpdated);

        // Each event below has a single source, since Forward has no check against loops. If the
        // yard also forwarded this event to the garden, the two would call each other endlessly.
        Forward(static (BaseGame game) => ref game.ModelEventHeartLvlUp, gardenGame, yardGame, houseGame);
        Forward(static (BaseGame game) => ref game.ModelEventGearEquipped, gardenGame, yardGame, houseGame);
        Forward(static (BaseGame game) => ref game.ModelEventOutfitEquipped, gardenGame, yardGame, houseGame);
        Forward(static (BaseGame game) => ref game.ModelEventOwnedPetUpdated, gardenGame, houseGame);
        Forward(static (BaseGame game) => ref game.ModelEventFeaturedLootBoxOpenedGuaranteedProgress, gardenGame, houseGame);
        Forward(static (BaseGame game) => ref game.ModelEventHouseDecorOwnedCountChanged, houseGame, gardenGame, yardGame);
        Forward(static (BaseGame game) => ref game.ModelEventLiveEventIdChanged, houseGame, gardenGame, yardGame);
        Forward(static (BaseGame game) => ref game.ModelEventFestivalChanged, houseGame, gardenGame, yardGame);
        Forward(static (BaseGame game) => ref game.ModelEventSkinChanged, houseGame, gardenGame, yardGame);
        Forward(static (BaseGame game) => ref game.ModelEventHouseWatchAdUnlockCountChanged, houseGame, gardenGame);
        Forward(static (BaseGame game) => ref game.ModelEventMergeEventIdChanged, houseGame, gardenGame);
    }

    /// <summary>Forwards an event of any mode to all others.</summary>
    private void Share<T>(EventOf<T> eventOf) where T : SharedEventData
    {
        foreach ((CoreGameType mode, BaseGame game) in sharing)
            Share(eventOf, mode, game);
    }

    /// <summary>
    /// Forwards an event of this game to all others. Skips events that were forwarded from another game: their src field is already set.
    /// </summary>
    private void Share<T>(EventOf<T> eventOf, CoreGameType source, BaseGame game) where T : SharedEventData =>
        eventOf(game).Subscribe(data =>
        {
            if (data.src != CoreGameType.None)
                return;
            // Has to be set before the loop, since the same data object goes to the others. For
            // example, a purchase in a house arrives with None, is marked House and goes to the
            // garden and the yard, whose own handlers then see House and return.
            data.src = source;
            foreach ((CoreGameType mode, BaseGame other) in sharing)
                if (mode != source)
                    eventOf(other).Invoke(data);
        });

    /// <summary>Forwards changes of resources and statistics in a visited place to all modes.</summary>
    private void StartSharing(BaseGame place)
    {
        // From now on, the place receives all six events that ShareEvents shares, but only the two
        // below go from it to the modes.
        sharing = [.. sharing, (CoreGameType.Visited, place)];
        Share(static (BaseGame game) => ref game.ModelEventResourceUpdated, CoreGameType.Visited, place);
        Share(static (BaseGame game) => ref game.ModelEventPlayerStatUpdated, CoreGameType.Visited, place);
    }

    /// <summary>
    /// Leave calls this before it destroys the place, so that events of the modes no longer reach
    /// it.
    /// </summary>
    private void StopSharing(BaseGame place) => sharing = Array.FindAll(sharing, one => one.Game != place);

    /// <summary>Forwards an event of one mode to some others.</summary>
    private static void Forward<T>(EventOf<T> eventOf, BaseGame from, params BaseGame[] to) where T : EventData =>
        eventOf(from).Subscribe(data =>
        {
            foreach (BaseGame game in to)
                eventOf(game).Invoke(data);
        });
}
