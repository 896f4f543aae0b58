/*
 * Holds the UI services and drives them through their life. Created hands them this view and
 * subscribes to their dim requests, which are passed on through onCameraDimChangeRequested.
 * EachFrame then initializes the services that report that they are ready. The start and enable
 * calls don't check IsInitialized, so a service must not count on its OnInitialize having run by
 * then.
 */
using Lantern;

namespace Tolvane.UI;

/// <summary>The root of all UI that doesn't belong to a scene. Its parts live as long as the application root.</summary>
public class MetaView : Component
{
    public List<MetaSubView> subViews = [];

    public CameraDimChangeDelegate? onCameraDimChangeRequested;

    /// <summary>Returns the first service in the list that has this type.</summary>
    public T? GetSubView<T>() where T : class
    {
        foreach (MetaSubView subView in subViews)
            if (subView is T found && subView.IsAlive())
                return found;
        return null;
    }

    public void OnCameraDimChangeRequested(CameraDepthType cameraDepthType, string id, bool isEnabled) =>
        onCameraDimChangeRequested?.Invoke(cameraDepthType, id, isEnabled);

    protected override void Created()
    {
        IdleNum.ToStringFunction = IdleNumUtil.ToString;
        foreach (MetaSubView? subView in subViews)
        {
            subView?.OnViewAwake(this);
            // Removing a handler that isn't there does nothing, so this keeps a service that is
            // listed twice from forwarding its requests twice.
            subView?.onCameraDimChangeRequested -= OnCameraDimChangeRequested;
            subView?.onCameraDimChangeRequested += OnCameraDimChangeRequested;
        }
    }

    protected override void FirstFrame() => subViews.ForEach(static s => s?.OnViewStart());

    protected override void Activated() => subViews.ForEach(static s => s?.OnViewEnable());

    protected override void Deactivated() => subViews.ForEach(static s => s?.OnViewDisable());

    /// <summary>
    /// Asks again in each frame, so a service can put off its start by overriding IsReadyToInit.
    /// </summary>
    protected override void EachFrame()
    {
        foreach (MetaSubView subView in subViews)
            if (subView is { IsInitialized: false } && subView.IsAlive() && subView.IsReadyToInit())
                subView.Initialize();
    }

    protected override void Destroyed()
    {
        foreach (MetaSubView? subView in subViews)
        {
            // Unsubscribe first, so that requests made during OnViewDestroy are no longer
            // forwarded.
            subView?.onCameraDimChangeRequested -= OnCameraDimChangeRequested;
            subView?.OnViewDestroy();
        }
    }
}
