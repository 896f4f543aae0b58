using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Model;

/// <summary>The garden's rules, asked by its model.</summary>
public static partial class GardenGameExt
{
    /// <summary>After the factors of the running garden were set to one: what the player's good name is worth, and what was bought for good.</summary>
    public static void PostInitialize(GardenGame game)
    {
        game.idleStatsManager.Multiply(IdleStatsType.PaymentMul, Renown.Factor(game) * Store.LastingGold.Factor(game));
        GardenIncome.Of(game).Invalidate();
    }

    public static float GetMoveSpeed(GardenGame game, Unit unit) => Walking.SpeedNow(game, unit);

    /// <summary>Something in the garden waits for the player.</summary>
    public static bool IsHaveAlert(GardenGame game) => game.questManager.quest is { } quest && quest.curProgress >= quest.tgtProgress;
}

public static class IdleStatsManagerExt
{
    public static void Init(IdleStatsManager stats) => stats.Reset();
}
