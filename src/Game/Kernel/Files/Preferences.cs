using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Tolvane;

/// <summary>Small settings by key, stored in a JSON file.</summary>
public static class Preferences
{
    internal const string Name = "preferences.json";

    /// <summary>
    /// The JSON options for the preferences file. Those of <see cref="SerializerUtil"/> take longer to set up, which would delay the
    /// start: preferences are read first. Comments and trailing commas are allowed, since people may edit the file.
    /// </summary>
    private static readonly JsonSerializerOptions options = new()
    {
        WriteIndented = true,
        AllowTrailingCommas = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    private static string? folder;
    private static Dictionary<string, string> values = [];

    private static string FileName => Path.Combine(DataPath.persistentDataPath, Name);

    public static bool HasKey(string key) => Values.ContainsKey(key);

    public static string GetString(string key, string missing = "") => Values.GetValueOrDefault(key, missing);

    public static int GetInt(string key, int missing = 0) =>
        int.TryParse(GetString(key), CultureInfo.InvariantCulture, out int value) ? value : missing;

    public static float GetFloat(string key, float missing = 0) =>
        float.TryParse(GetString(key), CultureInfo.InvariantCulture, out float value) ? value : missing;

    public static void SetInt(string key, int value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    public static void SetFloat(string key, float value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    public static void SetString(string key, string value)
    {
        if (Values.TryGetValue(key, out string? old) && old == value)
            return;
        Values[key] = value;
        Save();
    }

    public static void DeleteKey(string key)
    {
        if (Values.Remove(key))
            Save();
    }

    /// <summary>The settings by key. Read from the file on first use, and again after the game has changed its data folder.</summary>
    private static Dictionary<string, string> Values
    {
        get
        {
            if (folder != DataPath.persistentDataPath)
            {
                folder = DataPath.persistentDataPath;
                values = SafeFile.Read(FileName, static content => JsonSerializer.Deserialize<Dictionary<string, string>>(content, options),
                    out _) ?? [];
            }
            return values;
        }
    }

    private static void Save() => SafeFile.TryWrite(FileName, JsonSerializer.Serialize(values, options), numBackups: 1);
}
