/*
 * Sets up the icon and the gear slots of one bear and forwards slot clicks to its own delegate.
 * The index and the avatar lookup are kept from Initialize, so that a single slot can be filled
 * again later without the caller supplying them.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows one of the player's two bears with its gear.</summary>
public class AvatarGearView : Component, IUnloadable
{
    public UIAvatarIcon? avatarIcon;
    public AvatarGearSlotView?[] slotViews = [];
    public AvatarGearSlotView.SlotClickDelegate? onSlotClick;

    private Func<int, Avatar?>? getAvatarFunc_;

    public int AvatarIndex { get; private set; } = -1;

    public void Initialize(GardenGame game, GardenGameView? gameView, Func<int, Avatar?>? getAvatarFunc, int avatarIndex)
    {
        (getAvatarFunc_, AvatarIndex) = (getAvatarFunc, avatarIndex);
        avatarIcon?.Initialize(game, gameView, getAvatarFunc?.Invoke(avatarIndex));
        foreach (AvatarGearSlotView? slot in slotViews)
        {
            if (slot == null)
                continue;
            slot.Initialize(game, gameView, getAvatarFunc, avatarIndex);
            // Subscribes once even if Initialize runs again without Unload; otherwise one click
            // would be forwarded twice.
            slot.onSlotClick -= OnSlotClick;
            slot.onSlotClick += OnSlotClick;
        }
    }

    public void RefreshSlot(GardenGame game, GardenGameView? gameView, GearSlot gearSlot)
    {
        // An empty entry compares as null, which equals no slot, and is skipped. If several views
        // share the slot, each is filled again.
        foreach (AvatarGearSlotView? slot in slotViews)
            if (slot?.gearSlot == gearSlot)
                slot.Initialize(game, gameView, getAvatarFunc_, AvatarIndex);
    }

    public virtual void Unload()
    {
        avatarIcon?.Unload();
        foreach (AvatarGearSlotView? slot in slotViews)
        {
            slot?.onSlotClick -= OnSlotClick;
            slot?.Unload();
        }
        (getAvatarFunc_, AvatarIndex) = (null, -1);
    }

    private void OnSlotClick(int avatarIndex, GearSlot gearSlot) => onSlotClick?.Invoke(avatarIndex, gearSlot);
}
