namespace Lantern;

/// <summary>
/// Loads packaged resources by path without extension, such as "ui/close". Each kind of asset registers its loader; loaded assets are kept.
/// A missing asset is logged once and replaced by the kind's placeholder.
/// </summary>
public static class Assets
{
    private sealed record Kind(Func<string, EngineObject?> Load, Func<EngineObject?>? Placeholder, Func<string, bool>? Exists);

    private static readonly Dictionary<Type, Kind> kinds = [];
    private static readonly Dictionary<(Type, string), EngineObject?> loaded = [];

    /// <summary>The folder that contains the output of the content build.</summary>
    public static string Folder { get; set; } = "";

    public static void Register<T>(Func<string, T?> load, Func<T?>? placeholder = null, Func<string, bool>? exists = null)
        where T : EngineObject =>
        kinds[typeof(T)] = new Kind(load, placeholder, exists);

    public static T? Load<T>(string path) where T : EngineObject => (T?)Load(typeof(T), path);

    public static EngineObject? Load(Type type, string path)
    {
        if (string.IsNullOrEmpty(path))
            return null;
        if (loaded.TryGetValue((type, path), out EngineObject? known) && !(known?.IsDestroyed ?? false))
            return known;
        EngineObject? asset = null;
        if (kinds.TryGetValue(type, out Kind? kind))
        {
            try { asset = kind.Load(path); }
            catch (Exception e) { Log.Fault(e, null, $"Assets \"{path}\""); }
        }
        if (asset == null)
        {
            Log.Error($"[Assets] There is no {type.Name} \"{path}\".");
            asset = kind?.Placeholder?.Invoke();
        }
        loaded[(type, path)] = asset;
        return asset;
    }

    /// <summary>Whether there is an asset of this type at the path. Logs nothing if there is none.</summary>
    public static bool Exists(Type type, string path) =>
        loaded.TryGetValue((type, path), out EngineObject? known) && known != null
        || kinds.TryGetValue(type, out Kind? kind) && (kind.Exists?.Invoke(path) ?? kind.Load(path) != null);

    public static bool IsAssetType(Type type) => kinds.ContainsKey(type);

    /// <summary>Removes all assets of one kind from the cache; the next request loads them again.</summary>
    public static void Forget<T>() where T : EngineObject
    {
        foreach ((Type, string) asset in loaded.Keys.Where(static key => key.Item1 == typeof(T)).ToArray())
            loaded.Remove(asset);
    }
}
