using Lantern;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Away;
using Tolvane.Merrowdale.Balance;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Tests;

/// <summary>What the bears earn while the player is away, with the game closed or its window left alone.</summary>
public sealed class TimeAwayTests : IDisposable
{
    private const int Hour = 3600, Minute = 60, FirstFrames = 8;

    private readonly PlayerData player = new();
    private readonly GameClock clock = new(new DateTimeOffset(2026, 3, 1, 9, 0, 0, TimeSpan.Zero));
    private GameModes modes;

    public TimeAwayTests()
    {
        GameContent.Open(GameContent.FindFolder());
        PlayedGame.OpenRules();
        modes = Open();
        modes.gardenGameAI.GetAISubController<FloorAISubController>()!.ConsumeCostUnlockFloor(Garden.Template.cropFloorDefs[0].defId);
        modes.gardenGameAI.GetAISubController<FloorAISubController>()!.ChooseGardener(Garden.Template.cropFloorDefs[0].defId, 0, 0,
            static _ => { });
        Play(60);
    }

    private GardenGame Garden => modes.gardenGame;

    private AFKGardenAISubController Away => modes.gardenGameAI.GetAISubController<AFKGardenAISubController>()!;

    public void Dispose()
    {
        PlayedGame.Touch();
        clock.Dispose();
    }

    [Fact]
    public void A_long_absence_fills_a_chest_that_waits_until_it_is_opened()
    {
        IdleNum before = Garden.GetResourceCount(SpecType.Gold);
        ComeBackAfter(2 * Hour);
        IdleNum content = Away.cachedAfkGold;
        Assert.True(content > IdleNum.zero);
        Assert.Equal(before, Garden.GetResourceCount(SpecType.Gold));

        // The chest holds the gold earned while away. Closing the game without opening it neither loses the gold nor counts it twice.
        ComeBackAfter(1);
        Assert.InRange(Away.cachedAfkSec, 2 * Hour, 2 * Hour + 10);
        Assert.InRange((Away.cachedAfkGold / content).Standard(), 0.99, 1.02);

        Away.ClaimAFKGold(0, static (_, _) => { });
        Away.ClaimAFKGold(0, static (_, _) => { });
        Assert.InRange(((Garden.GetResourceCount(SpecType.Gold) - before) / content).Standard(), 0.99, 1.02);
        ComeBackAfter(1);
        Assert.True(Away.cachedAfkSec <= 1);
    }

    /// <summary>In an open window without a player, the bears work on, but their income is paid as time away.</summary>
    [Fact]
    public void An_idle_window_earns_the_same_as_a_closed_game()
    {
        Garden.metaPerksManager.GetOrAddPerk("Renown").lvl = 9;
        Boosts.Extend(Garden, Boosts.GoldenHour, Hour, Hour);
        var quest = new QuestCollectCoins { tgtProgress = new IdleNum(1000) };
        Garden.questManager.quest = quest;
        int counted = 0;
        Garden.ModelEventItemBoxUpdated.Subscribe(data => counted += Math.Max(0, data.oldItemCount - data.newItemCount));
        IdleNum minuteBefore = EarnedInAMinute();
        int countedBefore = counted;
        Assert.Equal(counted, quest.curProgress.Standard());

        Presence.Follow(isAway: true);
        IdleNum gold = Garden.GetResourceCount(SpecType.Gold), honey = Garden.GetResourceCount(SpecType.Honey);
        Play(Hour);
        Assert.Equal((gold, honey), (Garden.GetResourceCount(SpecType.Gold), Garden.GetResourceCount(SpecType.Honey)));
        Assert.InRange(counted, countedBefore * 40, countedBefore * 80);
        Assert.Equal(countedBefore, quest.curProgress.Standard());
        IdleNum announced = TimeAway.GoldIfBackNow(Garden);

        PlayedGame.Touch();
        Play(1);
        Assert.InRange(Away.cachedAfkSec, Hour, Hour + 30);
        Assert.InRange((Away.cachedAfkGold / announced).Standard(), 0.999, 1.001);
        // Up to two pots of honey may come on top of the hour's pay: each of the player's two bears may have been carrying one.
        Assert.InRange((Garden.GetResourceCount(SpecType.Honey) - honey).Standard(), Rules.HoneyPerAwayHour, Rules.HoneyPerAwayHour + 2);
        Assert.InRange(Boosts.SecLeft(Garden, Boosts.GoldenHour), Hour - Minute - 30, Hour - Minute);
        // The harvests of the hour are paid only once.
        Assert.InRange((EarnedInAMinute() / minuteBefore).Standard(), 0.5, 2);
    }

    [Theory]
    [InlineData(30, true)]
    [InlineData(-5 * Hour, false)]
    public void A_short_absence_is_paid_at_once_and_a_clock_set_back_not_at_all(int seconds, bool isPaid)
    {
        IdleNum before = Garden.GetResourceCount(SpecType.Gold);
        ComeBackAfter(seconds);
        Assert.Equal(isPaid, Garden.GetResourceCount(SpecType.Gold) > before);
        Assert.True(Away.cachedAfkSec < 0);
        Play(5);
    }

    [Fact]
    public void Away_income_per_hour_drops_with_a_longer_absence_and_restarts_do_not_raise_it()
    {
        double Worth(int sec) => (TimeAway.GoldFor(Garden, sec) / GardenIncome.Of(Garden).Rate).Standard();
        Assert.InRange(Worth(Hour / 4), 0.8 * Hour / 4, Hour / 4);
        Assert.InRange(Worth(8 * Hour), 0.8 * Hour, 1.5 * Hour);
        // Only a limited time away is paid: a longer absence adds nothing to the chest.
        Assert.Equal(Worth((int)TimeAway.LongestPaidSec(Garden)), Worth(1000 * Hour));

        double all = Worth(Hour), inParts = 0;
        for (int i = 0; i < 10; i++)
        {
            ComeBackAfter(Hour / 10);
            inParts += (Away.cachedAfkGold / GardenIncome.Of(Garden).Rate).Standard();
            Away.ClaimAFKGold(0, static (_, _) => { });
        }
        Assert.InRange(inParts / all, 0.95, 1.05);

        // Right after an absence the next one pays less, until the player has played for a while.
        ComeBackAfter(8 * Hour);
        Away.ClaimAFKGold(0, static (_, _) => { });
        double tired = Worth(Hour);
        Play(60);
        Assert.InRange(Worth(Hour), tired * 1.5, all);
    }

    private IdleNum EarnedInAMinute()
    {
        IdleNum before = Garden.GetResourceCount(SpecType.Gold);
        Play(Minute);
        return Garden.GetResourceCount(SpecType.Gold) - before;
    }

    private void ComeBackAfter(int seconds)
    {
        clock.Now = clock.Now.AddSeconds(seconds);
        modes = Open();
        for (int i = 0; i < FirstFrames; i++)
            modes.OnUpdate(0.001f);
    }

    private GameModes Open()
    {
        var opened = new GameModes();
        opened.Load(player);
        opened.PostInitialize();
        return opened;
    }

    private void Play(int seconds)
    {
        for (int i = 0; i < seconds * 20; i++)
        {
            clock.Now = clock.Now.AddSeconds(0.05);
            modes.OnUpdate(0.05f);
        }
    }
}
