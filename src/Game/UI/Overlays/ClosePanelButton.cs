using Lantern;

namespace Tolvane.UI;

/// <summary>Makes a button close the panel that it stands in.</summary>
public class ClosePanelButton : Component
{
    protected override void Created() => GetComponent<UIButton>()!.onClick.AddListener(Close);

    private void Close() => GetComponentInParent<UIOverlay>()?.OnCloseButtonClick();
}
