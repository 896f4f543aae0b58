using System.Numerics;

namespace Lantern;

/// <summary>
/// Turns raw input into pointer events. The interface is hit before the world; within a canvas, what is drawn last is hit first.
/// A tutorial can limit hits to chosen components by <see cref="HitFilter"/>.
/// <para>
/// A press belongs to the component on which it began, until the pointer leaves it or a drag begins. The press is then lost for good:
/// nothing is clicked, and the component is told that it ended, with <see cref="PointerEvent.IsLost"/> set.
/// </para>
/// </summary>
public static partial class Pointer
{
    /// <summary>How far the pointer has to move along an axis before a drag begins, in pixels of the 1080 wide design.</summary>
    private const float DragThreshold = 14;

    /// <summary>
    /// Minimum distance, in canvas units, for a drag with a finger, which always rolls a little during a tap, and for scrolling with the
    /// mouse from a control that costs the player something.
    /// </summary>
    private const float TouchDragThreshold = 24;

    /// <summary>
    /// Minimum distance, in canvas units, for scrolling with the mouse from any other component that takes clicks: a trembling hand slides
    /// during a click.
    /// </summary>
    private const float ClickDragThreshold = 32;

    private const double DoubleClickSeconds = 0.3;

    private static readonly PointerEvent data = new();
    private static Component? beganOn, pressed, clicked, dragged, lastClicked;
    private static readonly List<Component> entered = [];
    private static readonly List<Component> path = [];
    private static bool isDown, isEnabled = true;
    private static double lastClick = -1;

    static Pointer() => FrameLoop.AddSystem(FramePhase.Input, Update);

    /// <summary>Whether components get pointer events.</summary>
    public static bool IsEnabled
    {
        get => isEnabled;
        set
        {
            isEnabled = value;
            if (!value)
                LetGo();
        }
    }

    /// <summary>If set, the pointer hits only components that pass this filter, and passes through all others.</summary>
    public static Predicate<Component>? HitFilter { get; set; }

    /// <summary>Whether the player can drag and scroll. Clicks work in any case.</summary>
    public static bool IsDragEnabled { get; set; } = true;

    public static PointerEvent Current => data;

    /// <summary>Whether a component is handling a pointer event right now. True in all code that the handler calls.</summary>
    public static bool IsAnswering { get; private set; }

    /// <summary>
    /// The component that gets the drag and scroll events that no other component handles, except for drags that begin on a screen canvas,
    /// where only an <see cref="IHidesWorld"/> passes them on.
    /// </summary>
    public static Component? Ground { get; set; }

    /// <summary>Raised for every press, wherever it lands: panels that close on a press outside listen here.</summary>
    public static event Action<PointerEvent>? Pressed;

    /// <summary>Runs the static constructor, which adds the pointer to the frame loop; the host calls it once.</summary>
    public static void Start() { }

    /// <summary>Returns the component that the pointer would hit at a point of the screen.</summary>
    public static Component? HitAt(Vector2 position, out Camera? camera)
    {
        camera = null;
        for (int i = Camera.All.Count - 1; i >= 0; i--)
        {
            Camera view = Camera.All[i];
            if (view.Target != null)
                continue;
            camera = view;
            Vector3 world = view.ScreenToWorld(position);
            if (HitGraphic(view, world) is { } graphic)
                return graphic;
            if (view.DrawsWorld && view.GetComponent<Raycaster>() is not { Enabled: false }
                && Collider.At(world, view.LayerMask, HitFilter) is { } collider)
                return collider;
        }
        return null;
    }

    private static Graphic? HitGraphic(Camera camera, Vector3 world)
    {
        List<Drawable> drawn = DrawList.Shared.For(camera);
        for (int i = drawn.Count - 1; i >= 0; i--)
        {
            if (drawn[i] is not Graphic { HitTarget: true } graphic || !graphic.Contains(world))
                continue;
            if (graphic.Group is { } group && (group.AlphaInTree <= 0.002f || !group.BlocksHitsInTree))
                continue;
            if (graphic.ClipRect is { } clip && !clip.WorldRect.Contains(new Vector2(world.X, world.Y)))
                continue;
            if (graphic.GetComponentInParent<Raycaster>() is { Enabled: false })
                continue;
            if (HitFilter != null && !HitFilter(graphic))
                continue;
            return graphic;
        }
        return null;
    }

