namespace Tolvane.Merrowdale.View;

public static class UIAvatarIconExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, UIAvatarIcon icon)
    {
        if (icon.figure != null && icon.Avatar != null)
            icon.figure.Look = AvatarLooks.Of(game, icon.Avatar);
    }
}
