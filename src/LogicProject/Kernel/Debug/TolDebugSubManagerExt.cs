using Tolvane.UI;

namespace Tolvane.Util;

/// <summary>What the backend may ask of a game: to say something on the screen, and to show how fast it draws. It can grant and change nothing.</summary>
public static class TolDebugSubManagerExt
{
    /// <summary>The same answer comes again and again, also to the next start; a player reads it once.</summary>
    private const string SaidKey = "SAID";

    public static void ProcessDebugCheck(TolDebugSubManager service, Dictionary<string, object?> result)
    {
        string text = result.GetValueOrDefault("say") as string ?? "";
        if (text != Preferences.GetString(SaidKey))
        {
            Preferences.SetString(SaidKey, text);
            if (text != "")
                new SystemDialog { Title = "", Content = StringParamLoc.Literal(text), Accept = "Word/Ok", IsCritical = false }.Show();
        }
        if (result.GetValueOrDefault("fps") is bool isShown)
            TolFPSSubManager.GetInstance()?.isEnabled = isShown;
    }
}