    private static void Update()
    {
        if (InputState.Events.Count > 0 || pressed != null || Clock.UnscaledTime - lookedAt >= LookEverySeconds)
            NoticeChange();
        for (int i = 0; isEnabled && i < InputState.Events.Count; i++)
        {
            InputEvent e = InputState.Events[i];
            data.IsTouch = e.IsTouch;
            switch (e.Kind)
            {
                case InputKind.Move: Move(e.Position); break;
                case InputKind.Down when e.Button == 0: NoticeChange(); Move(e.Position); Down(e); break;
                case InputKind.Up when e.Button == 0: NoticeChange(); Move(e.Position); Up(e); break;
                case InputKind.Wheel when IsDragEnabled:
                    Move(e.Position);
                    Scroll(FindHandler<IScroll>(data.Over) ?? Ground, e.Wheel);
                    break;
                case InputKind.Key when IsDragEnabled: ScrollBy(e); break;
            }
        }
        LoseGone();
        data.EndFrame();
    }

    private static void Move(Vector2 position)
    {
        data.Delta = position - data.Position;
        data.Position = position;
        data.Over = HitAt(position, out Camera? camera);
        data.Camera = camera;
        seen = See(data.Over);
        KeepPressOn(data.Over);
        LetGoElsewhere();
        UpdateEntered();
        if (!isDown || data.Delta == Vector2.Zero)
            return;
        if (!data.IsDragging && IsDragEnabled)
            BeginDrag();
        // In the frame of the release, don't drag a component that will glide on: gliding already moves it for that whole frame.
        if (!data.IsDragging || dragged is IGlide && data.Velocity != Vector2.Zero && IsLettingGo())
            return;
        data.Drag();
        Tell<IDrag>(dragged, static (t, e) => t.OnDrag(e));
    }

    private static bool IsLettingGo()
    {
        for (int i = 0; i < InputState.Events.Count; i++)
            if (InputState.Events[i] is { Kind: InputKind.Up, Button: 0 })
                return true;
        return false;
    }

    private static void Down(in InputEvent e)
    {
        // If the button still counts as held, its release went to another program, for example one that had captured the mouse.
        if (isDown)
            LetGo();
        isDown = true;
        beganOn = data.Over;
        (data.PressPosition, data.Button, data.IsDragging, data.IsLost) = (e.Position, e.Button, false, false);
        Pressed?.Invoke(data);
        // Ignore presses that stop a gliding component, that hit something which has just appeared, or that were meant to bring the window
        // to the front and would cost the player something. They can still become a drag: nobody starts a drag by mistake.
        Component? meant = StopGlides(data.Over) || IsHeldBack || e.IsArrival && FindHandler<ICostly>(data.Over) != null ? null : data.Over;
        pressed = FindHandler<IPointerDown>(meant);
        clicked = FindHandler<IPointerClick>(meant);
        Tell<IPointerDown>(pressed, static (t, e) => t.OnPointerDown(e));
    }

    private static void Up(in InputEvent e)
    {
        if (e.IsCancelled)
            LosePress();
        if (isDown)
            Release();
        // A lifted finger points at nothing, so no control stays highlighted.
        if (e.IsTouch)
        {
            data.Over = null;
            UpdateEntered();
        }
    }

    private static void Release()
    {
        isDown = false;
        Component? released = pressed, meant = clicked;
        pressed = clicked = null;
        Tell<IPointerUp>(released, static (t, e) => t.OnPointerUp(e));
        if (meant is { IsActiveAndEnabled: true })
        {
            data.ClickCount = meant == lastClicked && Clock.RealTime - lastClick < DoubleClickSeconds ? data.ClickCount + 1 : 1;
            (lastClick, lastClicked) = (Clock.RealTime, meant);
            Tell<IPointerClick>(meant, static (t, e) => t.OnPointerClick(e));
        }
        if (data.IsDragging)
            EndDrag();
    }

    private static void KeepPressOn(Component? over)
    {
        if ((pressed ?? clicked) != null && (FindHandler<IPointerDown>(over) != pressed || FindHandler<IPointerClick>(over) != clicked))
            LosePress();
    }

    private static void LosePress()
    {
        Component? lost = pressed;
        pressed = clicked = null;
        data.IsLost = true;
        Tell<IPointerUp>(lost, static (t, e) => t.OnPointerUp(e));
    }

    /// <summary>Ends the press and the drag when no event will come for the release of the button.</summary>
    public static void LetGo()
    {
        isDown = false;
        LosePress();
        if (data.IsDragging)
            EndDrag();
    }

    /// <summary>Stops all components under the pointer that are still moving after a drag. Returns whether there were any.</summary>
    private static bool StopGlides(Component? over)
    {
        bool isAny = IsOfWorld(over) && Ground is IGlide ground && ground.StopGlide();
        for (Component? found = FindHandler<IGlide>(over); found != null; found = FindHandler<IGlide>(found.Transform.Parent))
            isAny |= ((IGlide)found).StopGlide();
        return isAny;
    }

