namespace Tolvane.Merrowdale.AI;

/// <summary>Gear: levels from spare pieces, and new pieces from blueprints.</summary>
public class GearGardenAISubController : AISubController
{
    public void LvlUpGear(long targetGid, List<long> feederGids) => this.Hook().Call(this, context, targetGid, feederGids);

    public Gear? CraftBlueprint(long blueprintGid, List<long> feederGids) => this.Hook().Ask((Gear?)null, this, context, blueprintGid, feederGids);

    public long[]? FindFeedersForBlueprint(long blueprintGid) => this.Hook().Ask((long[]?)null, this, context, blueprintGid);
}
