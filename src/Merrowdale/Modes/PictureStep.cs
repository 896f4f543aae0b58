/*
 * Scripts a game as a list of records, each of which changes one thing in Do; most then run the
 * host so that the game can react. How long they wait usually depends on the static pause, which a
 * Pause step changes for all steps after it, so their order matters. PictureMode runs such a list
 * before its final Shot, while NewcomerMode and PanelTour create single steps for their own use.
 */
using System.Numerics;
using Lantern;
using Tolvane;
using Tolvane.UI;

namespace Merrowdale.Modes;

/// <summary>A step before a picture is taken. Steps run in the order of the command line.</summary>
internal abstract record PictureStep
{
    /// <summary>Seconds that each step waits for its effect.</summary>
    private static float pause = 0.7f;

    internal abstract void Do(GameHost host);

    /// <summary>Opens a panel and closes all others.</summary>
    internal sealed record Open(string Panel) : PictureStep
    {
        internal override void Do(GameHost host)
        {
            OverlaySubView.instance?.CloseAllOverlays(includeCritical: true);
            if (!Previews.Exist)
            {
                Console.Error.WriteLine($"--open {Panel}: the rules of this game's backend have no panels to open by name");
                return;
            }
            // The pause must come before WaitForStart, which returns at once as long as the garden
            // being left still counts as started.
            if (Previews.GoHomeFor(Panel))
            {
                host.RunFor(pause);
                PictureMode.WaitForStart(host, played: null);
            }
            Previews.Open(Panel);
            host.RunFor(pause * 2);
        }
    }

    internal sealed record Close : PictureStep
    {
        internal override void Do(GameHost host)
        {
            OverlaySubView.instance?.CloseAllOverlays(includeCritical: true);
            host.RunFor(pause);
        }
    }

    /// <summary>
    /// If both points are equal, the loop over the moves is skipped and this is a plain tap.
    /// Otherwise it is a drag of 12 moves, one per 1/60 second, the last of which lands exactly on
    /// the end point before the release.
    /// </summary>
    internal sealed record Tap(Vector2Int From, Vector2Int To) : PictureStep
    {
        private const int DragSteps = 12;

        internal override void Do(GameHost host)
        {
            Vector2 start = OnScreen(host, From), end = OnScreen(host, To);
            InputState.Post(new InputEvent(InputKind.Move, start));
            InputState.Post(new InputEvent(InputKind.Down, start));
            host.RunFor(1 / 30f);
            for (int step = 1; step <= DragSteps && start != end; step++)
            {
                InputState.Post(new InputEvent(InputKind.Move, Vector2.Lerp(start, end, (float)step / DragSteps)));
                host.RunFor(1 / 60f);
            }
            InputState.Post(new InputEvent(InputKind.Up, end));
            host.RunFor(pause);
        }

        /// <summary>Converts a point that is given for a 1080x1920 window to the actual window. The centres of both match.</summary>
        private static Vector2 OnScreen(GameHost host, Vector2Int place)
        {
            Vector2Int size = host.Window.Size;
            float scale = Canvas.PixelsPerUnit;
            // Y is flipped, so a greater Y in the step gives a smaller one on screen. In a 540x960
            // window with a scale of 0.5, (640, 1160) becomes (270 + 50, 480 - 100) = (320, 380).
            return new Vector2(size.X / 2f + (place.X - 540) * scale, size.Y / 2f - (place.Y - 960) * scale);
        }
    }

    internal sealed record Escape : PictureStep
    {
        internal override void Do(GameHost host)
        {
            InputState.Post(new InputEvent(InputKind.Key, default, Key: Key.Escape));
            host.RunFor(pause);
        }
    }

    internal sealed record Watch(float Seconds) : PictureStep
    {
        internal override void Do(GameHost host) => host.RunFor(Seconds);
    }

    /// <summary>Changes how long the following steps wait, to show the start of an animation.</summary>
    internal sealed record Pause(float Seconds) : PictureStep
    {
        internal override void Do(GameHost host) => pause = Seconds;
    }

    /// <summary>Simulates a device that sleeps for some hours while the game is running.</summary>
    internal sealed record Sleep(float Hours) : PictureStep
    {
        private const double LongestReply = 5;

        internal override void Do(GameHost host)
        {
            // Read before the clock is shifted, as this is the time that the loop below waits for.
            DateTimeOffset wakeAt = ServerTime.Utc.AddHours(Hours);
            AppLife.Pause();
            // The hours are added between Pause and Resume, so that the game finds them gone when
            // it wakes up.
            ShiftedClock.Instance.Slept += TimeSpan.FromHours(Hours);
            AppLife.Resume();
            // The server's time may follow only later, so the game runs until it has caught up.
            // After 5 real seconds the step goes on without an error, and the time printed at the
            // end shows how far it got.
            for (double end = Clock.RealTime + LongestReply; ServerTime.Utc < wakeAt && Clock.RealTime < end; Thread.Sleep(2))
                host.RunFor(1 / 60f);
            host.RunFor(pause * 2);
            Console.WriteLine($"It is {ServerTime.Utc:u}");
        }
    }

    internal sealed record Restart : PictureStep
    {
        internal override void Do(GameHost host)
        {
            MetaManager.instance!.ForceReloadGame();
            PictureMode.WaitForStart(host, played: null);
            host.RunFor(pause * 2);
        }
    }

    internal sealed record Resize(Vector2Int Size) : PictureStep
    {
        internal override void Do(GameHost host)
        {
            // On a hidden host, the size must lie within the first one. PictureMode therefore
            // looks through all Resize steps before it creates its window.
            host.Window.Resize(Size);
            host.RunFor(pause);
        }
    }

    internal sealed record Shot(string File) : PictureStep
    {
        private const float Settle = 0.1f;

        internal override void Do(GameHost host)
        {
            // Restored at the end, so that modes that keep drawing off pay only for the frames
            // around a picture. Those frames also move the game on by 0.1 seconds.
            bool wasSeen = host.IsDrawn;
            host.IsDrawn = true;
            // Textures that are drawn by cameras need some frames first.
            host.RunFor(Settle);
            host.SavePicture(File);
            host.IsDrawn = wasSeen;
        }
    }
}
