namespace Tolvane.Merrowdale.View;

/// <summary>Button that opens the panel with the daily streak: the rewards for playing on consecutive days.</summary>
public class PostHudButton : HeadsUpDisplayButton
{
    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(GardenGame, GardenGameView, this);
}
