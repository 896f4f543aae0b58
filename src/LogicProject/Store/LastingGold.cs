using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Store;

/// <summary>Gold that was bought for good: all gardens earn more, this one and every later one.</summary>
internal static class LastingGold
{
    private const string OfferId = "PermaX2Gold";

    internal static IdleNum Factor(BaseGame game) => game.storeManager.GetPurchaseCount(OfferId) > 0 ? new IdleNum(2) : IdleNum.one;

    /// <summary>In the garden that runs it holds at once.</summary>
    internal static void Begin(GardenGame game, IdleNum factor)
    {
        game.idleStatsManager.Multiply(IdleStatsType.PaymentMul, factor);
        GardenIncome.Of(game).Invalidate();
    }
}
