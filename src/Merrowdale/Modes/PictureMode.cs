using System.Runtime;
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Model;
using Tolvane.UI;

namespace Merrowdale.Modes;

/// <summary>Renders the running game, or a single template, to a PNG without a window.</summary>
internal static class PictureMode
{
    private const double LongestStart = 15;
    private const double LongestWarmUp = 30;
    private const int FewMethods = 20;
    private const float UnseenWarmUp = 60, WarmUp = 2;

    internal static int Run(Options options, string file)
    {
        // The simulation runs before the game starts, because both use the same static rules, game data and clock.
        PlayerData? played = options.Days is { } days ? SimulateMode.Play(days, options.Visits) : options.Simulate is { } minutes
            ? SimulateMode.Play(minutes)
            : null;
        using GameSession? session = options.Template == null ? GameSession.Begin(options, isPassing: true) : null;
        // A hidden window can be drawn on only within its first size, so it begins as large as it will ever be.
        Vector2Int[] sizes = [options.Size, .. options.Steps.OfType<PictureStep.Resize>().Select(static step => step.Size)];
        // Drawing is off until a picture is taken, to save time.
        using var host = new GameHost("Merrowdale", sizes.Max(static s => s.X), sizes.Max(static s => s.Y), isHidden: true) { IsDrawn = false };
        host.Window.Resize(options.Size);
        if (options.Template is { } template)
        {
            // Some templates use classes of the logic module.
            GameContent.OpenRules(Assets.Folder);
            if (!TemplateStage.Show(template))
                return 1;
        }
        else
        {
            session?.Open(options);
            if (!options.Gallery)
                WaitForStart(host, played);
        }
        host.RunFor(options.After);
        foreach (PictureStep step in options.Steps)
            step.Do(host);
        host.IsDrawn = true;
        new PictureStep.Shot(file).Do(host);
        if (options.Bench)
        {
            // First let the game finish its preparations in the background, such as preloading panels and compiling code.
            PanelPreloader.Begin();
            host.IsDrawn = false;
            host.RunFor(UnseenWarmUp);
            host.IsDrawn = true;
            host.RunFor(WarmUp);
            WaitForCompiler(host);
            BenchMode.Print(host);
        }
        return 0;
    }

    /// <summary>
    /// Waits until the JIT has recompiled the methods that are called often. It does so in the background, but pauses all threads now and
    /// then, which would distort the measurement.
    /// </summary>
    private static void WaitForCompiler(GameHost host)
    {
        long compiled = 0;
        for (double end = Clock.RealTime + LongestWarmUp; Clock.RealTime < end && JitInfo.GetCompiledMethodCount() > compiled + FewMethods;)
        {
            compiled = JitInfo.GetCompiledMethodCount();
            for (double next = Clock.RealTime + 1; Clock.RealTime < next; Thread.Sleep(2))
                host.RunFor(1 / 60f);
        }
    }

    /// <summary>Waits until the game has started. The time limit is in real time, because start-up waits for a real backend.</summary>
    internal static void WaitForStart(GameHost host, PlayerData? played)
    {
        double end = Clock.RealTime + LongestStart;
        while ((MetaManager.isRestarting || MetaManager.instance is not { IsInFirstScene: true }
            || GameModes.instance is { isLoadComplete: false }) && Clock.RealTime < end)
        {
            host.RunFor(1 / 60f);
            if (played != null && MetaManager.instance?.GetSubManager<PlayerDataSubManager>()?.GetDbPlayer() is { } save)
                save.playerData = played;
            Thread.Sleep(2);
        }
        // Simulate a key press: the game attributes changes in the save to the player only if there was input shortly before.
        if (played != null)
            InputState.Post(new InputEvent(InputKind.Key, default));
    }
}
