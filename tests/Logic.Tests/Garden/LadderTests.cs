/*
 * Runs a stored save in steps of a twentieth of a second, 30 seconds to settle and 300 to measure.
 * Every step checks the climbing on each floor, while an event counts the baskets that reach the
 * till, to be compared at the end with the rate that GardenIncome predicts.
 */
using Merrowdale.Tests.Saves;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests;

public sealed class LadderTests : IDisposable
{
    private const float Step = 1 / 20f, Warm = 30, Watched = 300;

    private readonly GameClock clock = new(OldSaveTests.SavedAt);

    public void Dispose() => clock.Dispose();

    /// <summary>
    /// Plays a save with 34 gardeners on seven floors: only one gardener per floor climbs at a time, and none changes height suddenly.
    /// </summary>
    [Fact]
    public void One_gardener_per_floor_climbs_at_a_time_and_delivers_all_its_income()
    {
        PlayedGame.OpenRules();
        var modes = new GameModes();
        modes.Load(OldSaveTests.Read());
        modes.PostInitialize();
        GardenGame game = modes.gardenGame;
        int baskets = 0;
        var heights = new Dictionary<Unit, float>();
        for (float sec = 0; sec < Warm + Watched; sec += Step)
        {
            modes.OnUpdate(Step);
            // True only in the step that crosses the 30 seconds, so the handler is subscribed once
            // and earlier baskets are left out. Math.Max ignores the drops in the till's count,
            // which would otherwise cancel deliveries.
            if (sec < Warm && sec + Step >= Warm)
                game.ModelEventItemBoxUpdated.Subscribe(till => baskets += Math.Max(0, till.newItemCount - till.oldItemCount));
            foreach (Floor floor in game.floorManager.floors.Values)
            {
                foreach (Unit unit in floor.unitsManager.units.Values)
                {
                    // Converts the change of height to floors per second: a tenth of a floor in
                    // one step of 0.05 s is 2, just within the limit. A unit seen for the first
                    // time has no earlier height to compare.
                    if (unit.moveState is MoveStateClimbLadder && heights.TryGetValue(unit, out float before))
                        Assert.InRange(MathF.Abs(unit.pos.Y - before) / GardenPlaces.FloorHeight / Step, 0, 2.01f);
                    heights[unit] = unit.pos.Y;
                }
                // Only units with the gardeners' dispatcher count, so others may climb at the same
                // time.
                Assert.InRange(floor.unitsManager.units.Values.Count(static u => u.moveState is MoveStateClimbLadder
                    && u.ai.defaultAIDispatcher == GardenerDispatch.Id), 0, 1);
            }
        }
        // With a predicted rate of 2 per second, 600 baskets are expected in 300 seconds, and 510
        // to 660 pass.
        Assert.InRange(baskets / Watched / GardenIncome.Of(game).DeliveriesPerSec, 0.85, 1.1);
    }
}
