using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Store;

/// <summary>
/// The tea pass, which the player can buy: it brings tea bags on six mornings, from the next one on. Mornings on which the player doesn't
/// play are not lost.
/// </summary>
internal static class TeaPass
{
    internal const string OfferId = "SkipItDaily";

    private const string PerkId = "TeaPass", Begun = "Begun", Left = "Left", NextAt = "NextAt";
    private const int Mornings = 6, Bags = 5;

    internal static int MorningsLeft(BaseGame game) => game.metaPerksManager.GetPerk(PerkId)?.GetVar(Left, 0) ?? 0;

    internal static double NextTin(BaseGame game) => game.metaPerksManager.GetPerk(PerkId)?.GetVar(NextAt, 0.0) ?? 0;

    internal static void OnUpdate(GardenGame game)
    {
        int bought = game.storeManager.GetPurchaseCount(OfferId);
        if (bought == 0)
            return;
        Perk pass = game.metaPerksManager.GetOrAddPerk(PerkId);
        if (pass.GetVar(Begun, 0) is var begun && begun < bought)
        {
            if (MorningsLeft(game) == 0)
                pass.SetVar(NextAt, (double)game.GetNextDailyPurchaseResetAt());
            pass.SetVar(Begun, bought);
            pass.SetVar(Left, MorningsLeft(game) + Mornings * (bought - begun));
        }
        if (MorningsLeft(game) == 0 || ServerTime.Unix < NextTin(game) && !StoredTime.IsWrong(NextTin(game)))
            return;
        pass.SetVar(Left, MorningsLeft(game) - 1);
        pass.SetVar(NextAt, (double)game.GetNextDailyPurchaseResetAt());
        game.GrantLoot(LootChest.ChestSkipAdTix(Bags), AnalyticsSource.SkipItPass_Reward, PerkId);
        Panel.Say("Shop/TeaArrived", Bags);
    }
}
