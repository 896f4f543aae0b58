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
    /// Whether the running game is on another computer. The computer's name is null if it is unknown: the game may have just started, or be
    /// of version 1.1.9, which doesn't write the name.
    /// </summary>
    internal static bool IsElsewhere(out string? computer)
    {
        try { computer = File.ReadAllText(ComputerFile); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { computer = null; }
        return computer == null ? IsOnNetworkDrive : !computer.Equals(Environment.MachineName, StringComparison.OrdinalIgnoreCase);
    }

    /// <summary>
    /// Asks the running game to open the link, if any, and to come to the front. Returns whether it has noticed. If it has ended instead,
    /// this start has locked the data folder.
    /// </summary>
    internal static bool NotifyRunning(string? link)
    {
        // Windows lets only the program that the player has just started bring a window to the front, unless it passes on this right.
        if (OperatingSystem.IsWindows())
            AllowForeground(AnyProcess);
        SafeFile.TryWrite(Note, link ?? "");
        double end = Clock.RealTime + PatienceSec;
        while (Clock.RealTime < end && !DataPath.TryLock())
        {
            if (!File.Exists(Note))
                return true;
            Thread.Sleep(PollMs);
        }
        FileUtil.SafeDeleteFile(Note);
        return false;
    }

    internal static void Listen()
    {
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
        (untilLook, look) = (LookEverySec, Task.Run(TakeNote));
        if (link == null)
            return;
        if (link != "")
            root.OnDeepLinkActivated(link);
        GameHost.Current?.Window.Raise();
        Presence.Call();
    }

    protected override void Destroyed() => FileUtil.SafeDeleteFile(ComputerFile);

    /// <summary>Deletes the file of a second start and returns the link in it, which may be empty; null if there is no such file.</summary>
    private static string? TakeNote()
    {
        try
        {
            if (!File.Exists(Note))
                return null;
            string link = File.ReadAllText(Note);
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
