/*
 * Compares gardeners in a garden loaded from an old save, once by calculation and once by play.
 * RateWith asks GardenIncome for the expected rate, while the other test runs the game frame by
 * frame and counts the baskets that reach the till. Both put gardeners in place through Hire,
 * which must happen before the first OnUpdate.
 */
using Merrowdale.Tests.Saves;
using Tolvane;
using Tolvane.Merrowdale.Balance;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests;

/// <summary>What gardeners with a bonus for walking speed bring to a garden with seven floors.</summary>
public sealed class FastGardenerTests : IDisposable
{
    private const string Epic = "DashStaffUnitTemplate", Legendary = "ZephyrStaffUnitTemplate";
    private const float Step = 1 / 20f, Warm = 30, Watched = 300;

    /// <summary>
    /// Set to the moment of the save, so no time away lies between saving and loading.
    /// </summary>
    private readonly GameClock clock = new(OldSaveTests.SavedAt);
    private readonly GameModes modes = new();

    public FastGardenerTests()
    {
        PlayedGame.OpenRules();
        modes.Load(OldSaveTests.Read());
        modes.PostInitialize();
    }

    public void Dispose() => clock.Dispose();

    [Fact]
    public void A_fast_gardener_brings_about_as_much_as_one_who_sells_better()
    {
        double ordinary = RateWith("MapleStaffUnitTemplate");
        // Compares what each gardener adds beyond an ordinary one, so 1 means that both bonuses
        // are worth the same.
        Assert.InRange((RateWith(Epic) - ordinary) / (RateWith("SaffronStaffUnitTemplate") - ordinary), 0.7, 1.4);
    }

    /// <summary>The till is far too small for all these deliveries, but Mama Bear counts it whenever a fast gardener comes.</summary>
    [Theory]
    [InlineData(Epic)]
    [InlineData(Legendary)]
    public void Fast_gardeners_do_not_wait_at_a_full_till_and_deliver_all_their_income(string staffId)
    {
        GardenGame game = modes.gardenGame;
        // Without the lounge's perks the till keeps its basic size, which makes it the bottleneck.
        game.floorManager.GetFloor(game.Template.loungeFloorDef.defId)!.perksUnlocked = null;
        Hire(staffId, game.Template.cropFloorDefs.Length);
        int baskets = 0;
        for (float sec = 0; sec < Warm + Watched; sec += Step)
        {
            modes.OnUpdate(Step);
            // Subscribes once, in the step that crosses the 30 seconds of warm-up. Counting
            // ignores drops in the till's content, as those are Mama Bear emptying it.
            if (sec < Warm && sec + Step >= Warm)
                game.ModelEventItemBoxUpdated.Subscribe(till => baskets += Math.Max(0, till.newItemCount - till.oldItemCount));
        }
        double perSec = GardenIncome.Of(game).DeliveriesPerSec;
        // Makes sure the case is a hard one: deliveries exceed twice what a till emptied once per
        // TillCountSec could take.
        Assert.True(perSec > 2 * game.GetItemBoxCapacity(ItemBoxDef.MAMA_BEAR_ITEM_BOX_ID) / Rules.TillCountSec);
        Assert.InRange(baskets / Watched / perSec, 0.85, 1.1);
    }

    private double RateWith(string staffId)
    {
        Hire(staffId, 1);
        return GardenIncome.Of(modes.gardenGame).Rate.Standard();
    }

    /// <summary>Replaces the gardeners of the lowest floors, before the game has created them.</summary>
    private void Hire(string staffId, int floors)
    {
        foreach (CropFloorDef def in modes.gardenGame.Template.cropFloorDefs.Take(floors))
            modes.gardenGame.floorManager.GetFloor(def.defId)!.staffId = staffId;
        // The staff ids were written directly into the floors, so the stored income figures have
        // to be worked out again.
        GardenIncome.Of(modes.gardenGame).Invalidate();
    }
}
