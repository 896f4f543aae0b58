namespace Tolvane;

public static class BundlePlatform
{
    /// <summary>Returns the backend's name for the operating system.</summary>
    public static string GetPlatformName() => OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "OSX" : "Linux";
}
