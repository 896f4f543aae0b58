/*
 * Shows one gear slot of the bear with the given index. Initialize stores the index and the avatar
 * lookup before a hook fills the slot, and Unload resets both.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>One slot for gear on a bear.</summary>
public class AvatarGearSlotView : Component, IUnloadable
{
    public delegate void SlotClickDelegate(int avatarIndex, GearSlot gearSlot);

    public GearSlot gearSlot;
    public GameObject? unequippedPanel, equippedPanel;
    public UIButton? slotButton;
    public UIGearInfo? gearInfo;
    public SlotClickDelegate? onSlotClick;

    /// <summary>
    /// Stays -1 while the slot belongs to no bear; it is passed along with a click so that the
    /// listener knows which bear is meant.
    /// </summary>
    public int AvatarIndex { get; private set; } = -1;

    public Func<int, Avatar?>? GetAvatarFunc { get; private set; }

    public void Initialize(GardenGame game, GardenGameView? gameView, Func<int, Avatar?>? getAvatarFunc, int avatarIndex)
    {
        (GetAvatarFunc, AvatarIndex) = (getAvatarFunc, avatarIndex);
        this.Hook().Call(game, gameView, this, getAvatarFunc, avatarIndex);
    }

    public virtual void Unload()
    {
        gearInfo?.Unload();
        (GetAvatarFunc, AvatarIndex) = (null, -1);
    }

    private void OnSlotButtonClick() => onSlotClick?.Invoke(AvatarIndex, gearSlot);
}
