/*
 * Carries the claimed chest, which is null until the sender assigns it.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ModelEventAfkRewardsClaimedData : EventData
{
    public LootChest reward = null!;
}
