using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Model;

/// <summary>
/// What stands for watching an ad: a short break with a bear who pours tea. Each offer has charges of its own, which come back
/// with the clock, also while the game is closed.
/// </summary>
internal static class TeaBreak
{
    private const string PerkId = "TeaBreak";

    /// <summary>Tea doubles the chest of the time away once a day, however many vouchers there are.</summary>
    private const string WithoutVoucher = "AfkDouble";

    internal static LootChest Price(string offer) => new(SpecType.WatchAd, IdleNum.one, offer);

    internal static int ChargesLeft(BaseGame game, string offer) =>
        BoostRow.All.TryGetValue(offer, out BoostRow? row)
            ? row.MaxCharges - (int)Math.Ceiling(Math.Max(0, FullAt(game, offer) - ServerTime.Unix) / row.RefillSec)
            : 0;

    internal static bool IsReady(BaseGame game, string offer) => ChargesLeft(game, offer) > 0;

    /// <summary>A voucher pays for a cup when the kettle is empty.</summary>
    internal static bool CanHave(BaseGame game, string offer) =>
        IsReady(game, offer) || offer != WithoutVoucher && BoostRow.All.ContainsKey(offer)
            && game.GetResourceCount(SpecType.Voucher) >= IdleNum.one;

    /// <summary>What a button asks for: the break, or the voucher that stands in for a missing charge.</summary>
    internal static LootChest? PriceNow(BaseGame game, LootChest? price) =>
        price is { specType: SpecType.WatchAd } && !IsReady(game, price.dropType ?? "") && CanHave(game, price.dropType ?? "")
            ? LootChest.ChestVoucher(1)
            : price;

    /// <summary>After a break: how many more there are. Each place has a pot of its own, and says which.</summary>
    internal static void SayWhatIsLeft(BaseGame game, string offer)
    {
        if (BoostRow.All.TryGetValue(offer, out BoostRow? row) && row.MaxCharges > 1)
            Panel.Say("Tea/Charges", CommonUtil.LString(row.Name), ChargesLeft(game, offer), row.MaxCharges);
    }

    /// <summary>Seconds until there is a charge again.</summary>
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

    /// <summary>The one value that is kept of an offer: when all its charges will be back.</summary>
    private static double FullAt(BaseGame game, string offer) => game.metaPerksManager.GetPerk(PerkId)?.GetVar(offer, 0.0) ?? 0;
}
