using System.Numerics;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Lantern;

/// <summary>
/// The game's window with its OpenGL context. The game can also render into a hidden window: for screenshots, tests and machines without
/// a screen.
/// </summary>
public sealed unsafe class Window : IDisposable
{
    /// <summary>The pointer's position after it has left the window: nothing can be hit there.</summary>
    private static readonly Vector2 outside = new(-100_000);

    /// <summary>
    /// A click that follows a release within this time, in nanoseconds, is a duplicate: no finger is that fast. Some window managers pass a
    /// very quick click on twice, and the player would buy two levels instead of one.
    /// </summary>
    private const ulong EchoNs = 20_000_000;

    /// <summary>
    /// A click within this time after the window has received the focus, in nanoseconds, is taken for the click that gave it the focus.
    /// Such a click has no effect on controls that cost the player something.
    /// </summary>
    private const ulong ArrivalNs = 100_000_000;

    /// <summary>
    /// Nanoseconds for which text from an interrupted IME composition is ignored. The text field has already kept the composed text.
    /// </summary>
    private const ulong LateDraftNs = 100_000_000;

    private readonly SDL_Window* window;
    private readonly SDL_GLContextState* context;
    private readonly bool isHidden;
    private SDL_MouseButtonEvent letGo;
    private ulong focusedAt, interruptedAt;
    private bool isEcho, takesText;

    public Window(string title, int width = 0, int height = 0, bool isHidden = false)
    {
        this.isHidden = isHidden;
        if (isHidden)
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen");
        string? problem = Open(title, width, height, out window, out context);
        if (problem != null && isHidden)
        {
            // Some systems, such as Windows, can't draw without a screen. On these, the window is created on the screen but stays hidden.
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
            SDL_ResetHint(SDL_HINT_VIDEO_DRIVER);
            problem = Open(title, width, height, out window, out context);
        }
        if (problem != null)
            throw new NoGraphicsException(problem);
        SDL_GL_SetSwapInterval(isHidden ? 0 : 1);
        Device = new GlDevice(name => SDL_GL_GetProcAddress(name)) { WaitsForPages = isHidden };
        Size = ReadSize();
        if (!isHidden)
            SessionEnd.Watch(window);
    }

    /// <summary>The screen's size in pixels; 0 before <see cref="FindScreen"/> and without a screen.</summary>
    public static Vector2Int ScreenSize { get; private set; }

    public GlDevice Device { get; }

    /// <summary>The size of the drawn area in pixels.</summary>
    public Vector2Int Size { get; private set; }

    public bool IsCloseRequested { get; set; }

    public bool IsFocused { get; private set; } = true;

    public bool IsMinimized { get; private set; }

    /// <summary>The refresh rate of the window's screen, in hertz.</summary>
    public float RefreshRate
    {
        get
        {
            SDL_DisplayMode* mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
            return mode != null && mode->refresh_rate > 0 ? mode->refresh_rate : 60;
        }
    }

