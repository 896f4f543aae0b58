using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Lantern;

/// <summary>Translates the system's messages into the player's input, and switches text input on and off.</summary>
public sealed unsafe partial class Window
{
    /// <summary>The pointer's position after it has left the window: nothing can be hit there.</summary>
    private static readonly Vector2 outside = new(-100_000);

    /// <summary>
    /// A click that follows a release within this time, in nanoseconds, is a duplicate: no finger is that fast. Some window managers pass a
    /// very quick click on twice, and the player would buy two levels instead of one.
    /// </summary>
    private const ulong EchoNs = 20_000_000;

    /// <summary>
    /// How long after the window has received the focus, in nanoseconds, the first click is taken for the one that gave it the focus. On
    /// XWayland more than a tenth of a second can lie between the two, but no player switches to the window and clicks this fast.
    /// </summary>
    private const ulong ArrivalNs = 200_000_000;

    /// <summary>
    /// Nanoseconds for which text from an interrupted IME composition is ignored. The text field has already kept the composed text.
    /// </summary>
    private const ulong LateDraftNs = 100_000_000;

    /// <summary>A key pressed within this time after the end of an IME composition, in nanoseconds, is what has ended it.</summary>
    private const ulong TakenDraftNs = 20_000_000;

    /// <summary>
    /// How long after a movement on a touchpad, in nanoseconds, whole notches are also taken for movements on it: some happen to be whole.
    /// </summary>
    private const ulong StrokeNs = 1_000_000_000;

    /// <summary>The factor that turns what SDL reports for a touchpad into notches.</summary>
    private const float NotchesPerStroke = 0.15f;

    private SDL_MouseButtonEvent letGo;
    private ulong focusedAt, interruptedAt, endedAt, strokedAt;
    private long focusedFrame;
    private bool isEcho, takesText, isReading;

    /// <summary>Whether the player has clicked since the window last lost the focus.</summary>
    private bool hasClicked;

    /// <summary>The text of an IME composition that has ended without text so far.</summary>
    private string endedDraft = "";

    /// <summary>
    /// Called again and again while the system holds the program inside <see cref="ReadEvents"/>. Windows does so as long as the player
    /// moves or resizes the window, macOS while it is resized.
    /// </summary>
    public Action? Held { get; set; }

    /// <summary>
    /// Reads the system's messages and posts the player's input. Call it only between two frames, since <see cref="Held"/> runs frames.
    /// </summary>
    public void ReadEvents()
    {
        if (SessionEnd.IsWaylandLost)
        {
            IsCloseRequested = true;
            return;
        }
        SDL_Event e;
        isReading = true;
        while (SDL_PollEvent(&e))
        {
            switch (e.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                    IsCloseRequested = true;
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                    Size = ReadSize();
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                    (IsFocused, focusedAt, focusedFrame) = (true, e.window.timestamp, Clock.FrameCount);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                    IsFocused = hasClicked = false;
                    // When the window loses the focus, keep the composed text in the field: the input method may commit it, drop it or
                    // send nothing.
                    if (InputState.Draft is not "" and var draft)
                    {
                        InterruptDraft();
                        InputState.Post(new InputEvent(InputKind.Text, InputState.Position, Text: draft));
                    }
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED or SDL_EventType.SDL_EVENT_WINDOW_HIDDEN:
                    IsMinimized = !isHidden;
                    break;
                // A minimized window comes back as it was: if it was maximized, SDL reports that right after this.
                case SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_SHOWN when IsMinimized:
                    IsMinimized = false;
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED:
                    IsMinimized = false;
                    Maximized?.Invoke(e.Type == SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED);
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                    InputState.Post(new InputEvent(InputKind.Move, ToPixels(e.motion.x, e.motion.y),
                        IsTouch: e.motion.which == SDL_TOUCH_MOUSEID));
                    break;
                // Move the pointer outside, so that the last control under it loses its highlight. Not while a button is held: a drag may
                // leave the window and come back.
                case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE when !InputState.IsHeld(0):
                    InputState.Post(new InputEvent(InputKind.Move, outside));
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when isEcho = IsEcho(e.button):
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN:
                    InputState.Post(new InputEvent(InputKind.Down, ToPixels(e.button.x, e.button.y), e.button.button - 1,
                        IsTouch: e.button.which == SDL_TOUCH_MOUSEID,
                        IsArrival: !hasClicked && IsArriving));
                    hasClicked = true;
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP:
                    letGo = e.button;
                    InputState.Post(new InputEvent(InputKind.Up, ToPixels(e.button.x, e.button.y), e.button.button - 1,
                        IsTouch: e.button.which == SDL_TOUCH_MOUSEID));
                    break;
                case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                    InputState.CancelTouch();
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                    InputState.Post(new InputEvent(InputKind.Wheel, ToPixels(e.wheel.mouse_x, e.wheel.mouse_y), Wheel: NotchesOf(e.wheel)));
                    break;
                case SDL_EventType.SDL_EVENT_KEY_DOWN when HasTakenDraft(e.key):
                    InputState.Post(new InputEvent(InputKind.Text, InputState.Position, Text: endedDraft));
                    endedDraft = "";
                    break;
                case SDL_EventType.SDL_EVENT_KEY_DOWN:
                    if ((IsCommand(e.key.mod) ? CommandOf(e.key.key) : KeyOf(e.key.key)) is var key and not Key.None
                        && !(e.key.repeat && IsAnswer(key)))
                        InputState.Post(new InputEvent(InputKind.Key, InputState.Position, Key: key, IsRepeat: e.key.repeat));
                    break;
                case SDL_EventType.SDL_EVENT_TEXT_INPUT or SDL_EventType.SDL_EVENT_TEXT_EDITING
                    when !takesText || e.common.timestamp < interruptedAt + LateDraftNs:
                    break;
                case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                    endedDraft = "";
                    InputState.Post(new InputEvent(InputKind.Text, InputState.Position,
                        Text: Marshal.PtrToStringUTF8((nint)e.text.text)));
                    break;
                case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                    string composed = Marshal.PtrToStringUTF8((nint)e.edit.text) ?? "";
                    (endedDraft, endedAt) = (composed == "" ? InputState.Draft : "", SDL_GetTicksNS());
                    InputState.Post(new InputEvent(InputKind.Draft, InputState.Position, Text: composed));
                    break;
            }
        }
        isReading = false;
        // Stop text input only now that all events have been read: after a slow frame, they may include the late text of an interrupted IME
        // composition.
        if (!takesText && SDL_TextInputActive(window) && SDL_GetTicksNS() > interruptedAt + LateDraftNs)
            SDL_StopTextInput(window);
    }

