/*
 * Admits events with no group flags, or with a bit in common with the player's flags, which are
 * fetched once and cached.
 */
namespace Tolvane.StaticData;

public class PetEventDefModel : ScheduleModel<PetEventDef>
{
    private int? groups;

    protected override bool IsForPlayer(PetEventDef def) =>
        def.grpFlags == 0 || (def.grpFlags & (groups ??= ConfigUtil.GetEventGrpFlag_Pets())) > 0;
}
