using Lantern;

namespace Tolvane.AssetBundle;

/// <summary>Unloads textures that are no longer on the screen: single atlas pages of a pack, or the whole pack.</summary>
public static class TolAssetBundleExtension
{
    /// <summary>
    /// In seconds. LookEvery: time between two checks. Forgotten: how long a pack stays in memory after it was last drawn. HeldButHidden:
    /// the same for a pack whose assets are not all released yet. The last two are ten times shorter if memory is short or an unload was
    /// requested.
    /// </summary>
    private const double LookEvery = 2, Forgotten = 180, HeldButHidden = 600;
    private const int DamagedPack = 50;

    private static readonly Dictionary<string, double> wanted = [];
    private static double nextLook;

    public static void OnLoadRequested(TolAssetBundle loader, string bundleName) => wanted[bundleName] = Clock.UnscaledTime;

    public static void OnUnloadRequested(TolAssetBundle loader, string bundleName) => wanted.Remove(bundleName);

    public static void OnUpdate(TolAssetBundle loader)
    {
        bool isAsked = TolAssetBundle.isResourceUnloadRequested && (TolAssetBundle.secTillNextUnload -= Clock.UnscaledDelta) <= 0;
        if (Clock.UnscaledTime < nextLook && !isAsked)
            return;
        nextLook = Clock.UnscaledTime + LookEvery;
        double patience = TolAssetBundle.IsLowMemory() || isAsked ? 0.1 : 1;
        if (isAsked)
            TolAssetBundle.isResourceUnloadRequested = false;
        foreach (PicturePack pack in loader.Packs)
        {
            if (pack.Name == TolAssetBundle.LOWRES_BUNDLE_FILE_NAME)
            {
                // Load the low-resolution textures in the first scene: later, they are drawn in place of packs that are still being loaded.
                if (MetaManager.instance is { IsInFirstScene: true })
                    pack.Fetch();
                continue;
            }
            double hidden = Clock.UnscaledTime - Math.Max(pack.LastDrawn, wanted.GetValueOrDefault(pack.Name));
            if (pack.IsInMemory && hidden > patience * (loader.IsHeld(pack.Name) ? HeldButHidden : Forgotten))
                loader.Close(pack);
            else
                pack.UnloadHidden(patience * Forgotten);
        }
    }

    /// <summary>
    /// Called when a pack can't be loaded. Downloads it again now rather than at the next start, as the player may need its textures.
    /// </summary>
    public static void OnLoadAssetBundleError(TolAssetBundle loader, string bundleName, bool isIgnoreError) =>
        TolAssetBundleDownloadSubManager.instance?.PrioritizeDownloadBundle(bundleName, DamagedPack);
}
