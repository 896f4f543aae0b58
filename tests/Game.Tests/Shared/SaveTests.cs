/*
 * Checks that player progress survives saving and that purchases are counted correctly. The first
 * test fills a PlayerData with values of many types, passes it through Reload, which it inherits,
 * and compares the copy with what was put in. The second works on a StoreManager alone and needs
 * no save.
 */
using Tolvane;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.TolStore;

namespace Merrowdale.Tests.Model;

public class SaveTests : GameFixture
{
    /// <summary>
    /// Saving must keep the type of each value: a statistic or variable of another type reads as its default, and the player would lose
    /// that progress.
    /// </summary>
    [Fact]
    public void A_loaded_save_has_all_values_with_their_types()
    {
        var player = new PlayerData
        {
            gardenSave = new GardenSaveGame { gardenLvl = 3, gardenTemplateId = "G", status = 0 },
            yardSave = new YardSaveGame { yardLvl = 2 }
        };
        player.metaSave.playerStatsManager.SetPlayerStat(PlayerStat.GardenMainChapter, 3);
        // The value is a double on purpose, while the statistic above is an int, so both types go
        // through the save.
        player.metaSave.playerStatsManager.SetPlayerStat(PlayerStat.ActivePlaySec, 12.0);
        player.metaSave.mailboxManager.mails.Add(new MailPromoCode { instanceId = 4, promoCode = "HONEY" });
        player.metaSave.storeManager.activeOffers.Add(new TolSpecialOfferStatus { offerId = "o", expireAt = 9 });
        PersistVarsManager vars = player.gardenSave.persistVarsManager;
        // Four of these variables hold the same 1 as int, long, float and text, so only their
        // types tell them apart.
        vars.SetVar("int", 1);
        vars.SetVar("long", 1L);
        vars.SetVar("float", 1f);
        vars.SetVar("text", "1");
        vars.SetVar("flag", true);
        vars.SetVar("chest", LootChest.ChestGold(new IdleNum(5, 2)));
        Floor floor = player.gardenSave.floorManager.GetOrAddFloor("F1");
        (floor.lvl, floor.staffId, floor.staffCount) = (12, "Maple", 2);
        floor.SetPerkUnlockedManual("p", 3);
        player.gardenSave.questManager.quest = new QuestCropLvl("Carrot", 10, new LootChoice(LootChest.ChestGems(2)));
        player.yardSave.decorSlotsManager.GetOrAddDecorSlotById("slot").curTier = 1;
        // The number is drawn from a first copy, so the generator of player itself doesn't
        // advance. The second copy must then draw the same number at the end of the test.
        int next = Reload(player).gardenSave!.rng.Range(0, 1_000_000);

        PlayerData saved = Reload(player);
        // The defaults of -1 differ from the saved values, so a lost or retyped statistic shows
        // up.
        Assert.Equal((3, 12.0),
            (saved.metaSave.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, -1),
                saved.metaSave.playerStatsManager.GetPlayerStat(PlayerStat.ActivePlaySec, -1.0)));
        Assert.Equal("HONEY", saved.metaSave.mailboxManager.GetMailByType<MailPromoCode>()!.promoCode);
        Assert.Equal(9, saved.metaSave.storeManager.GetOfferStatus("o")!.expireAt);
        vars = saved.gardenSave!.persistVarsManager;
        Assert.Equal((1, 1L, 1f, "1", true),
            (vars.GetVar("int", 0), vars.GetVar("long", 0L), vars.GetVar("float", 0f), vars.GetVar("text", ""),
                vars.GetVar("flag", false)));
        // The variable was saved as an int, so asking for a long must give the default, not 1.
        Assert.Equal(-1L, vars.GetVar("int", -1L));
        Assert.Equal(LootChest.ChestGold(new IdleNum(5, 2)), vars.GetVar<LootChest?>("chest", null));
        floor = saved.gardenSave.floorManager.GetFloor("F1")!;
        Assert.Equal((12, "Maple", 2, 3), (floor.lvl, floor.staffId, floor.staffCount, floor.GetPerkHighestUnlockedLvl("p")));
        Assert.Equal("Carrot", Assert.IsType<QuestCropLvl>(saved.gardenSave.questManager.quest).cropTemplateId);
        Assert.Equal(1, saved.yardSave!.decorSlotsManager.GetDecorSlotById("slot")!.curTier);
        Assert.Equal(next, saved.gardenSave.rng.Range(0, 1_000_000));
    }

    [Fact]
    public void A_cancelled_purchase_does_not_count_towards_the_daily_limit()
    {
        var store = new StoreManager();
        store.IncPurchaseCount("o", 3);
        store.IncPurchaseCount("o", -1);
        // The total follows the amounts, 3 - 1 = 2, but the daily count is 1 after these two
        // calls, so it doesn't follow them.
        Assert.Equal((2, 1), (store.GetPurchaseCount("o"), store.GetDailyPurchasecount("o")));
        // 2 - 5 would be -3, but the total stops at zero.
        store.IncPurchaseCount("o", -5);
        Assert.Equal(0, store.GetPurchaseCount("o"));
    }
}
