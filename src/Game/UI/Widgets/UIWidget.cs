/*
 * Shows and hides an object through its active state and its CanvasGroup. Display and Hide each
 * change the state first, then raise the signal, then call the virtual method for subclasses.
 * Activating the object from elsewhere also displays it if displayOnEnable is set.
 */
using Lantern;

namespace Tolvane.UI;

/// <summary>A part of the UI that can be shown and hidden.</summary>
public class UIWidget : Component, IUnloadable
{
    public bool displayOnEnable = true, deactivateOnHide = true, interactable = true, blockRaycasts = true;

    public readonly Signal onDisplayed = new(), onHidden = new();

    private CanvasGroup? canvasGroup_;
    /// <summary>
    /// True while Display activates the object, so that Activated, which runs inside SetActive,
    /// doesn't call Display again and raise onDisplayed twice.
    /// </summary>
    private bool isDisplaying;

    public bool IsDisplayed { get; private set; }

    public CanvasGroup canvasGroup => canvasGroup_ ??= GetComponent<CanvasGroup>() ?? GameObject.AddComponent<CanvasGroup>();

    public void Display()
    {
        IsDisplayed = isDisplaying = true;
        if (!GameObject.ActiveSelf)
            GameObject.SetActive(true);
        isDisplaying = false;
        (canvasGroup.Alpha, canvasGroup.Interactable, canvasGroup.BlocksHits) = (1, interactable, blockRaycasts);
        onDisplayed.Invoke();
        OnDisplay();
    }

    public void Hide()
    {
        IsDisplayed = false;
        // An object that stays active is made transparent and lets hits through instead, so its
        // components keep running.
        if (deactivateOnHide)
            GameObject.SetActive(false);
        else
            (canvasGroup.Alpha, canvasGroup.BlocksHits) = (0, false);
        onHidden.Invoke();
        OnHide();
    }

    public void SetDisplay(bool isDisplay)
    {
        if (isDisplay)
            Display();
        else
            Hide();
    }

    public Tween DOFade(float endValue, float duration) => Tween.Fade(canvasGroup, endValue, duration);

    public virtual void Unload() => OnUnload();

    public virtual void OnUnload() { }

    public virtual void OnDisplay() { }

    public virtual void OnHide() { }

    protected override void Activated()
    {
        if (displayOnEnable && !isDisplaying)
            Display();
    }

    /// <summary>
    /// Unload followed by destruction runs OnUnload twice, so overrides must bear a second call.
    /// </summary>
    protected override void Destroyed() => OnUnload();
}
