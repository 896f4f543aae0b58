using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the golden hour: what it would give, or the time left while it runs.</summary>
public class AdBoostHudButton : HeadsUpDisplayButton
{
    public Label? boostText, durationText, activeTimeText;
    public GameObject? boostActivePanel, teaIcon;
    public Image? activeTimeBar;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(game, gameView, this);
}

/// <summary>Goes back to the garden.</summary>
public class ToGardenHudButton : HeadsUpDisplayButton
{
    public UIAnchor? anchorAlert;

    public void OnButtonClick() =>
        GameView!.ViewEventGameViewStateChangeRequested?.Invoke(
            EventDataPool.instance.GetViewEventGameViewStateChangeRequestedData(GameViewState.GardenGame));

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) =>
        anchorAlert?.AddOrRemoveChild(game.IsHaveGardenAlert?.Invoke() ?? false);
}
