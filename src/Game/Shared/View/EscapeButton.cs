using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Escape presses the button beside it, as long as the player could: its mode is on display, and no panel lies over it.</summary>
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
