using System.Collections;
using Lantern;

namespace Tolvane.AssetBundle;

/// <summary>
/// The one place where pictures and templates leave their packs. It finds the newest copy of a pack, hands out what is in it, and
/// counts who holds what. When a pack may leave memory, the rules decide.
/// </summary>
public partial class TolAssetBundle : Component
{
    private const string HookType = "Tolvane.AssetBundle.TolAssetBundleExtension";

    private static TolAssetBundle? live;

    /// <summary>Every pack whose index is known, by name. Those of the game are from the start on.</summary>
    private static readonly Dictionary<string, PicturePack> packs = [];

    /// <summary>What is held of each pack; null while it is being opened.</summary>
    public Dictionary<string, BundleCache?> m_bundleCache { get; } = [];

    /// <summary>There is one for the whole run, made when it is first needed.</summary>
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

    /// <summary>What the packs' addresses begin with, below any backend's own.</summary>
    public static string BackendURLFixed => $"assetbundles/{BundlePlatform.GetPlatformName()}/";

    /// <summary>Packs that were fetched. Ends with a slash, so that a pack's name completes it.</summary>
    public static string BundleRootPath => DataPath.persistentDataPath + "/AB/";

    /// <summary>Packs that came with the game.</summary>
    public static string BundleRootPathStream => DataPath.streamingDataPath + "/AB/";

    public Dictionary<string, PicturePack>.ValueCollection Packs => packs.Values;

    private static TolAssetBundleDownloadSubManager? bundleDownloader => TolAssetBundleDownloadSubManager.instance;

    /// <summary>Opens all packs that came with the game, and starts to bring those to memory that every start needs.</summary>
    public static void OpenShipped(IEnumerable<string> first)
    {
        packs.Clear();
        foreach (string file in Directory.GetFiles(BundleRootPathStream, "*" + GetVariantAssetBundleNameExtension())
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

    /// <summary>An open pack, opened now if need be; null when there is none, or while it is being opened.</summary>
    public BundleCache? LoadAssetBundle(string? variantBundleName, bool isIgnoreError = false)
    {
        if (string.IsNullOrEmpty(variantBundleName))
            return null;
        CallHook("OnLoadRequested", variantBundleName);
        if (m_bundleCache.TryGetValue(variantBundleName, out BundleCache? open))
            return open;
        return FindCopy(variantBundleName, isIgnoreError) is { } copy ? Keep(variantBundleName, copy(), isIgnoreError) : null;
    }

    /// <summary>
    /// The same beside the game: the pack is read on another thread, and its pictures are in memory when it is handed over.
    /// </summary>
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
                while (!reading.IsCompleted)
                    yield return null;
                m_bundleCache.Remove(variantBundleName);
                open = Keep(variantBundleName, reading.Result, isIgnoreError);
            }
        }
        if (open != null)
            yield return open.WaitForAssetLoad();
        doneCallback(open);
    }

    /// <summary>Nobody holds anything of the pack. The rules say how long it stays.</summary>
    public void UnloadAssetBundle(string variantBundleName) => CallHook("OnUnloadRequested", variantBundleName);

    public bool IsHeld(string variantBundleName) => m_bundleCache.GetValueOrDefault(variantBundleName)?.GetAllLoadedAssetCount() > 0;

    /// <summary>Open, or listed by the backend.</summary>
    public bool HasBundle(string? variantName) =>
        variantName != null && (m_bundleCache.ContainsKey(variantName) || bundleDownloader?.IsHasAssetBundle(variantName) == true);

    /// <summary>Whether this machine's variant of it is open already.</summary>
    public bool IsAssetBundleLoaded(string bundleName) =>
        GetVariantAssetBundleName(bundleName) is { } variantName && m_bundleCache.GetValueOrDefault(variantName) != null;

    /// <summary>Whether the pack of small pictures has one for that asset.</summary>
    public bool HasLowResAsset(string? hdBundleName, string? assetName) =>
        !string.IsNullOrEmpty(hdBundleName) && !string.IsNullOrEmpty(assetName)
        && LoadAssetBundle(LOWRES_BUNDLE_FILE_NAME, isIgnoreError: true) is { } small
        && small.assetBundle.Sprites.ContainsKey(GetLowResAssetName(hdBundleName, assetName)!.ToLowerInvariant());

    /// <summary>Takes a pack out of memory. What is drawn of it all the same brings its page back.</summary>
    public void Close(PicturePack pack)
    {
        pack.Unload();
        if (!IsHeld(pack.Name))
            m_bundleCache.Remove(pack.Name);
    }

    /// <summary>A newer copy has come. Where the old one is held, it stays until the next start.</summary>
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
    /// How to open the newest whole copy, on any thread: a downloaded one, else the one that came with the game; null without either.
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

    /// <summary>Makes a pack's pictures known by name. The small ones only stand in for others.</summary>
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
