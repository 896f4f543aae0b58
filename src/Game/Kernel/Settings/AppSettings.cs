namespace Tolvane;

/// <summary>Texts that are shipped with each build, by name.</summary>
public static class BuildInfo
{
    /// <summary>The content of one of them, whatever its ending; none when this build has no such text.</summary>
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

    /// <summary>The scene that comes first where the backend names none.</summary>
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

    /// <summary>Nobody else's garden is there: the game brings its backend along.</summary>
    public static bool IsBackendOwn => string.IsNullOrWhiteSpace(BuildInfo.Read("backend")) && AdminSettings.GetBackendUri() == "";

    private static T Load<T>(string name) where T : class =>
        SerializerUtil.Deserialize<T>(BuildInfo.Read(name) ?? throw new FileNotFoundException($"This build lacks BuildInfo/{name}."))
            ?? throw new InvalidDataException($"BuildInfo/{name} is empty.");
}
