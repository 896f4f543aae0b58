using System.Numerics;
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Modes;

/// <summary>Draws the running game, or one template, to a PNG without a window.</summary>
internal static class PictureMode
{
    private const double LongestStart = 15;
    private const float AfterTap = 0.7f, Settle = 0.1f;
    private const int DragSteps = 12;
    private const float WarmUp = 20;

    internal static int Run(Options options, string file)
    {
        // Played before the game starts: it has rules, catalogue and clock to itself.
        PlayerData? played = options.Simulate is { } minutes ? SimulateMode.Play(minutes) : null;
        using GameSession? session = options.Template == null ? GameSession.Begin(options, isPassing: true) : null;
        // Only the last frames are looked at, unless somebody wants to know what they cost.
        using var host = new GameHost("Merrowdale", options.Size.X, options.Size.Y, isHidden: true) { IsSeen = options.Bench };
        if (options.Template != null && !TemplateStage.Show(options.Template))
            return 1;
        if (options.Template == null)
        {
            session?.Open(options);
            if (!options.Gallery)
                WaitForStart(host, played);
        }
        host.RunFor(options.After);
        if (options.Panel != null)
        {
            Hook.Named("Tolvane.Merrowdale.View.PanelPreviews", "Open").Call(options.Panel);
            host.RunFor(AfterTap * 2);
        }
        foreach ((Vector2Int from, Vector2Int to) in options.Taps)
            Press(host, from, to);
        host.RunFor(options.Watch);
        host.IsSeen = true;
        host.RunFor(1 / 30f);
        // Pictures within the picture are drawn in frames of their own.
        host.IsSeen = true;
        host.RunFor(Settle);
        host.SavePicture(file);
        if (options.Bench)
        {
            // A game that has been open for a while, not one whose code is still being compiled.
            host.RunFor(WarmUp);
            BenchMode.Print(host);
        }
        return 0;
    }

    /// <summary>The start waits for a real backend, so it takes real time.</summary>
    internal static void WaitForStart(GameHost host, PlayerData? played)
    {
        double end = Clock.RealTime + LongestStart;
        while ((MetaManager.instance is not { IsInFirstScene: true } || CoreGameManager.instance is { isLoadComplete: false }) && Clock.RealTime < end)
        {
            host.RunFor(1 / 60f);
            if (played != null && MetaManager.instance?.GetSubManager<PlayerDataSubManager>()?.GetDbPlayer() is { } save)
                save.playerData = played;
            Thread.Sleep(2);
        }
    }

    private static void Press(GameHost host, Vector2Int from, Vector2Int to)
    {
        Vector2 start = OnScreen(host, from), end = OnScreen(host, to);
        InputState.Post(new InputEvent(InputKind.Move, start));
        InputState.Post(new InputEvent(InputKind.Down, start));
        host.RunFor(1 / 30f);
        for (int step = 1; step <= DragSteps && start != end; step++)
        {
            InputState.Post(new InputEvent(InputKind.Move, Vector2.Lerp(start, end, (float)step / DragSteps)));
            host.RunFor(1 / 60f);
        }
        InputState.Post(new InputEvent(InputKind.Up, end));
        host.RunFor(AfterTap);
    }

    /// <summary>Wide pictures keep the screen's column in their middle.</summary>
    private static Vector2 OnScreen(GameHost host, Vector2Int place)
    {
        Vector2Int size = host.Window.Size;
        float scale = Math.Min(size.X / 1080f, size.Y / 1920f);
        return new Vector2(size.X / 2f + (place.X - 540) * scale, size.Y / 2f - (place.Y - 960) * scale);
    }
}
