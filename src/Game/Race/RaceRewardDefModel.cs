/*
 * Finds race rewards by type in a dictionary built on first use; unknown types give null.
 */
namespace Tolvane.StaticData;

public class RaceRewardDefModel : ListDataModel<RaceRewardDef>
{
    private Dictionary<RaceRewardType, RaceRewardDef>? dataById;

    public RaceRewardDef? GetByType(RaceRewardType rewardType) =>
        (dataById ??= IndexBy(static d => d.rewardType)).GetValueOrDefault(rewardType);
}
