/*
 * Initialises each bear's view with its position in the list as avatar index, so the order of the
 * list decides which bear is shown where.
 */
namespace Tolvane.Merrowdale.View;

public static class OutfitDressingRoomViewExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, OutfitDressingRoomView room)
    {
        for (int i = 0; i < room.avatarOutfitViews.Count; i++)
            room.avatarOutfitViews[i].Initialize(game, gameView, room.GetAvatarByIndex, i);
    }
}
