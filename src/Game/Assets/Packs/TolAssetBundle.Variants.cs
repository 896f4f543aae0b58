using Lantern;

namespace Tolvane.AssetBundle;

/// <summary>
/// Chooses the resolution of packs. They exist in a high and a standard resolution; the game uses one of them for the whole run.
/// </summary>
public partial class TolAssetBundle
{
    public const string LOWRES_BUNDLE_FILE_NAME = "lowres/textures.ld";

    private const int LOW_SYSTEM_MEMORY_SIZE_THRESHOLD = 768;

    /// <summary>The number of pixels (640 x 1136) up to which the standard resolution is sharp enough for a window.</summary>
    private const int SmallScreen = 727_040;

    private const string High = ".hd", Standard = ".sd", Low = ".ld";

    private static int lowSystemMemorySizeThresholdParam_ = LOW_SYSTEM_MEMORY_SIZE_THRESHOLD;
    private static bool? IS_LOW_MEMORY, IS_HD;

    /// <summary>
    /// Computers with at most this much memory, in megabytes, use the standard resolution and unload unused packs sooner. The backend can
    /// change the value.
    /// </summary>
    public static int lowSystemMemorySizeThreshold
    {
        get => lowSystemMemorySizeThresholdParam_;
        set => (lowSystemMemorySizeThresholdParam_, IS_LOW_MEMORY) = (value, null);
    }

    public static bool IsLowMemory() =>
        IS_LOW_MEMORY ??= GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20 <= lowSystemMemorySizeThreshold;

    public static bool IsHD() => IS_HD ??= IsHD(Window.ScreenSize) && !IsLowMemory();

    /// <summary>Forces the high or the standard resolution, whatever the screen and memory are.</summary>
    public static void UseHD(bool isHD) => IS_HD = isHD;

    /// <summary>
    /// Whether the screen can show the high resolution: the largest upright window (9:16) that fits on it has more than
    /// <see cref="SmallScreen"/> pixels. Also true without a screen, because the game then renders pictures to files.
    /// </summary>
    internal static bool IsHD(Vector2Int screen)
    {
        int width = Math.Min(screen.X, screen.Y * 9 / 16);
        return width * width * 16 / 9 is 0 or > SmallScreen;
    }

    public static string GetVariantAssetBundleNameExtension() => IsHD() ? High : Standard;

    /// <summary>Returns the name of the pack in the resolution that is in use: in standard resolution, "ui.hd" becomes "ui.sd".</summary>
    public static string? GetVariantAssetBundleName(string? bundleName)
    {
        if (string.IsNullOrEmpty(bundleName))
            return null;
        string ending = GetVariantAssetBundleNameExtension();
        return !IsVariant(bundleName) || bundleName.EndsWith(ending, StringComparison.Ordinal)
            ? bundleName
            : bundleName[..^High.Length] + ending;
    }

    /// <summary>
    /// Returns the name that an asset has in the given pack. In packs of lower resolutions, the names end in "_sd" or "_ld".
    /// </summary>
    public static string? GetVariantAssetName(string? bundleName, string? originalAssetName)
    {
        if (bundleName == null || originalAssetName == null)
            return originalAssetName;
        string ending = bundleName.EndsWith(Low, StringComparison.Ordinal) ? "_ld" : IsVariant(bundleName) && !IsHD() ? "_sd" : "";
        return originalAssetName.Contains(ending, StringComparison.Ordinal) ? originalAssetName : originalAssetName + ending;
    }

    /// <summary>Returns the name of the pack that contains the low-resolution copies of a pack's sprites.</summary>
    public static string? GetLowResBundleName(string? bundleName) =>
        string.IsNullOrEmpty(bundleName) ? null : IsVariant(bundleName) ? LOWRES_BUNDLE_FILE_NAME : bundleName;

    /// <summary>Returns the name of an asset's low-resolution copy.</summary>
    public static string? GetLowResAssetName(string? hdBundleName, string? assetName) =>
        string.IsNullOrEmpty(hdBundleName) || string.IsNullOrEmpty(assetName) ? assetName
            : $"{(IsVariant(hdBundleName) ? hdBundleName[..^High.Length] : hdBundleName).Replace('/', '_')}_{assetName}_ld";

    private static bool IsVariant(string bundleName) =>
        bundleName.EndsWith(High, StringComparison.Ordinal) || bundleName.EndsWith(Standard, StringComparison.Ordinal);
}
