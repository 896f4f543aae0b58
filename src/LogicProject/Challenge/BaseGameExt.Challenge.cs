/*
 * Stores the box's items before raising the event, so that a listener which reads the store data
 * finds the new contents.
 */
namespace Tolvane.Merrowdale.Model;

public static partial class BaseGameExt
{
    /// <summary>Sets the contents of the daily furniture box.</summary>
    public static void SetChallengeGachaItems(this BaseGame game, LootChest[] items)
    {
        game.storeManager.challengeHStoreData.gachaItems = items;
        game.ModelEventChallengeGachaItemsUpdated.Invoke(EventDataPool.instance.GetModelEventChallengeGachaItemsUpdatedData(items));
    }
}
