using Lantern;
using Tolvane;

namespace Merrowdale;

/// <summary>
/// Keeps the game to a single instance. A second start only leaves a file with the link to open, if any, in the player's data folder, where
/// no other user can write. The running game finds the file, opens the link and comes to the front.
/// </summary>
internal sealed class SingleInstance : Component
{
    private const float LookEverySec = 0.5f;

    private float untilLook;

    private static string Note => Path.Combine(DataPath.persistentDataPath, "second-start");

    internal static void NotifyRunning(string? link) => SafeFile.TryWrite(Note, link ?? "");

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
}
