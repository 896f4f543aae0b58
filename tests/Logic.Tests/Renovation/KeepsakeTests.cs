/*
 * Tests two sources of bonuses: lasting keepsakes from finished gardens, and housewarming presents
 * that run out. The first test grants the keepsake among the prestige rewards until none is
 * offered. The second chooses a present, then moves the play clock to just before and just after
 * its end.
 */
using Tolvane;
using Tolvane.Merrowdale.Away;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Renovation;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests.Renovation;

public sealed class KeepsakeTests
{
    [Fact]
    public void Each_finished_garden_gives_a_new_keepsake_bonus_until_the_player_has_all()
    {
        GardenGame game = PlayedGame.Begin().gardenGame;
        // Measured before the first keepsake, so that the difference at the end is what the ten
        // keepsakes add together.
        IdleNum honey = TimeAway.HoneyFor(game, 3600);
        for (int garden = 0; garden < 10; garden++)
        {
            // Exactly one keepsake may be offered at a time. The next call must offer another,
            // because the one granted here is then owned.
            LootChest keepsake = Assert.Single(game.GetPrestigeRewards(), static r => r.specType == SpecType.Perk_Shared_Perma);
            Assert.False(Keepsakes.Has(game, keepsake.dropType!));
            game.GrantLoot(keepsake, AnalyticsSource.Prestige_Garden);
            Assert.True(Keepsakes.Has(game, keepsake.dropType!));
        }
        Assert.DoesNotContain(game.GetPrestigeRewards(), static r => r.specType == SpecType.Perk_Shared_Perma);
        Assert.Equal(honey + 2, TimeAway.HoneyFor(game, 3600));
        Assert.Equal(1.5, Keepsakes.AwayGold(game));
    }

    [Fact]
    public void A_housewarming_present_gives_its_bonus_for_a_limited_play_time()
    {
        GardenGame game = PlayedGame.Begin().gardenGame;
        Housewarming.Begin(game);
        PerkTemplate[] offered = Housewarming.Offered(game);
        Assert.Equal(3, offered.Length);

        LootChest help = offered[1].bonus!;
        Housewarming.Choose(game, 1);
        Assert.Empty(Housewarming.Offered(game));
        Assert.Equal(help.dropCount, SharedPerks.Factor(game, help.specType));

        // The same present again adds its time.
        PlayClock.Advance(game, help.dropLvl * 30);
        // One present lasts dropLvl * 60. After dropLvl * 30 half of it is left, and the second
        // present raises that to dropLvl * 90. The bonus must still work 1 before that point and
        // be gone 1 after it.
        SharedPerks.Begin(game, PerkTemplate.GetAllPerkTemplates().First(perk => perk.bonus == help));
        PlayClock.Advance(game, help.dropLvl * 90 - 1);
        Assert.Equal(help.dropCount, SharedPerks.Factor(game, help.specType));
        PlayClock.Advance(game, 2);
        Assert.Equal(IdleNum.one, SharedPerks.Factor(game, help.specType));
    }
}
