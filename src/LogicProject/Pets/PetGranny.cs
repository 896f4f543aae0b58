namespace Tolvane.Merrowdale.Pets;

/// <summary>Granny Crumb embroiders beside the meadow. Every few hours there is a plate of biscuits as well.</summary>
internal static class PetGranny
{
    private const string TakenAt = "GrannyTakenAt";
    private const int Biscuits = 12, MoreForEachGrown = 2;
    private const long BakingSec = 4 * 3600;

    private static readonly PerGame<bool> wasReady = new(false);

    /// <summary>Whoever has a grown friend at home gets a fuller plate for every later one.</summary>
    internal static int OnPlate(BaseGame game) => Biscuits + MoreForEachGrown * PetGrowth.GrownFriends(game);

    internal static TimeSpan UntilReady(BaseGame game) =>
        TimeSpan.FromSeconds(Math.Max(0, game.petEventManager.GetDataStoreValue(TakenAt, 0L) + BakingSec - ServerTime.Unix));

    internal static bool IsReady(BaseGame game) => PetRaising.Running(game) != null && UntilReady(game) == TimeSpan.Zero;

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
        game.petEventManager.SetDataStoreValue(TakenAt, ServerTime.Unix);
        int biscuits = OnPlate(game);
        game.petEventManager.ModPetFood(biscuits, AnalyticsSource.Pet_BearClaim);
        game.ModelEventPetEventBearDropCurrency.Invoke(EventDataPool.instance.GetModelEventPetEventBearDropCurrencyData(biscuits));
        Tell(game, isReady: false);
    }

    private static void Tell(GardenGame game, bool isReady)
    {
        wasReady[game] = isReady;
        game.ModelEventPetEventBearStateChanged.Invoke(EventDataPool.instance.GetModelEventPetEventBearStateChangedData(isReady));
    }
}
