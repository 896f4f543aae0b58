/*
 * Shows the state of the IClickable on the same object through opacity, materials and a grayscale
 * effect. PlayStateTransition is the centre: it asks the control for its state, then fades the
 * canvas groups and dresses the graphics, depending on the flags in transition. It runs on
 * activation, when a setting is replaced and when UIButton reports a change. Deactivation undoes
 * the look: the groups become opaque and the graphics get their recorded materials back.
 */
using Lantern;

namespace Tolvane.UI;

/// <summary>Shows the state of a control by changing the opacity of canvas groups and the material of graphics.</summary>
public class SelectableTransition : Component
{
    [Flags]
    public enum Transition { None = 0, CanvasGroupAlpha = 1, MaterialSwap = 2 }

    /// <summary>The opacity of some groups in each state.</summary>
    public class TransitionAlpha
    {
        public CanvasGroup[] targetCanvasGroups = [];
        public float transitionTime = 0.1f;
        public float normal = 1, highlighted = 1, pressed = 1, disabled = 0.5f;

        public float GetValue(IClickableSelectionState state) => Choose(state, normal, highlighted, pressed, disabled);
    }

    /// <summary>The material of some graphics in each state. Null stands for the original material of each graphic.</summary>
    public class TransitionMaterial
    {
        public List<Graphic> targetGraphics = [];
        public Material? normal, highlighted, pressed, disabled;

        /// <summary>Whether the graphics are gray while the control is disabled.</summary>
        public bool isGrayWhenDisabled = true;

        /// <summary>
        /// Runs parallel to targetGraphics: entry i is the material that graphic i had when it was
        /// first recorded.
        /// </summary>
        private readonly List<Material?> baseMaterials = [];
        /// <summary>
        /// The gray state that Dress applied last, so that image effects are written only when it
        /// changes.
        /// </summary>
        private bool isGray;

        public Material? GetValue(IClickableSelectionState state) => Choose(state, normal, highlighted, pressed, disabled);

        public void AddTargetGraphic(Graphic? graphic)
        {
            if (graphic == null)
                return;
            targetGraphics.Add(graphic);
            // Records the material now, before Show can replace it.
            RecordBase();
        }

        /// <summary>Removes a graphic from <c>targetGraphics</c>, and its original material from <c>baseMaterials</c>.</summary>
        public void RemoveTargetGraphic(Graphic graphic)
        {
            int index = targetGraphics.IndexOf(graphic);
            if (index < 0)
                return;
            targetGraphics.RemoveAt(index);
            // The lists must shrink at the same index, or later graphics would get their
            // neighbour's material. The material list may be shorter if the graphic hasn't been
            // recorded yet.
            if (index < baseMaterials.Count)
                baseMaterials.RemoveAt(index);
        }

        internal void Show(IClickableSelectionState state, bool isGray)
        {
            // Dress reads baseMaterials[i] for each graphic, so graphics that were put into the
            // public list directly must be recorded first.
            RecordBase();
            // A gray control is gray in every state; otherwise only the disabled state is gray,
            // and only if isGrayWhenDisabled is set.
            Dress(GetValue(state), isGray || isGrayWhenDisabled && state == IClickableSelectionState.Disabled);
        }

        internal void Restore()
        {
            // With nothing recorded there is nothing to give back, and baseMaterials[i] would be
            // out of range.
            if (baseMaterials.Count > 0)
                Dress(null, isGray: false);
            // Makes the next Show record the materials afresh, including any that are assigned in
            // the meantime.
            baseMaterials.Clear();
        }

        private void RecordBase()
        {
            // Starts behind the entries already recorded, so a swapped-in material isn't taken for
            // the original. With 2 entries and 3 graphics, only index 2 is read. A null graphic
            // still adds a null entry, which keeps the indices aligned.
            for (int i = baseMaterials.Count; i < targetGraphics.Count; i++)
                baseMaterials.Add(targetGraphics[i]?.Material);
        }

        private void Dress(Material? material, bool isGray)
        {
            for (int i = 0; i < targetGraphics.Count; i++)
            {
                if (targetGraphics[i] is not { } graphic)
                    continue;
                if (graphic.Material != (material ?? baseMaterials[i]))
                    graphic.Material = material ?? baseMaterials[i];
                if (isGray != this.isGray && graphic is Image image)
                    image.Effect = isGray ? Effect.Grayscale : Effect.None;
            }
            // Set only after the loop, because each image in it compares against the previous
            // value.
            this.isGray = isGray;
        }
    }

    [Configured] private Transition m_transition = Transition.CanvasGroupAlpha;
    [Configured] private TransitionAlpha m_transitionAlpha = new();
    [Configured] private TransitionMaterial m_transitionMaterial = new();

    private readonly List<Tween> fades = [];
    private IClickable? control;

    public Transition transition
    {
        get => m_transition;
        set
        {
            if (m_transition == value)
                return;
            m_transition = value;
            PlayStateTransition(instant: false);
        }
    }

    public TransitionAlpha transitionAlpha
    {
        get => m_transitionAlpha;
        set
        {
            m_transitionAlpha = value;
            PlayStateTransition(instant: false);
        }
    }

    public TransitionMaterial transitionMaterial
    {
        get => m_transitionMaterial;
        set
        {
            m_transitionMaterial = value;
            PlayStateTransition(instant: false);
        }
    }

    public bool isCanvasGroupAlpha => m_transition.HasFlag(Transition.CanvasGroupAlpha);

    public bool isMaterialSwap => m_transition.HasFlag(Transition.MaterialSwap);

    public void PlayStateTransition(bool instant)
    {
        // A control that isn't found is looked up again on the next call, since only a non-null
        // result is kept.
        control ??= GetComponent<IClickable>();
        if (control == null)
            return;
        IClickableSelectionState state = control.GetSelectionState();
        if (isCanvasGroupAlpha)
            Fade(transitionAlpha.GetValue(state), instant);
        if (isMaterialSwap)
            transitionMaterial.Show(state, control is UIButton { IsGray: true });
    }

    protected override void Activated() => PlayStateTransition(instant: true);

    protected override void Deactivated()
    {
        Fade(1, instant: true);
        if (isMaterialSwap)
            transitionMaterial.Restore();
    }

    private void Fade(float alpha, bool instant)
    {
        // An older fade that kept running would go on writing its own opacity over the new one.
        foreach (Tween fade in fades)
            fade.Stop();
        fades.Clear();
        foreach (CanvasGroup? group in transitionAlpha.targetCanvasGroups)
        {
            // Without a fade time, or while this component is inactive, the opacity is set
            // directly instead of by a tween.
            if (instant || transitionAlpha.transitionTime <= 0 || !IsActiveAndEnabled)
                group?.Alpha = alpha;
            else if (group != null)
                fades.Add(Tween.Fade(group, alpha, transitionAlpha.transitionTime, Ease.Linear));
        }
    }

    private static T Choose<T>(IClickableSelectionState state, T normal, T highlighted, T pressed, T disabled) => state switch
    {
        IClickableSelectionState.Highlighted => highlighted,
        IClickableSelectionState.Pressed => pressed,
        IClickableSelectionState.Disabled => disabled,
        _ => normal,
    };
}
