using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The balloons that float in front of the garden's floors and bring biscuits for the pet event.</summary>
public class PetBalloonsSubView : BaseGameSubView
{
    public GameObjectPool? ballonsPool;

    public Camera? cam { get; set; }

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        this.Hook().Call(Game, GameView, this);
        cam = null;
        ballonsPool?.ReleaseAll();
        base.OnUnload();
    }
}
