/*
 * Checks that price buttons stay correct while they are on screen, and that only finished tea
 * breaks are reported. The tests change the game's state behind a button and then read its text or
 * its grey state, calling Wait where the button refreshes over time.
 */
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Tests.UI;

public sealed class TeaPriceTests : IDisposable
{
    public void Dispose() => Scenes.Clear();

    [Fact]
    public void A_visible_tea_break_price_is_updated_when_the_number_of_tea_breaks_changes()
    {
        const string Offer = "Neighbor";
        GameContent.Open(GameContent.FindFolder());
        GardenGame game = PlayedGame.Begin().gardenGame;
        UICostButton button = GameObject.Instantiate(Templates.Load<UICostButton>("ui/cost_button")!);
        button.Initialize(game, null, TeaBreak.Price(Offer));
        // With tea breaks available the text is empty; once the kettle is empty it shows
        // something.
        Assert.Equal("", button.GetCostText()!.Text);

        PlayedGame.EmptyKettle(game, Offer);
        Wait();
        string left = button.GetCostText()!.Text;
        Assert.NotEqual("", left);

        // Moves the stored time to 50,000 seconds from now, almost 14 hours, so a text that is
        // refreshed has to differ from the earlier one.
        game.metaPerksManager.GetOrAddPerk("TeaBreak").SetVar(Offer, ServerTime.Unix + 5e4);
        Wait();
        Assert.NotEqual(left, button.GetCostText()!.Text);

        game.GrantLoot(new LootChest(SpecType.Voucher, IdleNum.one), AnalyticsSource.Quest_Claim);
        Wait();
        // A voucher takes precedence over the waiting time, which is still running here.
        Assert.Equal("1", button.GetCostText()!.Text);
        TeaBreak.Spend(game, Offer);
        Assert.True(game.GetResourceCount(SpecType.Voucher).isZero);

        game.metaPerksManager.GetOrAddPerk("TeaBreak").SetVar(Offer, 0.0);
        Wait();
        Assert.Equal("", button.GetCostText()!.Text);
    }

    /// <summary>
    /// A button is grey while the player can't afford its price. It must update while it is visible, because the player can buy currency in
    /// a shop that opens over its panel.
    /// </summary>
    [Fact]
    public void A_visible_price_button_is_updated_when_the_player_can_afford_it()
    {
        GameContent.Open(GameContent.FindFolder());
        GardenGame game = PlayedGame.Begin().gardenGame;
        UICostButton button = GameObject.Instantiate(Templates.Load<UICostButton>("ui/cost_button")!);
        LootChest price = LootChest.ChestGems(5000);
        button.Initialize(game, null, price);
        Assert.True(button.button!.IsGray);

        game.GrantLoot(price, AnalyticsSource.Quest_Claim);
        // There is no Wait before this check: the button has to react to the grant itself, not to
        // a later frame.
        Assert.False(button.button.IsGray);

        game.ConsumeCost(price, AnalyticsSource.Generic_Spend, "");
        Assert.True(button.button.IsGray);
        // A null price means free, so the button must lose its grey although the gems are spent.
        button.Initialize(game, null, null);
        Assert.False(button.button.IsGray, "What is free can always be had.");

        button.Initialize(game, null, TeaBreak.Price("Neighbor"));
        Assert.False(button.adsInfo!.ticketCostPanel!.ActiveSelf);
        game.GrantLoot(new LootChest(SpecType.SkipAdTix, IdleNum.one), AnalyticsSource.Quest_Claim);
        Assert.True(button.adsInfo.ticketCostPanel.ActiveSelf);
    }

    [Fact]
    public void Only_finished_tea_breaks_raise_the_success_event()
    {
        GameModes modes = PlayedGame.Begin();
        var told = new List<string>();
        modes.gardenGame.ModelEventAdViewSuccess.Subscribe(seen => told.Add(seen.adViewContext));
        // Nine tries must include at least one success and one failure, hence the range of 1 to 8
        // below. The event has to be raised as often as the views are counted.
        for (int i = 0; i < 9; i++)
            modes.gardenGameAI.ShowAd("Neighbor", static _ => { });
        Assert.Equal(Enumerable.Repeat("Neighbor", modes.gardenGame.playerStatsManager.GetPlayerStat(PlayerStat.AdViews, 0)), told);
        Assert.InRange(told.Count, 1, 8);
    }

    /// <summary>
    /// Thirty frames of a sixtieth of a second are half a second, time for a visible button to
    /// refresh.
    /// </summary>
    private static void Wait()
    {
        for (int i = 0; i < 30; i++)
            FrameLoop.Run(1 / 60f);
    }
}
