using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The gardeners of a floor are of one kind. From the second one on each has a kerchief of its own colour, so that they can be told apart.</summary>
internal static class Kerchiefs
{
    private static readonly string[] colours = ["kerchief_berry", "kerchief_sun", "kerchief_teal"];

    internal static RigLook Add(BaseGame game, Unit unit, RigLook look)
    {
        if (unit.Template is not StaffUnitTemplate || (game as GardenGame)?.floorManager.GetFloor(unit.roomTemplateId ?? "") is not { } floor)
            return look;
        int before = 0;
        foreach (Unit other in floor.unitsManager.units.Values)
            if (other.templateId == unit.templateId && other.instanceId < unit.instanceId)
                before++;
        return before == 0 ? look : look.With(("scarf", "kerchief", colours[(before - 1) % colours.Length]));
    }
}
