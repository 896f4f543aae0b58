using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The view of a unit. The components in <see cref="ctrls"/> show what the unit is doing, one for each kind of state.</summary>
public class UnitView : GardenObjectView, IHouseObjectView, IRelay
{
    public SortingGroup? sortingGroup;
    public Seeker? seeker;

    /// <summary>The point above the head where bubbles and icons are shown.</summary>
    public Transform? locIcon;

    /// <summary>The point in front of the arms where carried things are shown.</summary>
    public Transform? locCarried;

    public UnitSprite? UnitSprite;

    [RuntimeOnly] public List<UnitViewCtrl> ctrls = [];

    public readonly Signal EventPressed = new();
    public readonly Signal<PointerEvent> EventBeginDrag = new(), EventDrag = new(), EventEndDrag = new();

    public Action<ViewEventUnitClickedData>? ViewEventUnitClicked;
    public Action? onSpriteChanged;

    public Unit? Unit { get; set; }

    /// <summary>
    /// Time at which the unit's latest speech bubble appears; later if it is a long one. It may be in the future, since bubbles are shown
    /// one after the other. Visitors don't leave before this time.
    /// </summary>
    public double SpeaksAt { get; set; }

    /// <summary>The saved placement of a unit that lives in a house; null for all others.</summary>
    public HouseUnit? HouseUnit { get; set; }

    public long InstanceId { get; set; }

    public bool IsHeard => EventBeginDrag.IsHeard || EventDrag.IsHeard || EventEndDrag.IsHeard;

    public void Initialize(BaseGame game, BaseGameView gameView, BaseRoomView roomView, Unit? unit, PlacementSettings placementSettings,
        HouseUnit? houseUnit)
    {
        (Unit, HouseUnit, InstanceId) = (unit, houseUnit, unit?.instanceId ?? 0);
        seeker?.graphMask = gameView.AstarGraphMask;
        OnInitialize(roomView, unit?.templateId, placementSettings);
        this.Hook().Call(game, gameView, this, roomView, unit, placementSettings, houseUnit);
    }

    /// <summary>Gives the unit its look. All characters share one figure and differ only in their look.</summary>
    public void SetSprite(RigLook look)
    {
        UnitSprite!.anim!.Look = look;
        onSpriteChanged?.Invoke();
    }

    /// <summary>Moves the view, and turns it in the direction of movement. A unit that climbs or flies doesn't turn.</summary>
    public void MoveTo(float x, float y)
    {
        Vector2 from = GetPositionInRoomSpace();
        if (MathF.Abs(from.X - x) > 1e-5f && Unit?.moveState == null && from.X < x != IsFacingRight)
            SetOrientation(from.X < x);
        SetPositionInRoomSpace(RoomView, new Vector3(x, y, 0));
        UnitSprite?.OnMove(from.X, from.Y, x, y);
    }

    public override void SetOrientation(bool isFacingRight)
    {
        base.SetOrientation(isFacingRight);
        UnitSprite?.OnOrientationChanged(isFacingRight);
        if (locCarried?.LocalPosition is { } arms)
            locCarried.LocalPosition = arms with { X = isFacingRight ? MathF.Abs(arms.X) : -MathF.Abs(arms.X) };
    }

    public void OnEnterConnector(BaseGame game, BaseGameView gameView, int fromFloorIndex, int toFloorIndex) =>
        this.Hook().Call(game, gameView, this, fromFloorIndex, toFloorIndex);

    public void OnExitConnector(BaseGame game, BaseGameView gameView, int fromFloorIndex, int toFloorIndex) =>
        this.Hook().Call(game, gameView, this, fromFloorIndex, toFloorIndex);

    public void OnMoveStateChanged(BaseGame game, BaseGameView gameView, MoveState? moveStateOld, MoveState? moveStateNew) =>
        this.Hook().Call(game, gameView, this, moveStateOld, moveStateNew);

    public void SetIsCanClick(bool isCanClick) => UnitSprite?.SetIsCanClick(isCanClick);

