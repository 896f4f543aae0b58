using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A single balloon, or a crate that hangs from one or more balloons. The rules move it.</summary>
public class PetBalloonView : GameObjectPoolChild
{
    public enum Sizes { Single = 0, SinglePlusCrate = 1, DoublePlusCrate = 2, TriplePlusCrate = 3, SuperPlusCrate = 4 }

    public SpriteRenderer? SingleBalloon;
    public SpriteSelector? SingleBalloonSelector;
    public SpriteRenderer? SmallCrateBalloon;
    public SpriteSelector? SmallCrateSelector;
    public SpriteRenderer? SuperCrateBalloon;
    [Calls("OnClicked")] public SelectableObject? selectableObj;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public Camera? Camera { get; set; }

    /// <summary>The sprite that fits the balloon's size. The sprites for other sizes are hidden.</summary>
    public SpriteRenderer? VisibleSprite { get; set; }

    /// <summary>Only Y is used: a random phase of the up and down movement, in radians, so that balloons don't move in step.</summary>
    public Vector3 WindMapShift { get; set; }

    /// <summary>Function of the rules that returns the balloon's next position, given the seconds since the last frame.</summary>
    public Func<float, PetBalloonView, Vector3>? UpdatePositionFunc { get; set; }

    public void Initialize(BaseGame game, BaseGameView gameView, Camera? camera, Sizes size)
    {
        (Game, GameView, Camera) = (game, gameView, camera);
        this.Hook().Call(game, gameView, this, camera, size);
    }

    /// <summary>Returns the balloon to its pool.</summary>
    public override void Unload()
    {
        // The pool calls this method again when it takes the balloon back. Call the rule only the first time.
        if (Game != null)
            this.Hook().Call(Game, GameView, this);
        (Game, GameView, Camera, VisibleSprite, UpdatePositionFunc, WindMapShift) = (null, null, null, null, null, Vector3.Zero);
        base.Unload();
    }

    protected override void EachFrame()
    {
        if (UpdatePositionFunc != null)
            Transform.Position = UpdatePositionFunc(Clock.Delta, this);
    }
}
