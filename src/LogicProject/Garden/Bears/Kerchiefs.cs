using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Dresses the gardeners of a floor differently, since they look alike otherwise: the second one wears a coloured kerchief, all further
/// ones a hat as well.
/// </summary>
internal static class Kerchiefs
{
    private static readonly string[] colours = ["kerchief_berry", "kerchief_sun", "kerchief_teal"];

    /// <summary>Hats for the third gardener and all further ones; their sprites are taken from other bears.</summary>
    private static readonly (string Slot, string Part, string Pictures)[] hats =
    [
        ("hat", "hat_beanie", "juniper"), ("hat", "hat_straw", "maple"), ("hat", "hat_scarf", "clover")
    ];

    /// <summary>A bear whose face nobody has seen: its own hat covers the eyes, so it never wears another.</summary>
    private const string Faceless = "UmberStaffUnitTemplate";

    internal static RigLook Add(BaseGame game, Unit unit, RigLook look)
    {
        if (unit.Template is not StaffUnitTemplate
            || (game as GardenGame)?.floorManager.GetFloor(unit.roomTemplateId ?? "") is not { } floor)
            return look;
        int before = 0;
        foreach (Unit other in floor.unitsManager.units.Values)
            if (other.templateId == unit.templateId && other.instanceId < unit.instanceId)
                before++;
        if (before == 0)
            return look;
        (string, string, string) kerchief = ("scarf", "kerchief", colours[(before - 1) % colours.Length]);
        return before == 1 || unit.templateId == Faceless ? look.With(kerchief) : look.With(kerchief, hats[before % hats.Length]);
    }
}
