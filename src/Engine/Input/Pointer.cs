using System.Numerics;

namespace Lantern;

/// <summary>
/// Turns raw input into pointer events. Interface lies before the world; within a canvas what is drawn last is hit first.
/// The game can let only chosen things be hit, for moments in which the player is led by the hand.
/// <para>
/// A press belongs to the thing on which it began, for as long as the pointer is on it and nothing has taken the drag. What ends it
/// otherwise ends it for good, and without effect: nothing is clicked, and whoever holds hears <see cref="PointerEvent.IsLost"/>.
/// </para>
/// </summary>
public static partial class Pointer
{
    /// <summary>Pixels on the 1080 wide design that the pointer has to go one way before anything follows it there.</summary>
    private const float DragThreshold = 14;

    private const double DoubleClickSeconds = 0.3;

    private static readonly PointerEvent data = new();
    private static Component? beganOn, pressed, clicked, dragged, lastClicked;
    private static readonly List<Component> entered = [];
    private static readonly List<Component> path = [];
    private static bool isDown, isEnabled = true;
    private static double lastClick = -1;

    static Pointer() => FrameLoop.AddSystem(FramePhase.Input, Update);

    /// <summary>Off, nothing is told of the pointer at all.</summary>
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

    /// <summary>While set, only what it lets through is hit, even behind other things.</summary>
    public static Predicate<Component>? HitFilter { get; set; }

    /// <summary>Off, there are clicks but neither drags nor the wheel.</summary>
    public static bool IsDragEnabled { get; set; } = true;

    public static PointerEvent Current => data;

    /// <summary>Whether what happens right now is the answer to what the player has done with the pointer.</summary>
    public static bool IsAnswering { get; private set; }

    /// <summary>
    /// Follows drags and the wheel wherever nothing else does: the world itself, with all signs and bubbles that stand in it.
    /// </summary>
    public static Component? Ground { get; set; }

    /// <summary>Every press, wherever it lands: panels that close on a press outside listen here.</summary>
    public static event Action<PointerEvent>? Pressed;

    /// <summary>Makes sure that the pointer listens; the host calls it once.</summary>
    public static void Start() { }

    /// <summary>What the pointer would hit at a point of the screen.</summary>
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
            switch (e.Kind)
            {
                case InputKind.Move: Move(e.Position); break;
                case InputKind.Down when e.Button == 0: NoticeChange(); Move(e.Position); Down(e); break;
                case InputKind.Up when e.Button == 0: NoticeChange(); Move(e.Position); Up(); break;
                case InputKind.Wheel when IsDragEnabled: Move(e.Position); Scroll(e.Wheel); break;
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
        // What glides on does so for the whole frame in which the hand lets go.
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
        // Somebody else may have heard that the button was let go, as when another program took the mouse away.
        if (isDown)
            LetGo();
        isDown = true;
        beganOn = data.Over;
        (data.PressPosition, data.Button, data.IsDragging, data.IsLost) = (e.Position, e.Button, false, false);
        Pressed?.Invoke(data);
        // Drags are free: nobody drags by tapping once too often.
        Component? meant = StopGlides(data.Over) || IsHeldBack || e.IsArrival && FindHandler<ICostly>(data.Over) != null ? null : data.Over;
        pressed = FindHandler<IPointerDown>(meant);
        clicked = FindHandler<IPointerClick>(meant);
        Tell<IPointerDown>(pressed, static (t, e) => t.OnPointerDown(e));
    }

    private static void Up()
    {
        if (!isDown)
            return;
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

    /// <summary>Ends press and drag: nobody will say when the button is let go.</summary>
    public static void LetGo()
    {
        isDown = false;
        LosePress();
        if (data.IsDragging)
            EndDrag();
    }

    /// <summary>Who runs on by itself under the finger is stopped by it.</summary>
    private static bool StopGlides(Component? over)
    {
        bool isAny = IsOfWorld(over) && Ground is IGlide ground && ground.StopGlide();
        for (Component? found = FindHandler<IGlide>(over); found != null; found = FindHandler<IGlide>(found.Transform.Parent))
            isAny |= ((IGlide)found).StopGlide();
        return isAny;
    }

    /// <summary>The first one upwards that can go where the pointer goes. As long as there is none, the press stays what it is.</summary>
    private static void BeginDrag()
    {
        Vector2 way = data.Position - data.PressPosition;
        float threshold = DragThreshold * Camera.ScreenSize.X / 1080f;
        way = new Vector2(MathF.Abs(way.X) > threshold ? way.X : 0, MathF.Abs(way.Y) > threshold ? way.Y : 0);
        if (way == Vector2.Zero)
            return;
        dragged = FindHandler<IDrag>(beganOn);
        while (dragged != null && !((IDrag)dragged).Follows(way))
            dragged = FindHandler<IDrag>(dragged.Transform.Parent);
        if (dragged == null && IsOfWorld(beganOn) && Ground is IDrag ground && ground.Follows(way))
            dragged = Ground;
        if (dragged == null)
            return;
        LosePress();
        data.BeginDrag();
        Tell<IBeginDrag>(dragged, static (t, e) => t.OnBeginDrag(e));
    }

    private static void EndDrag()
    {
        data.IsDragging = false;
        Component? target = dragged;
        dragged = null;
        Tell<IEndDrag>(target, static (t, e) => t.OnEndDrag(e));
        Tell<IDrop>(FindHandler<IDrop>(data.Over), static (t, e) => t.OnDrop(e));
    }

    private static void Scroll(Vector2 wheel)
    {
        data.Wheel = wheel;
        Tell<IScroll>(FindHandler<IScroll>(data.Over) ?? Ground, static (t, e) => t.OnScroll(e));
    }

    /// <summary>Signs and bubbles that stand in the world move with it.</summary>
    private static bool IsOfWorld(Component? hit) =>
        hit is not Graphic graphic || graphic.GetComponentInParent<Canvas>() is { Mode: CanvasMode.World };

    /// <summary>What is switched off under the finger still hears the end, or it would wait for it for ever.</summary>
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

    /// <summary>Tells all that listen on the object which was found.</summary>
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
