using Lantern;

namespace Tolvane.UI;

/// <summary>Makes the button on the same object close the panel that contains it.</summary>
public class ClosePanelButton : Component
{
    protected override void Created() => GetComponent<UIButton>()!.onClick.AddListener(Close);

    private void Close() => GetComponentInParent<UIOverlay>()?.OnCloseButtonClick();
}
