/*
 * Takes the game in its window from the claim on its folder to the last requests after closing.
 * Without a session, Run either reports that the game is open elsewhere or passes options.Link to
 * the running one. With a session, it opens the game, restores the window, starts listening for
 * other starts and stays in host.Run until the game ends. SendLast comes before the host and
 * session are disposed, because it still needs both.
 */
using Lantern;
using Tolvane;
using Tolvane.UI;

namespace Merrowdale.Modes;

/// <summary>Runs the game in its window.</summary>
internal static class PlayMode
{
    private const string MaximizedKey = "WINDOW_MAXIMIZED";

    private const double PatienceSec = 2;

    internal static int Run(Options options)
    {
        using GameSession? session = GameSession.Begin(options, isPassing: options.Gallery);
        if (session == null && SingleInstance.IsElsewhere(out string? computer))
        {
            // No game has been opened on this path, so the texts are read here before
            // ScriptLocalization is used.
            MetaManager.ReadShippedTexts();
            string name = computer == null ? "" : $"\n{ScriptLocalization.Settings.GardenKey} ({computer})";
            StartupFailure.Show(ScriptLocalization.Save.AlreadyRunning + name);
            return 1;
        }
        if (session == null)
        {
            // If the running game takes the message, this start counts as a success and returns 0.
            // If it doesn't and the folder is still locked, the player sees a failure and the
            // result is 1.
            bool isNoticed = SingleInstance.NotifyRunning(options.Link);
            // The other game has ended meanwhile.
            if (!isNoticed && DataPath.TryLock())
                return Run(options);
            MetaManager.ReadShippedTexts();
            if (isNoticed)
                Console.WriteLine(ScriptLocalization.Save.AlreadyRunning);
            else
                StartupFailure.Show(ScriptLocalization.Save.AlreadyRunning);
            return isNoticed ? 0 : 1;
        }
        Task.Run(SingleInstance.WriteComputer);
        using var host = new GameHost("Merrowdale");
        host.Window.SetIcon(Path.Combine(Assets.Folder, "icon.png"));
        session.Open(options);
        // Not before the backend has started, which also uses the preferences.
        if (Preferences.GetInt(MaximizedKey) == 1)
            host.Window.Maximize();
        // Assigned only after the stored state has been applied, so that restoring it doesn't
        // write it again.
        host.Window.Maximized = static isMaximized => Preferences.SetInt(MaximizedKey, isMaximized ? 1 : 0);
        SingleInstance.Listen();
        PanelPreloader.Begin();
        host.Run();
        SendLast(host);
        JitWarmUp.Keep();
        return 0;
    }

    /// <summary>After the window has closed, waits up to two seconds for pending requests.</summary>
    private static void SendLast(GameHost host)
    {
        host.Window.Hide();
        double end = Clock.RealTime + PatienceSec;
        do
        {
            host.Window.ReadEvents();
            // A step of 0 lets the game handle replies without moving its time on. This happens at
            // least once, even if nothing is pending.
            FrameLoop.Run(0);
            Thread.Sleep(1);
        }
        while (MetaManager.instance?.GetSubManager<PlayerDataSubManager>()?.HasOngoingApi() == true && Clock.RealTime < end);
    }
}
