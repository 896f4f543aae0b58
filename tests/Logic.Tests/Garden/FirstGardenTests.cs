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

    [Fact]
    public void The_first_garden_keeps_its_pace()
    {
        GameContent.Open(GameContent.FindFolder());
        GameContent.OpenRules(Lantern.Assets.Folder);
        var run = new GardenRun(new DateTimeOffset(2026, 3, 1, 9, 0, 0, TimeSpan.Zero));
        var player = new SensiblePlayer(run);
        string garden = run.Game.gardenTemplateId;
        double fifthFloor = 0, waited = 0, longestWait = 0, longestIdle = 0;
        var idle = new Dictionary<long, (Vector2 Place, double Since)>();
        while (run.Game.gardenTemplateId == garden && run.Seconds < 90 * Minute)
        {
            run.Advance();
            player.Play();
            if (fifthFloor == 0 && run.Game.IsFloorUnlocked(run.Game.Template.cropFloorDefs[^1].defId))
                fifthFloor = run.Seconds;
            if (run.Seconds < 30 * Minute)
            {
                waited = Purse.CheapestPrice(run.Game) > run.Game.GetResourceCount(SpecType.Gold) ? waited + GardenRun.Step : 0;
                longestWait = Math.Max(longestWait, waited);
            }
            longestIdle = Math.Max(longestIdle, IdleSec(run, idle));
        }
        ServerTime.Source = static () => DateTimeOffset.UtcNow;

        Assert.InRange(fifthFloor / Minute, 12, 22);
        Assert.InRange(run.Seconds / Minute, 25, 40);
        Assert.InRange(longestWait, 0, LongestWait);
        Assert.InRange(longestIdle, 0, LongestIdle);
    }

    /// <summary>Yard and houses set their prices by it.</summary>
    [Fact]
    public void The_players_bears_carry_as_much_honey_as_was_planned()
    {
        const double planned = 8;
        GameContent.Open(GameContent.FindFolder());
        GameContent.OpenRules(Lantern.Assets.Folder);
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
