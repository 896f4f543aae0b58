using System.Collections;
using Lantern;

namespace Tolvane.AssetBundle;

/// <summary>
/// Loads sprites and templates from packs: finds the newest copy of a pack, returns its assets and counts references. The logic module
/// decides when a pack is unloaded.
/// </summary>
public partial class TolAssetBundle : Component
{
    private const string HookType = "Tolvane.AssetBundle.TolAssetBundleExtension";

    private static TolAssetBundle? live;

    /// <summary>All packs whose index has been read, by name. Shipped packs are read at start-up.</summary>
    private static readonly Dictionary<string, PicturePack> packs = [];

    /// <summary>The open packs by name, with their reference counts. The value is null while the pack is being opened.</summary>
    public Dictionary<string, BundleCache?> m_bundleCache { get; } = [];

    /// <summary>The only instance, created on first use.</summary>
    public static TolAssetBundle instance
    {
        get
        {
            if (!live.IsAlive())
            {
                live = new GameObject("Packs").AddComponent<TolAssetBundle>();
                Scenes.Keep(live.GameObject);
            }
            return live;
        }
    }

    /// <summary>The path of the packs, relative to the backend's URL.</summary>
    public static string BackendURLFixed => $"assetbundles/{BundlePlatform.GetPlatformName()}/";

    /// <summary>The folder for downloaded packs. Ends with a slash, so that a pack's name can be appended.</summary>
    public static string BundleRootPath => DataPath.persistentDataPath + "/AB/";

    /// <summary>The folder with the shipped packs.</summary>
    public static string BundleRootPathStream => DataPath.streamingDataPath + "/AB/";

    public Dictionary<string, PicturePack>.ValueCollection Packs => packs.Values;

    private static TolAssetBundleDownloadSubManager? bundleDownloader => TolAssetBundleDownloadSubManager.instance;

    /// <summary>Opens all shipped packs, and starts loading the textures of the given packs, which every start needs.</summary>
    public static void OpenShipped(IEnumerable<string> first)
    {
        packs.Clear();
        // On a USB stick, macOS adds a hidden file "._NAME" for each file.
        foreach (string file in Directory.GetFiles(BundleRootPathStream, "*" + GetVariantAssetBundleNameExtension())
            .Where(static file => !Path.GetFileName(file).StartsWith('.'))
            .Append(Path.Combine(BundleRootPathStream, LOWRES_BUNDLE_FILE_NAME)))
        {
            string name = Path.GetRelativePath(BundleRootPathStream, file).Replace('\\', '/');
            packs[name] = PicturePack.LoadFromFile(file, name)
                ?? throw new InvalidDataException($"The game's own pack {name} can't be read.");
        }
        SpriteAtlas.Open();
        foreach (PicturePack pack in packs.Values)
            Show(pack);
        foreach (string name in first)
            packs.GetValueOrDefault(GetVariantAssetBundleName(name)!)?.Fetch();
    }

    /// <summary>Returns a pack and opens it if necessary; null if it doesn't exist or is being opened asynchronously.</summary>
    public BundleCache? LoadAssetBundle(string? variantBundleName, bool isIgnoreError = false)
    {
        if (string.IsNullOrEmpty(variantBundleName))
            return null;
        CallHook("OnLoadRequested", variantBundleName);
        if (m_bundleCache.TryGetValue(variantBundleName, out BundleCache? open))
            return open;
        return FindCopy(variantBundleName, isIgnoreError) is { } copy ? Keep(variantBundleName, copy(), isIgnoreError) : null;
    }

    /// <summary>Opens a pack on another thread and calls back when its textures are in memory.</summary>
    public IEnumerator LoadAssetBundleAsync(string? variantBundleName, Action<BundleCache?> doneCallback, bool isIgnoreError = false)
    {
        BundleCache? open = null;
        if (!string.IsNullOrEmpty(variantBundleName))
        {
            CallHook("OnLoadRequested", variantBundleName);
            while (m_bundleCache.TryGetValue(variantBundleName, out open) && open == null)
                yield return null;
            if (open == null && FindCopy(variantBundleName, isIgnoreError) is { } copy)
            {
                m_bundleCache[variantBundleName] = null;
                Task<PicturePack?> reading = Task.Run(copy);
                yield return Wait.For(reading);
                m_bundleCache.Remove(variantBundleName);
                open = Keep(variantBundleName, reading.Result, isIgnoreError);
            }
        }
        if (open != null)
            yield return open.WaitForAssetLoad();
        doneCallback(open);
    }

    /// <summary>
    /// Tells the logic module that a pack can be unloaded, because none of its assets is in use. The module decides when to unload it.
    /// </summary>
    public void UnloadAssetBundle(string variantBundleName) => CallHook("OnUnloadRequested", variantBundleName);

