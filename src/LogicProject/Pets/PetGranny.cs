namespace Tolvane.Merrowdale.Pets;

/// <summary>Granny Crumb embroiders beside the meadow. Every few hours there is a plate of biscuits as well.</summary>
internal static class PetGranny
{
    private const string TakenAt = "GrannyTakenAt";
    private const int OnPlate = 12;
    private const long BakingSec = 4 * 3600;

    internal static TimeSpan UntilReady(BaseGame game) =>
        TimeSpan.FromSeconds(Math.Max(0, game.petEventManager.GetDataStoreValue(TakenAt, 0L) + BakingSec - ServerTime.Unix));

    internal static bool IsReady(BaseGame game) => PetRaising.Running(game) != null && UntilReady(game) == TimeSpan.Zero;

    internal static void Take(GardenGame game)
    {
        if (!IsReady(game))
            return;
        game.petEventManager.SetDataStoreValue(TakenAt, ServerTime.Unix);
        game.petEventManager.ModPetFood(OnPlate);
        game.ModelEventPetEventBearDropCurrency.Invoke(EventDataPool.instance.GetModelEventPetEventBearDropCurrencyData(OnPlate));
    }
}
