/*
 * Passes the signals of the assigned SelectableObject on as this sprite's own events, while the
 * component is active. Activation and deactivation both go through Listen, which gives the same
 * five pairs to Set with opposite flags.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A sprite that raises events when it is tapped or dragged.</summary>
public abstract class TouchableSprite : Component
{
    public SelectableObject? selectableObj;

    public readonly Signal EventClicked = new(), EventPressed = new();
    public readonly Signal<PointerEvent> EventBeginDrag = new(), EventDrag = new(), EventEndDrag = new();

    public void SetIsCanClick(bool isCanClick) => selectableObj?.SetIsInteractable(isCanClick);

    /// <summary>
    /// False also when no selectable object is assigned.
    /// </summary>
    public bool GetIsCanClick() => selectableObj is { IsInteractable: true };

    protected override void Activated() => Listen(isListening: true);

    protected override void Deactivated() => Listen(isListening: false);

    protected void ForgetListeners()
    {
        EventClicked.RemoveAllListeners();
        EventPressed.RemoveAllListeners();
        EventBeginDrag.RemoveAllListeners();
        EventDrag.RemoveAllListeners();
        EventEndDrag.RemoveAllListeners();
    }

    private void Listen(bool isListening)
    {
        // The field is read only at this moment, so an object assigned while the sprite is active
        // isn't connected until the next activation.
        if (selectableObj is not { } source)
            return;
        source.onClick.Set(EventClicked.Invoke, isListening);
        source.onPress.Set(EventPressed.Invoke, isListening);
        source.onBeginDrag.Set(EventBeginDrag.Invoke, isListening);
        source.onDrag.Set(EventDrag.Invoke, isListening);
        source.onEndDrag.Set(EventEndDrag.Invoke, isListening);
    }
}
