using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Lantern;

/// <summary>
/// The game's window with its OpenGL context. The game can also render into a hidden window: for screenshots, tests and machines without
/// a screen.
/// </summary>
public sealed unsafe partial class Window : IDisposable
{
    /// <summary>The environment variable that makes Mesa draw with the processor.</summary>
    private const string DrawByProcessor = "LIBGL_ALWAYS_SOFTWARE";

    private readonly SDL_Window* window;
    private readonly SDL_GLContextState* context;
    private readonly bool isHidden;
    private AngleContext? angle;

    public Window(string title, int width = 0, int height = 0, bool isHidden = false)
    {
        this.isHidden = isHidden;
        if (isHidden)
            SDL_SetHintWithPriority(SDL_HINT_VIDEO_DRIVER, "offscreen", SDL_HintPriority.SDL_HINT_OVERRIDE);
        string? problem = Open(title, width, height, out window, out context);
        if (problem != null && isHidden)
        {
            // Some systems, such as Windows, can't draw without a screen. On these, the window is created on the screen but stays hidden.
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
            SDL_ResetHint(SDL_HINT_VIDEO_DRIVER);
            problem = Open(title, width, height, out window, out context);
        }
        if (problem != null)
            throw new NoGraphicsException(problem, hasScreen: isHidden || SDL_WasInit(SDL_InitFlags.SDL_INIT_VIDEO) != 0);
        SDL_GL_SetSwapInterval(isHidden ? 0 : 1);
        Device = new GlDevice(angle == null ? FindFunction : AngleContext.FindFunction) { WaitsForPages = isHidden };
        Size = ReadSize();
        if (isHidden)
            return;
        SessionEnd.Watch(window);
        SDL_AddEventWatch(&OnArrival, 0);
    }

    /// <summary>The screen's size in pixels; 0 before <see cref="FindScreen"/> and without a screen.</summary>
    public static Vector2Int ScreenSize { get; private set; }

    public GlDevice Device { get; }

    /// <summary>The size of the drawn area in pixels.</summary>
    public Vector2Int Size { get; private set; }

    public bool IsCloseRequested { get; set; }

    public bool IsFocused { get; private set; } = true;

    public bool IsMinimized { get; private set; }

