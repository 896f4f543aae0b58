using Lantern;
using Tolvane.Merrowdale.Core;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Draws an avatar with its current outfit. If the template file sets <see cref="own"/>, the widget shows one of the player's two bears
/// without a call of <see cref="Initialize"/>.
/// </summary>
public class UIAvatarIcon : Component, IUnloadable
{
    public enum Own { None, You, Partner }

    public RigImage? figure;
    public Own own;

    public Avatar? Avatar { get; private set; }

    public void Initialize(BaseGame? game, BaseGameView? gameView, Avatar? avatar)
    {
        Avatar = avatar;
        this.Hook().Call(game, gameView, this, avatar);
    }

    public void Unload() => Avatar = null;

    protected override void Activated()
    {
        if (own != Own.None && GameModes.instance is { isLoadComplete: true, gardenGame: var game })
            Initialize(game, null, own == Own.You ? game.avatarManager.you : game.avatarManager.partner);
    }
}
