using Lantern;

namespace Tolvane.UI;

/// <summary>Holds the view that shows the steps of the tutorial. The view is created when it is first needed.</summary>
public class TutorialSubView : MetaSubView
{
    public TolAssetPrefab tutorialViewPrefab = new();

    private TutorialView? tutorialView_;

    public static TutorialSubView? instance => MetaManager.MetaView?.GetSubView<TutorialSubView>();

    public TutorialView? TutorialView
    {
        get
        {
            if (!tutorialView_.IsAlive() && tutorialViewPrefab.GetPrefab<TutorialView>() is { } template)
                tutorialView_ = GameObject.Instantiate(template, Transform);
            return tutorialView_;
        }
    }
}

/// <summary>What a step of the tutorial shows: who speaks, what is highlighted, and what may be touched.</summary>
public class TutorialView : Component, IUnloadable
{
    public UIAnchor? anchorSpeechDialog;
    public Anchor? anchorHighlight;

    [RuntimeOnly] public UISpeechDialog? SpeechDialog;
    [RuntimeOnly] public TutorialHighlightWidget? Highlight;
    [RuntimeOnly] public Animator? HandPointer;
    [RuntimeOnly] public SelectiveInputTarget? HandPointerTarget;
    [RuntimeOnly] public List<SelectiveInputTarget> InputTargets = [];

    /// <summary>
    /// Removes the speech bubble, the highlights, and the components that made objects touchable. These objects themselves stay.
    /// </summary>
    public virtual void Unload()
    {
        anchorSpeechDialog?.Unload();
        anchorHighlight?.Unload();
        GameObject.Destroy(HandPointer);
        GameObject.Destroy(HandPointerTarget);
        foreach (SelectiveInputTarget target in InputTargets)
            GameObject.Destroy(target);
        InputTargets.Clear();
        (SpeechDialog, Highlight, HandPointer, HandPointerTarget) = (null, null, null, null);
    }
}

/// <summary>Highlights objects on the screen and in the world.</summary>
public class TutorialHighlightWidget : Component
{
    public UIObjectPool? highlightPool;
}
