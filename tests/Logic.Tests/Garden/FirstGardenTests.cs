using System.Numerics;
using Merrowdale.Simulation;
using Tolvane;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests;

/// <summary>A sensible player in the first garden, by the real rules: how long things take, and that nobody has to wait.</summary>
public class FirstGardenTests
{
    private const double Minute = 60, LongestWait = 60, LongestIdle = 8;

    /// <summary>Several players, each with luck of their own that is the same every time: what they need on average hardly depends on it.</summary>
    [Fact]
    public void The_first_garden_keeps_its_pace()
    {
        const int players = 8;
        PlayedGame.OpenRules();
        (double FifthFloor, double End)[] times = [.. Enumerable.Range(1, players).Select(Play)];
        ServerTime.Source = static () => DateTimeOffset.UtcNow;

        Assert.InRange(times.Average(static t => t.FifthFloor) / Minute, 13, 16.5);
        Assert.InRange(times.Average(static t => t.End) / Minute, 27.5, 33);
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
            waited = run.Seconds < 30 * Minute && DiaryExt.CheapestPrice(run.Game) > run.Game.GetResourceCount(SpecType.Gold) ? waited + GardenRun.Step : 0;
            Assert.InRange(waited, 0, LongestWait);
            Assert.InRange(IdleSec(run, idle), 0, LongestIdle);
        }
        return (fifthFloor, run.Seconds);
    }

    /// <summary>Yard and houses set their prices by it.</summary>
    [Fact]
    public void The_players_bears_carry_as_much_honey_as_was_planned()
    {
        const double planned = 8;
        GameContent.Open(GameContent.FindFolder());
        PlayedGame.OpenRules();
        var run = new GardenRun(new DateTimeOffset(2026, 3, 1, 9, 0, 0, TimeSpan.Zero));
        IdleNum before = run.Game.GetResourceCount(SpecType.Honey);
        while (run.Seconds < 20 * Minute)
            run.Advance();
        ServerTime.Source = static () => DateTimeOffset.UtcNow;

        Assert.InRange((run.Game.GetResourceCount(SpecType.Honey) - before).Standard() / 20, planned * 0.95, planned * 1.05);
    }

    /// <summary>How long a gardener has now been standing about: neither at work nor in the line at the till.</summary>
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