    public void OnPressed() => EventPressed.Invoke();

    public void OnBeginDrag(PointerEvent pointerData) => EventBeginDrag.Invoke(pointerData);

    public void OnDrag(PointerEvent pointerData) => EventDrag.Invoke(pointerData);

    public void OnEndDrag(PointerEvent pointerData) => EventEndDrag.Invoke(pointerData);

    public void OnViewEventUnitClicked()
    {
        TolDebug.Log($"[UnitView].OnClick: [{InstanceId}]", this);
        foreach (UnitViewCtrl ctrl in ctrls.Live())
            ctrl.OnUnitClicked();
        ViewEventUnitClicked?.Invoke(EventDataPool.instance.GetViewEventUnitClickedData(InstanceId));
    }

    /// <summary>
    /// Returns the component of exactly this type, and adds it if it is missing. Returns null if the type is abstract or no UnitViewCtrl.
    /// </summary>
    public UnitViewCtrl? CreateOrGetUnitViewCtrl(BaseGame game, BaseGameView gameView, Type type)
    {
        if (GetUnitViewCtrl(type) is { } present)
        {
            // Views are pooled, so the component may still be there from the previous unit.
            if (present.Game == null)
                present.Initialize(game, gameView, this, Unit!);
            return present;
        }
        if (type.IsAbstract || !type.IsAssignableTo(typeof(UnitViewCtrl)))
        {
            Log.Warning(type.IsAssignableTo(typeof(UnitViewCtrl))
                ? "[UnitView].CreateOrGetUnitViewCtrl: Error adding UnitViewCtrl ctrlonent"
                : "[UnitView].CreateOrGetUnitViewCtrl: Not a UnitViewCtrl type", this);
            return null;
        }
        var made = (UnitViewCtrl)GameObject.AddComponent(type);
        made.Initialize(game, gameView, this, Unit!);
        made.ViewEventUnitClicked += OnViewEventUnitClicked;
        ctrls.Add(made);
        return made;
    }

    public T? CreateOrGetUnitViewCtrl<T>(BaseGame game, BaseGameView gameView) where T : UnitViewCtrl =>
        (T?)CreateOrGetUnitViewCtrl(game, gameView, typeof(T));

    public UnitViewCtrl? GetUnitViewCtrl(Type type)
    {
        foreach (UnitViewCtrl ctrl in ctrls.Live())
            if (ctrl.GetType() == type)
                return ctrl;
        return null;
    }

    public T? GetUnitViewCtrl<T>() where T : UnitViewCtrl => (T?)GetUnitViewCtrl(typeof(T));

    public void OnUpdate(BaseGame game, BaseGameView gameView, float deltaTime)
    {
        foreach (UnitViewCtrl ctrl in ctrls.Live())
            ctrl.OnUpdate(game, gameView, deltaTime);
    }

    // These members let the player move units in a house like furniture.

    public long GetInstanceId() => InstanceId;

    public void SetIsInteractable(bool isInteractable) => SetIsCanClick(isInteractable);

    public SortingGroup? GetSortingGroup() => sortingGroup;

    public override void OnUnload()
    {
        (Unit, HouseUnit) = (null, null);
        UnitSprite?.selectableObj?.IsCarrying = null;
        EventPressed.RemoveAllListeners();
        EventBeginDrag.RemoveAllListeners();
        EventDrag.RemoveAllListeners();
        EventEndDrag.RemoveAllListeners();
        foreach (UnitViewCtrl ctrl in ctrls.Live())
            ctrl.Unload();
    }

    protected override void Created()
    {
        if (UnitSprite is not { } figure)
            return;
        figure.EventClicked.AddListener(OnViewEventUnitClicked);
        figure.EventPressed.AddListener(OnPressed);
        figure.EventBeginDrag.AddListener(OnBeginDrag);
        figure.EventDrag.AddListener(OnDrag);
        figure.EventEndDrag.AddListener(OnEndDrag);
    }
}
