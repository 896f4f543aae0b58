using Lantern;
using Tolvane.Merrowdale.Core;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Draws an avatar with its current outfit. If the template file sets <see cref="own"/>, the widget shows one of the player's two bears or
/// Mama Bear without a call of <see cref="Initialize"/>.
/// </summary>
public class UIAvatarIcon : Component, IUnloadable
{
    public enum Own { None, You, Partner, MamaBear }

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
        if (own == Own.None || GameModes.instance is not { isLoadComplete: true, gardenGame: var game })
            return;
        Initialize(game, null, own switch
        {
            Own.You => game.avatarManager.you,
            Own.Partner => game.avatarManager.partner,
            _ => null,
        });
        EventBinding.Start(this, game, null);
    }

    protected override void Deactivated() => EventBinding.Stop(this);
}
