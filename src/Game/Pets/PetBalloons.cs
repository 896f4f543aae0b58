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

/// <summary>One balloon, or some with a crate. Where it flies is told by the rules.</summary>
public class PetBalloonView : GameObjectPoolChild
{
    public enum Sizes { Single = 0, SinglePlusCrate = 1, DoublePlusCrate = 2, TriplePlusCrate = 3, SuperPlusCrate = 4 }

    public SpriteRenderer? SingleBalloon;
    public SpriteSelector? SingleBalloonSelector;
    public SpriteRenderer? SmallCrateBalloon;
    public SpriteSelector? SmallCrateSelector;
    public SpriteRenderer? SuperCrateBalloon;
    public SelectableObject? selectableObj;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public Camera? Camera { get; private set; }

    /// <summary>The picture of this size.</summary>
    public SpriteRenderer? VisibleSprite { get; set; }

    /// <summary>Each balloon has its own place in the wind.</summary>
    public Vector3 WindMapShift { get; set; }

    /// <summary>Answers the next place for the time since the last frame.</summary>
    public Func<float, PetBalloonView, Vector3>? UpdatePositionFunc { get; set; }

    public void Initialize(BaseGame game, BaseGameView gameView, Camera? camera, Sizes size)
    {
        (Game, GameView, Camera) = (game, gameView, camera);
        this.Hook().Call(game, gameView, this, camera, size);
    }

    /// <summary>It flies back to where balloons come from.</summary>
    public override void Unload()
    {
        (Game, GameView, Camera, VisibleSprite, UpdatePositionFunc, WindMapShift) = (null, null, null, null, null, Vector3.Zero);
        base.Unload();
    }

    protected override void EachFrame()
    {
        if (UpdatePositionFunc != null)
            Transform.Position = UpdatePositionFunc(Clock.Delta, this);
    }

    protected override void Activated() => selectableObj?.onClick.AddListener(OnClicked);

    protected override void Deactivated() => selectableObj?.onClick.RemoveListener(OnClicked);

    private void OnClicked() => this.Hook().Call(Game, GameView, this);
}

/// <summary>A crate that was let down from a balloon. It makes room when a gardener starts on its floor.</summary>
public class PetBalloonCrateView : ItemView
{
    public override void Initialize(BaseGame game, BaseGameView gameView, BaseRoomView roomView, Item item)
    {
        base.Initialize(game, gameView, roomView, item);
        (game as GardenGame)?.ModelEventFloorChoosenGardener.Set(OnModelEventFloorChoosenGardener, isListening: true);
    }

    public override void OnUnload()
    {
        (Game as GardenGame)?.ModelEventFloorChoosenGardener.Set(OnModelEventFloorChoosenGardener, isListening: false);
        base.OnUnload();
    }

    private void OnModelEventFloorChoosenGardener(ModelEventFloorChoosenGardenerData data) => this.Hook().Call(Game, GameView, this, data);
}

/// <summary>A crate that is fuller than usual: more of it for a cup of tea, or for gems.</summary>
public class PetBalloonRareFindDialog : GamePanel<GardenGame, GardenGameView>
{
    public Label? CurrentAmountLabel;
    public UICostButton? TakeButton, GemsButton, AdsButton;
    public UIAnchor? AnchorResourceList;

    public void Initialize(GardenGame game, GardenGameView gameView, IdleNum lootAmount)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, lootAmount);
    }

    protected override void Unloading() => AnchorResourceList?.Unload();
}