    public bool IsHeld(string variantBundleName) => m_bundleCache.GetValueOrDefault(variantBundleName)?.GetAllLoadedAssetCount() > 0;

    /// <summary>Whether the pack is open or offered by the backend.</summary>
    public bool HasBundle(string? variantName) =>
        variantName != null && (m_bundleCache.ContainsKey(variantName) || bundleDownloader?.IsHasAssetBundle(variantName) == true);

    /// <summary>Whether the pack is open in the resolution that the game uses.</summary>
    public bool IsAssetBundleLoaded(string bundleName) =>
        GetVariantAssetBundleName(bundleName) is { } variantName && m_bundleCache.GetValueOrDefault(variantName) != null;

    /// <summary>Whether an asset has a low-resolution copy.</summary>
    public bool HasLowResAsset(string? hdBundleName, string? assetName) =>
        !string.IsNullOrEmpty(hdBundleName) && !string.IsNullOrEmpty(assetName)
        && LoadAssetBundle(LOWRES_BUNDLE_FILE_NAME, isIgnoreError: true) is { } small
        && small.assetBundle.Sprites.ContainsKey(GetLowResAssetName(hdBundleName, assetName)!.ToLowerInvariant());

    /// <summary>Unloads the textures of a pack. A texture that is drawn again later is loaded again automatically.</summary>
    public void Close(PicturePack pack)
    {
        pack.Unload();
        if (!IsHeld(pack.Name))
            m_bundleCache.Remove(pack.Name);
    }

    /// <summary>
    /// Opens a pack that has just been downloaded. If the old copy is in use, does nothing: the new one is opened at the next start.
    /// </summary>
    internal void OnBundleArrived(string variantBundleName)
    {
        if (IsHeld(variantBundleName))
            return;
        m_bundleCache.Remove(variantBundleName);
        LoadAssetBundle(variantBundleName);
    }

    protected override void Created()
    {
        if (live.IsAlive() && live != this)
            GameObject.Destroy(this);
        else
            live = this;
    }

    protected override void EachFrame() => CallHook("OnUpdate");

    protected override void Destroyed()
    {
        if (live == this)
            live = null;
    }

    /// <summary>
    /// Returns a function that opens the newest intact copy of a pack, downloaded or shipped; null if there is none. The function can run
    /// on any thread.
    /// </summary>
    private static Func<PicturePack?>? FindCopy(string name, bool isIgnoreError)
    {
        PicturePack? known = packs.GetValueOrDefault(name);
        if (bundleDownloader?.StateOf(name) is { status: TolFileDownloadStatus.DonePersist, isErr: false }
            && FileUtil.PathInside(BundleRootPath, name) is var path && path != known?.File && File.Exists(path))
        {
            uint crc = TolAssetBundleDownloadSubManager.GetAssetBundleCRC(name);
            return () => PicturePack.LoadFromFile(path, name, crc);
        }
        if (known != null)
            return () => known;
        if (isIgnoreError)
            return null;
        Log.Error("[TolAssetBundle] AssetBundle not found: " + name);
        bundleDownloader?.TriggerFileChecksOnLoad(name);
        return null;
    }

    private BundleCache? Keep(string name, PicturePack? pack, bool isIgnoreError)
    {
        if (pack == null)
        {
            Log.Error($"[TolAssetBundle].LoadAssetBundle Encountered Error For: {name} Forcing Download");
            bundleDownloader?.TriggerFileChecksOnLoad(name);
            Hook.Named(HookType, "OnLoadAssetBundleError").Call(this, name, isIgnoreError);
            return null;
        }
        if (packs.GetValueOrDefault(name) != pack)
        {
            packs.GetValueOrDefault(name)?.Unload();
            packs[name] = pack;
            Show(pack);
        }
        var cache = new BundleCache(pack);
        m_bundleCache[name] = cache;
        return cache;
    }

    /// <summary>
    /// Makes the sprites of a pack available by name. The pack of low-resolution copies is skipped: its sprites are only shown in place of
    /// others that are still loading.
    /// </summary>
    private static void Show(PicturePack pack)
    {
        if (pack.Name == LOWRES_BUNDLE_FILE_NAME)
            return;
        if (packs.GetValueOrDefault(LOWRES_BUNDLE_FILE_NAME) is { } small)
            pack.StandInWith(small);
        SpriteAtlas.Add(pack);
    }

    private void CallHook(string method)
    {
        if (LogicModule.Current != null)
            Hook.Named(HookType, method).Call(this);
    }

    private void CallHook(string method, string bundleName)
    {
        if (LogicModule.Current != null)
            Hook.Named(HookType, method).Call(this, bundleName);
    }
}
