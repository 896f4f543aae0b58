namespace Tolvane.Merrowdale.Pets;

/// <summary>
/// Granny Crumb embroiders beside the meadow. Every few hours there is a plate of biscuits as well, and she goes on baking while nobody
/// comes.
/// </summary>
internal static class PetGranny
{
    private const string TakenAt = "GrannyTakenAt";
    private const int Biscuits = 12, MoreForEachGrown = 2, PlatesOnTable = 6;
    private const long BakingSec = 4 * 3600;

    private static readonly PerGame<bool> wasReady = new(false);

    /// <summary>Whoever has a grown friend at home gets a fuller plate for every later one.</summary>
    internal static int OnPlate(BaseGame game) => Biscuits + MoreForEachGrown * PetGrowth.GrownFriends(game);

    internal static TimeSpan UntilReady(BaseGame game) => TimeSpan.FromSeconds(Math.Max(0, BakingSec - BakedSec(game)));

    internal static bool IsReady(BaseGame game) => PetRaising.Running(game) != null && Plates(game) > 0;

    /// <summary>Tells when a plate is done.</summary>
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
    /// For one that is all grown up nobody has to bake. What is done already goes into the bowl, and the oven stays cold until the next
    /// little one comes.
    /// </summary>
    internal static void Rest(GardenGame game)
    {
        game.petEventManager.ModPetFood(Clear(game), AnalyticsSource.Pet_BearClaim);
        game.petEventManager.SetDataStoreValue(TakenAt, PetEventDef.GetById(game.petEventManager.eventId)?.endAt ?? ServerTime.Unix);
    }

    /// <summary>What nobody has fetched when the week is over.</summary>
    internal static LootChest[] TakePlates(GardenGame game) => Plates(game) > 0 ? [LootChest.ChestPetFood(Clear(game))] : [];

    /// <summary>Answers how many biscuits there were. What is in the oven stays there; a full table has let it go cold.</summary>
    private static int Clear(GardenGame game)
    {
        int plates = Plates(game);
        game.petEventManager.SetDataStoreValue(TakenAt,
            plates == PlatesOnTable ? ServerTime.Unix : ServerTime.Unix - BakedSec(game) % BakingSec);
        return plates * OnPlate(game);
    }

    private static int Plates(BaseGame game) => (int)Math.Min(PlatesOnTable, BakedSec(game) / BakingSec);

    /// <summary>A new week begins with a plate on the table, and she stops with it.</summary>
    private static long BakedSec(BaseGame game) => PetEventDef.GetById(game.petEventManager.eventId) is not { } week ? 0
        : Math.Max(0, Math.Min(ServerTime.Unix, week.endAt)
            - Math.Max(game.petEventManager.GetDataStoreValue(TakenAt, 0L), week.startAt - BakingSec));

    private static void Tell(GardenGame game, bool isReady)
    {
        wasReady[game] = isReady;
        game.ModelEventPetEventBearStateChanged.Invoke(EventDataPool.instance.GetModelEventPetEventBearStateChangedData(isReady));
    }
}