    /// <summary>Called with true when the window has been maximized, and with false when it has its own size again.</summary>
    public Action<bool>? Maximized { get; set; }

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
        // SDL ignores this if the player has set SDL_VIDEO_DRIVER.
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, PreferredDrivers);
        SDL_DisplayMode* mode = StartVideo() ? SDL_GetCurrentDisplayMode(SDL_GetPrimaryDisplay()) : null;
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

    public void Maximize() => SDL_MaximizeWindow(window);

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

    /// <summary>Keeps the screen on, or lets the system switch it off and lock the computer as usual.</summary>
    public static void KeepScreenOn(bool isOn)
    {
        // SDL does nothing if this has been set already.
        if (isOn)
            SDL_DisableScreenSaver();
        else
            SDL_EnableScreenSaver();
    }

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
        else if (angle != null)
            angle.Show();
        else if (!SessionEnd.IsWaylandLost)
            SDL_GL_SwapWindow(window);
    }

    public void Dispose()
    {
        Device.Dispose();
        if (angle != null)
            angle.Dispose();
        else
            SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    private SDL_WindowFlags Flags => SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY
        | (isHidden ? SDL_WindowFlags.SDL_WINDOW_HIDDEN : 0);

    /// <summary>Whether a window has a title bar on Wayland. GNOME leaves it to the program, and SDL needs libdecor to draw one.</summary>
    private static bool HasWaylandTitleBar() =>
        Environment.GetEnvironmentVariable("XDG_CURRENT_DESKTOP")?.Contains("GNOME") != true
            || NativeLibrary.TryLoad("libdecor-0.so.0", out _);

    /// <summary>The video drivers to try: X11 first where a Wayland window would have no title bar; null leaves it to SDL.</summary>
    private static string? PreferredDrivers => OperatingSystem.IsLinux() && !HasWaylandTitleBar() ? "x11,wayland" : null;

    private static bool IsLocaleUtf8() =>
        ((string[])["LC_ALL", "LC_CTYPE", "LANG"]).Select(Environment.GetEnvironmentVariable).FirstOrDefault(static l => l is { Length: > 0 })
            ?.Contains("UTF", StringComparison.OrdinalIgnoreCase) == true;

    /// <summary>
    /// Starts SDL's video part. Players may have set SDL_VIDEO_DRIVER for all programs: a driver that doesn't start here is ignored, and so
    /// is "dummy", which never draws.
    /// </summary>
    private static bool StartVideo()
    {
        // On macOS, SDL loses clicks that no mouse makes, such as those by voice control or over a shared screen. Only SDL 3.6 and later
        // know this hint.
        SDL_SetHint("SDL_MAC_USE_GCMOUSE", "0");
        if (SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO) && SDL_GetCurrentVideoDriver() != "dummy")
            return true;
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
        SDL_SetHintWithPriority(SDL_HINT_VIDEO_DRIVER, PreferredDrivers, SDL_HintPriority.SDL_HINT_OVERRIDE);
        return SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    /// <summary>Restarts SDL's video part, which chooses how to draw only while it starts.</summary>
    private static bool RestartVideo()
    {
        // SDL counts the starts, and ends that part only after as many calls to quit.
        while (SDL_WasInit(SDL_InitFlags.SDL_INIT_VIDEO) != 0)
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
        return SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    /// <summary>Opens the window with its OpenGL context. Returns the error; null if there is none.</summary>
    private string? Open(string title, int width, int height, out SDL_Window* window, out SDL_GLContextState* context)
    {
        window = null;
        context = null;
        // A click that brings the window to the front also counts as a click in the game: players often switch to it for a moment.
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
        // The text field itself shows the IME composition.
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition");
        if (!StartVideo())
            return $"There is no screen to draw on: {SDL_GetError()}";
        if (width == 0)
            (width, height) = PortraitOnScreen();
        string? problem = OpenWithAnyLibrary(title, width, height, out window, out context);
        if (problem == null || !OperatingSystem.IsLinux())
            return problem;
        // The drivers of old graphics cards and of some virtual machines end at OpenGL 2.1. Mesa can draw with the processor instead.
        SDL_setenv_unsafe(DrawByProcessor, "1", 1);
        SDL_ResetHint(SDL_HINT_VIDEO_FORCE_EGL);
        bool isOpen = RestartVideo() && OpenWithAnyLibrary(title, width, height, out window, out context) == null;
        // Otherwise programs that the game starts, such as the browser, would draw with the processor, too.
        SDL_unsetenv_unsafe(DrawByProcessor);
        return isOpen ? null : problem;
    }

    /// <summary>Opens the window through GLX or, on X servers that lack it, through EGL. Returns the first error if both fail.</summary>
    private string? OpenWithAnyLibrary(string title, int width, int height, out SDL_Window* window, out SDL_GLContextState* context)
    {
        string? problem = OpenWithAnyContext(title, width, height, out window, out context);
        if (problem == null || window != null || SDL_GetCurrentVideoDriver() != "x11")
            return problem;
        // Many remote desktops lack GLX, through which SDL draws on X11. EGL works there.
        SDL_SetHint(SDL_HINT_VIDEO_FORCE_EGL, "1");
        return RestartVideo() && OpenWithAnyContext(title, width, height, out window, out context) == null ? null : problem;
    }

    /// <summary>
    /// Opens the window with OpenGL 3.3, on Windows without that with <see cref="AngleContext"/>, or else with OpenGL ES 3.0, as on boards
    /// such as the Raspberry Pi, which never get OpenGL 3.3. Returns the first error if all fail. <paramref name="window"/> is then null if
    /// the last attempt couldn't even open a window; otherwise that window is closed again.
    /// </summary>
    private string? OpenWithAnyContext(string title, int width, int height, out SDL_Window* window, out SDL_GLContextState* context)
    {
        string? problem = Open(title, width, height, SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE, 3, out window, out context);
        if (problem == null)
            return null;
        if (SDL_GetCurrentVideoDriver() == "windows")
        {
            // Before OpenGL ES, for which SDL takes any libEGL.dll on the PATH: with that of another program, the window may stay empty.
            window = SDL_CreateWindow(title, width, height, Flags);
            angle = AngleContext.TryOpen(window);
            if (angle != null)
                return null;
            SDL_DestroyWindow(window);
        }
        return Open(title, width, height, SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_ES, 0, out window, out context) == null ? null : problem;
    }

    private string? Open(string title, int width, int height, SDL_GLProfile profile, int minorVersion, out SDL_Window* window,
        out SDL_GLContextState* context)
    {
        context = null;
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, minorVersion);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)profile);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DOUBLEBUFFER, 1);
        using var errors = new IgnoredX11Errors();
        window = SDL_CreateWindow(title, width, height, SDL_WindowFlags.SDL_WINDOW_OPENGL | Flags);
        if (window == null)
            return $"The window could not be opened: {SDL_GetError()}";
        context = SDL_GL_CreateContext(window);
        // Windows without a graphics driver offers a context of OpenGL 1.1, which lacks this function. Some drivers for OpenGL ES lack it,
        // too.
        if (context != null && FindFunction("glDrawElementsBaseVertex") != 0)
            return null;
        string problem = $"OpenGL 3.3 is missing: {SDL_GetError()}";
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        return problem;
    }

    /// <summary>
    /// Returns the address of an OpenGL function; 0 if the driver lacks it. Before version 3.2, OpenGL ES has some functions only in
    /// extensions: their names then end in EXT.
    /// </summary>
    private static nint FindFunction(string name) =>
        SDL_GL_GetProcAddress(name) is var found and not 0 ? found : SDL_GL_GetProcAddress(name + "EXT");

    /// <summary>Returns the size of an upright 9:16 window that leaves room for the title bar.</summary>
    private static (int, int) PortraitOnScreen()
    {
        SDL_Rect usable;
        if (!SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &usable) || usable.h <= 0)
            return (540, 960);
        // Some systems count in pixels, of which a title bar has more at a higher display scale.
        float scale = Math.Max(1, SDL_GetDisplayContentScale(SDL_GetPrimaryDisplay()));
        int height = Math.Min(usable.h - (int)(60 * scale), 1920);
        return (Math.Min(height * 9 / 16, usable.w), height);
    }

    private Vector2Int ReadSize()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        var size = new Vector2Int(width, height);
        // ANGLE adapts to a new size only after it has shown a frame, and would cut off the next one.
        if (size != Size)
            angle?.Show();
        return size;
    }
}

/// <summary>Thrown if the computer has no screen or no OpenGL to draw with.</summary>
public sealed class NoGraphicsException(string reason, bool hasScreen) : Exception(reason)
{
    /// <summary>Whether there is a screen, or none is needed, so that only OpenGL is missing.</summary>
    public bool HasScreen => hasScreen;
}
