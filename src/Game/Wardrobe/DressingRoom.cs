/*
 * Shows both bears as nested views: the room holds bear views, and a bear view holds an icon and
 * slots for outfits or pets. Slots and bear views are given a getter and an index, so a slot can
 * ask for the current avatar whenever it is redrawn. Clicks travel upwards from the slot button
 * through the slot, the bear view and the room to the room's onSlotClick, carrying the bear's
 * index and the slot. Unloading travels downwards, and each level drops its references.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A player's bear as it is dressed now.</summary>
public class UIAvatarIcon : Component, IUnloadable
{
    public RigImage? figure;

    public Avatar? Avatar { get; private set; }

    public void Initialize(BaseGame? game, BaseGameView? gameView, Avatar? avatar)
    {
        // Stored before the hook runs, because the hook receives only this icon and has to read
        // the avatar from it.
        Avatar = avatar;
        this.Hook().Call(game, gameView, this);
    }

    public void Unload() => Avatar = null;
}

/// <summary>One place of the body that something can be worn on.</summary>
public abstract class AvatarOutfitSlotViewBase : Component, IUnloadable
{
    public GearSlot outfitSlot;
    public GameObject? unequippedPanel, equippedPanel;
    public UIButton? slotButton;
    public Action<int, GearSlot>? onSlotClick;

    public int AvatarIndex { get; private set; } = -1;

    public Func<int, Avatar?>? GetAvatarFunc { get; private set; }

    public void Initialize(BaseGame game, BaseGameView? gameView, Func<int, Avatar?>? getAvatarFunc, int avatarIndex)
    {
        (GetAvatarFunc, AvatarIndex) = (getAvatarFunc, avatarIndex);
        // Runs after the getter and index are stored, since the overrides pass both on to their
        // hooks.
        OnInitialize(game, gameView);
    }

    public virtual void Unload()
    {
        // The subclass cleans up first, while the getter and index are still set.
        OnUnload();
        (GetAvatarFunc, AvatarIndex) = (null, -1);
    }

    public abstract void OnInitialize(BaseGame game, BaseGameView? gameView);

    public virtual void OnUnload() { }

    public virtual void OnSlotButtonClick() => onSlotClick?.Invoke(AvatarIndex, outfitSlot);

    /// <summary>
    /// Paired with the removal in Deactivated, so that switching the slot off and on does not leave
    /// two listeners on the button.
    /// </summary>
    protected override void Activated() => slotButton?.onClick.AddListener(OnSlotButtonClick);

    protected override void Deactivated() => slotButton?.onClick.RemoveListener(OnSlotButtonClick);
}

public class AvatarOutfitSlotView : AvatarOutfitSlotViewBase
{
    public UIOutfitInfo? outfitInfo;

    /// <summary>
    /// Hook looks up its rule by the name of the calling method, so renaming this method would
    /// break the link.
    /// </summary>
    public override void OnInitialize(BaseGame game, BaseGameView? gameView) => this.Hook().Call(game, gameView, this, GetAvatarFunc, AvatarIndex);

    public override void OnUnload() => outfitInfo?.Unload();
}

public class AvatarOutfitPetSlotView : AvatarOutfitSlotViewBase
{
    /// <summary>Somebody would come along.</summary>
    public GameObject? availablePetPanel;

    public UIPetInfo? petInfo;

    public override void OnInitialize(BaseGame game, BaseGameView? gameView) => this.Hook().Call(game, gameView, this, GetAvatarFunc, AvatarIndex);

    public override void OnUnload() => petInfo?.Unload();
}

/// <summary>One of the two bears with its places.</summary>
public class AvatarOutfitView : Component, IUnloadable
{
    public UIAvatarIcon? avatarIcon;
    public List<AvatarOutfitSlotViewBase> slotViews = [];
    public Action<int, GearSlot>? onSlotClick;

    /// <summary>
    /// Kept so that RefreshSlot can redraw a slot later without being given the getter again.
    /// </summary>
    private Func<int, Avatar?>? getAvatarFunc_;

    public int AvatarIndex { get; private set; } = -1;

    public void Initialize(BaseGame game, BaseGameView? gameView, Func<int, Avatar?>? getAvatarFunc, int avatarIndex)
    {
        (getAvatarFunc_, AvatarIndex) = (getAvatarFunc, avatarIndex);
        // The icon gets the avatar itself, fetched once here, so a different avatar behind the
        // getter reaches it only through another Initialize.
        avatarIcon?.Initialize(game, gameView, getAvatarFunc?.Invoke(avatarIndex));
        foreach (AvatarOutfitSlotViewBase slot in slotViews.Where(static s => s.IsAlive()))
        {
            slot.Initialize(game, gameView, getAvatarFunc, avatarIndex);
            // Removing a handler that is not there does nothing, so this pair leaves exactly one
            // subscription however often Initialize runs.
            slot.onSlotClick -= OnSlotClick;
            slot.onSlotClick += OnSlotClick;
        }
    }

    /// <summary>
    /// Touches only living slots of the given kind. It does not unload them first or redraw the
    /// icon, and after Unload it would hand them a null getter and index -1.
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
            // Detached before unloading, so the slot no longer holds a reference to this view.
            slot.onSlotClick -= OnSlotClick;
            slot.Unload();
        }
        (getAvatarFunc_, AvatarIndex) = (null, -1);
    }

    private void OnSlotClick(int avatarIndex, GearSlot slot) => onSlotClick?.Invoke(avatarIndex, slot);
}

/// <summary>Both bears before the mirror.</summary>
public class OutfitDressingRoomView : Component, IUnloadable
{
    public List<AvatarOutfitView> avatarOutfitViews = [];
    public Action<int, GearSlot>? onSlotClick;

    private Func<int, Avatar?>? getAvatarFunc_;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView? gameView, Func<int, Avatar?>? getAvatarFunc)
    {
        (Game, GameView, getAvatarFunc_) = (game, gameView, getAvatarFunc);
        // Only connects the clicks of the bear views; it does not initialize them.
        foreach (AvatarOutfitView view in avatarOutfitViews.Where(static v => v.IsAlive()))
        {
            view.onSlotClick -= OnSlotClick;
            view.onSlotClick += OnSlotClick;
        }
        // Comes last, so the hook finds the game, the getter and the click handlers in place.
        this.Hook().Call(game, gameView, this);
    }

    /// <summary>
    /// Gives null before Initialize and after Unload, as there is no getter then.
    /// </summary>
    public Avatar? GetAvatarByIndex(int index) => getAvatarFunc_?.Invoke(index);

    public void Unload()
    {
        foreach (AvatarOutfitView view in avatarOutfitViews.Where(static v => v.IsAlive()))
        {
            view.onSlotClick -= OnSlotClick;
            // Also unloads the bear's icon and slots, so the room does not reach into them itself.
            view.Unload();
        }
        (Game, GameView, getAvatarFunc_) = (null, null, null);
    }

    private void OnSlotClick(int avatarIndex, GearSlot slot) => onSlotClick?.Invoke(avatarIndex, slot);
}
