/*
 * Runs a hook and then requests the house view on a click, and recounts the number badge on each
 * OnUpdateFourFPS.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Button that switches to the houses that the player furnishes. Its badge counts what the player can do there.</summary>
public class ToHouseHudButton : HeadsUpDisplayButton
{
    public UIAnchor? anchorAlertCount, anchorNew;

    public override void OnUnload() => anchorNew?.Unload();

    public void OnButtonClick()
    {
        this.Hook().Call(GardenGame, GardenGameView, this);
        GameView!.ViewEventGameViewStateChangeRequested?.Invoke(
            EventDataPool.instance.GetViewEventGameViewStateChangeRequestedData(GameViewState.HouseGame));
    }

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView)
    {
        this.Hook().Call(GardenGame, GardenGameView, this);
        // While anchorNew holds a child, count is 0 even with 5 alerts, so the number badge is
        // removed. A null game or delegate also gives 0.
        int count = anchorNew is { IsHaveChild: true } ? 0 : GardenGame?.GetHouseAlertCount?.Invoke() ?? 0;
        anchorAlertCount?.AddOrRemoveChild(count > 0);
        if (count > 0)
            anchorAlertCount?.Child?.GameObject.GetComponentInChildren<Label>()?.Text =
                count.ToString(System.Globalization.CultureInfo.InvariantCulture);
    }
}
