/*
 * Refreshes the sign and the alert of the yard's entrance about once per second, through
 * EachFrame, and asks HudGate whether the yard is open. OnButtonClick sends the request to change
 * to the yard's game view.
 */
using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The way from the lounge into the yard; it is there from the first story on.</summary>
public class YardDoor : Component
{
    private const int FromQuest = 9;

    public UIButton? button;
    public GameObject? sign, alert;

    private float checkInSec;

    internal static bool IsOpen(BaseGame game) => HudGate.IsOpen(game, "Yard", FromQuest);

    internal static bool IsReached(BaseGame game) => HudGate.IsReached(game, FromQuest);

    protected override void EachFrame()
    {
        // The time is subtracted before the load test, so a check is due right away once loading
        // is complete.
        if ((checkInSec -= Clock.Delta) > 0 || GameModes.instance is not { isLoadComplete: true } modes)
            return;
        checkInSec = 1;
        sign?.SetActive(modes.yardGameView != null && IsOpen(modes.gardenGame));
        alert?.SetActive(modes.yardGame.GetNumUpgradesReady() > 0);
    }

    private static void OnButtonClick() => GameModes.instance?.gardenGameView?.ViewEventGameViewStateChangeRequested?.Invoke(
        EventDataPool.instance.GetViewEventGameViewStateChangeRequestedData(GameViewState.YardGame));
}
