using Lantern;

namespace Tolvane.AssetBundle;

/// <summary>
/// Knows which packs the backend has newer than this machine: those that a start needs before the first scene, and those that
/// can come beside the game. In what order they are fetched, the rules say.
/// </summary>
public class TolAssetBundleDownloadSubManager : MetaSubManager
{
    private const string ForceCheck = "FORCE_CHECK_MD5";

    public static TolAssetBundleDownloadSubManager? instance => MetaManager.instance?.GetSubManager<TolAssetBundleDownloadSubManager>();

    private static TolFileStateWorker? States => TolFileDownloaderSubManager.instance?.tolFileStateWorker;

    public TolAssetBundleManifest? manifest { get; private set; }

    public List<DownloadQueueEntry> requiredDownloadQueue { get; } = [];

    public List<DownloadQueueEntry> backgroundDownloadQueue { get; } = [];

    /// <summary>What is being fetched now.</summary>
    public DownloadQueueEntry? curDownloadEntry { get; private set; }

    /// <summary>What the start had to fetch, for the loading bar.</summary>
    public long requiredDownloadsInitialSizeKb { get; private set; }

    /// <summary>Lets the next start look at every fetched pack itself, not only at what was noted about it.</summary>
    public static void SetForceCheckMD5(bool isForce) => Preferences.SetInt(ForceCheck, isForce ? 1 : 0);

    public static bool IsForceCheckMD5() => Preferences.GetInt(ForceCheck) > 0;

    /// <summary>0 where none is known.</summary>
    public static uint GetAssetBundleCRC(string bundleName) => instance?.manifest?.crcs.GetValueOrDefault(bundleName) ?? 0;

    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) =>
        IsReadyToInitChecks(root, db, isCheckAccount: true, isCheckPlayerData: false) && LogicModule.Current != null && TolFileDownloaderSubManager.instance?.IsInit() == true;

    public override void OnInit(MetaManager root, dbPlayer? db)
    {
        manifest = TolFileDownloaderSubManager.instance!.manifest!.GetTolAssetBundleManifest();
        if (IsForceCheckMD5())
            CheckFetched();
        if (manifest.checksums.Keys.Any(IsMissing))
            FillQueues();
        // Earlier runs have fetched some: their pictures go in place of the shipped ones before anything is shown.
        foreach (string file in manifest.checksums.Keys)
            if (GetAssetBundleDownloadState(file) == TolFileDownloadStatus.DonePersist)
                TolAssetBundle.instance.LoadAssetBundle(file);
        base.OnInit(root, db);
    }

    public override void OnUpdate(MetaManager root, dbPlayer? db)
    {
        base.OnUpdate(root, db);
        if (IsInit() && (requiredDownloadQueue.Count > 0 || backgroundDownloadQueue.Count > 0))
            this.Hook().Call(this, root, db);
    }

    public bool IsDoneDownloadingRequired() => manifest != null && requiredDownloadQueue.Count == 0 && curDownloadEntry?.isRequired != true;

    public long GetRequiredFilesDownloadedLengthKb()
    {
        if (manifest == null)
            return 0;
        long left = 0;
        foreach (DownloadQueueEntry entry in requiredDownloadQueue)
            left += manifest.GetFileSize(entry.bundle);
        if (curDownloadEntry is { isRequired: true } current)
            left += manifest.GetFileSize(current.bundle) - current.downloadedSize / 1024;
        return requiredDownloadsInitialSizeKb - left;
    }

    public bool IsHasAssetBundle(string bundleName) => manifest?.checksums.ContainsKey(bundleName) == true;

    /// <summary>Which copy of the pack can be used; Downloading where there is none.</summary>
    public TolFileDownloadStatus GetAssetBundleDownloadState(string bundleName) => StateOf(bundleName)?.status ?? TolFileDownloadStatus.Downloading;

    internal TolFileState? StateOf(string bundleName) => States?.GetFileStateByRelativeUrl(TolAssetBundle.BackendURLFixed + bundleName);

    /// <summary>The pack on the disk is not what it should be: the next start fetches it again.</summary>
    public void TriggerFileChecksOnLoad(string bundleName)
    {
        if (StateOf(bundleName) is { status: TolFileDownloadStatus.DonePersist } state)
        {
            state.isErr = true;
            States!.UpdateFileState(state);
        }
        SetForceCheckMD5(true);
    }

    /// <summary>Fetches one of the queued packs. It leaves its queue now, and its pictures are there when who waits is told.</summary>
    public void Fetch(DownloadQueueEntry entry)
    {
        requiredDownloadQueue.Remove(entry);
        backgroundDownloadQueue.Remove(entry);
        curDownloadEntry = entry;
        TolFileDownloaderSubManager.instance!.CheckAndDownloadFile(TolAssetBundle.BackendURLFixed + entry.bundle, manifest!.checksums[entry.bundle], error =>
        {
            curDownloadEntry = null;
            if (error != null)
                Log.Error($"[TolAssetBundleDownloadSubManager] {entry.bundle}: {error}");
            else
                TolAssetBundle.instance.OnBundleArrived(entry.bundle);
            entry.doneCallback?.Invoke();
        });
    }

    /// <summary>Somebody looks at the place where a picture of this pack belongs.</summary>
    public void PrioritizeDownloadBundle(string bundleName, int newPriority) => this.Hook().Call(this, bundleName, newPriority);

    /// <summary>Calls back once the pack is here; false when it isn't awaited.</summary>
    public bool AddDownloadListener(string bundleName, Action doneCallback)
    {
        RemoveDownloadListener(bundleName, doneCallback);
        if (Awaited(bundleName) is not { } entry)
            return false;
        entry.doneCallback += doneCallback;
        return true;
    }

    public void RemoveDownloadListener(string bundleName, Action doneCallback)
    {
        if (Awaited(bundleName) is { } entry)
            entry.doneCallback -= doneCallback;
    }

    /// <summary>The backend has the pack, and this machine not the newest whole copy.</summary>
    public bool IsMissing(string bundleName) => manifest?.checksums.TryGetValue(bundleName, out string? checksum) == true && StateOf(bundleName)?.IsReady(checksum) != true;

    private DownloadQueueEntry? Awaited(string bundleName) =>
        curDownloadEntry?.bundle == bundleName ? curDownloadEntry : requiredDownloadQueue.Find(e => e.bundle == bundleName) ?? backgroundDownloadQueue.Find(e => e.bundle == bundleName);

    private void FillQueues()
    {
        manifest!.GetDownloadList(out List<string> required, out Dictionary<int, List<string>> background, out _);
        requiredDownloadQueue.AddRange(required.Where(IsMissing).Select(static file => new DownloadQueueEntry(file, isRequired: true, prestigeLvl: -1)));
        requiredDownloadsInitialSizeKb = requiredDownloadQueue.Sum(e => manifest.GetFileSize(e.bundle));
        if (ClientConfig.config?.isBackgroundDownload != false)
            backgroundDownloadQueue.AddRange(background.OrderBy(static l => l.Key).SelectMany(l => l.Value.Where(IsMissing).Select(file => new DownloadQueueEntry(file, isRequired: false, l.Key))));
    }

    private void CheckFetched()
    {
        foreach (string file in manifest!.checksums.Keys)
            if (StateOf(file) is { status: TolFileDownloadStatus.DonePersist } state && !FileUtil.IsMatchCheckSum(state.path, state.checksum, out _))
            {
                state.isErr = true;
                States!.UpdateFileState(state);
            }
        SetForceCheckMD5(false);
    }
}
