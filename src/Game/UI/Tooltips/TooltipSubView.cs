/*
 * Keeps a single UITooltipView, created through the OverlaySubView when first needed, and reuses
 * it for later tooltips. Each OpenTooltip first hands its tooltip to the view through CurTooltip;
 * Show then opens the view as an overlay if it isn't open yet. OnInitialize subscribes to overlay
 * openings and game state changes, both of which ask the view to close, and OnViewDestroy
 * unsubscribes.
 */
using Lantern;

namespace Tolvane.UI;

/// <summary>Shows one tooltip at a time, and closes it when a panel opens.</summary>
public class TooltipSubView : MetaSubView
{
    public TolAssetPrefab tooltipViewPrefab = new();

    private UITooltipView? curTooltip_;

    public static TooltipSubView? instance => MetaManager.MetaView?.GetSubView<TooltipSubView>();

    /// <summary>
    /// Creates a new view if the stored one is no longer alive. Null if there is no OverlaySubView;
    /// the next read then tries again.
    /// </summary>
    public UITooltipView? CurTooltip =>
        curTooltip_.IsAlive() ? curTooltip_ : curTooltip_ = Overlays?.Create<UITooltipView>(tooltipViewPrefab);

    private OverlaySubView? Overlays => MetaView?.GetSubView<OverlaySubView>();

    public override void OnInitialize()
    {
        base.OnInitialize();
        if (MetaManager.instance?.tolSceneManager is { } scenes)
            scenes.onGameStateChanged += OnGameStateChanged;
        if (Overlays is not { } overlays)
            return;
        // Removed first, so that a repeated OnInitialize leaves only one subscription.
        overlays.onOpen -= OnOverlayOpen;
        overlays.onOpen += OnOverlayOpen;
    }

    public override void OnViewDestroy()
    {
        base.OnViewDestroy();
        if (MetaManager.instance?.tolSceneManager is { } scenes)
            scenes.onGameStateChanged -= OnGameStateChanged;
        if (Overlays is { } overlays)
            overlays.onOpen -= OnOverlayOpen;
    }

    public UITooltip? OpenTooltip(UITooltip tooltip, Transform target) => Show(CurTooltip?.OpenTooltip(tooltip, target));

    public UITooltip? OpenTooltip(Transform target, TolAssetPrefab? tooltipOverride = null, bool prioritizeBelow = false) =>
        Show(CurTooltip?.OpenTooltip(target, tooltipOverride, prioritizeBelow));

    public UITooltip? OpenTooltip(Transform target, string title, string desc, TolAssetPrefab? tooltipOverride = null,
        bool prioritizeBelow = false) =>
        Show(CurTooltip?.OpenTooltip(target, title, desc, tooltipOverride, prioritizeBelow));

    public void CloseTooltip()
    {
        // Uses the field, since CurTooltip could create a view just to close it.
        if (curTooltip_.IsAlive())
            curTooltip_.CloseTooltip();
    }

    private UITooltip? Show(UITooltip? tooltip)
    {
        if (curTooltip_.IsAlive() && !curTooltip_.IsOpen)
            Overlays?.Open(curTooltip_);
        return tooltip;
    }

    private void OnGameStateChanged(TolScene old, TolScene now)
    {
        if (curTooltip_.IsAlive())
            curTooltip_.RequestClose();
    }

    private void OnOverlayOpen(UIOverlay overlay)
    {
        // The view is opened through Overlays too, and its own opening must not close it.
        if (curTooltip_.IsAlive() && overlay != curTooltip_)
            curTooltip_.RequestClose();
    }
}
