/*
 * Tests the data of timed events: daily pet crates, predicted race scores, race journal entries,
 * the saved tower climb and the cookie map. Time comes from the stopped clock of the base class,
 * so a test moves to another day, or back, through SetTime. Tests about saving pass the object
 * through Reload and check the copy, which shows what serialization keeps.
 */
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests.Model;

public class EventTests : GameFixture
{
    private const long Day = 86400;

    [Fact]
    public void Crates_come_each_day_of_the_event_and_not_outside_it()
    {
        Define<PetEventDefModel>($$"""[{"id":"cat","petTemplateId":"Cat","startAt":{{Start}},"endAt":{{Start + 5 * Day}}}]""");
        var pets = new PetEventManager();
        pets.ResetToNewEvent("cat");
        // Halfway through the third day, the next refresh falls on the following full day counted
        // from the event's start, Start + 3 * Day.
        SetTime(Start + Day * 5 / 2);
        Assert.Equal((20, Start + 3 * Day), (pets.GetFloorCrateCharges(), pets.GetFloorCrateRefreshAt()));
        // Taking 25 from 20 stops at 0, so no debt is carried over and the next day begins with
        // the full 20.
        pets.ModFloorCrateCharges(-25);
        Assert.Equal(0, pets.GetFloorCrateCharges());
        SetTime(Start + 3 * Day);
        Assert.Equal(20, pets.GetFloorCrateCharges());
        pets.ModFloorCrateCharges(-2);
        // The event ended after five days. No new crates arrive on day six, but the 18 left over
        // remain.
        SetTime(Start + 6 * Day);
        Assert.Equal(18, pets.GetFloorCrateCharges());
        pets.ResetToNewEvent("gone");
        Assert.Equal(0, pets.GetFloorCrateCharges());
    }

    [Fact]
    public void Rival_scores_are_capped_near_the_players_score_and_new_points_count_immediately()
    {
        dbLeaderboardEntry<Avatar>[] entries =
        [
            new() { pid = "far", score = 90_000 }, new() { pid = "near", score = 60 }, new() { pid = "me", score = 100 }
        ];
        RaceAuxManager.ClientPredictLeaderboardScores("me", 20, "", entries);
        // The player's 20 new points are added at once, giving 120. The array itself is sorted by
        // the predicted score, highest first.
        Assert.Equal([("far", 2387.0), ("me", 120.0), ("near", 60.0)], entries.Select(e => (e.pid!, e.aiScore)));
        // The scores of rivals are capped in relation to the player's. Capped rivals keep their order, and the others their score.
        entries =
        [
            new() { pid = "me" }, new() { pid = "near", score = 200 }, new() { pid = "second", score = 6000 },
            new() { pid = "first", score = 9000 }
        ];
        RaceAuxManager.ClientPredictLeaderboardScores("me", 0, "", entries);
        // Both leaders are capped to the same 1067, so their order must come from their real
        // scores: first, with 9000, stays ahead of second although it stands later in the input.
        Assert.Equal([("first", 1067.0), ("second", 1067.0), ("near", 200.0), ("me", 0.0)], entries.Select(e => (e.pid!, e.aiScore)));
        // An empty leaderboard, without even the player, must pass without an exception.
        RaceAuxManager.ClientPredictLeaderboardScores("me", 0, "", []);
    }

    [Fact]
    public void Race_entries_get_unique_IDs_even_if_the_clock_is_set_back()
    {
        var race = new LiveEventManager();
        // This entry is gone from the journal after the reset, but its id must still be
        // remembered, or ids made after the clock change could repeat or fall below it.
        race.AddNewRaceEntry(5, 1, 2, 3, 4);
        race.ResetToNewEvent("next");
        // The clock is set back by a day. New entries must still get higher IDs than earlier ones.
        SetTime(Start - Day);
        race.AddNewRaceEntry(7, 1, 2, 3, 4);
        race.AddNewRaceEntry(8, 1, 2, 3, 4);
        // The ids start from the time in milliseconds and go up by one when the clock gives no
        // higher value.
        Assert.Equal([Start * 1000ul + 1, Start * 1000ul + 2], race.raceJournal.Select(e => e.uid));
        // The unknown id 99 is ignored. With the first entry removed, only the 8 points of the
        // second are left.
        race.RemoveJournalEntries([race.raceJournal[0].uid, 99]);
        Assert.Equal(8, race.GetRacePtsDelta());
    }

    [Fact]
    public void A_started_tower_climb_is_saved_with_its_rewards()
    {
        var tower = new PetTowerData(2) { CurrentLine = 1, AdsWatched = 2 };
        tower.Lines[0] = new PetTowerGridLineData
        {
            Boxes = [
            new PetTowerGridItemData { Coord = new Vector2Int(1, 0), State = PetTowerGridItemData.States.picked }]
        };
        // Loot of the same kind is added up, so 3 and 5 gems become a single entry of 8.
        tower.AddLoot(LootChest.ChestGems(3));
        tower.AddLoot(LootChest.ChestGems(5));
        var pets = new PetEventManager();
        pets.SetDataStoreValue("tower", tower);

        PetTowerData saved = Reload(pets).GetDataStoreValue<PetTowerData>("tower", null!);
        Assert.Equal((2, 1, 2), (saved.LinesCount, saved.CurrentLine, saved.AdsWatched));
        Assert.Equal([LootChest.ChestGems(8)], saved.Loot);
        Assert.True(saved.GetLineData(0)!.pickedBox!.IsBomb);
        // A clone starts with no ads watched and has loot of its own: the gem added to it must not
        // change the 8 in the saved data.
        PetTowerData ahead = saved.Clone();
        ahead.AddLoot(LootChest.ChestGems(1));
        Assert.Equal((0, 8.0), (ahead.AdsWatched, saved.Loot[0].dropCount.Standard()));
    }

    [Fact]
    public void A_cookie_treasure_is_revealed_when_all_cells_above_it_are_broken()
    {
        var map = new CookieCrackerMap(3, 3, 10, 1, []);
        // Each cell has six neighbours, as on a hexagonal grid.
        Assert.Equal([new(1, 1), new(2, 0), new(3, 0), new(3, 1), new(3, 2), new(2, 2)], new CookieCrackerMap().GetAdjacentPosDumb(2, 1));
        var treasure = new CookieCrackerTreasure { pos = [new Vector2Int(2, 1), new Vector2Int(3, 1)] };
        map.hiddenTreasures.Add(treasure);
        map.GetGrid(2, 1)!.hp = 1;
        Assert.False(map.IsTreasureRevealed(treasure));
        map = Reload(map);
        // Reload returns a new map with its own treasures, so the check below takes the treasure
        // from that map and not from the local variable.
        map.GetGrid(2, 1)!.hp = 0;
        Assert.True(map.IsTreasureRevealed(map.hiddenTreasures[0]));
        Assert.True(map.IsHasHiddenTreasureOnGrid(2, 1));
    }
}