    /// <summary>
    /// Begins a drag on the first component, from the pressed one upwards, that can be dragged in the pointer's direction. As long as there
    /// is none, the press goes on.
    /// </summary>
    private static void BeginDrag()
    {
        dragged = FindHandler<IDrag>(beganOn);
        while (dragged != null && !IsPulled(dragged))
            dragged = FindHandler<IDrag>(dragged.Transform.Parent);
        if (dragged == null && IsOfWorld(beganOn) && IsPulled(Ground))
            dragged = Ground;
        if (dragged == null)
            return;
        LosePress();
        data.BeginDrag();
        Tell<IBeginDrag>(dragged, static (t, e) => t.OnBeginDrag(e));
    }

    /// <summary>Whether the pointer has moved far enough since the press, in a direction in which the component can be dragged.</summary>
    private static bool IsPulled(Component? target)
    {
        float units = data.IsTouch ? TouchDragThreshold
            : clicked == null || target is not IScroll ? 0
            : FindHandler<ICostly>(beganOn) != null ? TouchDragThreshold : ClickDragThreshold;
        float threshold = Math.Max(DragThreshold * Camera.ScreenSize.X / 1080f, units * Canvas.PixelsPerUnit);
        Vector2 way = data.Position - data.PressPosition;
        way = new Vector2(MathF.Abs(way.X) > threshold ? way.X : 0, MathF.Abs(way.Y) > threshold ? way.Y : 0);
        return way != Vector2.Zero && target is IDrag draggable && draggable.Follows(way);
    }

    private static void EndDrag()
    {
        data.IsDragging = false;
        Component? target = dragged;
        dragged = null;
        Tell<IEndDrag>(target, static (t, e) => t.OnEndDrag(e));
        Tell<IDrop>(FindHandler<IDrop>(data.Over), static (t, e) => t.OnDrop(e));
    }

    private static void Scroll(Component? target, Vector2 wheel)
    {
        data.Wheel = wheel;
        Tell<IScroll>(target, static (t, e) => t.OnScroll(e));
    }

    /// <summary>
    /// Whether a component is part of the world, including signs and bubbles on a world canvas, or only hides a part of it.
    /// </summary>
    private static bool IsOfWorld(Component? hit) =>
        hit is not Graphic graphic || graphic.GetComponent<IHidesWorld>() != null
        || graphic.GetComponentInParent<Canvas>() is { Mode: CanvasMode.World };

    /// <summary>
    /// Ends the press and the drag on components that were disabled meanwhile. They still get the event for the end, since they would
    /// otherwise wait for it for ever.
    /// </summary>
    private static void LoseGone()
    {
        if (data.IsDragging && dragged is not { IsActiveAndEnabled: true })
            EndDrag();
        if (pressed is { IsActiveAndEnabled: false })
            LosePress();
    }

    private static void UpdateEntered()
    {
        path.Clear();
        for (Transform? t = data.Over?.Transform; t != null; t = t.Parent)
            for (int i = 0; i < t.GameObject.Components.Count; i++)
                if (t.GameObject.Components[i] is IPointerEnter or IPointerExit && t.GameObject.Components[i].IsActiveAndEnabled)
                    path.Add(t.GameObject.Components[i]);
        for (int i = entered.Count - 1; i >= 0; i--)
        {
            Component left = entered[i];
            if (path.Contains(left))
                continue;
            entered.RemoveAt(i);
            TellOne<IPointerExit>(left, static (t, e) => t.OnPointerExit(e));
        }
        for (int i = 0; i < path.Count; i++)
        {
            if (entered.Contains(path[i]))
                continue;
            entered.Add(path[i]);
            TellOne<IPointerEnter>(path[i], static (t, e) => t.OnPointerEnter(e));
        }
    }

    private static Component? FindHandler<T>(Component? from) where T : class
    {
        for (Transform? t = from.IsAlive() ? from.Transform : null; t != null; t = t.Parent)
            for (int i = 0; i < t.GameObject.Components.Count; i++)
                if (t.GameObject.Components[i] is T and Component { IsActiveAndEnabled: true } found)
                    return found;
        return null;
    }

    /// <summary>Calls all components on the target's object that handle this kind of event.</summary>
    private static void Tell<T>(Component? target, Action<T, PointerEvent> call) where T : class
    {
        if (!target.IsAlive())
            return;
        IReadOnlyList<Component> components = target.GameObject.Components;
        for (int i = 0; i < components.Count; i++)
            if (components[i] == target || components[i].IsActiveAndEnabled)
                TellOne(components[i], call);
    }

    private static void TellOne<T>(Component target, Action<T, PointerEvent> call) where T : class
    {
        if (target.IsDestroyed || target is not T handler)
            return;
        bool wasAnswering = IsAnswering;
        IsAnswering = true;
        try { call(handler, data); }
        catch (Exception e) { Log.Fault(e, target, typeof(T).Name); }
        finally { IsAnswering = wasAnswering; }
    }
}
