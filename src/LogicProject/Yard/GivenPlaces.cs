/*
 * Writes rewarded tiers and looks straight into the slots, without a price, and raises the same
 * events as a purchase so that views follow.
 */
using Tolvane.Merrowdale.Core;

namespace Tolvane.Merrowdale.Yards;

/// <summary>Builds places of the yard, and sets their look, when the player gets them as a reward.</summary>
internal static class GivenPlaces
{
    private static YardGame Yard => GameModes.instance!.yardGame;

    internal static void Raise(string slotId, int tier)
    {
        DecorSlot slot = Yard.decorSlotsManager.GetOrAddDecorSlotById(slotId);
        // A reward never lowers a tier that the player has already reached.
        if (slot.curTier >= tier)
            return;
        int old = slot.curTier;
        slot.curTier = tier;
        Yard.ModelEventDecorSlotUpgraded.Invoke(EventDataPool.instance.GetModelEventDecorSlotUpgradedData(slotId, old, tier));
    }

    internal static void Put(string slotId, string decorId)
    {
        DecorSlot slot = Yard.decorSlotsManager.GetOrAddDecorSlotById(slotId);
        string? old = slot.curDecorId;
        // An unbuilt place must reach tier 0 first, as choosenTier copies curTier to leave no
        // choice pending.
        Raise(slotId, 0);
        (slot.curDecorId, slot.choosenTier) = (decorId, slot.curTier);
        Yard.ModelEventDecorUpdated.Invoke(EventDataPool.instance.GetModelEventDecorUpdatedData(slotId, old!, decorId));
    }
}
