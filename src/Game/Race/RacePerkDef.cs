/*
 * Describes a race perk by type, tier and category. Without arguments, the type is the marker
 * REGULAR_PERKS_START (0).
 */
namespace Tolvane.Merrowdale.Template;

public class RacePerkDef
{
    public RacePerkType racePerkType;
    public int tier;
    public StaffCategory category;

    public RacePerkDef() { }

    public RacePerkDef(RacePerkType racePerkType, int tier, StaffCategory category) =>
        (this.racePerkType, this.tier, this.category) = (racePerkType, tier, category);
}