    /// <summary>
    /// SDL calls this for each event as soon as it arrives. While the system holds the program, SDL reports again and again that the window
    /// has to be drawn, with a 1 as data.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool OnArrival(nint data, SDL_Event* e)
    {
        if (e->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && e->window.data1 == 1
            && GameHost.Current?.Window is { isReading: true } held)
        {
            // A frame may cause such an event itself, and must not run another one inside it.
            held.isReading = false;
            held.Size = held.ReadSize();
            held.Held?.Invoke();
            held.isReading = true;
        }
        return true;
    }

    /// <summary>
    /// Whether a click is a duplicate: it follows the last release immediately and at the same place. The next click after a duplicate
    /// always counts.
    /// </summary>
    private bool IsEcho(in SDL_MouseButtonEvent down) =>
        !isEcho && down.timestamp - letGo.timestamp < EchoNs && (down.button, down.x, down.y) == (letGo.button, letGo.x, letGo.y);

    /// <summary>
    /// Whether a first click that is read now has given the window the focus. Such a click has no effect on controls that cost the player
    /// something. XWayland can report it before the focus; after a slow frame, <see cref="ArrivalNs"/> can be over. The click's timestamp
    /// isn't used: some systems set it before the focus, and on Wayland it can fall behind SDL's clock by seconds a day.
    /// </summary>
    private bool IsArriving =>
        !IsFocused || Clock.FrameCount <= focusedFrame + 1 || SDL_GetTicksNS() < focusedAt + ArrivalNs;

    /// <summary>Switches text input on or off. An IME composition ends in both cases, and the text field keeps the composed text.</summary>
    public void SetTextInput(bool isOn)
    {
        bool isInterrupted = InputState.Draft != "";
        if (isInterrupted)
            InterruptDraft();
        SDL_StopTextInput(window);
        // On X11, restart text input after an interrupted composition even if isOn is false, and let ReadEvents stop it later: otherwise
        // the first key in the next field wouldn't be composed.
        if (isOn || isInterrupted && OperatingSystem.IsLinux())
            SDL_StartTextInput(window);
        takesText = isOn;
    }

    /// <summary>
    /// Whether this key has just ended an IME composition without its text. On X11, Control and Alt take a Korean syllable away like this:
    /// SDL drops text that arrives while they are held.
    /// </summary>
    private bool HasTakenDraft(in SDL_KeyboardEvent down) => OperatingSystem.IsLinux() && endedDraft != ""
        && SDL_GetTicksNS() < endedAt + TakenDraftNs
        && down.key is SDL_Keycode.SDLK_LCTRL or SDL_Keycode.SDLK_RCTRL or SDL_Keycode.SDLK_LALT or SDL_Keycode.SDLK_RALT;

