using Lantern;

namespace Tolvane.UI;

public enum ButtonState { Normal = 0, Disabled = 1, DisabledAndInteractable = 2 }

public enum IClickableSelectionState { Normal = 0, Highlighted = 1, Pressed = 2, Disabled = 3 }

/// <summary>Common interface of buttons and of clickable objects in the world.</summary>
public interface IClickable
{
    Signal OnClickEvent();

    Signal OnPressEvent();

    Signal OnReleaseEvent();

    bool IsDisabled();

    IClickableSelectionState GetSelectionState();

    void SetEnabled(bool isEnabled);
}

/// <summary>
/// Implemented by components that are notified of clicks on all buttons among their child objects, after the buttons' own handlers. This
/// includes buttons that are added later.
/// </summary>
public interface IHearsClicks
{
    void OnClickInside(UIButton clicked);
}
