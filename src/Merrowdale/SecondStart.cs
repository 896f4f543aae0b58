using Lantern;
using Tolvane;

namespace Merrowdale;

/// <summary>
/// Somebody starts the game although it runs. What the second start was to open, the running game opens, and comes to the front. The
/// word passes through a file in the player's own folder, where nobody else can leave one.
/// </summary>
internal sealed class SecondStart : Component
{
    private const float LookEverySec = 0.5f;

    private float untilLook;

    private static string Note => Path.Combine(DataPath.persistentDataPath, "second-start");

    internal static void Tell(string? link) => SafeFile.TryWrite(Note, link ?? "");

    internal static void Listen()
    {
        // One that nobody read belongs to an earlier day.
        FileUtil.SafeDeleteFile(Note);
        var home = new GameObject(nameof(SecondStart));
        Scenes.Keep(home);
        home.AddComponent<SecondStart>();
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
