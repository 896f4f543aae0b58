namespace Tolvane.Merrowdale.View;

public static class UIAvatarIconExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, UIAvatarIcon icon, Avatar? avatar)
    {
        if (icon.figure != null && avatar != null)
            icon.figure.Look = AvatarLooks.Of(game, avatar);
    }
}
