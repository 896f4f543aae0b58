namespace Tolvane;

/// <summary>How often the game saves, and the fonts behind the fonts.</summary>
public class MetaSettings
{
    public float saveLocalSec = 5;
    public float cloudCheckSec = 60;
    public float saveCloudSec = 180;
    public FallbackFontsData[] fallbackFontsData =
    [
        new() { styleName = "Default", fallbackFonts = [new("Text/Fonts/en/Default")] },
        new() { styleName = "Paragraph", fallbackFonts = [new("Text/Fonts/en/Paragraph")] },
    ];

    /// <summary>The defaults until the static data is there.</summary>
    public static MetaSettings? GetSettings()
    {
        if (StaticData.Find<MetaSettingsModel>() is { } model)
            return model.data;
        TolDebug.LogWarning("[MetaSettings].GetSettings StaticDataManager not initialized, fallback creating new instance");
        return new MetaSettings();
    }
}

public class MetaSettingsModel : SingleDataModel<MetaSettings>;
