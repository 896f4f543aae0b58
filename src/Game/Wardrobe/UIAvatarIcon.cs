using Lantern;
using Tolvane.Merrowdale.Core;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Draws an avatar with its current outfit. For the player's own two bears it is enough to set <see cref="own"/> in the template.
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
