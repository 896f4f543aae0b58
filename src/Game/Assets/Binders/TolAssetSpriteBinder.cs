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

    public void SetAndUpdateSprite(TolAssetSprite? newSprite)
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
        Sprite? shown = held == null ? sprite.GetSprite() : held.Load<Sprite>(isIgnoreError: true) ?? WaitForBundle(held);
        isLoaded = shown != null;
        Show(shown);
        before?.Unload();
    }

    /// <summary>Answers the small copy, if there is one.</summary>
    private Sprite? WaitForBundle(AssetData wanted)
    {
        if (TolAssetBundle.GetVariantAssetBundleName(wanted.bundleName) is { } bundle && TolAssetBundle.instance.HasBundle(bundle) && TolAssetBundleDownloadSubManager.instance is { } downloads)
        {
            Log.Info($"[{GetType().Name}].LoadSprite waiting for {bundle} to finish downloading");
            awaitedBundle = bundle;
            // It may join the queue only now.
            downloads.PrioritizeDownloadBundle(bundle, Urgent);
            downloads.AddDownloadListener(bundle, LoadSprite);
        }
        held = new AssetData(TolAssetBundle.LOWRES_BUNDLE_FILE_NAME, TolAssetBundle.GetLowResAssetName(wanted.bundleName, wanted.assetName));
        return held.Load<Sprite>(isIgnoreError: true);
    }

    private void StopWaiting()
    {
        if (awaitedBundle != null)
            TolAssetBundleDownloadSubManager.instance?.RemoveDownloadListener(awaitedBundle, LoadSprite);
        awaitedBundle = null;
    }
}
