/*
 * Compares the gardeners' bonuses at three moments of each race in the catalogue: with the clothes
 * on but the race not joined, with it joined, and after it has ended. The test moves the shared
 * clock into the race, starts a new game and puts on the outfits that RaceRow names. After each
 * change it calls WornEffects.Follow and then reads the bonuses through Skill, which turns a perk
 * into one number.
 */
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Race;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests.Events;

/// <summary>The bonuses that gardeners get during a race when the player's bear wears clothes of that race.</summary>
public sealed class RacePerkTests : IDisposable
{
    /// <summary>A day in the first race. The calendar contains only races close to the time at which it is loaded.</summary>
    private readonly GameClock clock = new(new DateTimeOffset(2026, 1, 5, 12, 0, 0, TimeSpan.Zero));

    public void Dispose() => clock.Dispose();

    [Fact]
    public void Clothes_of_a_race_improve_gardeners_only_while_that_race_runs()
    {
        PlayedGame.OpenRules();
        LiveEventDef[] races = [.. LoadedData.Get<LiveEventDefModel>().All];
        Assert.NotEmpty(races);
        foreach (LiveEventDef race in races)
        {
            // One minute after the start, so that the clock is surely inside this race and not on
            // its boundary.
            clock.Now = DateTimeOffset.FromUnixTimeSeconds(race.startAt + 60);
            GardenGame game = PlayedGame.Begin().gardenGame;
            game.avatarManager.CreateDefaultLooks();
            string[] clothes = RaceRow.Of(race).Outfits;
            GearSlot[] slots = [GearSlot.Head, GearSlot.Body, GearSlot.Hand];
            // An outfit takes the slot with the same index, so a race may have three outfits at
            // most. A fourth would go beyond the end of slots.
            for (int i = 0; i < clothes.Length; i++)
            {
                game.outfitManager.GetOrCreate(clothes[i]).lvl = 0;
                game.EquipOutfit(0, slots[i], clothes[i]);
            }
            WornEffects.Follow(game);
            // The clothes are worn already, but eventId isn't set yet. These values therefore hold
            // all that the clothes give without the race.
            Dictionary<RacePerkDef, double> without = race.racePerkDefs!.ToDictionary(static perk => perk, perk => Skill(game, perk));

            game.liveEventManager.eventId = race.id;
            Assert.True(WornEffects.Follow(game));
            // Skill measures only these three types and returns 0 for others, so another type
            // would fail here. Amount is in percent: an amount of 5 must raise the value by 0.05.
            foreach (RacePerkDef perk in race.racePerkDefs!.Where(static perk => perk.racePerkType is RacePerkType.MvSpd
                or RacePerkType.InstantHarvestChance or RacePerkType.PerfectTipChance))
                Assert.Equal(without[perk] + RacePerkDefExt.Amount(perk) / 100.0, Skill(game, perk), 0.0001);

            // Only the clock changes here. The clothes and eventId stay, so the bonus must end
            // because of the time alone.
            clock.Now = DateTimeOffset.FromUnixTimeSeconds(race.endAt + 60);
            Assert.True(WornEffects.Follow(game));
            Assert.All(race.racePerkDefs!, perk => Assert.Equal(without[perk], Skill(game, perk), 0.0001));
        }
    }

    private static double Skill(GardenGame game, RacePerkDef perk)
    {
        // Takes the first gardener of the perk's category, as others may not get the bonus. A perk
        // with the category None accepts any gardener.
        Gardener gardener = Gardener.Of(UnitTemplate.GetStaffUnitTemplateIds()
            .First(id => ((StaffUnitTemplate)UnitTemplate.GetUnitById(id)!).category == perk.category
                || perk.category == StaffCategory.None));
        return perk.racePerkType switch
        {
            RacePerkType.MvSpd => ClothesBonuses.Speed(game, gardener, isCarrying: true),
            RacePerkType.InstantHarvestChance => ClothesBonuses.InstantChance(game, gardener),
            RacePerkType.PerfectTipChance => ClothesBonuses.PerfectTipChance(game, gardener),
            _ => 0,
        };
    }
}
