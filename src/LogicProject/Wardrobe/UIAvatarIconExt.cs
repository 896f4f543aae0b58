/*
 * Keeps the figure in an avatar icon dressed as its avatar, at set-up and again whenever an outfit
 * or costume changes.
 */
namespace Tolvane.Merrowdale.View;

public static class UIAvatarIconExt
{
    private const string MamaBear = "MamaBearGuestUnitTemplate";

    public static void Initialize(BaseGame game, BaseGameView gameView, UIAvatarIcon icon, Avatar? avatar)
    {
        // This kind of icon takes its look from a fixed unit id and ignores the avatar. For other
        // icons, a missing avatar leaves the look unchanged.
        if (icon.own == UIAvatarIcon.Own.MamaBear)
            icon.figure?.Look = AvatarLooks.Of(game, MamaBear);
        else if (icon.figure != null && avatar != null)
            icon.figure.Look = AvatarLooks.Of(game, avatar);
    }

    public static void OnModelEventOutfitEquipped(BaseGame game, BaseGameView gameView, UIAvatarIcon icon,
        ModelEventOutfitEquippedData data) => Initialize(game, gameView, icon, icon.Avatar);

    public static void OnModelEventSkinChanged(BaseGame game, BaseGameView gameView, UIAvatarIcon icon, ModelEventSkinChangedData data) =>
        Initialize(game, gameView, icon, icon.Avatar);
}
