/*
 * Gives each gear view the shared bear lookup and its own position, so the array's order decides
 * which bear a view shows.
 */
namespace Tolvane.Merrowdale.View;

public static class AvatarDressingRoomViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, AvatarDressingRoomView room)
    {
        for (int i = 0; i < room.avatarGearViews.Length; i++)
            room.avatarGearViews[i]?.Initialize(game, gameView, room.GetAvatarByIndex, i);
    }
}
