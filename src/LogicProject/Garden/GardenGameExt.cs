using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Model;

/// <summary>Rules of the garden: permanent bonuses, perks that the player keeps, and the speed of units.</summary>
public static partial class GardenGameExt
{
    /// <summary>
    /// Multiplies the income by the permanent factors for renown and for purchases. Called after Initialize, which has reset the income
    /// factor to 1.
    /// </summary>
    public static void PostInitialize(GardenGame game)
    {
        Away.TimeAway.AddPassedTime(game);
        game.idleStatsManager.Multiply(IdleStatsType.PaymentMul, Renown.Factor(game) * Store.LastingGold.Factor(game));
        GardenIncome.Of(game).Invalidate();
    }

    /// <summary>
    /// Changes a perk that the player keeps beyond this garden. <paramref name="customVars"/> are values that rules store with the perk.
    /// </summary>
    public static void UpdateMetaPerk(this GardenGame game, string perkId, PerkStatus status, int lvl,
        KeyValueGeneric[]? customVars = null) =>
        game.ModelEventPerkStatusChanged.Invoke(
            EventDataPool.instance.GetModelEventPerkStatusChangedData(perkId, SetMetaPerk(game, perkId, status, lvl, customVars), status));

    /// <summary>Changes the perk without raising an event, and returns its previous status.</summary>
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

    /// <summary>Whether the player can claim the reward for a completed quest.</summary>
    public static bool IsHaveAlert(GardenGame game) => game.questManager.quest is { } quest && quest.curProgress >= quest.tgtProgress;
}
