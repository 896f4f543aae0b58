namespace Tolvane;

public static class BundlePlatform
{
    /// <summary>What the backend calls the system that the game runs on.</summary>
    public static string GetPlatformName() => OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "OSX" : "Linux";
}
