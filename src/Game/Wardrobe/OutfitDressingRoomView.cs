/*
 * Ties the two bear views together and passes their slot clicks on to whoever listens to
 * onSlotClick, such as the wardrobe panel. Initialize stores the getter, connects the views and
 * then lets a hook do the rest; Unload takes it all apart again.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows both bears with their outfits.</summary>
public class OutfitDressingRoomView : Component, IUnloadable
{
    public List<AvatarOutfitView> avatarOutfitViews = [];
    public Action<int, GearSlot>? onSlotClick;

    private Func<int, Avatar?>? getAvatarFunc_;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    // The pets beside the bears. Not used by the shipped logic module.
    public UIPetInfo? PetInfoYou { get; set; }

    public UIPetInfo? PetInfoPartner { get; set; }

    public void Initialize(BaseGame game, BaseGameView? gameView, Func<int, Avatar?>? getAvatarFunc)
    {
        (Game, GameView, getAvatarFunc_) = (game, gameView, getAvatarFunc);
        foreach (AvatarOutfitView view in avatarOutfitViews.Where(static v => v.IsAlive()))
        {
            // Removing before adding prevents doubled click reports when the room is initialized
            // again without Unload.
            view.onSlotClick -= OnSlotClick;
            view.onSlotClick += OnSlotClick;
        }
        this.Hook().Call(game, gameView, this);
    }

    /// <summary>
    /// Yields null while the room has no getter; otherwise the getter decides which indices are
    /// valid.
    /// </summary>
    public Avatar? GetAvatarByIndex(int index) => getAvatarFunc_?.Invoke(index);

    public void Unload()
    {
        // Views that are no longer alive are skipped here as in Initialize.
        foreach (AvatarOutfitView view in avatarOutfitViews.Where(static v => v.IsAlive()))
        {
            view.onSlotClick -= OnSlotClick;
            view.Unload();
        }
        (Game, GameView, getAvatarFunc_, PetInfoYou, PetInfoPartner) = (null, null, null, null, null);
    }

    private void OnSlotClick(int avatarIndex, GearSlot slot) => onSlotClick?.Invoke(avatarIndex, slot);
}
