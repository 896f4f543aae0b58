using Tolvane.UI;

namespace Tolvane.Util;

/// <summary>
/// What the backend may ask of a running game: to show a message, and to show or hide the frame rate. It can't grant or change anything.
/// </summary>
public static class TolDebugSubManagerExt
{
    /// <summary>The message that the player has confirmed. The backend repeats it in each response, also after a restart.</summary>
    private const string ReadKey = "SAID";

    /// <summary>
    /// The last message shown, and the service that showed it. A restart closes the dialog unread and creates a new service, which shows
    /// the message again.
    /// </summary>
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
