using Lantern;

namespace Tolvane;

/// <summary>
/// Brings packs of art that the backend has and the game has not: those that a start needs before the first scene, the others
/// beside the game as the player gets on.
/// </summary>
public class TolAssetBundleDownloadSubManager : MetaSubManager
{
    private readonly HashSet<string> requiredDownloadQueue = [];
    private Dictionary<int, List<string>> backgroundDownloads = [];

    public static TolAssetBundleDownloadSubManager? instance => MetaManager.instance?.GetSubManager<TolAssetBundleDownloadSubManager>();

    public TolAssetBundleManifest? manifest { get; private set; }

    /// <summary>Packs of another size are on the disk: their copies are thrown away and fetched again.</summary>
    public static void SetForceCheckMD5(bool isForce)
    {
        if (isForce)
            FileUtil.DelDir(Path.Combine(DataPath.persistentDataPath, "AB"));
    }

    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) => IsReadyToInitChecks(root, db, isCheckAccount: true, isCheckPlayerData: false) && TolFileDownloaderSubManager.instance!.IsInit();

    public override void OnInit(MetaManager root, dbPlayer? db)
    {
        manifest = TolFileDownloaderSubManager.instance!.manifest!.GetTolAssetBundleManifest();
        manifest.GetDownloadList(out List<string> required, out backgroundDownloads, out _);
        requiredDownloadQueue.UnionWith(required);
        base.OnInit(root, db);
        foreach (string pack in required)
            Fetch(pack);
    }

    public override void OnUpdateFourFPS(MetaManager root, float deltaTime)
    {
        if (backgroundDownloads.Count == 0 || !IsDoneDownloadingRequired() || ClientConfig.config?.isBackgroundDownload == false)
            return;
        int gardens = root.GetSubManager<PlayerDataSubManager>()?.GetDbPlayer()?.playerData.gardenSave?.gardenLvl ?? 0;
        foreach ((int fromGarden, List<string> packs) in backgroundDownloads.ToArray())
        {
            if (fromGarden > gardens)
                continue;
            backgroundDownloads.Remove(fromGarden);
            packs.ForEach(Fetch);
        }
    }

    public bool IsDoneDownloadingRequired() => manifest != null && requiredDownloadQueue.Count == 0;

    private void Fetch(string pack)
    {
        string address = TolAssetBundleManifest.Folder + pack, checksum = manifest!.checksums[pack];
        TolFileDownloaderSubManager files = TolFileDownloaderSubManager.instance!;
        files.CheckAndDownloadFile(address, checksum, error =>
        {
            requiredDownloadQueue.Remove(pack);
            try
            {
                if (error == null)
                    ArtPack.Open(ArtPack.Unpack(files.tolFileStateWorker!.GetFileStateByRelativeUrl(address)!.path, checksum));
            }
            catch (Exception e) when (e is IOException or InvalidDataException or FormatException or IndexOutOfRangeException)
            {
                // The game is whole without it.
                Log.Error($"[TolAssetBundle] The pack {pack} can't be opened: {e.Message}");
            }
        });
    }
}
