using System.Runtime.InteropServices;
using Lantern;
using Tolvane;

namespace Merrowdale;

/// <summary>
/// Keeps the game to a single instance. A second start leaves a file with the link to open, if any, in the player's data folder, where no
/// other user can write. The running game deletes the file, opens the link and comes to the front. If it ends instead, the second start
/// plays. If it does neither, or runs on another computer, with the folder on a network drive, the second start shows a message box.
/// </summary>
internal sealed partial class SingleInstance : Component
{
    private const float LookEverySec = 0.5f;

    /// <summary>How long a second start waits for the running game to notice it or to end.</summary>
    private const double PatienceSec = 10;

    /// <summary>How long a game may load, for example from a slow disk, before it looks for second starts.</summary>
    private const double LongestLoadingSec = 60;

    private const int PollMs = 100;

    /// <summary>The value by which Windows means all processes (ASFW_ANY).</summary>
    private const uint AnyProcess = uint.MaxValue;

    private Task<string?> look = Task.FromResult<string?>(null);
    private float untilLook;

    private static string Note => Path.Combine(DataPath.persistentDataPath, "second-start");

    /// <summary>
    /// Contains the name of the computer that the game runs on. The lock file can't contain it, because Windows lets no other program read
    /// that file.
    /// </summary>
    private static string ComputerFile => Path.Combine(DataPath.persistentDataPath, "running-on");

    private static bool IsOnNetworkDrive => Path.GetFullPath(DataPath.persistentDataPath) is var folder
        && (folder.StartsWith(@"\\", StringComparison.Ordinal) || new DriveInfo(folder).DriveType == DriveType.Network);

    /// <summary>
    /// Writes this computer's name into the data folder if that is on a network drive. On other drives, deletes the file: a sync program
    /// might replace it with that of another computer.
    /// </summary>
    internal static void WriteComputer()
    {
        if (IsOnNetworkDrive)
            SafeFile.TryWrite(ComputerFile, Environment.MachineName);
        else
            FileUtil.SafeDeleteFile(ComputerFile);
    }

    /// <summary>
    /// Whether the running game is on another computer. On a network drive, waits for that computer's name: the game may have just started
    /// or be about to end. The name stays null if the game is of version 1.1.9, which doesn't write it.
    /// </summary>
    internal static bool IsElsewhere(out string? computer)
    {
        double end = Clock.RealTime + PatienceSec;
        while ((computer = ReadComputer()) == null && IsOnNetworkDrive)
        {
            if (Clock.RealTime > end)
                return true;
            if (DataPath.TryLock())
                return false;
            Thread.Sleep(PollMs);
        }
        return computer != null && !computer.Equals(Environment.MachineName, StringComparison.OrdinalIgnoreCase);
    }

    private static string? ReadComputer()
    {
        try { return File.ReadAllText(ComputerFile); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return null; }
    }

    /// <summary>
    /// Asks the running game to open the link, if any, and to come to the front, and waits until it has noticed. Returns false if it
    /// doesn't, or if it ends: then this start has locked the data folder.
    /// </summary>
    internal static bool NotifyRunning(string? link)
    {
        // Windows lets only the program that the player has just started bring a window to the front, unless it passes on this right.
        if (OperatingSystem.IsWindows())
            AllowForeground(AnyProcess);
        // The file of another second start stays: it may contain a link.
        bool isLeft = link == null && File.Exists(Note) || SafeFile.TryWrite(Note, link ?? "");
        double runningSec = (DateTime.UtcNow - DataPath.LockedAt).TotalSeconds;
        double end = Clock.RealTime + Math.Clamp(LongestLoadingSec - runningSec, PatienceSec, LongestLoadingSec);
        while (Clock.RealTime < end)
        {
            if (isLeft && !File.Exists(Note))
                return true;
            if (DataPath.TryLock())
                return false;
            Thread.Sleep(PollMs);
        }
        // If the game goes on later, it still opens a link, but doesn't come to the front for nothing.
        TakeNote(expected: "");
        return false;
    }

    /// <param name="link">The link that this run opens anyway: its file is still there if this start has waited for another game.</param>
    internal static void Listen(string? link)
    {
        TakeNote(expected: link ?? "");
        var home = new GameObject(nameof(SingleInstance));
        Scenes.Keep(home);
        home.AddComponent<SingleInstance>();
    }

    /// <summary>Looks for a second start in the background, because a network drive may take seconds to answer.</summary>
    protected override void EachFrame()
    {
        untilLook -= Clock.UnscaledDelta;
        if (!look.IsCompleted || MetaManager.instance is not { } root)
            return;
        string? link = look.Result;
        if (link == null && untilLook > 0)
            return;
        (untilLook, look) = (LookEverySec, Task.Run(static () => TakeNote()));
        if (link == null)
            return;
        if (link != "")
            root.OnDeepLinkActivated(link);
        GameHost.Current?.Window.Raise();
        Presence.Call();
    }

    protected override void Destroyed() => FileUtil.SafeDeleteFile(ComputerFile);

    /// <summary>
    /// Deletes the file of a second start and returns the link in it, which may be empty; null if there is no such file, or if it doesn't
    /// contain what is expected.
    /// </summary>
    private static string? TakeNote(string? expected = null)
    {
        try
        {
            if (!File.Exists(Note))
                return null;
            string link = File.ReadAllText(Note);
            if (expected != null && link != expected)
                return null;
            File.Delete(Note);
            return link;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // The drive is out of reach, or another program holds the file: the next look tries again.
            return null;
        }
    }

    [LibraryImport("user32", EntryPoint = "AllowSetForegroundWindow")]
    private static partial int AllowForeground(uint process);
}
