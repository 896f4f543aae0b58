using System.Diagnostics;
using System.Globalization;
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.Loot;

namespace Merrowdale.Modes;

/// <summary>
/// Kills the game at random moments while it plays and saves, restarts it, and checks that nothing saved is lost. The killed process is
/// this program with a hidden argument; it reports on standard output what it loads and saves.
/// </summary>
internal static class KillMode
{
    internal const string VictimArgument = "--victim";

    private const double PatienceSec = 90;

    internal static int Run(int kills)
    {
        string folder = Directory.CreateTempSubdirectory("merrowdale-kills").FullName;
        var random = new Random(7);
        int saved = 0;
        try
        {
            for (int i = 1; i <= kills; i++)
            {
                int loaded = Play(folder, TimeSpan.FromMilliseconds(random.Next(1200)), ref saved);
                Console.Write($"\r{i} of {kills} kills, {saved} saves");
                if (loaded >= 0)
                    continue;
                Console.Error.WriteLine($"\nAfter kill {i - 1} the game came back with less than was saved.");
                return 1;
            }
            // Also check the save that the backend got in the last sync, since a new device would start with it.
            Play(folder, TimeSpan.FromSeconds(2), ref saved);
            Directory.Delete(Path.Combine(folder, "saves"), recursive: true);
            int synced = 0;
            int fromBackend = Play(folder, TimeSpan.Zero, ref synced);
            Console.WriteLine($"\n{kills} kills, nothing lost; the backend had {fromBackend} of {saved} saves.");
            return fromBackend > 0 || kills == 0 ? 0 : 1;
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>Runs in the process that is killed: plays and saves as often as possible, and reports each save.</summary>
    internal static int RunVictim(Options options)
    {
        using GameSession session = GameSession.Begin(options) ?? throw new IOException("the killed game still holds its folder");
        session.Open(options);
        // Not before the backend has started, which also uses the preferences.
        if (TolConsentManager.IsNeedConsent())
            TolConsentManager.DeclareAge(30);
        var watch = Stopwatch.StartNew();
        bool isLoaded = false;
        while (true)
        {
            FrameLoop.Run((float)watch.Elapsed.TotalSeconds);
            watch.Restart();
            Thread.Sleep(5);
            if (MetaManager.instance is not { IsInFirstScene: true } root || root.GetSubManager<PlayerDataSubManager>() is not { } saves
                || saves.GetDbPlayer() is not { } document)
                continue;
            Dictionary<SpecType, IdleNum> resources = document.playerData.metaSave.resourceManager.resources;
            int count = IdleNumUtil.RoundToInt(resources.GetValueOrDefault(SpecType.Voucher));
            if (!isLoaded)
                Console.WriteLine($"loaded {count}");
            isLoaded = true;
            resources[SpecType.Voucher] = new IdleNum(count + 1);
            saves.SaveNow();
            Console.WriteLine($"saved {count + 1}");
            if (count % 10 == 0)
                saves.ServerSyncAuto(static () => { });
        }
    }

    /// <summary>
    /// Runs the game once and kills it. Returns the number of the save that it loaded, or -1 if that is older than the last one saved.
    /// </summary>
    private static int Play(string folder, TimeSpan life, ref int saved)
    {
        using Process game = ChildGame.Start(VictimArgument, "--data", folder);
        int loaded = -1, last = saved;
        using var isPlaying = new ManualResetEventSlim();
        game.ErrorDataReceived += static (_, _) => { };
        game.OutputDataReceived += (_, line) =>
        {
            if (line.Data?.Split(' ') is not [var what, var number] || !int.TryParse(number, CultureInfo.InvariantCulture, out int count))
                return;
            if (what == "loaded")
            {
                loaded = count;
                isPlaying.Set();
            }
            else if (what == "saved")
            {
                last = count;
            }
        };
        game.BeginOutputReadLine();
        game.BeginErrorReadLine();
        bool hasStarted = isPlaying.Wait(TimeSpan.FromSeconds(PatienceSec));
        Thread.Sleep(life);
        game.Kill();
        game.WaitForExit();
        if (!hasStarted)
            Console.Error.WriteLine($"\nIt did not start within {PatienceSec} s.");
        else if (loaded < saved)
            Console.Error.WriteLine($"\nIt loaded {loaded} of {saved}.");
        bool isLess = !hasStarted || loaded < saved;
        saved = last;
        return isLess ? -1 : loaded;
    }
}
