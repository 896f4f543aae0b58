/*
 * Shows what one bear wears in a slot. Without a callback, an avatar or a template for the worn
 * id, the slot counts as empty and its outfit info isn't filled.
 */
namespace Tolvane.Merrowdale.View;

public static class AvatarOutfitSlotViewExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, AvatarOutfitSlotView slot, Func<int, Avatar?>? getAvatar,
        int avatarIndex)
    {
        string? worn = getAvatar?.Invoke(avatarIndex)?.GetOutfitBySlot(slot.outfitSlot);
        bool isWorn = OutfitTemplate.GetById(worn) != null;
        slot.equippedPanel?.SetActive(isWorn);
        slot.unequippedPanel?.SetActive(!isWorn);
        if (isWorn)
            slot.outfitInfo?.Initialize(game, gameView, worn);
    }
}
