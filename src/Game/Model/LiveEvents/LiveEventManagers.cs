/*
 * Keeps a player's state in the race, the festival and the pet event. The festival and the pet
 * event each own a resource manager, a guest manager, a skins manager and a store of loose values,
 * so a change in one leaves the other untouched. Race progress is a journal of points in
 * LiveEventManager, while the ranking is in RaceAuxManager, whose data the backend writes.
 * PetEventManager also has events that the garden's handlers can pass on.
 */
namespace Tolvane.Merrowdale.Model;

/// <summary>The race.</summary>
public class LiveEventManager : AuxDataManager<LiveEventManager>
{
    public ulong raceEntryUid = 1;
    public string? eventId;
    public Dictionary<string, int> eventPurchaseCount = [];
    public List<RacePointEntry> raceJournal = [];
    public int lastSeenRaceRank = -1;
    public int lastSeenRacePts = -1;
    public bool wasEventOpened;
}

/// <summary>Points with the place in the garden where they were earned.</summary>
public struct RacePointEntry
{
    /// <summary>
    /// The counter raceEntryUid starts at 1, so a default entry with 0 cannot be taken for the
    /// first number.
    /// </summary>
    public ulong uid;
    public long ts;
    public int pts, mainChap, subChap, fIndex, fLvl;
}

public class RaceAuxManager : AuxManager
{
    public string? liveEventId;
    public string? status;
    public dbLeaderboardEntry<Avatar>[]? leaderboardEntries;
}

public class FestivalManager : AuxDataManager<FestivalManager>
{
    public string? eventId;
    public bool wasEventOpened;
    public ResourceManager resourceManager = new();
    public Dictionary<string, int> eventPurchaseCount = [];
    public long lastDailyPurchaseResetAt;
    public Dictionary<string, int> dailyEventPurchaseCount = [];
    public FestSpecialGuestManager specialGuest = new(4);
    public FestBearCurrencyManager bearCurrency = new();
    public SkinsManager skinsManager = new();
    [Stored] private Dictionary<string, object> dataStore = [];

    /// <summary>
    /// Matches the exact boxed type without converting: 5 stored as int and read as long gives
    /// defaultValue, just as a missing key does. Read with the type that was written.
    /// </summary>
    public T GetDataStoreValue<T>(string key, T defaultValue) => dataStore.GetValueOrDefault(key) is T value ? value : defaultValue;

    public void SetDataStoreValue(string key, object value) => dataStore[key] = value;
}

public class FestSpecialGuestManager
{
    public int charges;
    public long chargeCDStartAt;
    /// <summary>
    /// Starts at the maximum, so a required minimum gap counts as met before the first summon.
    /// </summary>
    public int countSinceLastSummon = int.MaxValue;

    public FestSpecialGuestManager() { }

    public FestSpecialGuestManager(int maxCharges) => charges = maxCharges;
}

public class FestBearCurrencyManager
{
    public IdleNum cachedValue;
    public long cdStartAt = -1;
}

public class SkinsManager
{
    public Dictionary<string, string> equippedSkins = [];
}

public class PetEventManager : AuxDataManager<PetEventManager>
{
    public string? eventId;
    public bool wasEventOpened;
    public ResourceManager resourceManager = new();
    public Dictionary<string, int> petPurchaseCount = [];
    public Pet? eventPet;
    public int petXp, petLvl, petRewardsClaimed, petEvolveTimes;
    public LootChoice[]? petEvoChoices;
    public FestSpecialGuestManager specialGuestManager = new(6);
    public SkinsManager skinsManager = new();
    public string? floorCrateRewards;
    public int floorCrateRewardsIndex = -1;
    public int floorCrateCharges = -1;
    public long lastFloorCrateChargeReset;
    [Stored] private Dictionary<string, object> dataStore = [];

    /// <summary>
    /// Events are runtime wiring and not saved, so subscribe again after loading.
    /// </summary>
    [NotStored] public ModelEvent<ModelEventResourceUpdatedData> ModelEventResourceUpdated;
    [NotStored] public ModelEvent<ModelEventPetLvlUpdatedData> ModelEventPetLvlUpdated;
    [NotStored] public ModelEvent<ModelEventPetXpUpdatedData> ModelEventPetXpUpdated;

    public T GetDataStoreValue<T>(string key, T defaultValue) => dataStore.GetValueOrDefault(key) is T value ? value : defaultValue;

    public void SetDataStoreValue(string key, object value) => dataStore[key] = value;
}