    private void InterruptDraft() => (InputState.Draft, interruptedAt) = ("", SDL_GetTicksNS());

    /// <summary>
    /// Tells input methods where the caret is, so that they show their candidates beside it. The parameters are the caret's lower left and
    /// upper right corners in pixels.
    /// </summary>
    public void ShowCaret(Vector2 min, Vector2 max)
    {
        float density = SDL_GetWindowPixelDensity(window);
        (Vector2 corner, Vector2 size) = (new Vector2(min.X, Size.Y - max.Y) / density, (max - min) / density);
        var area = new SDL_Rect { x = (int)corner.X, y = (int)corner.Y, w = (int)size.X + 1, h = (int)size.Y + 1 };
        SDL_SetTextInputArea(window, &area, 0);
    }

    /// <summary>
    /// Returns how far the player has scrolled, in notches of a mouse wheel. On macOS and Linux, SDL counts only 10 points of movement on a
    /// touchpad as a notch.
    /// </summary>
    private Vector2 NotchesOf(in SDL_MouseWheelEvent wheel)
    {
        var turned = new Vector2(wheel.x, wheel.y);
        if (OperatingSystem.IsWindows())
            return turned;
        // The event's timestamp isn't used: on X11 it is in milliseconds.
        ulong now = SDL_GetTicksNS();
        if (!IsOfWheel(turned.X) || !IsOfWheel(turned.Y))
            strokedAt = now;
        else if (now >= strokedAt + StrokeNs)
            return OperatingSystem.IsMacOS() ? new Vector2(WholeNotches(turned.X), WholeNotches(turned.Y)) : turned;
        // Fingers never move exactly sideways, and even the smallest movement up or down would scroll the garden by a floor.
        return (Math.Abs(turned.X) > Math.Abs(turned.Y) ? turned with { Y = 0 } : turned) * NotchesPerStroke;
    }

    /// <summary>
    /// Whether a movement can come from a mouse wheel. A wheel turns by 120ths of a notch, on macOS by 65,536ths; a touchpad moves by any
    /// fraction.
    /// </summary>
    private static bool IsOfWheel(float turned)
    {
        float steps = turned * (OperatingSystem.IsMacOS() ? 65536 : 120);
        return MathF.Abs(steps - MathF.Round(steps)) < 0.01f;
    }

    /// <summary>Rounds a movement up to whole notches: macOS reports a tenth for a notch that is turned slowly.</summary>
    private static float WholeNotches(float turned) => MathF.CopySign(MathF.Ceiling(MathF.Abs(turned)), turned);

    private Vector2 ToPixels(float x, float y)
    {
        float density = SDL_GetWindowPixelDensity(window);
        return new Vector2(x * density, Size.Y - y * density);
    }

    /// <summary>
    /// Whether a key is reported only once while it is held down, so that it doesn't answer two dialogs in a row. All other keys repeat, as
    /// is usual in text.
    /// </summary>
    private static bool IsAnswer(Key key) => key is Key.Escape or Key.Enter;

    /// <summary>
    /// Whether a key press is a shortcut and not text: Control or Command is held, but not Alt. Windows reports AltGr, which types letters
    /// such as the Polish ą, as Control and Alt.
    /// </summary>
    private static bool IsCommand(SDL_Keymod held) =>
        (held & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0 && (held & SDL_Keymod.SDL_KMOD_ALT) == 0;

    private static Key CommandOf(SDL_Keycode code) => code switch
    {
        SDL_Keycode.SDLK_A => Key.SelectAll,
        SDL_Keycode.SDLK_C => Key.Copy,
        SDL_Keycode.SDLK_X => Key.Cut,
        SDL_Keycode.SDLK_V => Key.Paste,
        _ => KeyOf(code),
    };

    private static Key KeyOf(SDL_Keycode code) => code switch
    {
        SDL_Keycode.SDLK_ESCAPE => Key.Escape,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
        SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
        SDL_Keycode.SDLK_DELETE => Key.Delete,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_UP => Key.Up,
        SDL_Keycode.SDLK_DOWN => Key.Down,
        SDL_Keycode.SDLK_PAGEUP => Key.PageUp,
        SDL_Keycode.SDLK_PAGEDOWN => Key.PageDown,
        SDL_Keycode.SDLK_HOME => Key.Home,
        SDL_Keycode.SDLK_END => Key.End,
        SDL_Keycode.SDLK_TAB => Key.Tab,
        SDL_Keycode.SDLK_1 => Key.One,
        SDL_Keycode.SDLK_2 => Key.Two,
        SDL_Keycode.SDLK_SPACE => Key.Space,
        _ => Key.None,
    };
}
