using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Button for the golden hour, a temporary boost of income. Shows the income factor or, while the boost runs, the time left.
/// </summary>
public class AdBoostHudButton : HeadsUpDisplayButton, IHasTooltip
{
    public Label? boostText, durationText, activeTimeText;
    public GameObject? boostActivePanel, teaIcon;
    public Image? activeTimeBar;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(game, gameView, this);
}

/// <summary>Button that returns to the garden from another mode.</summary>
public class ToGardenHudButton : HeadsUpDisplayButton
{
    public UIAnchor? anchorAlert;

    public void OnButtonClick() =>
        GameView!.ViewEventGameViewStateChangeRequested?.Invoke(
            EventDataPool.instance.GetViewEventGameViewStateChangeRequestedData(GameViewState.GardenGame));

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) =>
        anchorAlert?.AddOrRemoveChild(game.IsHaveGardenAlert?.Invoke() ?? false);
}
