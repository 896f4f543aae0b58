using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Store;

/// <summary>A purchase that doubles the gold of this garden and all later ones for good.</summary>
internal static class LastingGold
{
    private const string OfferId = "PermaX2Gold";

    internal static IdleNum Factor(BaseGame game) => game.storeManager.GetPurchaseCount(OfferId) > 0 ? new IdleNum(2) : IdleNum.one;

    /// <summary>Called after the purchase: multiplies the gold that the current garden earns by the factor.</summary>
    internal static void Begin(GardenGame game, IdleNum factor)
    {
        game.idleStatsManager.Multiply(IdleStatsType.PaymentMul, factor);
        GardenIncome.Of(game).Invalidate();
    }
}
