using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Model;

/// <summary>
/// The game's own form of a rewarded ad: a short break with a bear who pours tea. Each offer can be used a limited number of times; its
/// charges are refilled over time, also while the game is closed.
/// </summary>
internal static class TeaBreak
{
    private const string PerkId = "TeaBreak";

    /// <summary>
    /// The only offer for which the player can't use a voucher once its charges are used up: the reward for the time away is doubled only
    /// once a day.
    /// </summary>
    private const string WithoutVoucher = "AfkDouble";

    internal static LootChest Price(string offer) => new(SpecType.WatchAd, IdleNum.one, offer);

    internal static int ChargesLeft(BaseGame game, string offer) =>
        BoostRow.All.TryGetValue(offer, out BoostRow? row)
            ? row.MaxCharges - (int)Math.Ceiling(Math.Max(0, FullAt(game, offer) - ServerTime.Unix) / row.RefillSec)
            : 0;

    internal static bool IsReady(BaseGame game, string offer) => ChargesLeft(game, offer) > 0;

    /// <summary>Whether the player can have a tea break for this offer now: it has a charge left, or the player has a voucher.</summary>
    internal static bool CanHave(BaseGame game, string offer) =>
        IsReady(game, offer) || TakesVouchers(offer) && game.GetResourceCount(SpecType.Voucher) >= IdleNum.one;

    /// <summary>Whether a voucher can pay for this offer once its charges are used up.</summary>
    internal static bool TakesVouchers(string offer) => offer != WithoutVoucher && BoostRow.All.ContainsKey(offer);

    /// <summary>The price to show on a button: the tea break itself or, if the offer has no charge left, a voucher.</summary>
    internal static LootChest? PriceNow(BaseGame game, LootChest? price) =>
        price is { specType: SpecType.WatchAd } && !IsReady(game, price.dropType ?? "") && CanHave(game, price.dropType ?? "")
            ? LootChest.ChestVoucher(1)
            : price;

    /// <summary>Shows how many more tea breaks the offer has.</summary>
    internal static void SayWhatIsLeft(BaseGame game, string offer)
    {
        if (BoostRow.All.TryGetValue(offer, out BoostRow? row) && row.MaxCharges > 1)
            Panel.Say("Tea/Charges", CommonUtil.LString(row.Name), ChargesLeft(game, offer), row.MaxCharges);
    }

    /// <summary>Seconds until the offer has a charge again; 0 if it has one.</summary>
    internal static double ReadyInSec(BaseGame game, string offer) =>
        IsReady(game, offer)
            ? 0
            : FullAt(game, offer) - ServerTime.Unix - (BoostRow.All[offer].MaxCharges - 1) * BoostRow.All[offer].RefillSec;

    internal static void Spend(BaseGame game, string offer)
    {
        if (IsReady(game, offer))
            game.metaPerksManager.GetOrAddPerk(PerkId)
                .SetVar(offer, Math.Max(FullAt(game, offer), ServerTime.Unix) + BoostRow.All[offer].RefillSec);
        else
            SharedPurse.Take(game, LootChest.ChestVoucher(1), AnalyticsSource.Generic_Spend, offer);
        game.ModifyPlayerStatInt(PlayerStat.AdViews, 1);
        Boosts.KeepAwake(game);
    }

    /// <summary>
    /// Unix time at which all charges of the offer will be refilled. Only this time is saved; the number of charges is calculated from it.
    /// 0 if it was stored while the date was wrong.
    /// </summary>
    private static double FullAt(BaseGame game, string offer)
    {
        double fullAt = game.metaPerksManager.GetPerk(PerkId)?.GetVar(offer, 0.0) ?? 0;
        return StoredTime.IsWrong(fullAt, BoostRow.All[offer].MaxCharges * BoostRow.All[offer].RefillSec) ? 0 : fullAt;
    }
}
