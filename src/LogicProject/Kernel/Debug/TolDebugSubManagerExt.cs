using Tolvane.UI;

namespace Tolvane.Util;

/// <summary>
/// What the backend may ask of a game: to say something on the screen, and to show how fast it draws. It can grant and change nothing.
/// </summary>
public static class TolDebugSubManagerExt
{
    /// <summary>What the player has read: the same answer comes again and again, also to the next start.</summary>
    private const string ReadKey = "SAID";

    /// <summary>A restart takes the dialog away unread, and begins another run of the service.</summary>
    private static (TolDebugSubManager Run, string Text) shown;

    public static void ProcessDebugCheck(TolDebugSubManager service, Dictionary<string, object?> result)
    {
        string text = result.GetValueOrDefault("say") as string ?? "";
        if (text == "")
            Preferences.DeleteKey(ReadKey);
        else if (text != Preferences.GetString(ReadKey) && shown != (service, text))
        {
            shown = (service, text);
            new SystemDialog
            {
                Title = "",
                Content = StringParamLoc.Literal(text),
                Accept = "Word/Ok",
                OnAccept = Remember,
                OnReject = Remember,
                IsCritical = false
            }.Show();
        }
        if (result.GetValueOrDefault("fps") is bool isShown)
            TolFPSSubManager.GetInstance()?.isEnabled = isShown;

        void Remember() => Preferences.SetString(ReadKey, text);
    }
}
