using System.Runtime;
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Model;
using Tolvane.UI;

namespace Merrowdale.Modes;

/// <summary>Draws the running game, or one template, to a PNG without a window.</summary>
internal static class PictureMode
{
    private const double LongestStart = 15;
    private const double LongestWarmUp = 30;
    private const int FewMethods = 20;
    private const float UnseenWarmUp = 60, WarmUp = 2;

    internal static int Run(Options options, string file)
    {
        // Played before the game starts: it has rules, catalogue and clock to itself.
        PlayerData? played = options.Days is { } days ? SimulateMode.Play(days, options.Visits) : options.Simulate is { } minutes
            ? SimulateMode.Play(minutes)
            : null;
        using GameSession? session = options.Template == null ? GameSession.Begin(options, isPassing: true) : null;
        // Only the last frames are looked at.
        using var host = new GameHost("Merrowdale", options.Size.X, options.Size.Y, isHidden: true) { IsSeen = false };
        if (options.Template is { } template)
        {
            // Some hold classes of the rules.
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
        host.IsSeen = true;
        new PictureStep.Shot(file).Do(host);
        if (options.Bench)
        {
            // A game that has been open for a while, not one that still gets its panels and its code ready.
            PanelsAhead.Begin();
            host.IsSeen = false;
            host.RunFor(UnseenWarmUp);
            host.IsSeen = true;
            host.RunFor(WarmUp);
            WaitForCompiler(host);
            BenchMode.Print(host);
        }
        return 0;
    }

    /// <summary>What is called often is compiled once more by another thread, which now and then stops all others.</summary>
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

    /// <summary>The start waits for a real backend, so it takes real time.</summary>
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
        // Its save has to know that somebody has played it.
        if (played != null)
            InputState.Post(new InputEvent(InputKind.Key, default));
    }
}
