/*
 * Represents one placed piece and stands between its sprite and the code that listens to it.
 * Initialize records the identity and lets the rule build the rest. The sprite reports touches to
 * the On methods, which raise the signals here, while the properties read sprite parts through
 * decorView. EachFrame compares the wanted mirroring with the last applied one and with the scale,
 * and Unload detaches listeners and sprite.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// A piece of decor in a house: its ID, what stands on it, and whether it is mirrored. <see cref="HouseDecorSprite"/> draws it.
/// </summary>
public class HouseDecorContainer : Component, IUnloadable, IHouseObjectView, IRelay
{
    public bool isFlipped;
    public HouseDecorSprite? decorView;
    public HouseDecorChild? decorChild;

    public readonly Signal EventClicked = new(), EventPressed = new();
    public readonly Signal<PointerEvent> EventBeginDrag = new(), EventDrag = new(), EventEndDrag = new();

    /// <summary>
    /// The value last given to SetFlip, against which EachFrame detects a direct change of
    /// isFlipped.
    /// </summary>
    private bool prevIsFlipped;

    public HouseView? HouseView { get; set; }

    public string? DecorId { get; set; }

    public long InstanceId { get; set; }

    public HouseDecor? HouseDecor { get; set; }

    public Vector2 WorldSize { get; set; }

    public List<HouseDecorChild> Children { get; } = [];

    /// <summary>Whether the drag events of the piece have subscribers.</summary>
    public bool IsHeard => EventBeginDrag.IsHeard || EventDrag.IsHeard || EventEndDrag.IsHeard;

    /// <summary>
    /// This and the following properties read from decorView, so without a sprite they give null,
    /// or false for the two size checks.
    /// </summary>
    public SelectableObject? selectableObj => decorView?.selectableObj;

    public SpriteRenderer? spriteRndr => decorView?.spriteRndr;

    public SortingGroup? sortingGroup => decorView?.sortingGroup;

    public bool isIgnoreParentSurfaceSizeCheck => decorView?.isIgnoreParentSurfaceSizeCheck ?? false;

    public bool isIgnoreChildSurfaceSizeCheck => decorView?.isIgnoreChildSurfaceSizeCheck ?? false;

    public BoxCollider? surfaceColl => decorView?.surfaceColl;

    public HouseDecorFrontOverlay? frontOverlay => decorView?.frontOverlay;

    public Transform? childContainer => decorView?.childContainer;

    public void Initialize(HouseGame game, HouseGameView gameView, HouseView houseView, string decorId, long instanceId, bool isFlipped)
    {
        (HouseView, DecorId, InstanceId) = (houseView, decorId, instanceId);
        // The parameter isFlipped hides the field of that name. It reaches only the rule, and this
        // method does not store it.
        this.Hook().Call(game, gameView, houseView, this, decorId, instanceId, isFlipped);
    }

    public void SetFlip(bool isFlipped)
    {
        this.Hook().Call(HouseView, this, isFlipped);
        // The field isFlipped is not set here. If it is still false after SetFlip(true), the next
        // frame finds false against a remembered true and calls SetFlip(false), so the rule has to
        // update the field for a flip to last.
        prevIsFlipped = isFlipped;
    }

    public void SetSorting(TolSortLayerType sortLayer, int sortOrder) => this.Hook().Call(HouseView, this, sortLayer, sortOrder);

    public long GetInstanceId() => InstanceId;

    public void SetIsInteractable(bool isInteractable) => SetIsCanClick(isInteractable);

    /// <summary>
    /// Without a sprite the call is dropped, not remembered for a sprite that is set later.
    /// </summary>
    public void SetIsCanClick(bool isCanClick) => decorView?.SetIsCanClick(isCanClick);

    public bool GetIsCanClick() => decorView?.GetIsCanClick() ?? false;

    public SortingGroup? GetSortingGroup() => sortingGroup;

    /// <summary>
    /// HouseDecorSprite adds this and the next four methods as listeners when its DecorContainer is
    /// set, and each raises the matching signal of the piece.
    /// </summary>
    public void OnClick() => EventClicked.Invoke();

    public void OnPress() => EventPressed.Invoke();

    public void OnBeginDrag(PointerEvent e) => EventBeginDrag.Invoke(e);

    public void OnDrag(PointerEvent e) => EventDrag.Invoke(e);

    public void OnEndDrag(PointerEvent e) => EventEndDrag.Invoke(e);

    public virtual void Unload()
    {
        // HouseView is null before Initialize and after an Unload, and the rule is skipped then.
        // It runs ahead of the cleanup, while the references are still there.
        if (HouseView != null)
            this.Hook().Call(HouseView, this);
        EventClicked.RemoveAllListeners();
        EventPressed.RemoveAllListeners();
        EventBeginDrag.RemoveAllListeners();
        EventDrag.RemoveAllListeners();
        EventEndDrag.RemoveAllListeners();
        // Must precede the clearing of decorView: the sprite sets its DecorContainer to null,
        // which removes the listeners that point to this piece.
        decorView?.Unload();
        (decorView, decorChild, HouseView, DecorId, HouseDecor, InstanceId) = (null, null, null, null, null, 0);
        Children.Clear();
    }

    /// <summary>Corrects the mirroring if <c>isFlipped</c> or the scale was changed without <see cref="SetFlip"/>.</summary>
    protected override void EachFrame()
    {
        // The comparison with 0 binds first, so a negative X scale means mirrored. With isFlipped
        // true and a scale of 1, the test is true != false and SetFlip(true) runs; at -1 nothing
        // happens.
        if (isFlipped != prevIsFlipped || isFlipped != Transform.LocalScale.X < 0)
            SetFlip(isFlipped);
    }
}

/// <summary>Marks an object that stands on a piece of decor.</summary>
public class HouseDecorChild : Component
{
    public HouseDecorContainer? parent;

    [RuntimeOnly] public IHouseObjectView? houseObj;
}
