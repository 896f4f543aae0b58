/*
 * Joins the views of the bears into one: it forwards their slot clicks to its own delegate and
 * looks up avatars through the function given to Initialize. It doesn't initialize the gear views
 * itself before calling the hook.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows both of the player's bears with their gear.</summary>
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
        foreach (AvatarGearView? view in avatarGearViews)
        {
            // Removing a handler that isn't there does nothing, so this keeps exactly one
            // subscription however often Initialize runs.
            view?.onSlotClick -= OnAvatarGearSlotClick;
            view?.onSlotClick += OnAvatarGearSlotClick;
        }
        this.Hook().Call(game, gameView, this);
    }

    /// <summary>
    /// Null before Initialize and after Unload, as well as when the function finds no avatar.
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
