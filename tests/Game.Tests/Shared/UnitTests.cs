/*
 * Checks how units move and how their events travel. Most tests open a garden, put a unit on a
 * floor, give its AI a list of move actions and call OnUpdate by hand in steps of 0.1 seconds, so
 * distances can be calculated exactly. Speeds come from the test rule GetMoveSpeed. The last test
 * works on the shared event pool and needs no unit.
 */
using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.EventsData;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Tests.Logic;

public class UnitTests : GardenFixture
{
    [Fact]
    public void A_unit_walks_its_path_at_its_speed_and_stands_on_the_target()
    {
        (GardenGame game, GardenGameAI ai) = OpenGarden();
        Unit unit = Enter(game, "F1", "Maple");
        int steps = 0;
        game.ModelEventUnitMoved.Subscribe(_ => steps++);
        // The first path is 4 long and the second 3. At speed 2 a step covers 0.2, so the whole
        // walk takes about 35 updates.
        unit.ai.aiActions = [Walk(default, new(3, 0), new(3, 1)), Walk(new(3, 1), new(0, 1))];

        for (int i = 0; i < 10; i++)
            unit.ai.OnUpdate(ai.context, 0.1f, unit);
        // Ten updates of 0.2 bring the unit to X = 2, still on the first stretch.
        Assert.Equal(2, unit.pos.X, 0.001f);
        // The limit keeps a unit that never gets idle from hanging the test.
        for (int i = 0; i < 60 && !unit.ai.IsIdle; i++)
            unit.ai.OnUpdate(ai.context, 0.1f, unit);
        Assert.Equal(new Vector2(0, 1), unit.pos);
        Assert.InRange(steps, 35, 45);
    }

    [Fact]
    public void A_unit_walks_a_short_gap_between_path_and_target_and_jumps_over_a_long_one()
    {
        (GardenGame game, GardenGameAI ai) = OpenGarden();
        Unit unit = Enter(game, "F1", "Maple");
        (Vector2 near, Vector2 far) = (new(1.5f, 0), new(9, 0));
        // The first path stops 0.5 before its target, the second 7 before it.
        unit.ai.aiActions =
        [
            new AIActionMove(default, near, new WalkPath(default, new(1, 0)), 1),
            new AIActionMove(near, far, new WalkPath(near, new(2, 0)), 2)
        ];
        Vector2 before = default;
        while (!unit.ai.aiActions[0].isCompleted)
        {
            before = unit.pos;
            unit.ai.OnUpdate(ai.context, 0.1f, unit);
        }
        // The unit was already on the target before the update that completed the action, so it
        // walked the short gap.
        Assert.Equal((near, near), (before, unit.pos));

        while (!unit.ai.IsIdle)
        {
            before = unit.pos;
            unit.ai.OnUpdate(ai.context, 0.1f, unit);
        }
        // One update earlier the unit stood at the end of its path, X = 2, so it crossed the long
        // gap in a single update.
        Assert.Equal((2, far), (before.X, unit.pos));
    }

    [Fact]
    public void A_unit_with_a_speed_of_zero_still_moves_slowly_along_its_path()
    {
        (GardenGame game, GardenGameAI ai) = OpenGarden();
        Unit snail = Enter(game, "F1", "Snail");
        snail.ai.aiActions = [Walk(default, new(1, 0))];
        for (int i = 0; i < 100; i++)
            snail.ai.OnUpdate(ai.context, 0.1f, snail);
        // Ten seconds pass on a path of length 1. The unit must have left the start but not
        // arrived, so its speed is above zero and below 0.1.
        Assert.InRange(snail.pos.X, 0.01f, 0.99f);
    }

    [Fact]
    public void Events_of_a_unit_that_has_left_the_floor_are_not_forwarded()
    {
        (GardenGame game, _) = OpenGarden();
        Unit unit = Enter(game, "F2", "Maple");
        Assert.Equal("F2", game.GetFloorIdByUnitId(unit.instanceId));
        int steps = 0;
        game.ModelEventUnitMoved.Subscribe(_ => steps++);
        unit.MoveTo(1, 1);
        game.floorManager.GetFloor("F2")!.UnitExitFloor(unit);
        // This move comes after the exit and must not raise the count above 1.
        unit.MoveTo(2, 2);
        Assert.Equal((1, null), (steps, game.GetUnit(unit.instanceId)));
    }

    [Fact]
    public void The_event_pool_does_not_reuse_a_payload_that_is_still_in_use()
    {
        EventDataPool pool = EventDataPool.instance;
        ModelEventGuideCompletedData pinned = pool.GetModelEventGuideCompletedData("pinned"),
            free = pool.GetModelEventGuideCompletedData("free");
        // The use count is what keeps a payload out of reuse. The other payload has none and
        // returns to the pool during the eight seconds below.
        pinned.IncUseCount();
        for (int i = 0; i < 80; i++)
            pool.OnUpdate(0.1f);
        Assert.Same(free, pool.GetModelEventGuideCompletedData("new"));
        Assert.NotSame(pinned, pool.GetModelEventGuideCompletedData("newer"));
        Assert.Equal("pinned", pinned.guideId);
        // Releases the payload, because the pool is shared and would otherwise keep it in use
        // after the test.
        pinned.DecUseCount();
    }

    /// <summary>
    /// Needs at least one point, since the first and last become the start and target of the move.
    /// </summary>
    private static AIActionMove Walk(params Vector2[] points) => new(points[0], points[^1], new WalkPath(points), 1);
}
