using Tolvane.UI;

namespace Tolvane.Util;

/// <summary>
/// Carries out the few requests that the backend may send to a running game: showing a message, and showing or hiding the frame rate. None
/// of them can change what the player owns.
/// </summary>
public static class TolDebugSubManagerExt
{
    /// <summary>
    /// Preference that stores the text of the last message that the player has confirmed. The backend repeats a message in each response; a
    /// confirmed one is not shown again, even after a restart.
    /// </summary>
    private const string ReadKey = "SAID";

    /// <summary>
    /// The message that was shown last, and the service that received it, so that each message is shown only once. A restart of the game
    /// creates a new service: a message that the player hasn't confirmed is then shown again.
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
