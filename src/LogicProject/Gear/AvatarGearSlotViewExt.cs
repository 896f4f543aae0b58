/*
 * Fills one gear slot of a bear, showing either the worn piece or the empty look.
 */
namespace Tolvane.Merrowdale.View;

public static class AvatarGearSlotViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, AvatarGearSlotView slot, Func<int, Avatar?>? getAvatar,
        int avatarIndex)
    {
        // A missing lookup, bear or piece makes the whole chain null, which ends as an empty slot.
        Gear? worn = getAvatar?.Invoke(avatarIndex)?.GetGearBySlot(game, slot.gearSlot);
        // Gear that the catalogue no longer has counts as an empty slot.
        if (GearTemplate.GetById(worn?.templateId) == null)
            worn = null;
        // The two conditions are opposites, so one panel shows at a time.
        slot.equippedPanel?.SetActive(worn != null);
        slot.unequippedPanel?.SetActive(worn == null);
        if (worn != null)
            slot.gearInfo?.Initialize(game, gameView, worn.gid);
    }
}
