namespace Tolvane;

/// <summary>Identifies this data folder to the backend: two data folders on one computer count as two devices.</summary>
public static class Installation
{
    private const string Key = "DEVICE_ID";

    public static string Id
    {
        get
        {
            if (Preferences.GetString(Key) is { Length: > 0 } known)
                return known;
            Preferences.SetString(Key, Guid.NewGuid().ToString("N"));
            return Preferences.GetString(Key);
        }
    }
}
