namespace Tolvane.Merrowdale.View;

/// <summary>A crate that was let down from a balloon. It makes room when a gardener starts on its floor.</summary>
public class PetBalloonCrateView : ItemView
{
    public override void Initialize(BaseGame game, BaseGameView gameView, BaseRoomView roomView, Item item)
    {
        base.Initialize(game, gameView, roomView, item);
        Hearing.Start(this, game, gameView);
    }

    public override void OnUnload()
    {
        Hearing.Stop(this);
        base.OnUnload();
    }
}
