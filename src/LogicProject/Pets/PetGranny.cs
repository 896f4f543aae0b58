namespace Tolvane.Merrowdale.Pets;

/// <summary>Granny Crumb, who bakes a plate of biscuits every four hours. Up to six plates wait for the player.</summary>
internal static class PetGranny
{
    private const string TakenAt = "GrannyTakenAt";
    private const int Biscuits = 12, MoreForEachGrown = 2, PlatesOnTable = 6;
    private const long BakingSec = 4 * 3600;

    private static readonly PerGame<bool> wasReady = new(false);

    /// <summary>Number of biscuits on a plate. Each fully grown pet of the player adds some.</summary>
    internal static int OnPlate(BaseGame game) => Biscuits + MoreForEachGrown * PetGrowth.GrownFriends(game);

    internal static TimeSpan UntilReady(BaseGame game) => TimeSpan.FromSeconds(Math.Max(0, BakingSec - BakedSec(game)));

    internal static bool IsReady(BaseGame game) => PetRaising.Running(game) != null && Plates(game) > 0;

    /// <summary>Sends an event when a plate is ready, or when there is none any more.</summary>
    internal static void Follow(GardenGame game)
    {
        if (IsReady(game) != wasReady[game])
            Tell(game, !wasReady[game]);
    }

    internal static void Take(GardenGame game)
    {
        if (!IsReady(game))
            return;
        int biscuits = Clear(game);
        game.petEventManager.ModPetFood(biscuits, AnalyticsSource.Pet_BearClaim);
        game.ModelEventPetEventBearDropCurrency.Invoke(EventDataPool.instance.GetModelEventPetEventBearDropCurrencyData(biscuits));
        Tell(game, isReady: false);
    }

    /// <summary>
    /// Grants the biscuits that are ready, and stops the baking until the next pet comes. Called when the pet is fully grown.
    /// </summary>
    internal static void Rest(GardenGame game)
    {
        game.petEventManager.ModPetFood(Clear(game), AnalyticsSource.Pet_BearClaim);
        game.petEventManager.SetDataStoreValue(TakenAt, PetEventDef.GetById(game.petEventManager.eventId)?.endAt ?? ServerTime.Unix);
    }

    /// <summary>Removes the plates that are left at the end of the week, and returns their biscuits.</summary>
    internal static LootChest[] TakePlates(GardenGame game) => Plates(game) > 0 ? [LootChest.ChestPetFood(Clear(game))] : [];

    /// <summary>
    /// Removes all plates and returns how many biscuits were on them. Keeps the time already spent on the next plate, except if the table
    /// was full, as no plate was baking then.
    /// </summary>
    private static int Clear(GardenGame game)
    {
        int plates = Plates(game);
        game.petEventManager.SetDataStoreValue(TakenAt,
            plates == PlatesOnTable ? ServerTime.Unix : ServerTime.Unix - BakedSec(game) % BakingSec);
        return plates * OnPlate(game);
    }

    private static int Plates(BaseGame game) => (int)Math.Min(PlatesOnTable, BakedSec(game) / BakingSec);

    /// <summary>
    /// Seconds of baking since the player last took the plates. When a week begins, one plate is ready; at its end, the baking stops.
    /// </summary>
    private static long BakedSec(BaseGame game) => PetEventDef.GetById(game.petEventManager.eventId) is not { } week ? 0
        : Math.Max(0, Math.Min(ServerTime.Unix, week.endAt)
            - Math.Max(game.petEventManager.GetDataStoreValue(TakenAt, 0L), week.startAt - BakingSec));

    private static void Tell(GardenGame game, bool isReady)
    {
        wasReady[game] = isReady;
        game.ModelEventPetEventBearStateChanged.Invoke(EventDataPool.instance.GetModelEventPetEventBearStateChangedData(isReady));
    }
}
