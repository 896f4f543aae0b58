/*
 * Creates the story view under this object on first access and hands out the same one while it
 * lives.
 */
using Lantern;

namespace Tolvane.UI;

/// <summary>Holds the view that shows stories. The view is created when it is first needed.</summary>
public class StorySubView : MetaSubView
{
    public TolAssetPrefab storyViewPrefab = new();

    private StoryView? storyView_;

    public static StorySubView? instance => MetaManager.MetaView?.GetSubView<StorySubView>();

    public StoryView? StoryView
    {
        get
        {
            // A destroyed view also fails IsAlive, so the next access creates a new one. Without a
            // usable prefab, the getter can return null.
            if (!storyView_.IsAlive() && storyViewPrefab.GetPrefab<StoryView>() is { } template)
                storyView_ = GameObject.Instantiate(template, Transform);
            return storyView_;
        }
    }
}

public class StoryView : Component, IUnloadable
{
    public UIAnchor? anchorStorySpeechDialog;

    [RuntimeOnly] public UISpeechDialog? SpeechDialog;

    public virtual void Unload()
    {
        anchorStorySpeechDialog?.Unload();
        SpeechDialog = null;
    }
}
