using System.Diagnostics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Lantern;

/// <summary>Runs the frame loop with a window, hidden or not, until it is stopped.</summary>
public sealed class GameHost : IDisposable
{
    /// <summary>If more seconds than this pass between two frames, the computer is assumed to have slept.</summary>
    private const double SleepGapSec = 20;

    /// <summary>
    /// If more seconds than this pass between two frames, the computer may have slept for a moment, and everything that the game keeps in
    /// textures is drawn again.
    /// </summary>
    private const double RedrawGapSec = 1;

    /// <summary>
    /// The frame rate while the game loads behind <see cref="Camera.Curtain"/>: fewer frames leave more time for loading.
    /// </summary>
    private const double CurtainRate = 30;

    /// <summary>
    /// The game time that each frame covers while the window is minimized, in milliseconds. Nothing is drawn then, so few frames are
    /// enough.
    /// </summary>
    private const int AwayFrame = 100;

    /// <summary>
    /// How long a minimized game sleeps, in milliseconds, before it runs all frames that are due by then. Longer than
    /// <see cref="AwayFrame"/>, since waking up less often spares the processor.
    /// </summary>
    private const int MinimizedWaitMs = 250;

    /// <summary>
    /// The maximum number of due frames that a minimized game runs at once. After the computer has slept, a whole night of frames would be
    /// due.
    /// </summary>
    private const int MostAwayFrames = 5;

    /// <summary>
    /// About how many pixels of loaded atlas pages are uploaded in one frame. Limited, since uploading this many already takes some
    /// milliseconds.
    /// </summary>
    private const int PixelsPerFrame = 1 << 21;

    private readonly Stopwatch sinceFrame = Stopwatch.StartNew(), sinceDrawn = new();
    private readonly bool isHidden;
    private bool isDrawn;
    private volatile bool isTerminated;
    private bool isPaused;
    private DateTime lastFrame;

    public GameHost(string title, int width = 0, int height = 0, bool isHidden = false)
    {
        this.isHidden = isHidden;
        Window = new Window(title, width, height, isHidden);
        Painter = new Painter(Window.Device);
        Current = this;
        Camera.ScreenSize = Window.Size;
        FrameLoop.AddSystem(FramePhase.Input, ReadInput);
        Pointer.Start();
        FrameLoop.AddSystem(FramePhase.BeforeDraw, Canvas.FitAll);
        FrameLoop.AddSystem(FramePhase.Draw, Draw);
        FrameLoop.AddSystem(FramePhase.Animation, Sounds.Follow);
        if (!isHidden)
            Sounds.Start();
    }

    public static GameHost? Current { get; private set; }

    public Window Window { get; }

    public Painter Painter { get; }

    public bool IsStopping { get; private set; }

    /// <summary>Whether frames are drawn. If not, the game still runs, but the window doesn't change.</summary>
    public bool IsDrawn { get; set; } = true;

    /// <summary>Whether drawing is paused while the game restarts, so that the window keeps its last picture.</summary>
    public static bool IsDrawingPaused { get; set; }

    /// <summary>Called when the player closes the window; returns false to keep it open.</summary>
    public Func<bool>? CanClose { get; set; }

    /// <summary>The maximum number of frames per second; 0 for the screen's refresh rate.</summary>
    public static int TargetFrameRate { get; set; }

    public void Stop() => IsStopping = true;

    /// <summary>Runs frames in real time, until the player or the system ends the program.</summary>
    public void Run()
    {
        using PosixSignalRegistration terminated = CloseOn(PosixSignal.SIGTERM), interrupted = CloseOn(PosixSignal.SIGINT),
            hungUp = CloseOn(PosixSignal.SIGHUP);
        sinceFrame.Restart();
        lastFrame = DateTime.UtcNow;
        Window.Held = () =>
        {
            if (!IsStopping && !isPaused)
                RunFrame();
        };
        while (!IsStopping)
        {
            Window.ReadEvents();
            RunFrame();
        }
    }

    private void RunFrame()
    {
        float seconds = (float)sinceFrame.Elapsed.TotalSeconds;
        sinceFrame.Restart();
        // On some systems the stopwatch stands still while the computer sleeps; the date doesn't.
        double gap = Math.Max(seconds, (DateTime.UtcNow - lastFrame).TotalSeconds);
        if (gap > RedrawGapSec)
            Painter.Redraw();
        if (gap > SleepGapSec)
        {
            NoticePlayer(isAway: true);
            AppLife.Pause(lastFrame);
            AppLife.Resume();
        }
        lastFrame = DateTime.UtcNow;
        int due = isPaused ? (int)Math.Clamp(MathF.Ceiling(seconds * 1000 / AwayFrame), 1, MostAwayFrames) : 1;
        for (int i = 0; i < due; i++)
            FrameLoop.Run(seconds / due);
        if (!isDrawn)
        {
            // A frame that isn't drawn doesn't wait for the screen: without a pause here, the loop would keep a core busy. The pause is
            // long only while the window is minimized and the game isn't loading.
            if (isPaused && !Camera.Curtain.IsAlive())
                Window.WaitForEvent(MinimizedWaitMs);
            else
                Thread.Sleep(1);
            return;
        }
        Window.Show();
        if (!Camera.Curtain.IsAlive())
            WaitForNextFrame();
    }

