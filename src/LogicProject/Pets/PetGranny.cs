namespace Tolvane.Merrowdale.Pets;

/// <summary>Granny Crumb embroiders beside the meadow. Every few hours there is a plate of biscuits as well, and she goes on baking while nobody comes.</summary>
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
        int plates = Plates(game), biscuits = plates * OnPlate(game);
        // What is in the oven stays there; a full table has let it go cold.
        game.petEventManager.SetDataStoreValue(TakenAt, plates == PlatesOnTable ? ServerTime.Unix : ServerTime.Unix - BakedSec(game) % BakingSec);
        game.petEventManager.ModPetFood(biscuits, AnalyticsSource.Pet_BearClaim);
        game.ModelEventPetEventBearDropCurrency.Invoke(EventDataPool.instance.GetModelEventPetEventBearDropCurrencyData(biscuits));
        Tell(game, isReady: false);
    }

    private static int Plates(BaseGame game) => (int)Math.Min(PlatesOnTable, BakedSec(game) / BakingSec);

    /// <summary>A new week begins with a plate on the table.</summary>
    private static long BakedSec(BaseGame game) =>
        ServerTime.Unix - Math.Max(game.petEventManager.GetDataStoreValue(TakenAt, 0L), (PetRaising.Running(game)?.startAt ?? ServerTime.Unix) - BakingSec);

    private static void Tell(GardenGame game, bool isReady)
    {
        wasReady[game] = isReady;
        game.ModelEventPetEventBearStateChanged.Invoke(EventDataPool.instance.GetModelEventPetEventBearStateChangedData(isReady));
    }
}
