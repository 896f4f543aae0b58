using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Lantern;

/// <summary>
/// Notices when the player signs out of the computer, and then tells all components that the game quits. On Windows, the window receives a
/// message; on X11, the connection is lost. The system ends the program right after that, so the components can't be told in the next
/// frame. On Wayland, the connection is lost, too, but the program goes on and can end as usual.
/// </summary>
internal static unsafe partial class SessionEnd
{
    /// <summary>
    /// Constants of Windows: the index of a window's procedure (GWLP_WNDPROC), and the message sent when the session ends (WM_ENDSESSION).
    /// </summary>
    private const int Procedure = -4, EndSession = 0x16;

    private const string WaylandLibrary = "libwayland-client.so.0";

    /// <summary>How long the program may take to end after the connection to the Wayland compositor is lost, in milliseconds.</summary>
    private const int LongestEndMs = 10_000;

    /// <summary>
    /// How long the components may then take to save, in milliseconds. Much longer, since the drive may be a slow one on the network.
    /// </summary>
    private const int LongestSaveMs = 60_000;

    /// <summary>A constant of Linux (F_DUPFD_CLOEXEC): duplicates a socket that programs started by this one don't inherit.</summary>
    private const int Duplicate = 1030;

    private static nint usual, wayland;
    private static int thread;

    /// <summary>
    /// Whether the connection to the Wayland compositor is lost. Showing a frame or reading events could then take forever: SDL and
    /// libdecor wait until all messages that have arrived are handled, but Wayland no longer hands them out.
    /// </summary>
    internal static bool IsWaylandLost => wayland != 0 && ErrorOf(wayland) != 0;

    internal static void Watch(SDL_Window* window)
    {
        thread = Environment.CurrentManagedThreadId;
        SDL_PropertiesID system = SDL_GetWindowProperties(window);
        if (SDL_GetPointerProperty(system, SDL_PROP_WINDOW_WIN32_HWND_POINTER, 0) is var handle and not 0)
            usual = SetWindowValue(handle, Procedure, (nint)(delegate* unmanaged<nint, uint, nint, nint, nint>)&Answer);
        else if (SDL_GetPointerProperty(system, SDL_PROP_WINDOW_X11_DISPLAY_POINTER, 0) != 0)
            SetLostHandler(&OnConnectionLost);
        else if (SDL_GetPointerProperty(system, SDL_PROP_WINDOW_WAYLAND_DISPLAY_POINTER, 0) is var display and not 0
            && NativeLibrary.TryLoad(WaylandLibrary, out _))
        {
            wayland = display;
            // SDL closes its own socket when the window closes.
            var socket = new PolledSocket(Control(SocketOf(display), Duplicate, 0));
            new Thread(() => EndAfterLoss(socket)) { IsBackground = true, Name = "Wayland watch" }.Start();
        }
    }

    /// <summary>
    /// Waits until the connection is lost, and then ends the program if it doesn't end by itself. SDL reads messages on a second thread,
    /// too, so the connection can also be lost while SDL shows a frame, and the main thread then never returns.
    /// </summary>
    private static void EndAfterLoss(PolledSocket socket)
    {
        // Signals interrupt the call.
        while (Poll(ref socket, 1, -1) < 0) { }
        Thread.Sleep(LongestEndMs);
        // The main thread hangs by now, or waits for a slow drive, so components can be called from here.
        Task.Run(AppLife.Quit).Wait(LongestSaveMs);
        Process.GetCurrentProcess().Kill();
    }

    [UnmanagedCallersOnly]
    private static nint Answer(nint window, uint message, nint isSure, nint why)
    {
        // The parameter isSure is 0 if another program has kept the session open.
        if (message == EndSession && isSure != 0)
        {
            AppLife.Quit();
            GameHost.Current?.Stop();
        }
        return CallProcedure(usual, window, message, isSure, why);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int OnConnectionLost(nint display)
    {
        // If a thread of the graphics driver notices the lost connection first, this method runs on that thread, where components can't be
        // called. The program then ends without telling them.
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

    [LibraryImport(WaylandLibrary, EntryPoint = "wl_display_get_error")]
    private static partial int ErrorOf(nint display);

    [LibraryImport(WaylandLibrary, EntryPoint = "wl_display_get_fd")]
    private static partial int SocketOf(nint display);

    [LibraryImport("libc.so.6", EntryPoint = "fcntl")]
    private static partial int Control(int socket, int command, int value);

    [LibraryImport("libc.so.6", EntryPoint = "poll")]
    private static partial int Poll(ref PolledSocket sockets, nuint count, int mostMs);

    /// <summary>The system's struct pollfd. Without any events to wait for, only the loss of the connection is reported.</summary>
    private record struct PolledSocket(int Socket, short Events = 0, short Reported = 0);
}
