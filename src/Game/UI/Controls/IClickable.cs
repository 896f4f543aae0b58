using Lantern;

namespace Tolvane.UI;

public enum ButtonState { Normal = 0, Disabled = 1, DisabledAndInteractable = 2 }

public enum IClickableSelectionState { Normal = 0, Highlighted = 1, Pressed = 2, Disabled = 3 }

/// <summary>What every clickable thing offers, on the screen and in the world.</summary>
public interface IClickable
{
    Signal OnClickEvent();

    Signal OnPressEvent();

    Signal OnReleaseEvent();

    bool IsDisabled();

    IClickableSelectionState GetSelectionState();

    void SetEnabled(bool isEnabled);
}

/// <summary>Learns of clicks on the buttons that it holds, also on those that come and go, after they have done what they do.</summary>
public interface IHearsClicks
{
    void OnClickInside(UIButton clicked);
}
