using System.Runtime.InteropServices;
using Lantern;
using Tolvane;

namespace Merrowdale;

/// <summary>
/// Keeps the game to a single instance. A second start only leaves a file with the link to open, if any, in the player's data folder, where
/// no other user can write. The running game finds the file, opens the link and comes to the front.
/// </summary>
internal sealed partial class SingleInstance : Component
{
    private const float LookEverySec = 0.5f;

    /// <summary>The value by which Windows means all processes (ASFW_ANY).</summary>
    private const uint AnyProcess = uint.MaxValue;

    private float untilLook;

    private static string Note => Path.Combine(DataPath.persistentDataPath, "second-start");

    internal static void NotifyRunning(string? link)
    {
        // Windows lets only the program that the player has just started bring a window to the front, unless it passes on this right.
        if (OperatingSystem.IsWindows())
            AllowForeground(AnyProcess);
        SafeFile.TryWrite(Note, link ?? "");
    }

    internal static void Listen()
    {
        // A file that is still there is from an earlier run.
        FileUtil.SafeDeleteFile(Note);
        var home = new GameObject(nameof(SingleInstance));
        Scenes.Keep(home);
        home.AddComponent<SingleInstance>();
    }

    protected override void EachFrame()
    {
        untilLook -= Clock.UnscaledDelta;
        if (untilLook > 0 || MetaManager.instance is not { } root)
            return;
        untilLook = LookEverySec;
        if (!File.Exists(Note))
            return;
        string link = File.ReadAllText(Note);
        FileUtil.SafeDeleteFile(Note);
        if (link != "")
            root.OnDeepLinkActivated(link);
        GameHost.Current?.Window.Raise();
        Presence.Call();
    }

    [LibraryImport("user32", EntryPoint = "AllowSetForegroundWindow")]
    private static partial int AllowForeground(uint process);
}
