using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Lantern;

/// <summary>
/// Ignores errors that X11 reports until this is disposed. By default, the first one ends the program: without a working graphics driver,
/// the player wouldn't see why the game can't start. Does nothing if the window isn't an X11 window.
/// </summary>
internal readonly unsafe ref partial struct IgnoredX11Errors
{
    private readonly delegate* unmanaged[Cdecl]<nint, nint, int> usual;

    public IgnoredX11Errors()
    {
        if (SDL_GetCurrentVideoDriver() == "x11")
            usual = SetErrorHandler(&Ignore);
    }

    public void Dispose()
    {
        if (usual != null)
            SetErrorHandler(usual);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Ignore(nint display, nint error) => 0;

    [LibraryImport("libX11.so.6", EntryPoint = "XSetErrorHandler")]
    private static partial delegate* unmanaged[Cdecl]<nint, nint, int> SetErrorHandler(delegate* unmanaged[Cdecl]<nint, nint, int> handler);
}
