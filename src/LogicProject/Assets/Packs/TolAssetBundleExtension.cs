using Lantern;

namespace Tolvane.AssetBundle;

/// <summary>
/// When pictures leave memory: page by page some time after they were last on the screen, and whole packs once nobody holds them.
/// </summary>
public static class TolAssetBundleExtension
{
    /// <summary>Long enough to look at the yard and come back. Where memory is short, or somebody asks for it, a tenth of it.</summary>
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
                // What comes to the screen for the first time is drawn with these, and that frame must not wait for them.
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

    /// <summary>The player may miss its pictures now, so it isn't left to the next start.</summary>
    public static void OnLoadAssetBundleError(TolAssetBundle loader, string bundleName, bool isIgnoreError) =>
        TolAssetBundleDownloadSubManager.instance?.PrioritizeDownloadBundle(bundleName, DamagedPack);
}
