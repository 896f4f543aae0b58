namespace Tolvane.Merrowdale.Template;

public class RacePerkDef
{
    public RacePerkType racePerkType;
    public int tier;
    public StaffCategory category;
}
