using Lantern;
using Tolvane.AssetBundle;

namespace Tolvane;

/// <summary>
/// Shows a picture that is known by name, as long as its object is active, and holds it for that time. While its pack is still to
/// be fetched a small copy stands in, and the fetching is hurried up.
/// </summary>
public abstract class TolAssetSpriteBinder : Component, IUnloadable
{
    private const int Urgent = 100;

    public TolAssetSprite sprite = new();

    /// <summary>What is shown now: the picture, or its small copy.</summary>
    private AssetData? held;
    private string? awaitedBundle;

    /// <summary>Something is shown, be it only the small copy.</summary>
    public bool isLoaded { get; private set; }

    public void SetAndUpdateSprite(AssetData data) => SetAndUpdateSprite(new TolAssetSprite(data));

    /// <summary>What was shown before goes by itself.</summary>
    public void SetAndUpdateSprite(TolAssetSprite? newSprite, Sprite? oldSprite = null)
    {
        if (isLoaded && sprite.Equals(newSprite))
            return;
        sprite = newSprite ?? new TolAssetSprite();
        LoadSprite();
    }

    /// <summary>Lets go of the picture. The name stays: the next activation shows it again.</summary>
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
        // The new picture first: a pack must not go and come again between two of its pictures.
        AssetData? before = held;
        held = sprite.GetData();
        Sprite? shown = held == null ? sprite.GetSprite() : held.Load<Sprite>(isIgnoreError: true) ?? StandIn(held);
        isLoaded = shown != null;
        Show(shown);
        before?.Unload();
    }

    /// <summary>The small copy while the pack is on its way; otherwise the picture is simply missing, and everybody is to see it.</summary>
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
        // It may join the queue only now.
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
