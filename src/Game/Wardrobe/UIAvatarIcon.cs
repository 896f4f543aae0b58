using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A player's bear as it is dressed now.</summary>
public class UIAvatarIcon : Component, IUnloadable
{
    public RigImage? figure;

    public Avatar? Avatar { get; private set; }

    public void Initialize(BaseGame? game, BaseGameView? gameView, Avatar? avatar)
    {
        Avatar = avatar;
        this.Hook().Call(game, gameView, this);
    }

    public void Unload() => Avatar = null;
}
