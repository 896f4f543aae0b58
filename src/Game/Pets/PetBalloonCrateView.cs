namespace Tolvane.Merrowdale.View;

/// <summary>A crate that was dropped by a balloon. It moves aside when a gardener starts to work on its floor.</summary>
public class PetBalloonCrateView : ItemView
{
    protected override void OnBound()
    {
        EventBinding.Start(this, Game!, GameView);
        this.Hook("OnInitialize").Call(Game, GameView, this);
        base.OnBound();
    }

    public override void OnUnload()
    {
        EventBinding.Stop(this);
        if (Game != null)
            this.Hook().Call(Game, GameView, this);
        base.OnUnload();
    }
}
