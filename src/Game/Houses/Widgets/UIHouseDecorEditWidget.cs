/*
 * Connects the editing controls for a placed piece to the code that carries out the edits.
 * Initialize stores which house and piece are edited and lets a hook set up the controls; requests
 * then leave through the callbacks, most of which carry an instance ID. UIHouseDecorMoveButton
 * finds this widget among its parents and reports its step through onMoveRequested. Unload clears
 * the callbacks and the subject.
 */
using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The controls for the piece that is being moved.</summary>
public class UIHouseDecorEditWidget : Component, IUnloadable
{
    public UIWidget? widget;
    public GameObject? moveButtons;
    [Calls("OnLayerFrontButtonClick")] public UIButton? buttonLayerFront;
    [Calls("OnLayerBackButtonClick")] public UIButton? buttonLayerBack;
    public UIButton? removeButton, flipButton, removeAllButton, doneButton;
    public UIToggle? lockToggle;
    public UIHouseDecorInfo? decorInfo;
    public UIUnitInfo? unitInfo;
    public UIPetInfo? petInfo;
    public Label? ownedCountText;

    /// <summary>
    /// Receives the step of the move button that was pressed.
    /// </summary>
    public Action<Vector2>? onMoveRequested;
    public Action<long>? onRemoveRequested, onFlipRequested, onLockToggled, onDone;
    public Action? onRemoveAllRequested;

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public HouseType HouseType { get; set; }

    public long InstanceId { get; set; }

    public bool IsInitialized { get; set; }

    public void Initialize(HouseGame game, HouseGameView gameView, HouseType houseType, long instanceId)
    {
        (Game, GameView, HouseType, InstanceId) = (game, gameView, houseType, instanceId);
        this.Hook().Call(game, gameView, this, houseType, instanceId);
    }

    public void OnLockToggleChanged(UIToggle toggle, bool isOn)
    {
        // The toggle is connected while the component is active, which may be before Initialize or
        // after Unload. Without a game there is no piece to lock, so the change is ignored.
        if (Game != null)
            this.Hook().Call(Game, GameView, this, isOn);
    }

    /// <summary>
    /// Resets InstanceId to 0 and clears the callbacks, so a late button press can't act on the
    /// previous piece. HouseType keeps its value until the next Initialize.
    /// </summary>
    public virtual void Unload()
    {
        decorInfo?.Unload();
        unitInfo?.Unload();
        petInfo?.Unload();
        (onMoveRequested, onRemoveRequested, onFlipRequested, onLockToggled, onDone, onRemoveAllRequested) = (null, null, null, null, null,
            null);
        (Game, GameView, InstanceId, IsInitialized) = (null, null, 0, false);
    }

    /// <summary>
    /// Paired with Deactivated, so that the handler is attached once for each activation and
    /// doesn't pile up.
    /// </summary>
    protected override void Activated() => lockToggle?.onValueReallyChanged += OnLockToggleChanged;

    protected override void Deactivated() => lockToggle?.onValueReallyChanged -= OnLockToggleChanged;
}

/// <summary>The frame around the piece that is being moved.</summary>
public class UIHouseDecorEditRect : Component
{
    public RectTransform? editRect;
    public FollowObject? rectFollow;
}

/// <summary>Button that moves the edited piece by one step, and again and again while the button is held.</summary>
public class UIHouseDecorMoveButton : Component
{
    [Calls("Move", "onPressTick")] public UIButtonLongPress? press;
    public Vector2 step;

    /// <summary>
    /// Looks up the widget at each call, so the button needs no reference to it. Nothing happens if
    /// there is no such parent or if its callback was cleared.
    /// </summary>
    private void Move() => GetComponentInParent<UIHouseDecorEditWidget>()?.onMoveRequested?.Invoke(step);
}
