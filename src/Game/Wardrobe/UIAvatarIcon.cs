using Lantern;
using Tolvane.Merrowdale.Core;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// A player's bear as it is dressed now. The player's own two need nobody who names them: the template says which one it is.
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
