using Lantern;

namespace Tolvane.AssetBundle;

/// <summary>Packs come in a high and a standard resolution; this machine uses one of them for the whole run.</summary>
public partial class TolAssetBundle
{
    public const string LOWRES_BUNDLE_FILE_NAME = "lowres/textures.ld";

    private const int LOW_SYSTEM_MEMORY_SIZE_THRESHOLD = 768;

    /// <summary>Pixels up to which a screen shows no more than the standard resolution.</summary>
    private const int SmallScreen = 727_040;

    private const string High = ".hd", Standard = ".sd", Low = ".ld";

    private static int lowSystemMemorySizeThresholdParam_ = LOW_SYSTEM_MEMORY_SIZE_THRESHOLD;
    private static bool? IS_LOW_MEMORY, IS_HD;

    /// <summary>In megabytes; the backend may know better than this build.</summary>
    public static int lowSystemMemorySizeThreshold
    {
        get => lowSystemMemorySizeThresholdParam_;
        set => (lowSystemMemorySizeThresholdParam_, IS_LOW_MEMORY) = (value, null);
    }

    public static bool IsLowMemory() =>
        IS_LOW_MEMORY ??= GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20 <= lowSystemMemorySizeThreshold;

    public static bool IsHD() => IS_HD ??= IsHD(Window.ScreenSize) && !IsLowMemory();

    /// <summary>Takes one resolution, whatever the machine could show.</summary>
    public static void UseHD(bool isHD) => IS_HD = isHD;

    /// <summary>
    /// The game is upright, and no window shows it larger than the screen is high: on most of them half of each picture's pixels are
    /// all that can be seen. Where there is no screen, somebody wants pictures.
    /// </summary>
    internal static bool IsHD(Vector2Int screen)
    {
        int width = Math.Min(screen.X, screen.Y * 9 / 16);
        return width * width * 16 / 9 is 0 or > SmallScreen;
    }

    public static string GetVariantAssetBundleNameExtension() => IsHD() ? High : Standard;

    /// <summary>The pack as this machine uses it: "ui.hd" and "ui.sd" are one.</summary>
    public static string? GetVariantAssetBundleName(string? bundleName)
    {
        if (string.IsNullOrEmpty(bundleName))
            return null;
        string ending = GetVariantAssetBundleNameExtension();
        return !IsVariant(bundleName) || bundleName.EndsWith(ending, StringComparison.Ordinal)
            ? bundleName
            : bundleName[..^High.Length] + ending;
    }

    /// <summary>The asset's name in that pack: pictures of smaller packs say so.</summary>
    public static string? GetVariantAssetName(string? bundleName, string? originalAssetName)
    {
        if (bundleName == null || originalAssetName == null)
            return originalAssetName;
        string ending = bundleName.EndsWith(Low, StringComparison.Ordinal) ? "_ld" : IsVariant(bundleName) && !IsHD() ? "_sd" : "";
        return originalAssetName.Contains(ending, StringComparison.Ordinal) ? originalAssetName : originalAssetName + ending;
    }

    /// <summary>The pack with the small pictures of that one.</summary>
    public static string? GetLowResBundleName(string? bundleName) =>
        string.IsNullOrEmpty(bundleName) ? null : IsVariant(bundleName) ? LOWRES_BUNDLE_FILE_NAME : bundleName;

    /// <summary>What stands for an asset in the pack of small pictures.</summary>
    public static string? GetLowResAssetName(string? hdBundleName, string? assetName) =>
        string.IsNullOrEmpty(hdBundleName) || string.IsNullOrEmpty(assetName) ? assetName
            : $"{(IsVariant(hdBundleName) ? hdBundleName[..^High.Length] : hdBundleName).Replace('/', '_')}_{assetName}_ld";

    private static bool IsVariant(string bundleName) =>
        bundleName.EndsWith(High, StringComparison.Ordinal) || bundleName.EndsWith(Standard, StringComparison.Ordinal);
}
