using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Model;

/// <summary>The garden's rules, asked by its model.</summary>
public static partial class GardenGameExt
{
    /// <summary>
    /// After the factors of the running garden were set to one: what the player's good name is worth, and what was bought for good.
    /// </summary>
    public static void PostInitialize(GardenGame game)
    {
        Away.TimeAway.LookAtClock(game);
        game.idleStatsManager.Multiply(IdleStatsType.PaymentMul, Renown.Factor(game) * Store.LastingGold.Factor(game));
        GardenIncome.Of(game).Invalidate();
    }

    /// <summary>Perks that outlive the garden, with whatever their rules remember.</summary>
    public static void UpdateMetaPerk(this GardenGame game, string perkId, PerkStatus status, int lvl,
        KeyValueGeneric[]? customVars = null) =>
        game.ModelEventPerkStatusChanged.Invoke(
            EventDataPool.instance.GetModelEventPerkStatusChangedData(perkId, SetMetaPerk(game, perkId, status, lvl, customVars), status));

    /// <summary>Answers what the perk was before.</summary>
    internal static PerkStatus SetMetaPerk(BaseGame game, string perkId, PerkStatus status, int lvl, KeyValueGeneric[]? customVars)
    {
        Perk perk = game.metaPerksManager.GetOrAddPerk(perkId);
        PerkStatus old = perk.status;
        (perk.status, perk.lvl) = (status, lvl);
        foreach (KeyValueGeneric custom in customVars ?? [])
            perk.SetVar(custom.key, custom.value!);
        return old;
    }

    public static float GetMoveSpeed(GardenGame game, Unit unit) => Walking.SpeedNow(game, unit);

    /// <summary>Something in the garden waits for the player.</summary>
    public static bool IsHaveAlert(GardenGame game) => game.questManager.quest is { } quest && quest.curProgress >= quest.tgtProgress;
}
