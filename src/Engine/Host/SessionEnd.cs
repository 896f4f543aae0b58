using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Lantern;

/// <summary>
/// The player signs out with the window open. Windows tells nobody but the window, X11 only cuts its line, and both end the program as
/// soon as it has heard of that. So what a closed game does has to be done at once, and not with the next frame.
/// </summary>
internal static unsafe partial class SessionEnd
{
    /// <summary>What Windows calls a window's procedure, and the message that the session ends.</summary>
    private const int Procedure = -4, EndSession = 0x16;

    private static nint usual;
    private static int thread;

    internal static void Hear(SDL_Window* window)
    {
        thread = Environment.CurrentManagedThreadId;
        SDL_PropertiesID system = SDL_GetWindowProperties(window);
        if (SDL_GetPointerProperty(system, SDL_PROP_WINDOW_WIN32_HWND_POINTER, 0) is var handle and not 0)
            usual = SetWindowValue(handle, Procedure, (nint)(delegate* unmanaged<nint, uint, nint, nint, nint>)&Answer);
        else if (SDL_GetPointerProperty(system, SDL_PROP_WINDOW_X11_DISPLAY_POINTER, 0) != 0)
            SetLostHandler(&Lose);
    }

    [UnmanagedCallersOnly]
    private static nint Answer(nint window, uint message, nint isSure, nint why)
    {
        // Another program may have kept the session open.
        if (message == EndSession && isSure != 0)
        {
            AppLife.Quit();
            GameHost.Current?.Stop();
        }
        return CallProcedure(usual, window, message, isSure, why);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Lose(nint display)
    {
        // A thread of the graphics driver may notice it first. Then the program ends as it is.
        if (Environment.CurrentManagedThreadId == thread)
            AppLife.Quit();
        return 0;
    }

    [LibraryImport("user32", EntryPoint = "SetWindowLongPtrW")]
    private static partial nint SetWindowValue(nint window, int index, nint value);

    [LibraryImport("user32", EntryPoint = "CallWindowProcW")]
    private static partial nint CallProcedure(nint procedure, nint window, uint message, nint isSure, nint why);

    [LibraryImport("libX11.so.6", EntryPoint = "XSetIOErrorHandler")]
    private static partial nint SetLostHandler(delegate* unmanaged[Cdecl]<nint, int> handler);
}
