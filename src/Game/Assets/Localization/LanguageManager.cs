using Lantern;

namespace Tolvane;

/// <summary>The languages of the game. Changing the language restarts the game, so that all texts are created anew.</summary>
public static class LanguageManager
{
    public enum AssetType { None = 0, AssetBundle = 1, Resources = 2 }

    private const string s_AssetBundlePrefix = "$AB:";

    private static readonly Dictionary<string, (string Name, string Code)> known = new()
    {
        ["English (United States)"] = ("English", "en"),
        ["German"] = ("Deutsch", "de"),
        ["French"] = ("Français", "fr"),
        ["Spanish (Spain)"] = ("Español (España)", "es"),
        ["Spanish (Mexico)"] = ("Español (México)", "es-MX"),
        ["Italian (Italy)"] = ("Italiano", "it"),
        ["Portuguese"] = ("Português", "pt"),
        ["Russian"] = ("Русский", "ru"),
        ["Japanese"] = ("日本語", "ja"),
        ["Korean"] = ("한국어", "ko"),
        ["Chinese (Simplified)"] = ("简体中文", "zh-CN"),
        ["Chinese (Traditional)"] = ("繁體中文", "zh-TW"),
    };

    public static AssetType GetAssetType(string fullPath) =>
        fullPath.StartsWith(s_AssetBundlePrefix, StringComparison.Ordinal) ? AssetType.AssetBundle : AssetType.Resources;

    public static string GetAssetPath(string fullPath) =>
        GetAssetType(fullPath) == AssetType.AssetBundle ? fullPath[s_AssetBundlePrefix.Length..] : fullPath;

    public static string GetCurrentLanguage() => TermTable.CurrentLanguage;

    /// <summary>
    /// Returns the code of the current language, such as "de", or "es-MX" where the region matters; empty for an unknown language.
    /// </summary>
    public static string GetCurrentLanguageCode() => known.GetValueOrDefault(GetCurrentLanguage()).Code ?? "";

    public static IReadOnlyList<string> GetAllLanguages() => TermTable.Languages;

    public static int GetLanguageCount() => TermTable.Languages.Count;

    public static string? GetLanguageByIndex(int index) => index >= 0 && index < GetLanguageCount() ? TermTable.Languages[index] : null;

    public static int GetCurrentLanguageIndex() => TermTable.Languages.ToList().IndexOf(GetCurrentLanguage());

    public static string? GetLanguageDisplayName(string? language)
    {
        if (language != null && known.TryGetValue(language, out (string Name, string Code) found))
            return found.Name;
        Log.Error("[LanguageManager] Language not supported: " + language);
        return null;
    }

    /// <summary>
    /// Returns the name of an additional font for this language, with the characters that the game's main font lacks; empty if none is
    /// needed.
    /// </summary>
    public static string GetFontName(string language) => TermTable.Find("Font/Text", language) ?? "";

    /// <summary>Returns the language of the system; empty if the game isn't translated into it.</summary>
    public static string OfDevice()
    {
        string[] place = DeviceLocale.Language.Split('-');
        string code = place[0] == "zh" && place.Any(static p => p is "Hant" or "TW" or "HK" or "MO") ? "zh-TW"
            : place[0] == "es" && place.Length > 1 && place[1] != "ES" ? "es-MX"
            : DeviceLocale.Language;
        return (known.FirstOrDefault(l => l.Value.Code == code).Key ?? known.FirstOrDefault(l => LanguageOf(l.Value.Code) == place[0]).Key)
            ?? "";
    }

    /// <summary>
    /// Changes the language and restarts the game. If the game doesn't have this language, one that differs only in its region is used.
    /// Returns false if the language stays the same.
    /// </summary>
    public static bool SetLanguage(string language)
    {
        if (language == GetCurrentLanguage())
            return false;
        if ((TermTable.Languages.FirstOrDefault(l => l == language)
            ?? TermTable.Languages.FirstOrDefault(l => WithoutRegion(l) == WithoutRegion(language))) is not { } offered)
        {
            Log.Warning("[LanguageManager] Language not supported: " + language);
            return false;
        }
        if (offered == GetCurrentLanguage())
            return false;
        language = offered;
        Log.Info("[LanguageManager] Language setting to: " + language);
        TermTable.CurrentLanguage = language;
        Preferences.SetString(TermTable.Setting, language);
        LoadedData.Find<LocalizationDataModel>()?.Reset();
        MetaManager.instance?.ForceReloadGame();
        return true;
    }

    private static string LanguageOf(string code) => code.Split('-')[0];

    private static string WithoutRegion(string language) => language.Split(" (")[0];
}
