/*
 * Shows the bears' gear in three nested levels: room, bear and slot. Clicks travel upwards, from
 * the slot's button through the bear's delegate to the room's, with the bear's index and the slot
 * unchanged. Avatars are looked up through a function passed down to the slots, so the views hold
 * no avatar of their own. Unload passes down the same levels and undoes the subscriptions.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>One place of a bear for gear.</summary>
public class AvatarGearSlotView : Component, IUnloadable
{
    public delegate void SlotClickDelegate(int avatarIndex, GearSlot gearSlot);

    public GearSlot gearSlot;
    public GameObject? unequippedPanel, equippedPanel;
    public UIButton? slotButton;
    public UIGearInfo? gearInfo;
    public SlotClickDelegate? onSlotClick;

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

    /// <summary>
    /// Paired with the removal in Deactivated, so that an inactive slot doesn't react and a
    /// reactivated one isn't registered twice.
    /// </summary>
    protected override void Activated() => slotButton?.onClick.AddListener(OnSlotButtonClick);

    protected override void Deactivated() => slotButton?.onClick.RemoveListener(OnSlotButtonClick);

    private void OnSlotButtonClick() => onSlotClick?.Invoke(AvatarIndex, gearSlot);
}

/// <summary>One of the two bears with its gear.</summary>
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
        // Without a lookup function the icon is given null as its avatar.
        avatarIcon?.Initialize(game, gameView, getAvatarFunc?.Invoke(avatarIndex));
        foreach (AvatarGearSlotView? slot in slotViews)
        {
            if (slot == null)
                continue;
            slot.Initialize(game, gameView, getAvatarFunc, avatarIndex);
            // Initialize can run repeatedly on the same slots. Removing first, which does nothing
            // if the handler is absent, keeps one subscription: after two calls, a click is still
            // forwarded once.
            slot.onSlotClick -= OnSlotClick;
            slot.onSlotClick += OnSlotClick;
        }
    }

    /// <summary>
    /// Uses the lookup and index stored by Initialize, so it has to run after that and before
    /// Unload, which resets them to null and -1.
    /// </summary>
    public void RefreshSlot(GardenGame game, GardenGameView? gameView, GearSlot gearSlot)
    {
        foreach (AvatarGearSlotView? slot in slotViews)
            if (slot?.gearSlot == gearSlot)
                slot.Initialize(game, gameView, getAvatarFunc_, AvatarIndex);
    }

    public virtual void Unload()
    {
        avatarIcon?.Unload();
        foreach (AvatarGearSlotView? slot in slotViews)
        {
            // Detaches this view only; handlers that others added to the slot stay.
            slot?.onSlotClick -= OnSlotClick;
            slot?.Unload();
        }
        (getAvatarFunc_, AvatarIndex) = (null, -1);
    }

    private void OnSlotClick(int avatarIndex, GearSlot gearSlot) => onSlotClick?.Invoke(avatarIndex, gearSlot);
}

/// <summary>Both bears with their gear.</summary>
public class AvatarDressingRoomView : Component, IUnloadable
{
    public AvatarGearView?[] avatarGearViews = [];
    public AvatarGearSlotView.SlotClickDelegate? onSlotClick;

    private Func<int, Avatar?>? getAvatarFunc_;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView? gameView, Func<int, Avatar?>? getAvatarFunc)
    {
        (Game, GameView, getAvatarFunc_) = (game, gameView, getAvatarFunc);
        // Only the subscriptions are made here; the bear views aren't initialized by this loop.
        foreach (AvatarGearView? view in avatarGearViews)
        {
            view?.onSlotClick -= OnAvatarGearSlotClick;
            view?.onSlotClick += OnAvatarGearSlotClick;
        }
        this.Hook().Call(game, gameView, this);
    }

    /// <summary>
    /// Asks the function on each call, so the result follows its current answer; null when no
    /// function is set.
    /// </summary>
    public Avatar? GetAvatarByIndex(int avatarIndex) => getAvatarFunc_?.Invoke(avatarIndex);

    public virtual void Unload()
    {
        foreach (AvatarGearView? view in avatarGearViews)
        {
            view?.onSlotClick -= OnAvatarGearSlotClick;
            view?.Unload();
        }
        (Game, GameView, getAvatarFunc_) = (null, null, null);
    }

    private void OnAvatarGearSlotClick(int avatarIndex, GearSlot gearSlot) => onSlotClick?.Invoke(avatarIndex, gearSlot);
}
