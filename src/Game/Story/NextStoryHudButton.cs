namespace Tolvane.Merrowdale.View;

/// <summary>Button that shows which guest is waiting to tell a story, and opens the dialog for starting it.</summary>
public class NextStoryHudButton : HeadsUpDisplayButton
{
    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(GardenGame, GardenGameView, this);
}
