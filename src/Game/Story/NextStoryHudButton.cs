namespace Tolvane.Merrowdale.View;

/// <summary>Shows that a guest is waiting to tell a story.</summary>
public class NextStoryHudButton : HeadsUpDisplayButton
{
    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(GardenGame, GardenGameView, this);
}
