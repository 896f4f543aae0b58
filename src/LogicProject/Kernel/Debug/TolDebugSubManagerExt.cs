using Tolvane.UI;

namespace Tolvane.Util;

/// <summary>What the backend may ask of a game: to say something on the screen, and to show how fast it draws. It can grant and change nothing.</summary>
public static class TolDebugSubManagerExt
{
    private static string said = "";

    public static void ProcessDebugCheck(TolDebugSubManager service, Dictionary<string, object?> result)
    {
        // The same answer comes every few seconds; a player reads it once.
        if (result.GetValueOrDefault("say") is string { Length: > 0 } text && text != said)
            SystemTextSubView.instance?.ShowSystemText(StringParamLoc.Literal(said = text));
        if (result.GetValueOrDefault("fps") is bool isShown)
            TolFPSSubManager.GetInstance()?.isEnabled = isShown;
    }
}
