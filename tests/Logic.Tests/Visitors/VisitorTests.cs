/*
 * Checks when visitors arrive, where they stand and what they and the boosts bring. Most tests
 * begin a game through PlayedGame, then either create visitors directly through the garden's AI or
 * call OnUpdate in small steps until they come. Steps are simulated time, so long waits pass
 * quickly, and a GameClock replaces the server time where the date or an absence matters. The last
 * test compares the income of two simulated gardens that differ only in a boost.
 */
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Away;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Tests;

public sealed class VisitorTests : IDisposable
{
    /// <summary>
    /// Limit in seconds of game time for tests that wait for arrivals. They multiply it by their
    /// steps per second: 20 for steps of 0.05 seconds, 4 for steps of 0.25.
    /// </summary>
    private const int LongestWaitSec = 900;
    /// <summary>
    /// The least distance between two visitors, 110 pixels converted to the units of unit
    /// positions.
    /// </summary>
    private const float ShoulderRoom = 110 / GardenPlaces.PixelsPerUnit;

    public void Dispose() => Scenes.Clear();

    [Theory]
    [InlineData(24, 456)]
    [InlineData(3600, 20)]
    public void Restarting_the_game_does_not_make_the_visitor_Aunt_Truffle_arrive_earlier(int awaySec, int expectedSec)
    {
        GameModes modes = PlayedGame.Begin();
        // The moment of leaving is recorded before the clock moves on, so the game finds itself
        // away for awaySec.
        TimeAway.Stamp(modes.gardenGame);
        using var clock = new GameClock(ServerTime.Utc.AddSeconds(awaySec));
        InvestorGardenAISubController feature = modes.gardenGameAI.GetAISubController<InvestorGardenAISubController>()!;
        Assert.Equal(20, feature.secTillInvestor);
        // Initializing the feature a second time stands for the restart. After 24 seconds away the
        // wait must be far longer than the 20 seconds of a fresh start, and only a long absence
        // brings those back.
        feature.Initialize(modes.gardenGameAI.context);
        Assert.InRange(feature.secTillInvestor, expectedSec - 1, expectedSec + 1);
    }

    [Fact]
    public void The_visitor_Aunt_Truffle_gives_a_new_garden_enough_gold_for_its_first_floor()
    {
        GameModes modes = PlayedGame.Begin();
        InvestorGardenAISubController feature = modes.gardenGameAI.GetAISubController<InvestorGardenAISubController>()!;
        // The visitor is created at once instead of being awaited, so the test itself must tell
        // the feature its id and put it into the reward state.
        feature.investorInstanceId = modes.gardenGameAI.CreateNewInvestor();
        modes.gardenGame.GetUnit(feature.investorInstanceId)!.SetUnitState(new UnitStateInvestorReward(60));
        Assert.True(feature.GetOrGenInvestorReward()!.dropCount
            >= modes.gardenGame.GetFloorUnlockCost(modes.gardenGame.Template.cropFloorDefs[0].defId));
    }

    [Fact]
    public void A_reused_unit_sprite_stands_at_its_own_position()
    {
        PlayedGame.OpenRules();
        GameContent.Open(GameContent.FindFolder());
        GardenGameView view = GameObject.Instantiate(Templates.Load<GardenGameView>("garden/game")!);
        var modes = new GameModes(view);
        modes.Load(new PlayerData());
        modes.PostInitialize();
        Unit florist = modes.gardenGame.GetUnit(modes.gardenGameAI.CreateNewStoryUnit("FloristStoryUnitTemplate"))!;
        for (int i = 0; i < 10; i++)
            FrameLoop.Run(0.05f);
        // The sprite is kept in a variable because the test looks at it again after its unit has
        // left.
        UnitSprite figure = view.GetSubView<UnitsSubView>()!.GetUnitView(florist.instanceId)!.UnitSprite!;
        Assert.NotEqual(default, figure.Transform.LocalPosition);
        modes.gardenGame.floorManager.GetFloor(florist.roomTemplateId!)!.UnitExitFloor(florist);
        // An offset left over from the florist would shift the next unit that uses this sprite.
        Assert.Equal(default, figure.Transform.LocalPosition);
    }

    [Fact]
    public void A_golden_hour_of_maximum_length_uses_up_no_tea_break()
    {
        GardenGame game = PlayedGame.Begin().gardenGame;
        double longest = 0;
        // The count of tea breaks starts at 0 in each round, so it tells whether this one request
        // took a break.
        for (int cup = 0, poured = 0; cup < 40; cup++, poured = 0)
        {
            double before = Boosts.SecLeft(game, Boosts.GoldenHour);
            GoldenHour.Request(game, (_, answer) =>
            {
                poured++;
                answer(AdViewState.Success);
            });
            longest = Boosts.SecLeft(game, Boosts.GoldenHour);
            // Each request extends the golden hour by its full duration; the first one is free. At the limit of four hours, no tea break is
            // taken and nothing is added.
            Assert.Equal(poured > 0 || cup == 0 ? GoldenHour.Sec(game) : 0, longest - before, 3);
        }
        // The limit must be reached exactly, at 14400 seconds, not just approached.
        Assert.Equal(4 * 3600, longest, 3);
    }

