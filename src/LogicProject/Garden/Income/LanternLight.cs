using Tolvane.Merrowdale.Buff;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Income;

/// <summary>
/// The bonus of a gardener who carries a lantern: while it burns, for a few minutes of every half hour of play, the whole garden earns
/// more.
/// </summary>
internal static class LanternLight
{
    private const double BurnsSec = GlobalProfitAdditiveLegendaryStaffUnitTemplate.ACTIVE_MIN * 60,
        EverySec = GlobalProfitAdditiveLegendaryStaffUnitTemplate.CD_MIN * 60;
    private const float ReadSec = 4;

    internal static bool IsBurning(BaseGame game) => PlayClock.Now(game) % EverySec < BurnsSec;

    /// <summary>The lantern's factor for the value of a basket at this moment.</summary>
    internal static IdleNum Now(GardenGame game) => IsBurning(game) ? Factor(game, 1) : IdleNum.one;

    /// <summary>The lantern's average factor over time, for everything that is given in seconds of income.</summary>
    internal static IdleNum OnAverage(GardenGame game) => Factor(game, BurnsSec / EverySec);

    /// <summary>Shows a speech bubble above the gardener when the lantern is lit.</summary>
    internal static void Follow(GardenLogicContext context, BuffManager buffs)
    {
        StaffUnitTemplate? bearer = IsBurning(context.Game) ? BearerIn(context.Game) : null;
        if (!buffs.Follow("Lantern", bearer != null) || bearer == null || context.View?.GetSubView<UnitsSubView>() is not { } units)
            return;
        if (units.UnitViews.Values.FirstOrDefault(v => v.Unit?.templateId == bearer.templateId) is { } view)
            SpeechLabel.ShowInTurn(context.View, view, ScriptLocalization.Gardener.LanternLit, ReadSec);
    }

    private static IdleNum Factor(GardenGame game, double part) =>
        1 + (BearerIn(game)?.GetBonus(SpecType.StaffPerkGlobalProfitAdditive)?.dropCount ?? IdleNum.zero) * part;

    private static StaffUnitTemplate? BearerIn(GardenGame game)
    {
        foreach (CropFloorDef def in game.Template.cropFloorDefs)
            if (game.floorManager.GetFloor(def.defId) is { lvl: >= 0, staffId: { Length: > 0 } staffId }
                && UnitTemplate.GetUnitById(staffId) is StaffUnitTemplate staff
                    && staff.GetBonus(SpecType.StaffPerkGlobalProfitAdditive) != null)
                return staff;
        return null;
    }
}
