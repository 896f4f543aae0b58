/*
 * Remembers which bear a slot belongs to and how to fetch that bear, and leaves the drawing to
 * subclasses. Initialize stores the getter and index before OnInitialize, and Unload clears them
 * only after OnUnload, so both overrides can still read them.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Base class for one slot on a bear, for an outfit or a pet.</summary>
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
        OnInitialize(game, gameView);
    }

    public virtual void Unload()
    {
        OnUnload();
        (GetAvatarFunc, AvatarIndex) = (null, -1);
    }

    public abstract void OnInitialize(BaseGame game, BaseGameView? gameView);

    public virtual void OnUnload() { }

    /// <summary>
    /// Reports the index held at that moment, which is -1 before Initialize and after Unload.
    /// </summary>
    public virtual void OnSlotButtonClick() => onSlotClick?.Invoke(AvatarIndex, outfitSlot);
}