    /// <summary>Determines <see cref="ScreenSize"/>. This also works before there is a window.</summary>
    public static void FindScreen()
    {
        SDL_DisplayMode* mode = SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO) ? SDL_GetCurrentDisplayMode(SDL_GetPrimaryDisplay()) : null;
        if (mode != null)
            ScreenSize = new Vector2Int((int)(mode->w * mode->pixel_density), (int)(mode->h * mode->pixel_density));
    }

    /// <summary>Brings the window to the front.</summary>
    public void Raise()
    {
        if (IsMinimized)
            SDL_RestoreWindow(window);
        SDL_RaiseWindow(window);
    }

    /// <summary>Minimizes the window. A hidden window is only marked as minimized.</summary>
    public void PutAway()
    {
        if (!isHidden)
            SDL_MinimizeWindow(window);
        IsMinimized = true;
    }

    /// <summary>Hides the window. Used when the player has closed the game but the program still has something to finish.</summary>
    public void Hide()
    {
        SDL_HideWindow(window);
        IsMinimized = true;
    }

    /// <summary>Shows a message box, for when there is no game window. Without a screen, nothing is shown.</summary>
    public static void ShowMessage(string title, string text)
    {
        // On X11 the message box cuts each line off at the first character that the locale can't encode, so switch to a UTF-8 locale.
        if (OperatingSystem.IsLinux() && !IsLocaleUtf8())
            SDL_setenv_unsafe("LC_ALL", "C.UTF-8", 1);
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, text, null);
    }

    /// <summary>Waits for a message from the system, such as that the window is shown again, but at most this many milliseconds.</summary>
    public void WaitForEvent(int most)
    {
        // Without a screen there are no messages to wait for, and the call would poll for them a thousand times a second.
        if (isHidden)
            Thread.Sleep(most);
        else
            SDL_WaitEventTimeout(null, most);
    }

    /// <summary>Reads the system's messages and posts the player's input.</summary>
    public void ReadEvents()
    {
        SDL_Event e;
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
                    (IsFocused, focusedAt) = (true, e.window.timestamp);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                    IsFocused = false;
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
                case SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_SHOWN
                    or SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED:
                    IsMinimized = false;
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                    InputState.Post(new InputEvent(InputKind.Move, ToPixels(e.motion.x, e.motion.y)));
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
                        IsArrival: e.button.timestamp - focusedAt < ArrivalNs));
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP:
                    letGo = e.button;
                    InputState.Post(new InputEvent(InputKind.Up, ToPixels(e.button.x, e.button.y), e.button.button - 1));
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                    InputState.Post(new InputEvent(InputKind.Wheel, ToPixels(e.wheel.mouse_x, e.wheel.mouse_y),
                        Wheel: new Vector2(e.wheel.x, e.wheel.y)));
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
                    InputState.Post(new InputEvent(InputKind.Text, InputState.Position,
                        Text: System.Runtime.InteropServices.Marshal.PtrToStringUTF8((nint)e.text.text)));
                    break;
                case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                    InputState.Post(new InputEvent(InputKind.Draft, InputState.Position,
                        Text: System.Runtime.InteropServices.Marshal.PtrToStringUTF8((nint)e.edit.text) ?? ""));
                    break;
            }
        }
        // Stop text input only now that all events have been read: after a slow frame, they may include the late text of an interrupted IME
        // composition.
        if (!takesText && SDL_TextInputActive(window) && SDL_GetTicksNS() > interruptedAt + LateDraftNs)
            SDL_StopTextInput(window);
    }

    /// <summary>
    /// Whether a click is a duplicate: it follows the last release immediately and at the same place. The next click after a duplicate
    /// always counts.
    /// </summary>
    private bool IsEcho(in SDL_MouseButtonEvent down) =>
        !isEcho && down.timestamp - letGo.timestamp < EchoNs && (down.button, down.x, down.y) == (letGo.button, letGo.x, letGo.y);

    /// <summary>Sets the icon that the system's task bar shows for the game.</summary>
    public void SetIcon(string file)
    {
        using SKCodec? codec = SKCodec.Create(file);
        if (codec == null)
            return;
        using SKBitmap picture = SKBitmap.Decode(codec, codec.Info.WithColorType(SKColorType.Rgba8888).WithAlphaType(SKAlphaType.Unpremul));
        SDL_Surface* surface = SDL_CreateSurfaceFrom(picture.Width, picture.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888,
            picture.GetPixels(), picture.RowBytes);
        SDL_SetWindowIcon(window, surface);
        SDL_DestroySurface(surface);
    }

    public void Resize(Vector2Int size)
    {
        SDL_SetWindowSize(window, size.X, size.Y);
        SDL_SyncWindow(window);
        Size = ReadSize();
    }

    public void Show()
    {
        // A hidden window doesn't wait for a screen: without this, frames would queue up in the driver, and reading the pixels of one would
        // have to wait for all of them.
        if (isHidden)
            Device.Finish();
        else
            SDL_GL_SwapWindow(window);
    }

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

    public void Dispose()
    {
        Device.Dispose();
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    private static bool IsLocaleUtf8() =>
        ((string[])["LC_ALL", "LC_CTYPE", "LANG"]).Select(Environment.GetEnvironmentVariable).FirstOrDefault(static l => l is { Length: > 0 })
            ?.Contains("UTF", StringComparison.OrdinalIgnoreCase) == true;

    /// <summary>Opens the window with its OpenGL context. Returns the error; null if there is none.</summary>
    private string? Open(string title, int width, int height, out SDL_Window* window, out SDL_GLContextState* context)
    {
        window = null;
        context = null;
        // A click that brings the window to the front also counts as a click in the game: players often switch to it for a moment.
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
        // The text field itself shows the IME composition.
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition");
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            return $"There is no screen to draw on: {SDL_GetError()}";
        if (width == 0)
            (width, height) = PortraitOnScreen();
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DOUBLEBUFFER, 1);
        SDL_WindowFlags flags = SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE
            | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        window = SDL_CreateWindow(title, width, height, isHidden ? flags | SDL_WindowFlags.SDL_WINDOW_HIDDEN : flags);
        if (window == null)
            return $"The window could not be opened: {SDL_GetError()}";
        context = SDL_GL_CreateContext(window);
        return context == null ? $"OpenGL 3.3 is missing: {SDL_GetError()}" : null;
    }

    /// <summary>Returns the size of an upright 9:16 window that leaves room for the title bar.</summary>
    private static (int, int) PortraitOnScreen()
    {
        SDL_Rect usable;
        if (!SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &usable) || usable.h <= 0)
            return (540, 960);
        int height = Math.Min(usable.h - 60, 1920);
        return (Math.Min(height * 9 / 16, usable.w), height);
    }

    private Vector2Int ReadSize()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        return new Vector2Int(width, height);
    }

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

/// <summary>Thrown if the computer has no screen or no OpenGL to draw with.</summary>
public sealed class NoGraphicsException(string reason) : Exception(reason);
