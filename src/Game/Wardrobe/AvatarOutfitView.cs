/*
 * Draws one bear as an icon plus slots, all fed by the same getter and index. Initialize passes
 * these down and subscribes to the slots, whose clicks are then raised again through this view's
 * own onSlotClick. Unload undoes both and forgets the getter.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>One of the two bears with its outfit slots.</summary>
public class AvatarOutfitView : Component, IUnloadable
{
    public UIAvatarIcon? avatarIcon;
    public List<AvatarOutfitSlotViewBase> slotViews = [];
    public Action<int, GearSlot>? onSlotClick;

    private Func<int, Avatar?>? getAvatarFunc_;

    public int AvatarIndex { get; private set; } = -1;

    public void Initialize(BaseGame game, BaseGameView? gameView, Func<int, Avatar?>? getAvatarFunc, int avatarIndex)
    {
        (getAvatarFunc_, AvatarIndex) = (getAvatarFunc, avatarIndex);
        // Without a getter the icon receives a null avatar.
        avatarIcon?.Initialize(game, gameView, getAvatarFunc?.Invoke(avatarIndex));
        foreach (AvatarOutfitSlotViewBase slot in slotViews.Where(static s => s.IsAlive()))
        {
            slot.Initialize(game, gameView, getAvatarFunc, avatarIndex);
            // Unsubscribing first keeps one subscription when Initialize runs twice; otherwise one
            // click would be reported twice.
            slot.onSlotClick -= OnSlotClick;
            slot.onSlotClick += OnSlotClick;
        }
    }

    /// <summary>
    /// Redraws the matching slots with the stored getter, so Initialize must have run before. The
    /// icon and the subscriptions stay as they are.
    /// </summary>
    public void RefreshSlot(BaseGame game, BaseGameView? gameView, GearSlot outfitSlot)
    {
        foreach (AvatarOutfitSlotViewBase slot in slotViews.Where(s => s.IsAlive() && s.outfitSlot == outfitSlot))
            slot.Initialize(game, gameView, getAvatarFunc_, AvatarIndex);
    }

    public void Unload()
    {
        avatarIcon?.Unload();
        foreach (AvatarOutfitSlotViewBase slot in slotViews.Where(static s => s.IsAlive()))
        {
            slot.onSlotClick -= OnSlotClick;
            slot.Unload();
        }
        (getAvatarFunc_, AvatarIndex) = (null, -1);
    }

    private void OnSlotClick(int avatarIndex, GearSlot slot) => onSlotClick?.Invoke(avatarIndex, slot);
}
