namespace Tolvane.Merrowdale.View;

/// <summary>Opens the page of days in a row.</summary>
public class PostHudButton : HeadsUpDisplayButton
{
    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(GardenGame, GardenGameView, this);
}
