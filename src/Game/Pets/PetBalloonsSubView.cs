using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Balloons that carry biscuits past the house.</summary>
public class PetBalloonsSubView : BaseGameSubView
{
    public GameObjectPool? ballonsPool;

    public Camera? cam { get; set; }

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public void SpawnBalloon(Vector3 position, PetBalloonView.Sizes size) => this.Hook().Call(Game, GameView, this, position, size);

    public override void OnUnload()
    {
        cam = null;
        ballonsPool?.ReleaseAll();
        base.OnUnload();
    }
}
