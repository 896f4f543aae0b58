using System.Diagnostics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Lantern;

/// <summary>Runs the frame loop with a window, hidden or not, until somebody asks it to stop.</summary>
public sealed class GameHost : IDisposable
{
    /// <summary>A frame that took more seconds was none: the machine slept.</summary>
    private const double Nap = 20;

    /// <summary>Pictures a second while the game loads behind its curtain: the time belongs to the loading.</summary>
    private const double CurtainRate = 30;

    /// <summary>
    /// Milliseconds between the frames of a window that is put away. They are not drawn: there it is all the same when a bear arrives.
    /// </summary>
    private const int AwayFrame = 100;

    /// <summary>So long it sleeps before it runs what frames are due, so that the processor may rest.</summary>
    private const int AwayNap = 250;

    /// <summary>Frames that are made up for at once, at most. After the machine's sleep a whole night of them would be due.</summary>
    private const int MostAwayFrames = 5;

    /// <summary>So much of the fetched pages goes to the device with each frame: some milliseconds' worth.</summary>
    private const int PixelsPerFrame = 1 << 21;

    private readonly Stopwatch sinceFrame = Stopwatch.StartNew(), sinceDrawn = new();
    private readonly bool isHidden;
    private bool isDrawn;
    private volatile bool isTerminated;
    private bool isPaused;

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

    /// <summary>Off, frames run without being drawn: nobody is looking.</summary>
    public bool IsSeen { get; set; } = true;

    /// <summary>The last picture stays on the screen while what it shows makes way for something that isn't there yet.</summary>
    public static bool KeepsPicture { get; set; }

    /// <summary>Asked when the player closes the window; false keeps it open.</summary>
    public Func<bool>? CanClose { get; set; }

    /// <summary>Frames a second at most; 0 leaves it to the screen.</summary>
    public static int TargetFrameRate { get; set; }

    public void Stop() => IsStopping = true;

    /// <summary>Frames as the clock gives them, until the player or the system ends the program.</summary>
    public void Run()
    {
        using PosixSignalRegistration terminated = CloseOn(PosixSignal.SIGTERM), interrupted = CloseOn(PosixSignal.SIGINT),
            hungUp = CloseOn(PosixSignal.SIGHUP);
        sinceFrame.Restart();
        DateTime lastFrame = DateTime.UtcNow;
        while (!IsStopping)
        {
            float seconds = (float)sinceFrame.Elapsed.TotalSeconds;
            sinceFrame.Restart();
            // Some systems' own clocks stand still meanwhile, only the day goes on.
            if (Math.Max(seconds, (DateTime.UtcNow - lastFrame).TotalSeconds) > Nap)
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
                // The curtain may stay for long, as behind a question: one core must not burn meanwhile.
                if (isPaused && !Camera.Curtain.IsAlive())
                    Window.WaitForEvent(AwayNap);
                else
                    Thread.Sleep(1);
                continue;
            }
            Window.Show();
            if (!Camera.Curtain.IsAlive())
                WaitForNextFrame();
        }
    }

    /// <summary>Frames of a fixed length, as fast as they can be drawn.</summary>
    public void RunFor(float seconds, float step = 1 / 60f)
    {
        for (float done = 0; done < seconds && !IsStopping; done += step)
        {
            FrameLoop.Run(step);
            if (isDrawn)
                Window.Show();
        }
    }

    /// <summary>The system's wish that the program ends goes the same way as the close button's, so that nothing is lost.</summary>
    private PosixSignalRegistration CloseOn(PosixSignal signal) => PosixSignalRegistration.Create(signal, context =>
    {
        context.Cancel = true;
        isTerminated = true;
    });

    private void WaitForNextFrame()
    {
        // Where showing a picture does not wait for the screen, the loop would otherwise take all the machine has.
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

    /// <summary>Tells everything living that the program ends, takes it down and closes the window.</summary>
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
        Window.ReadEvents();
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
        if (!isHidden)
            Presence.Follow(isAway);
    }

    /// <summary>A window that is put away pauses the game; losing the focus alone does not.</summary>
    private void PauseWhilePutAway()
    {
        if (isPaused == Window.IsMinimized)
            return;
        isPaused = Window.IsMinimized;
        Sounds.SetHeard(!isPaused);
        InputState.ForgetButtons();
        Pointer.LetGo();
        if (isPaused)
            AppLife.Pause();
        else
            AppLife.Resume();
    }

    private void Draw()
    {
        bool isLoading = Camera.Curtain.IsAlive();
        isDrawn = IsSeen && !isPaused && !KeepsPicture
            && !(isLoading && sinceDrawn.IsRunning && sinceDrawn.Elapsed.TotalSeconds < 1 / CurtainRate);
        if (isDrawn)
        {
            sinceDrawn.Restart();
            Painter.Draw(Window.Size);
        }
        // Behind the loading screen nobody minds a longer frame.
        if (isDrawn || isLoading && IsSeen)
            Painter.Device.SendPages(isLoading ? 4 * PixelsPerFrame : PixelsPerFrame);
    }
}
