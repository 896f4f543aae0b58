namespace Tolvane;

/// <summary>Reads the text files that are shipped with the game in the folder BuildInfo, such as build_version.txt.</summary>
public static class BuildInfo
{
    /// <summary>Returns the content of a file, named without its extension; null if this build doesn't have it.</summary>
    public static string? Read(string name) =>
        Directory.EnumerateFiles(Path.Combine(DataPath.streamingDataPath, "BuildInfo"))
            .FirstOrDefault(f => Path.GetFileNameWithoutExtension(f) == name) is { } file ? File.ReadAllText(file) : null;
}

/// <summary>Settings shipped with the game.</summary>
public static class AppSettings
{
    private static readonly Lazy<IAPProducts> iap_ = new(static () => Load<IAPProducts>("IAP"));
    private static string? metaManagerInitialGameState;

    public static IAPProducts Iap => iap_.Value;

    /// <summary>Returns the first scene to open if the backend doesn't name one.</summary>
    public static string MetaManagerInitialGameState()
    {
        if (metaManagerInitialGameState == null
            && !Load<Dictionary<string, string>>("AppSettings").TryGetValue("MetaManagerInitialGameState", out metaManagerInitialGameState))
        {
            TolDebug.LogWarning("[AppSettings] MetaManagerInitialGameState not found, defaulting to Main");
            metaManagerInitialGameState = "Main";
        }
        return metaManagerInitialGameState;
    }

    /// <summary>Whether the game uses its built-in backend instead of a remote one.</summary>
    public static bool IsBackendOwn => string.IsNullOrWhiteSpace(BuildInfo.Read("backend")) && AdminSettings.GetBackendUri() == "";

    private static T Load<T>(string name) where T : class =>
        SerializerUtil.Deserialize<T>(BuildInfo.Read(name) ?? throw new FileNotFoundException($"This build lacks BuildInfo/{name}."))
            ?? throw new InvalidDataException($"BuildInfo/{name} is empty.");
}
