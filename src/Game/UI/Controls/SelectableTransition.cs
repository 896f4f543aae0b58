using Lantern;

namespace Tolvane.UI;

/// <summary>Shows a control's state on other things: fades groups, and draws pictures with another effect.</summary>
public class SelectableTransition : Component
{
    [Flags]
    public enum Transition { None = 0, CanvasGroupAlpha = 1, MaterialSwap = 2 }

    public Transition transition = Transition.CanvasGroupAlpha;
    public CanvasGroup[] targetCanvasGroups = [];
    public Image[] targetGraphics = [];
    public float transitionTime = 0.1f;
    public float normal = 1, highlighted = 1, pressed = 1, disabled = 0.5f;
    public Effect disabledEffect = Effect.Grayscale;

    private IClickable? control;

    public void PlayStateTransition(bool instant)
    {
        control ??= GetComponent<IClickable>();
        if (control == null)
            return;
        IClickableSelectionState state = control.GetSelectionState();
        if (transition.HasFlag(Transition.CanvasGroupAlpha))
            Fade(AlphaOf(state), instant);
        if (transition.HasFlag(Transition.MaterialSwap))
            foreach (Image graphic in targetGraphics)
                graphic.Effect = state == IClickableSelectionState.Disabled ? disabledEffect : default;
    }

    protected override void Activated() => PlayStateTransition(instant: true);

    protected override void Deactivated()
    {
        foreach (CanvasGroup group in targetCanvasGroups)
            group.Alpha = 1;
        foreach (Image graphic in targetGraphics)
            graphic.Effect = default;
    }

    private void Fade(float alpha, bool instant)
    {
        foreach (CanvasGroup group in targetCanvasGroups)
        {
            if (instant || transitionTime <= 0 || !IsActiveAndEnabled)
                group.Alpha = alpha;
            else
                Tween.Fade(group, alpha, transitionTime, Ease.Linear);
        }
    }

    private float AlphaOf(IClickableSelectionState state) => state switch
    {
        IClickableSelectionState.Highlighted => highlighted,
        IClickableSelectionState.Pressed => pressed,
        IClickableSelectionState.Disabled => disabled,
        _ => normal,
    };
}
