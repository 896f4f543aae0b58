namespace Tolvane.Merrowdale.Income;

/// <summary>The factor for the value of every crop in the garden, without temporary boosts.</summary>
internal static class GlobalFactors
{
    internal static IdleNum Of(BaseGame game, IdleStatsManager stats) => Events.EventGarden.IsEventGarden(game)
        ? Store.LastingGold.Factor(game) * Renovation.SharedPerks.Factor(game, SpecType.PaymentMul)
        :
        stats.GetOrAdd(IdleStatsType.PaymentMul).GetValue()
        * (1 + Wearables.GoldShare(game) + Wearables.NeighborShare(game))
        * HeartPerks.Of(game, SpecType.Perk_CoinHarvestMul)
        * Renovation.SharedPerks.Factor(game, SpecType.PaymentMul)
        * (1 + StreakTable.GoldProfitPct(game.dailyStreakManager.curStreakDay) / 100.0);
}
