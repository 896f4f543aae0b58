using Lantern;
using Tolvane.AssetBundle;

namespace Tolvane;

/// <summary>
/// Shows a sprite, referenced by name, while its object is active, and keeps it loaded for that time. While its pack is still being
/// downloaded, shows a low-resolution copy and raises the priority of the download.
/// </summary>
public abstract class TolAssetSpriteBinder : Component, IUnloadable
{
    private const int Urgent = 100;

    public TolAssetSprite sprite = new();

    /// <summary>The loaded asset: the sprite or its low-resolution copy.</summary>
    private AssetData? held;
    private string? awaitedBundle;

    /// <summary>Whether a sprite is shown; also true for the low-resolution copy.</summary>
    public bool isLoaded { get; private set; }

    public void SetAndUpdateSprite(AssetData data) => SetAndUpdateSprite(new TolAssetSprite(data));

    /// <summary>
    /// Shows another sprite and releases the previous one. Logic modules may pass <paramref name="oldSprite"/>, but it has no effect.
    /// </summary>
    public void SetAndUpdateSprite(TolAssetSprite? newSprite, Sprite? oldSprite = null)
    {
        if (isLoaded && sprite.Equals(newSprite))
            return;
        sprite = newSprite ?? new TolAssetSprite();
        LoadSprite();
    }

    /// <summary>Hides and releases the sprite. The reference stays, so the next activation shows it again.</summary>
    public void Unload()
    {
        StopWaiting();
        if (isLoaded)
            Show(null);
        isLoaded = false;
        held?.Unload();
        held = null;
    }

    protected abstract void Show(Sprite? shown);

    protected override void Activated()
    {
        if (!isLoaded && sprite.IsSet())
            LoadSprite();
    }

    protected override void Deactivated()
    {
        if (!MetaManager.isAppQuitting)
            Unload();
    }

    protected override void Destroyed() => Unload();

    private void LoadSprite()
    {
        StopWaiting();
        // Load the new sprite before releasing the old one, so that a pack that contains both isn't unloaded in between.
        AssetData? before = held;
        held = sprite.GetData();
        Sprite? shown = held == null ? sprite.GetSprite() : held.Load<Sprite>(isIgnoreError: true) ?? StandIn(held);
        isLoaded = shown != null;
        Show(shown);
        before?.Unload();
    }

    /// <summary>
    /// Returns what to show in place of a sprite that isn't loaded: its low-resolution copy (null if there is none) while the pack is being
    /// downloaded, otherwise the placeholder for missing sprites.
    /// </summary>
    private Sprite? StandIn(AssetData wanted)
    {
        if (!IsAwaited(TolAssetBundle.GetVariantAssetBundleName(wanted.bundleName)))
            return Lantern.Assets.Load<Sprite>(sprite.path);
        if (!TolAssetBundle.instance.HasLowResAsset(wanted.bundleName, wanted.assetName))
            return null;
        held = new AssetData(TolAssetBundle.GetLowResBundleName(wanted.bundleName),
            TolAssetBundle.GetLowResAssetName(wanted.bundleName, wanted.assetName));
        return held.Load<Sprite>();
    }

    private bool IsAwaited(string? bundle)
    {
        if (bundle == null || TolAssetBundleDownloadSubManager.instance is not { } downloads)
            return false;
        // Raising the priority may add the pack to the queue, so do that before asking whether it is queued.
        downloads.PrioritizeDownloadBundle(bundle, Urgent);
        awaitedBundle = bundle;
        return downloads.AddDownloadListener(bundle, LoadSprite);
    }

    private void StopWaiting()
    {
        if (awaitedBundle != null)
            TolAssetBundleDownloadSubManager.instance?.RemoveDownloadListener(awaitedBundle, LoadSprite);
        awaitedBundle = null;
    }
}
