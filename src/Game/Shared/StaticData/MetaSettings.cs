namespace Tolvane.StaticData;

/// <summary>Settings of the game: how often it saves, and its fallback fonts.</summary>
public class MetaSettings
{
    public float saveLocalSec = 5;
    public float cloudCheckSec = 60;
    public float saveCloudSec = 180;
    public LocalizationSubManager.FallbackFontsData[] fallbackFontsData = [.. new[] { "Bold", "Medium" }.Select(static style =>
        new LocalizationSubManager.FallbackFontsData
        {
            styleName = style,
            fallbackFonts =
            [
                new("Nunito-ExtraBold"), new("MPlusRounded-JP"), new("Jua-KR"), new("NotoSans-SC"), new("NotoSans-TC"),
                new("NotoSans-Typing"),
            ],
        })];

    /// <summary>Returns the loaded settings; before the static data is loaded, a new object with the defaults.</summary>
    public static MetaSettings GetSettings()
    {
        if (LoadedData.Find<MetaSettingsModel>()?.data is { } settings)
            return settings;
        TolDebug.LogWarning("[MetaSettings].GetSettings StaticDataManager not initialized, fallback creating new instance");
        return new MetaSettings();
    }
}

public class MetaSettingsModel : SingleDataModel<MetaSettings>;
