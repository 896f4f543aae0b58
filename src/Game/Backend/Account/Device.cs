namespace Tolvane;

/// <summary>This data folder, as the backend tells it from others.</summary>
public static class Device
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
