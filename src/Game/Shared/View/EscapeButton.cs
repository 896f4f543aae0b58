using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Lets the Escape key click the button on the same object, if the player could click it: its mode is visible, and no panel covers it.
/// </summary>
public class EscapeButton : AndroidBackButtonHandler
{
    private UIButton? Button => GetComponent<UIButton>();

    public override bool IsAnswering =>
        Button is { IsActiveAndEnabled: true } button && button.IsInteractable()
            && GetComponentInParent<BaseGameView>() is not { IsViewDisplayed: false };

    public override void OnBackButtonClick()
    {
        base.OnBackButtonClick();
        Button?.OnClick();
    }
}