    [Fact]
    public void All_kinds_of_visitors_arrive()
    {
        GameModes modes = PlayedGame.Begin();
        GardenGame game = modes.gardenGame;
        game.metaPerksManager.GetOrAddPerk("Renown").lvl = 9;
        game.floorManager.GetOrAddFloor(game.Template.cropFloorDefs[0].defId).lvl = 0;
        // The last entry is no template id, so the lookup in the loop does not find it. It is
        // removed only when a guest is seen waiting for a crop.
        List<string> missing = ["InvestorUnitTemplate", "WendelBoostUnitTemplate", "SkipperBoostUnitTemplate", "a guest with a wish"];
        for (int i = 0; i < LongestWaitSec * 20 && missing.Count > 0; i++)
        {
            modes.OnUpdate(0.05f);
            // Having been seen once is enough: a visitor may leave again before the others arrive.
            missing.RemoveAll(who => game.GetUnitIdByTemplateId(who) >= 0);
            if (GuestTable.GuestIds.Any(guest => game.GetUnit(game.GetUnitIdByTemplateId(guest))?.unitState is UnitStateWaitForCrop))
                missing.Remove("a guest with a wish");
        }
        Assert.Empty(missing);
    }

    /// <summary>A visitor who leaves makes room for the next, and visitors never overlap.</summary>
    [Fact]
    public void Visitors_stand_side_by_side()
    {
        GameModes modes = PlayedGame.Begin();
        GardenGame game = modes.gardenGame;
        Unit truffle = game.GetUnit(modes.gardenGameAI.CreateNewInvestor())!,
            wendel = game.GetUnit(modes.gardenGameAI.CreateNewHarvestSpd())!;
        Assert.True(MathF.Abs(truffle.pos.X - wendel.pos.X) >= ShoulderRoom);

        game.floorManager.GetFloor(truffle.roomTemplateId!)!.UnitExitFloor(truffle);
        Unit next = game.GetUnit(modes.gardenGameAI.CreateNewInvestor())!;
        // The unit that left still holds its old position, which the next visitor must take over
        // exactly.
        Assert.Equal(truffle.pos, next.pos);
    }

    [Fact]
    public void In_a_full_lounge_guests_take_turns_and_never_overlap()
    {
        GameModes modes = PlayedGame.Begin();
        GardenGame game = modes.gardenGame;
        HashSet<string> seen = [];
        for (int i = 0; i < LongestWaitSec * 4 && seen.Count < GuestTable.GuestIds.Length; i++)
        {
            modes.OnUpdate(0.25f);
            // Guests who are absent ask to visit in every step. Not all need to fit in at once, so
            // those present are collected in "seen" over time.
            foreach (string who in GuestTable.GuestIds.Where(who => !game.IsHaveUnitByTemplateId(who)))
                Arrivals.VisitInTurn(modes.gardenGameAI.context, who);
            string[] here = [.. GuestTable.GuestIds.Where(game.IsHaveUnitByTemplateId)];
            seen.UnionWith(here);
            // Sorted by position, so comparing neighbours is enough. Places 0, 2 and 5 give the
            // pairs (2, 0) and (5, 2).
            float[] places = [.. here.Select(who => game.GetUnit(game.GetUnitIdByTemplateId(who))!.pos.X).Order()];
            Assert.All(places.Skip(1).Zip(places), static next => Assert.True(next.First - next.Second >= ShoulderRoom));
        }
        Assert.Equal(GuestTable.GuestIds.Length, seen.Count);
    }

    /// <summary>Measured with a full till, where Mama Bear's speed limits the income.</summary>
    [Theory]
    [InlineData(Boosts.MvSpd)]
    [InlineData(Boosts.HarvestSpd)]
    public void Paid_boosts_raise_the_income_of_a_busy_garden(string boost) =>
        Assert.InRange(GoldInAWhile(boost) / GoldInAWhile(null), 1.15, 1.6);

    /// <summary>
    /// Returns the gold gained in 1200 seconds, with null for no boost. Clock, seed, save and staff
    /// are the same in each run, so the ratio of two results shows the effect of the boost alone.
    /// </summary>
    private static double GoldInAWhile(string? boost)
    {
        // In a few minutes, luck with guests and tips would change the income as much as a boost.
        const int sec = 1200;
        // A fixed date, since events of the calendar change the income.
        using var clock = new GameClock(new DateTimeOffset(2026, 12, 20, 12, 0, 0, TimeSpan.Zero));
        PlayedGame.OpenRules();
        // Set before the game is created and loaded, so that luck drawn during loading is repeated
        // too.
        GlobalRandom.State = RandomState.FromSeed(1);
        var modes = new GameModes();
        modes.Load(Saves.OldSaveTests.Read());
        modes.PostInitialize();
        GardenGame game = modes.gardenGame;
        foreach (CropFloorDef def in game.Template.cropFloorDefs)
            game.floorManager.GetOrAddFloor(def.defId).staffCount = 6;
        // The boost lasts for the whole measurement. If it ended earlier, the ratio would shrink.
        if (boost != null)
            Boosts.Extend(game, boost, sec, sec);
        IdleNum before = game.GetResourceCount(SpecType.Gold);
        // 24000 steps of 0.05 seconds make up the 1200 seconds.
        for (int i = 0; i < sec * 20; i++)
            modes.OnUpdate(0.05f);
        return (game.GetResourceCount(SpecType.Gold) - before).Standard();
    }
}
