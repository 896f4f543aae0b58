using System.Numerics;
using Merrowdale.Simulation;
using Tolvane;
using Tolvane.Merrowdale.Balance;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests;

/// <summary>Plays the first garden by the real rules: how long each part takes, and that there is always something to do.</summary>
public class FirstGardenTests
{
    private const double Minute = 60, LongestWait = 60, LongestIdle = 8, LongestDelay = 240;

    /// <summary>Averages several players, each with a fixed random seed, so that the result hardly depends on chance.</summary>
    [Fact]
    public void The_first_garden_takes_an_average_player_about_half_an_hour()
    {
        const int players = 8;
        using var clock = new GameClock();
        PlayedGame.OpenRules();
        (double FifthFloor, double End)[] times = [.. Enumerable.Range(1, players).Select(Play)];

        Assert.InRange(times.Average(static t => t.FifthFloor) / Minute, 13, 16.5);
        Assert.InRange(times.Average(static t => t.End) / Minute, 27.5, 33);
    }

    /// <summary>
    /// The number of finished quests after which each feature appears, as designed. Some appear a little later, so that the player sees
    /// only one new feature at a time.
    /// </summary>
    private static readonly (string What, int Quests)[] promised =
    [
        ("Gold", 0), ("Settings", 0), ("Quest", 0), ("AutoUpgrade", 1), ("Gems", 2), ("GardenPerks", 3), ("Guests", 4), ("ButtonGuest", 6),
        ("ThimbleGuest", 6), ("Gold on a floor", 6), ("Investor", 7), ("NextStory", 7), ("Heart", 8), ("YardDoor", 9), ("AdBoost", 10),
        ("Crate on a floor", 10), ("WendelBoost", 12), ("GardenPrestige", 13), ("Store", 14), ("BattlePass", 16), ("Post", 16),
        ("Bears", 22), ("ToHouse", 24),
    ];

    private static readonly string[] gates =
    [
        "Gems", "GardenPerks", "Heart", "YardDoor", "GardenPrestige", "Store", "BattlePass", "Post", "Bears"
    ];

    [Fact]
    public void Each_button_appears_when_planned_and_never_two_within_a_minute()
    {
        using var clock = new GameClock();
        PlayedGame.OpenRules();
        var run = new GardenRun(new DateTimeOffset(2026, 3, 1, 9, 0, 0, TimeSpan.Zero));
        var player = new SensiblePlayer(run);
        int QuestsDone() => run.Game.playerStatsManager.GetPlayerStat(PlayerStat.QuestCompleted, 0);
        var seen = new Dictionary<string, double>();
        var dueAt = new List<double>();
        var sights = new Sights(run, what => seen[what] = run.Seconds);
        while (QuestsDone() <= promised[^1].Quests && run.Seconds < 90 * Minute)
        {
            run.Advance();
            while (dueAt.Count <= QuestsDone())
                dueAt.Add(run.Seconds);
            sights.Look();
            player.Play();
        }
        sights.End();

        Assert.Empty(promised.Select(static p => p.What).Except(seen.Keys));
        Assert.All(promised, p => Assert.InRange(seen[p.What] - dueAt[p.Quests], 0, LongestDelay));
        double[] openings = [.. gates.Select(gate => seen[gate]).Order()];
        Assert.All(openings.Zip(openings.Skip(1)),
            static pair => Assert.True(pair.Second - pair.First > 59, $"at {pair.First:0} and at {pair.Second:0} s"));
    }

    private static (double FifthFloor, double End) Play(int luck)
    {
        var run = new GardenRun(new DateTimeOffset(2026, 3, 1, 9, 0, 0, TimeSpan.Zero), luck);
        var player = new SensiblePlayer(run);
        string garden = run.Game.gardenTemplateId;
        double fifthFloor = 0, waited = 0;
        var idle = new Dictionary<long, (Vector2 Place, double Since)>();
        while (run.Game.gardenTemplateId == garden && run.Seconds < 90 * Minute)
        {
            run.Advance();
            player.Play();
            if (fifthFloor == 0 && run.Game.IsFloorUnlocked(run.Game.Template.cropFloorDefs[^1].defId))
                fifthFloor = run.Seconds;
            waited = run.Seconds < 30 * Minute && DiaryExt.CheapestPrice(run.Game) > run.Game.GetResourceCount(SpecType.Gold)
                ? waited + GardenRun.Step
                : 0;
            Assert.InRange(waited, 0, LongestWait);
            Assert.InRange(IdleSec(run, idle), 0, LongestIdle);
        }
        return (fifthFloor, run.Seconds);
    }

    /// <summary>
    /// The honey that the player's bears earn at different heart levels. The prices of the yard and the houses are based on it, and the
    /// game promises players that hearts raise it.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(4, 1.25)]
    [InlineData(20, 1.5)]
    [InlineData(36, 1.75)]
    public void The_players_bears_earn_the_planned_honey_at_each_heart_level(int heartLvl, double more)
    {
        using var clock = new GameClock();
        GameContent.Open(GameContent.FindFolder());
        PlayedGame.OpenRules();
        var run = new GardenRun(new DateTimeOffset(2026, 3, 1, 9, 0, 0, TimeSpan.Zero));
        run.Game.SetHeartLvl(heartLvl);
        IdleNum before = run.Game.GetResourceCount(SpecType.Honey);
        while (run.Seconds < 20 * Minute)
            run.Advance();

        double planned = Rules.HoneyPerMin * more;
        Assert.InRange((run.Game.GetResourceCount(SpecType.Honey) - before).Standard() / 20, planned * 0.95, planned * 1.05);
    }

    /// <summary>The longest time that a gardener has been idle, neither at work nor queueing at the till.</summary>
    private static double IdleSec(GardenRun run, Dictionary<long, (Vector2 Place, double Since)> idle)
    {
        double longest = 0;
        foreach (Floor floor in run.Game.floorManager.floors.Values)
            foreach (Unit unit in floor.unitsManager.units.Values)
            {
                if (unit.Template is not StaffUnitTemplate)
                    continue;
                if (unit.unitState is not UnitStateIdle || !idle.TryGetValue(unit.instanceId, out var last) || last.Place != unit.pos)
                    idle[unit.instanceId] = (unit.pos, run.Seconds);
                else
                    longest = Math.Max(longest, run.Seconds - last.Since);
            }
        return longest;
    }
}