    /// <summary>Runs the game for this much game time with a fixed time step, without waiting for real time to pass.</summary>
    public void RunFor(float seconds, float step = 1 / 60f)
    {
        for (float done = 0; done < seconds && !IsStopping; done += step)
        {
            Window.ReadEvents();
            FrameLoop.Run(step);
            if (isDrawn)
                Window.Show();
        }
    }

    /// <summary>Stops the game on a termination signal in the same way as the close button, so that nothing is lost.</summary>
    private PosixSignalRegistration CloseOn(PosixSignal signal) => PosixSignalRegistration.Create(signal, context =>
    {
        context.Cancel = true;
        isTerminated = true;
    });

    private void WaitForNextFrame()
    {
        // Limit the frame rate: without vertical sync, the loop would otherwise use all of the processor.
        float rate = TargetFrameRate > 0 ? TargetFrameRate : Window.RefreshRate;
        int left = (int)((1 / rate - sinceFrame.Elapsed.TotalSeconds) * 1000);
        if (left > 0)
            Thread.Sleep(left);
    }

    /// <summary>Writes what the window shows now to a PNG.</summary>
    public void SavePicture(string file)
    {
        Vector2Int size = Window.Size;
        Painter.Draw(size);
        byte[] pixels = Painter.Device.ReadPixels(size.X, size.Y);
        using var bitmap = new SKBitmap(new SKImageInfo(size.X, size.Y, SKColorType.Rgba8888, SKAlphaType.Opaque));
        Marshal.Copy(pixels, 0, bitmap.GetPixels(), pixels.Length);
        if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder)
            Directory.CreateDirectory(folder);
        using FileStream stream = File.Create(file);
        bitmap.Encode(stream, SKEncodedImageFormat.Png, 100);
    }

    /// <summary>Tells all components that the program ends, destroys all objects and closes the window.</summary>
    public void Dispose()
    {
        AppLife.Quit();
        Scenes.Clear();
        FrameLoop.RemoveSystem(FramePhase.Input, ReadInput);
        FrameLoop.RemoveSystem(FramePhase.BeforeDraw, Canvas.FitAll);
        FrameLoop.RemoveSystem(FramePhase.Draw, Draw);
        FrameLoop.RemoveSystem(FramePhase.Animation, Sounds.Follow);
        Sounds.Close();
        Window.Dispose();
        Current = null;
    }

    private void ReadInput()
    {
        InputState.BeginFrame();
        Camera.ScreenSize = Window.Size;
        PauseWhilePutAway();
        NoticePlayer(isPaused);
        if (isTerminated)
            Stop();
        if (!Window.IsCloseRequested)
            return;
        Window.IsCloseRequested = false;
        if (CanClose?.Invoke() ?? true)
            Stop();
    }

    private void NoticePlayer(bool isAway)
    {
        if (isHidden)
            return;
        Presence.Follow(isAway);
        Window.KeepScreenOn(Presence.IsAnybodyThere);
    }

    /// <summary>
    /// Mutes the game and tells all components that it is paused when the window is minimized, and undoes both when it is restored. Losing
    /// the focus alone has no effect.
    /// </summary>
    private void PauseWhilePutAway()
    {
        if (isPaused == Window.IsMinimized)
            return;
        isPaused = Window.IsMinimized;
        Sounds.SetHeard(!isPaused);
        InputState.ForgetButtons();
        Pointer.LetGo();
        if (isPaused)
        {
            AppLife.Pause();
            return;
        }
        Presence.Call();
        AppLife.Resume();
    }

    private void Draw()
    {
        bool isLoading = Camera.Curtain.IsAlive();
        isDrawn = IsDrawn && !isPaused && !IsDrawingPaused
            && !(isLoading && sinceDrawn.IsRunning && sinceDrawn.Elapsed.TotalSeconds < 1 / CurtainRate);
        if (isDrawn)
        {
            sinceDrawn.Restart();
            Painter.Draw(Window.Size);
        }
        // Behind the loading screen a frame may take longer: upload more pages, and also in the frames that CurtainRate leaves undrawn.
        if (isDrawn || isLoading && IsDrawn)
            Painter.Device.UploadPages(isLoading ? 4 * PixelsPerFrame : PixelsPerFrame);
    }
}
