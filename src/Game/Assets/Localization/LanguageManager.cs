using Lantern;

namespace Tolvane;

/// <summary>The languages that the game speaks. Changing it starts the game anew, so that every text is made again.</summary>
public static class LanguageManager
{
    public enum AssetType { None = 0, AssetBundle = 1, Resources = 2 }

    private const string s_AssetBundlePrefix = "$AB:";

    private static readonly Dictionary<string, string> displayNames = new()
    {
        ["English (United States)"] = "English",
        ["German"] = "Deutsch",
        ["French"] = "Français",
        ["Spanish (Spain)"] = "Español (España)",
        ["Spanish (Mexico)"] = "Español (México)",
        ["Italian (Italy)"] = "Italiano",
        ["Portuguese"] = "Português",
        ["Russian"] = "Русский",
        ["Japanese"] = "日本語",
        ["Korean"] = "한국어",
        ["Chinese (Simplified)"] = "简体中文",
        ["Chinese (Traditional)"] = "繁體中文",
    };

    public static AssetType GetAssetType(string fullPath) => fullPath.StartsWith(s_AssetBundlePrefix, StringComparison.Ordinal) ? AssetType.AssetBundle : AssetType.Resources;

    public static string GetAssetPath(string fullPath) => GetAssetType(fullPath) == AssetType.AssetBundle ? fullPath[s_AssetBundlePrefix.Length..] : fullPath;

    public static string GetCurrentLanguage() => TermTable.CurrentLanguage;

    public static IReadOnlyList<string> GetAllLanguages() => TermTable.Languages;

    public static int GetLanguageCount() => TermTable.Languages.Count;

    public static string? GetLanguageByIndex(int index) => index >= 0 && index < GetLanguageCount() ? TermTable.Languages[index] : null;

    public static int GetCurrentLanguageIndex() => TermTable.Languages.ToList().IndexOf(GetCurrentLanguage());

    public static string? GetLanguageDisplayName(string? language)
    {
        if (language != null && displayNames.TryGetValue(language, out string? name))
            return name;
        Log.Error("[LanguageManager] Language not supported: " + language);
        return null;
    }

    /// <summary>The font that writes what a language needs beyond the game's own letters.</summary>
    public static string GetFontName(string language) => language switch
    {
        "Japanese" => "MPlusRounded-JP",
        "Korean" => "Jua-KR",
        "Chinese (Simplified)" => "NotoSans-SC",
        "Chinese (Traditional)" => "NotoSans-TC",
        _ => "Nunito-ExtraBold",
    };

    /// <summary>False when nothing changes.</summary>
    public static bool SetLanguage(string language)
    {
        if (language == GetCurrentLanguage())
            return false;
        if (!TermTable.Languages.Contains(language))
        {
            Log.Warning("[LanguageManager] Language not supported: " + language);
            return false;
        }
        Log.Info("[LanguageManager] Language setting to: " + language);
        TermTable.CurrentLanguage = language;
        Preferences.SetString(TermTable.Setting, language);
        StaticData.Find<LocalizationDataModel>()?.Reset();
        MetaManager.instance?.ForceReloadGame();
        return true;
    }
}
