using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Lantern;

/// <summary>
/// A context of OpenGL ES for Windows without OpenGL 3.3, as in virtual machines or without the graphics card's driver. The library ANGLE
/// draws it with Direct3D 11, which every Windows has. SDL can't load this build of ANGLE: it has EGL's functions under other names.
/// </summary>
internal sealed unsafe partial class AngleContext : IDisposable
{
    private const string Library = "av_libglesv2";

    /// <summary>
    /// Attributes of displays, and their values: EGL_PLATFORM_ANGLE_ANGLE, EGL_PLATFORM_ANGLE_TYPE_ANGLE and _D3D11_ANGLE, and
    /// EGL_PLATFORM_ANGLE_DEVICE_TYPE_ANGLE, _HARDWARE_ANGLE and _D3D_WARP_ANGLE.
    /// </summary>
    private const int Angle = 0x3202, Type = 0x3203, Direct3D11 = 0x3208, Device = 0x3209, GraphicsCard = 0x320A, Processor = 0x320B;

    /// <summary>EGL_ALPHA_SIZE, EGL_RENDERABLE_TYPE, EGL_OPENGL_ES3_BIT, EGL_CONTEXT_MAJOR_VERSION and EGL_NONE.</summary>
    private const int AlphaBits = 0x3021, DrawnWith = 0x3040, OpenGLES3 = 0x40, Version = 0x3098, End = 0x3038;

    private readonly nint display, surface;

    private AngleContext(nint display, nint surface) => (this.display, this.surface) = (display, surface);

    /// <summary>
    /// Opens a context for a window without one, and makes it current. Draws with the processor if the graphics card can't. Returns null if
    /// both fail or the library is missing.
    /// </summary>
    internal static AngleContext? TryOpen(SDL_Window* window)
    {
        nint handle = SDL_GetPointerProperty(SDL_GetWindowProperties(window), SDL_PROP_WINDOW_WIN32_HWND_POINTER, 0);
        return handle != 0 && NativeLibrary.TryLoad(Library, typeof(AngleContext).Assembly, null, out _)
            ? TryOpen(handle, GraphicsCard) ?? TryOpen(handle, Processor)
            : null;
    }

    /// <summary>
    /// Returns the address of an OpenGL function; 0 if ANGLE lacks it. Looks for an extension's function first: ANGLE also has those of
    /// later versions of OpenGL ES, but they do nothing in a context of version 3.0.
    /// </summary>
    internal static nint FindFunction(string name) => GetFunction(name + "EXT") is var found and not 0 ? found : GetFunction(name);

    internal void Show() => SwapBuffers(display, surface);

    public void Dispose() => Close(display);

    private static AngleContext? TryOpen(nint window, int device)
    {
        nint display = GetDisplay(Angle, 0, [Type, Direct3D11, Device, device, End]);
        // Only buffers with 8 bits for each colour have as many for alpha.
        if (Initialize(display, 0, 0) != 0
            && ChooseConfig(display, [AlphaBits, 8, DrawnWith, OpenGLES3, End], out nint config, 1, out int count) != 0
            && count > 0
            && CreateContext(display, config, 0, [Version, 3, End]) is var context and not 0
            && CreateSurface(display, config, window, 0) is var surface and not 0
            && MakeCurrent(display, surface, surface, context) != 0)
        {
            SetSwapInterval(display, 1);
            return new AngleContext(display, surface);
        }
        Close(display);
        return null;
    }

    private static void Close(nint display)
    {
        MakeCurrent(display, 0, 0, 0);
        Terminate(display);
    }

    [LibraryImport(Library, EntryPoint = "EGL_GetPlatformDisplayEXT")]
    private static partial nint GetDisplay(int platform, nint screen, ReadOnlySpan<int> attributes);

    [LibraryImport(Library, EntryPoint = "EGL_Initialize")]
    private static partial int Initialize(nint display, nint major, nint minor);

    [LibraryImport(Library, EntryPoint = "EGL_ChooseConfig")]
    private static partial int ChooseConfig(nint display, ReadOnlySpan<int> attributes, out nint config, int most, out int count);

    [LibraryImport(Library, EntryPoint = "EGL_CreateContext")]
    private static partial nint CreateContext(nint display, nint config, nint shared, ReadOnlySpan<int> attributes);

    [LibraryImport(Library, EntryPoint = "EGL_CreateWindowSurface")]
    private static partial nint CreateSurface(nint display, nint config, nint window, nint attributes);

    [LibraryImport(Library, EntryPoint = "EGL_MakeCurrent")]
    private static partial int MakeCurrent(nint display, nint drawn, nint read, nint context);

    [LibraryImport(Library, EntryPoint = "EGL_SwapInterval")]
    private static partial int SetSwapInterval(nint display, int frames);

    [LibraryImport(Library, EntryPoint = "EGL_SwapBuffers")]
    private static partial int SwapBuffers(nint display, nint surface);

    [LibraryImport(Library, EntryPoint = "EGL_Terminate")]
    private static partial int Terminate(nint display);

    [LibraryImport(Library, EntryPoint = "EGL_GetProcAddress", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint GetFunction(string name);
}
