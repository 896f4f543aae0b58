namespace Tolvane.StaticData;

/// <summary>How often the game saves, and the fonts behind the fonts.</summary>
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

    /// <summary>The defaults until the static data is there, to each caller its own.</summary>
    public static MetaSettings GetSettings()
    {
        if (LoadedData.Find<MetaSettingsModel>()?.data is { } settings)
            return settings;
        TolDebug.LogWarning("[MetaSettings].GetSettings StaticDataManager not initialized, fallback creating new instance");
        return new MetaSettings();
    }
}

public class MetaSettingsModel : SingleDataModel<MetaSettings>;
