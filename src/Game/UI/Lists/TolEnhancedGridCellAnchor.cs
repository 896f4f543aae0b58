using Lantern;

namespace Tolvane.UI;

/// <summary>A placeholder for a cell that is created a little later and then fades in.</summary>
public class TolEnhancedGridCellAnchor : EnhancedGridCell
{
    /// <summary>Maximum number of cells to create in one frame: scrolling or a larger window can make many visible at once.</summary>
    private const int MostInFrame = 2;

    private static long frame;
    private static int madeInFrame;

    public float fadeInTime = 0.2f;
    public UIAnchor? anchorChildCell;
    public CanvasGroup? childCanvasGroup;
    public DelayedAction? delayedAction;

    private EnhancedGridCell? childCellPrefab_;
    private Action<GridCell>? onInstantiated_;
    private Tween fade;
    private bool isWaiting;

    [RuntimeOnly] public GridCell? ChildCell;

    public override bool IsFilledInPlace => ChildCell.IsAlive();

    public void Initialize(float loadDelay, EnhancedGridCell? cellPrefab, Action<GridCell> onInstantiated)
    {
        (childCellPrefab_, onInstantiated_) = (cellPrefab, onInstantiated);
        if (ChildCell.IsAlive())
        {
            (ChildCell as EnhancedGridCell)?.Unload();
            onInstantiated(ChildCell);
            return;
        }
        if (childCanvasGroup != null)
            childCanvasGroup.Alpha = 0;
        isWaiting = true;
        delayedAction?.Initialize(loadDelay, loadDelay > 0 ? TakeTurn : InstantiateCell);
    }

    public void InstantiateCell()
    {
        isWaiting = false;
        if (childCellPrefab_ == null || anchorChildCell == null)
            return;
        if (!ChildCell.IsAlive())
        {
            GridCell made = GameObject.Instantiate(childCellPrefab_, anchorChildCell.Transform);
            // Destroy the cell when its anchor is cleared: a reused anchor creates a new one.
            if (anchorChildCell.AddChild(made.Transform) is UIAnchorChild mark)
                mark.destroyOnRemove = true;
            // Stretch the cell to the size that the grid has given to this placeholder.
            made.Container.Stretch();
            (made.DataIndex, made.RepeatIndex) = (DataIndex, RepeatIndex);
            ChildCell = made;
        }
        onInstantiated_?.Invoke(ChildCell);
        if (IsActiveAndEnabled && childCanvasGroup != null)
            fade = Tween.Fade(childCanvasGroup, 1, fadeInTime);
    }

    public override GridCellProperties GetCellProperties() => childCellPrefab_?.GetCellProperties() ?? base.GetCellProperties();

    public override void OnUnload()
    {
        delayedAction?.Unload();
        fade.Stop();
        anchorChildCell?.Unload();
        (ChildCell, onInstantiated_, isWaiting) = (null, null, false);
        base.OnUnload();
    }

    /// <summary>
    /// Schedules the creation of the cell again if hiding the list has cancelled it. This method is too early to create the cell: its
    /// labels would be activated after the cell is filled, and overwrite its texts with those of the template.
    /// </summary>
    protected override void Activated()
    {
        if (isWaiting)
            delayedAction?.Initialize(float.Epsilon, TakeTurn);
    }

    private void TakeTurn()
    {
        if (frame != Clock.FrameCount)
            (frame, madeInFrame) = (Clock.FrameCount, 0);
        if (++madeInFrame > MostInFrame)
            delayedAction!.Initialize(float.Epsilon, TakeTurn);
        else
            InstantiateCell();
    }
}
