/*
 * Updates the yard's sign and alert about once a second, and requests the switch to the yard
 * through the garden's view.
 */
using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The door from the lounge to the yard. The rules decide when it appears.</summary>
public class YardDoor : Component
{
    public UIButton? button;
    public GameObject? sign, alert;

    private float checkInSec;

    protected override void EachFrame()
    {
        // Until loading is complete, the timer stays at or below zero, so the check repeats every
        // frame.
        if ((checkInSec -= Clock.Delta) > 0 || GameModes.instance is not { isLoadComplete: true } modes)
            return;
        checkInSec = 1;
        sign?.SetActive(modes.yardGameView != null && this.Hook("IsOpen").Ask(true, (BaseGame)modes.gardenGame));
        // A missing callback gives null, and null > 0 is false, which hides the alert.
        alert?.SetActive(modes.gardenGame.GetNumYardUpgradesReady?.Invoke() > 0);
    }

    private static void OnButtonClick() => GameModes.instance?.gardenGameView?.ViewEventGameViewStateChangeRequested?.Invoke(
        EventDataPool.instance.GetViewEventGameViewStateChangeRequestedData(GameViewState.YardGame));
}
