namespace Tolvane.Merrowdale.View;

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
