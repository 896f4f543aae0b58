namespace Tolvane.Merrowdale.View;

public static class AvatarGearSlotViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, AvatarGearSlotView slot, Func<int, Avatar?>? getAvatar, int avatarIndex)
    {
        Gear? worn = getAvatar?.Invoke(avatarIndex)?.GetGearBySlot(game, slot.gearSlot);
        slot.equippedPanel?.SetActive(worn != null);
        slot.unequippedPanel?.SetActive(worn == null);
        if (worn != null)
            slot.gearInfo?.Initialize(game, gameView, worn.gid);
    }
}
