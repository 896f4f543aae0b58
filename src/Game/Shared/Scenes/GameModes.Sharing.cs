namespace Tolvane.Merrowdale.Core;

/// <summary>Events that all modes want to hear of, and some that go one way.</summary>
public sealed partial class GameModes
{
    private delegate ref GameEvent<T> EventOf<T>(BaseGame game) where T : EventData;

    private void ShareEvents()
    {
        Share(static (BaseGame game) => ref game.ModelEventResourceUpdated);
        Share(static (BaseGame game) => ref game.ModelEventTolStorePurchased);
        Share(static (BaseGame game) => ref game.ModelEventTolStoreUpdated);
        Share(static (BaseGame game) => ref game.ModelEventHouseDecorCatalogUnlocked);
        Share(static (BaseGame game) => ref game.ModelEventPlayerStatUpdated);
        Share(static (BaseGame game) => ref game.ModelEventAuxChallengeHouseUpdated);

        Pass(static (BaseGame game) => ref game.ModelEventHeartLvlUp, gardenGame, yardGame, houseGame);
        Pass(static (BaseGame game) => ref game.ModelEventGearEquipped, gardenGame, yardGame, houseGame);
        Pass(static (BaseGame game) => ref game.ModelEventOutfitEquipped, gardenGame, yardGame, houseGame);
        Pass(static (BaseGame game) => ref game.ModelEventOwnedPetUpdated, gardenGame, houseGame);
        Pass(static (BaseGame game) => ref game.ModelEventFeaturedLootBoxOpenedGuaranteedProgress, gardenGame, houseGame);
        Pass(static (BaseGame game) => ref game.ModelEventHouseDecorOwnedCountChanged, houseGame, gardenGame, yardGame);
        Pass(static (BaseGame game) => ref game.ModelEventLiveEventIdChanged, houseGame, gardenGame, yardGame);
        Pass(static (BaseGame game) => ref game.ModelEventFestivalChanged, houseGame, gardenGame, yardGame);
        Pass(static (BaseGame game) => ref game.ModelEventSkinChanged, houseGame, gardenGame, yardGame);
        Pass(static (BaseGame game) => ref game.ModelEventHouseWatchAdUnlockCountChanged, houseGame, gardenGame);
        Pass(static (BaseGame game) => ref game.ModelEventMergeEventIdChanged, houseGame, gardenGame);
    }

    /// <summary>Whichever mode raises it, the two others raise it too. The mark keeps it from coming back.</summary>
    private void Share<T>(EventOf<T> eventOf) where T : SharedEventData
    {
        (CoreGameType Mode, BaseGame Game)[] modes = [(CoreGameType.Garden, gardenGame), (CoreGameType.Yard, yardGame), (CoreGameType.House, houseGame)];
        foreach ((CoreGameType source, BaseGame game) in modes)
        {
            eventOf(game).Subscribe(data =>
            {
                if (data.src != CoreGameType.None)
                    return;
                data.src = source;
                foreach ((CoreGameType mode, BaseGame other) in modes)
                    if (mode != source)
                        eventOf(other).Invoke(data);
            });
        }
    }

    /// <summary>What one mode raises, others raise after it.</summary>
    private static void Pass<T>(EventOf<T> eventOf, BaseGame from, params BaseGame[] to) where T : EventData =>
        eventOf(from).Subscribe(data =>
        {
            foreach (BaseGame game in to)
                eventOf(game).Invoke(data);
        });
}
