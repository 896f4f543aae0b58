/*
 * Holds a player's progress in one pet event and the daily allowance of floor crates. Crate
 * charges are refilled lazily: no timer runs here, and the getters and ModFloorCrateCharges call
 * RefreshFloorCrateCharges before they use the values. Reading the field floorCrateCharges
 * directly can therefore give yesterday's count. ResetToNewEvent puts the state back to its
 * starting values for another event.
 */
namespace Tolvane.Merrowdale.Model;

/// <summary>
/// The saved state of the pet event, in which a pet grows when it is fed and crates of food drop onto the garden's floors.
/// </summary>
public class PetEventManager : EventDataManager<PetEventManager>
{
    private const int GuestCharges = 6, CratesADay = 20;
    private const long SecondsADay = 86400;

    public Dictionary<string, int>? petPurchaseCount = [];
    public Pet? eventPet;
    public int petXp, petLvl, petRewardsClaimed, petEvolveTimes;
    public LootChoice[]? petEvoChoices;
    public FestSpecialGuestManager specialGuestManager = new(GuestCharges);
    public SkinsManager skinsManager = new();
    public string? floorCrateRewards;
    public int floorCrateRewardsIndex = -1;

    /// <summary>The number of crates that can still drop today; -1 before the first day.</summary>
    public int floorCrateCharges = -1;

    /// <summary>
    /// Unix time in seconds at which the event day of the last refill began, not the moment of the
    /// refill.
    /// </summary>
    public long lastFloorCrateChargeReset;

    public GameEvent<ModelEventResourceUpdatedData> ModelEventResourceUpdated;
    public GameEvent<ModelEventPetLvlUpdatedData> ModelEventPetLvlUpdated;
    public GameEvent<ModelEventPetXpUpdatedData> ModelEventPetXpUpdated;

    public override void ResetToNewEvent(string eventId)
    {
        base.ResetToNewEvent(eventId);
        petPurchaseCount = [];
        (eventPet, petEvoChoices) = (null, null);
        petXp = petLvl = petRewardsClaimed = petEvolveTimes = 0;
        (specialGuestManager, skinsManager) = (new FestSpecialGuestManager(GuestCharges), new SkinsManager());
        (floorCrateRewards, floorCrateRewardsIndex, floorCrateCharges, lastFloorCrateChargeReset) = (null, -1, -1, -1);
    }

    public void ModPetFood(int delta, AnalyticsSource source = AnalyticsSource.Unknown, string context = "")
    {
        // Read before Modify, so that listeners get both the old and the new amount.
        IdleNum old = resourceManager.Get(SpecType.PetFood);
        resourceManager.Modify(SpecType.PetFood, delta);
        if (!ModelEventResourceUpdated.IsEmpty)
            ModelEventResourceUpdated.Invoke(EventDataPool.instance.GetModelEventResourceUpdatedData(
                SpecType.PetFood, old, resourceManager.Get(SpecType.PetFood), delta, null!, source, context));
    }

    public int GetPurchaseCount(string offerId) => petPurchaseCount.CountOf(offerId);

    /// <summary>
    /// Creates the dictionary if it is null, as the field allows.
    /// </summary>
    public void IncPurchaseCount(string offerId) => (petPurchaseCount ??= []).AddTo(offerId, 1);

    /// <summary>
    /// With an unknown event the limit is 0, which also empties the charges at the next refresh.
    /// </summary>
    public int GetMaxCratesToSpawn() => PetEventDef.GetById(eventId) == null ? 0 : CratesADay;

    public int GetFloorCrateCharges()
    {
        RefreshFloorCrateCharges();
        return floorCrateCharges;
    }

    public long GetFloorCrateRefreshAt()
    {
        RefreshFloorCrateCharges();
        return lastFloorCrateChargeReset + SecondsADay;
    }

    /// <summary>
    /// Refreshes first, so the change applies to today's charges. With 3 left, a delta of -5 gives
    /// 0, not -2.
    /// </summary>
    public void ModFloorCrateCharges(int delta) => floorCrateCharges = Math.Clamp(GetFloorCrateCharges() + delta, 0, GetMaxCratesToSpawn());

    /// <summary>
    /// Refills <see cref="floorCrateCharges"/> once a day. Days are counted from the start of the event, not from midnight.
    /// </summary>
    public void RefreshFloorCrateCharges()
    {
        int max = GetMaxCratesToSpawn();
        // Turns the initial -1 into 0, so callers never see a negative count even if no refill
        // follows.
        floorCrateCharges = Math.Clamp(floorCrateCharges, 0, max);
        long now = ServerTime.Unix;
        // After a reset the last refill is -1, so the first refresh during the event passes the
        // one-day test.
        if (PetEventDef.GetById(eventId) is not { } def || !def.IsActiveAt(now) || now - lastFloorCrateChargeReset < SecondsADay)
            return;
        floorCrateCharges = max;
        // Rounds down to the start of the event day, so a late refresh doesn't shift later
        // refills. With startAt 1000 and now 174300, 173300 % 86400 is 500, so 173800 is stored:
        // exactly two days after the start.
        lastFloorCrateChargeReset = now - (now - def.startAt) % SecondsADay;
    }
}
