using System.Collections;
using System.IO.Compression;
using Lantern;

namespace Tolvane.AssetBundle;

/// <summary>
/// Queues packs for download that are new or changed at the backend: the required ones before the first scene, the others in the
/// background. The logic module decides the order.
/// </summary>
public class TolAssetBundleDownloadSubManager : MetaSubManager
{
    private const string ForceCheck = "FORCE_CHECK_MD5", ArchiveFolder = "_zip/", Archive = ".zip";

    /// <summary>
    /// Return values of the hook GetDlMode. WholeSet: download all required packs if the set has changed. MissingFiles: download only those
    /// that are missing, damaged or old.
    /// </summary>
    private const int WholeSet = 0, MissingFiles = 1;

    private Task<TolFileState[]>? checking;

    public static TolAssetBundleDownloadSubManager? instance => MetaManager.instance?.GetSubManager<TolAssetBundleDownloadSubManager>();

    private static TolFileStateWorker? States => TolFileDownloaderSubManager.instance?.tolFileStateWorker;

    public TolAssetBundleManifest? manifest { get; private set; }

    public List<DownloadQueueEntry> requiredDownloadQueue { get; } = [];

    public List<DownloadQueueEntry> backgroundDownloadQueue { get; } = [];

    /// <summary>
    /// The current download; null if there is none. When it changes, the packs of the previous download are opened if that download
    /// succeeded.
    /// </summary>
    public DownloadQueueEntry? curDownloadEntry
    {
        get;
        set
        {
            DownloadQueueEntry? before = field;
            field = value;
            if (before != null && before != value
                && StateOf(before.bundle) is { status: TolFileDownloadStatus.DonePersist, isErr: false })
                foreach (string pack in PacksIn(before.bundle))
                    TolAssetBundle.instance.OnBundleArrived(pack);
        }
    }

    /// <summary>The downloads that have ended in this run, whether they succeeded or failed.</summary>
    public List<DownloadQueueEntry> completedDownloads { get; } = [];

    /// <summary>Callbacks for the end of a download, by file name. Each is called once.</summary>
    public Dictionary<string, Action> bundleDownloadedCallback_ { get; } = [];

    /// <summary>
    /// Checksums of the set of required packs: the current set, the last one downloaded completely, and the last one that the logic module
    /// has checked.
    /// </summary>
    public string curRequiredDownloadsMD5 { get; set; } = "";

    public string? lastSuccessRequiredDownloadsMD5 { get; set; }

    public string? curSuccessRequiredDownloadsMD5 { get; set; }

    /// <summary>The garden (prestige level) for which the logic module last chose downloads; -1 before that.</summary>
    public int cachedPrestigeLvl { get; set; } = -1;

    /// <summary>Whether this start verifies the checksum of every downloaded pack, because of an earlier error.</summary>
    public bool isForceMD5_ { get; set; }

    /// <summary>Whether an error in this run requires verifying all checksums at the next start.</summary>
    public bool isSessionForceMD5_ { get; set; }

    /// <summary>Size of all required downloads of this start in KB, for the progress bar.</summary>
    public long requiredDownloadsInitialSizeKb { get; private set; }

    /// <summary>Sets whether the next start verifies the checksum of every downloaded pack.</summary>
    public static void SetForceCheckMD5(bool isForce)
    {
        if (isForce)
            instance?.isSessionForceMD5_ = true;
        Preferences.SetInt(ForceCheck, isForce ? 1 : 0);
    }

    public static bool IsForceCheckMD5() => Preferences.GetInt(ForceCheck) > 0;

    /// <summary>
    /// Returns the file that contains a pack. Packs in a folder "..._zip" are downloaded in one archive: "ui/icons_zip/rose.sd" is in
    /// "ui/icons_zip.sd.zip".
    /// </summary>
    public static string BundleNameToFileName(string bundleName)
    {
        int folder = bundleName.IndexOf(ArchiveFolder, StringComparison.Ordinal);
        if (folder < 0)
            return bundleName;
        string variant = Path.GetExtension(bundleName) is ".hd" or ".sd" or ".ld" ? bundleName[^3..] : "";
        return bundleName[..(folder + ArchiveFolder.Length - 1)] + variant + Archive;
    }

    /// <summary>Returns the CRC of a pack; 0 if unknown.</summary>
    public static uint GetAssetBundleCRC(string bundleName) => instance?.manifest?.crcs.GetValueOrDefault(bundleName) ?? 0;

    /// <summary>Returns a checksum of a set of files, from their names and checksums.</summary>
    public static string CalculateMD5FromDownloadList(List<(string name, string? checksum)>? downloads) =>
        RequiredPacksRecord.DigestOf(downloads ?? []);

    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) =>
        IsReadyToInitChecks(root, db, isCheckAccount: true, isCheckPlayerData: false)
        && LogicModule.Current != null && TolFileDownloaderSubManager.instance?.IsInit() == true && AreFetchedChecked();

    public override void OnInit(MetaManager root, dbPlayer? db)
    {
        manifest = TolFileDownloaderSubManager.instance!.manifest!.GetTolAssetBundleManifest();
        FillQueues();
        // Opens the packs downloaded in earlier runs, so that their sprites replace the shipped ones before the first scene.
        foreach (string file in manifest.checksums.Keys)
            if (GetAssetBundleDownloadState(file) == TolFileDownloadStatus.DonePersist)
                foreach (string pack in PacksIn(file))
                    TolAssetBundle.instance.LoadAssetBundle(pack);
        base.OnInit(root, db);
    }

    public override void OnUpdate(MetaManager root, dbPlayer? db)
    {
        base.OnUpdate(root, db);
        if (LogicModule.Current != null)
            this.Hook().Call(this, root, db);
    }

    public bool IsDoneDownloadingRequired() => manifest != null && requiredDownloadQueue.Count == 0 && curDownloadEntry?.isRequired != true;

    public bool IsDoneDownloadingBackground() =>
        manifest != null && backgroundDownloadQueue.Count == 0 && curDownloadEntry?.isRequired != false;

    public long GetRequiredFilesDownloadedLengthKb()
    {
        if (manifest == null)
            return 0;
        long left = 0;
        foreach (DownloadQueueEntry entry in requiredDownloadQueue)
            left += manifest.GetFileSize(entry.bundle);
        if (curDownloadEntry is { isRequired: true } current)
            left += manifest.GetFileSize(current.bundle) - (long)(current.downloadedSize / 1024);
        return requiredDownloadsInitialSizeKb - left;
    }

    public bool IsHasAssetBundle(string bundleName) => manifest?.checksums.ContainsKey(BundleNameToFileName(bundleName)) == true;

    /// <summary>Returns the status of the pack's local copy. Without a copy it is Downloading, even if no download is running.</summary>
    public TolFileDownloadStatus GetAssetBundleDownloadState(string bundleName) =>
        StateOf(bundleName)?.status ?? TolFileDownloadStatus.Downloading;

    /// <summary>Whether this device has a copy of the pack, downloaded or shipped, even one that is marked as damaged.</summary>
    public bool IsAssetBundleReady(string bundleName) =>
        TolFileDownloaderSubManager.instance?.IsDownloadComplete(TolAssetBundle.BackendURLFixed + BundleNameToFileName(bundleName),
            isCheckErr: false) == true;

    /// <summary>Marks a pack as not downloaded, so that it is downloaded again.</summary>
    public void ResetAssetBundleDownloadState(string bundleName)
    {
        if (StateOf(bundleName) is { } state)
            States!.DeletePersistFileState(state.relativeUrl);
    }

    /// <summary>Returns the checksum of the last set of required packs downloaded completely; null if there is none.</summary>
    public string? GetLastCompletedRequiredDownloadsMD5() => lastSuccessRequiredDownloadsMD5 ??= RequiredPacksRecord.Read();

    public void SaveLastCompletedRequiredDownloadsMD5(string? md5)
    {
        if (string.IsNullOrEmpty(md5))
            return;
        lastSuccessRequiredDownloadsMD5 = md5;
        RequiredPacksRecord.Write(md5);
    }

    internal TolFileState? StateOf(string bundleName) =>
        States?.GetFileStateByRelativeUrl(TolAssetBundle.BackendURLFixed + BundleNameToFileName(bundleName));

    /// <summary>Marks a pack as damaged, so that it is downloaded again, and makes the next start verify all downloaded packs.</summary>
    public void TriggerFileChecksOnLoad(string bundleName)
    {
        if (StateOf(bundleName) is { status: TolFileDownloadStatus.DonePersist } state)
        {
            state.isErr = true;
            States!.UpdateFileState(state);
        }
        SetForceCheckMD5(true);
    }

    /// <summary>
    /// Downloads a queued pack and removes it from its queue. Listeners are called once its sprites can be used or the download has failed.
    /// </summary>
    public void Fetch(DownloadQueueEntry entry)
    {
        requiredDownloadQueue.Remove(entry);
        backgroundDownloadQueue.Remove(entry);
        curDownloadEntry = entry;
        string? checksum = manifest!.GetAssetBundleCheckSumsCompressed(entry.bundle);
        TolFileDownloaderSubManager.instance!.CheckAndDownloadFile(entry.GetFullUrlFixed(), checksum, error =>
        {
            if (error == null && entry.bundle.EndsWith(Archive, StringComparison.Ordinal))
                MetaManager.instance!.StartRoutine(Unpack(entry));
            else
                OnFetched(entry, error);
        });
    }

    /// <summary>Sets the priority of a pack's download. If the pack is missing and not queued yet, it is queued.</summary>
    public void PrioritizeDownloadBundle(string bundleName, int newPriority) =>
        this.Hook().Call(this, BundleNameToFileName(bundleName), newPriority);

    /// <summary>
    /// Calls back when the download of the pack has ended, even if it failed. If the pack isn't queued, returns false and never calls back.
    /// </summary>
    public bool AddDownloadListener(string? bundleName, Action? doneCallback)
    {
        if (bundleName == null || doneCallback == null)
            return false;
        RemoveDownloadListener(bundleName, doneCallback);
        string file = BundleNameToFileName(bundleName);
        if (curDownloadEntry?.bundle != file && !requiredDownloadQueue.Exists(e => e.bundle == file)
            && !backgroundDownloadQueue.Exists(e => e.bundle == file))
            return false;
        bundleDownloadedCallback_[file] = bundleDownloadedCallback_.GetValueOrDefault(file) + doneCallback;
        return true;
    }

    public void RemoveDownloadListener(string bundleName, Action doneCallback)
    {
        string file = BundleNameToFileName(bundleName);
        if (bundleDownloadedCallback_.GetValueOrDefault(file) - doneCallback is { } others)
            bundleDownloadedCallback_[file] = others;
        else
            bundleDownloadedCallback_.Remove(file);
    }

    /// <summary>
    /// Whether the pack should be downloaded: the backend has it, and the local copy is missing, damaged or old. A pack that failed in this
    /// run is not tried again before the next start.
    /// </summary>
    public bool IsWanted(string bundleName)
    {
        string file = BundleNameToFileName(bundleName);
        return IsHasAssetBundle(bundleName) && curDownloadEntry?.bundle != file && !completedDownloads.Exists(e => e.bundle == file)
            && StateOf(bundleName)?.IsReady(manifest!.GetAssetBundleCheckSumsCompressed(file)) != true;
    }

    private IEnumerator Unpack(DownloadQueueEntry entry)
    {
        string archive = StateOf(entry.bundle)!.path;
        Task unpacking = Task.Run(() => ZipFile.ExtractToDirectory(archive, TolAssetBundle.BundleRootPath, overwriteFiles: true));
        yield return Wait.For(unpacking);
        if (unpacking.IsFaulted)
            TriggerFileChecksOnLoad(entry.bundle);
        OnFetched(entry, unpacking.Exception?.InnerException?.Message);
    }

    private void OnFetched(DownloadQueueEntry entry, string? error)
    {
        completedDownloads.Add(entry);
        curDownloadEntry = null;
        if (error != null)
            Log.Error($"[TolAssetBundleDownloadSubManager] {entry.bundle}: {error}");
        if (bundleDownloadedCallback_.Remove(entry.bundle, out Action? waiting))
            waiting();
    }

    /// <summary>Returns the packs in a downloaded file: the file itself, or all packs in an archive.</summary>
    private static IEnumerable<string> PacksIn(string file)
    {
        if (!file.EndsWith(Archive, StringComparison.Ordinal))
            return [file];
        string root = TolAssetBundle.BundleRootPath,
            folder = Path.Combine(root, file[..(file.IndexOf("_zip", StringComparison.Ordinal) + 4)]);
        return !Directory.Exists(folder) ? [] : Directory
            .GetFiles(folder, "*" + Path.GetExtension(file[..^Archive.Length]), SearchOption.AllDirectories)
            .Select(pack => Path.GetRelativePath(root, pack).Replace('\\', '/'));
    }

    private void FillQueues()
    {
        manifest!.GetDownloadList(out List<string> required, out Dictionary<int, List<string>> background, out _);
        curRequiredDownloadsMD5 =
            CalculateMD5FromDownloadList([.. required.Select(file => (file, manifest.GetAssetBundleCheckSumsCompressed(file)))]);
        IEnumerable<string> missing = this.Hook("GetDlMode").Ask(MissingFiles) != WholeSet ? required.Where(IsWanted)
            : curRequiredDownloadsMD5 != GetLastCompletedRequiredDownloadsMD5() ? required : [];
        requiredDownloadQueue.AddRange(
            missing.Select(static file => new DownloadQueueEntry(file, priority: 0, isRequired: true, prestigeLvl: -1)));
        requiredDownloadsInitialSizeKb = requiredDownloadQueue.Sum(e => manifest.GetFileSize(e.bundle));
        if (ClientConfig.config?.isBackgroundDownload != false)
            foreach ((int garden, List<string> files) in background.OrderBy(static l => l.Key))
                backgroundDownloadQueue.AddRange(files.Where(IsWanted)
                    .Select(file => new DownloadQueueEntry(file, priority: 0, isRequired: false, garden)));
    }

    /// <summary>
    /// Whether the downloaded files can be used. After an earlier error, all of them are first verified on another thread.
    /// </summary>
    private bool AreFetchedChecked()
    {
        if (!IsForceCheckMD5())
            return true;
        isForceMD5_ = true;
        TolFileState[] fetched = [.. States!.Fetched];
        checking ??= Task.Run(() => Array.FindAll(fetched, static file => !FileUtil.IsMatchCheckSum(file.path, file.checksum, out _)));
        if (!checking.IsCompleted)
            return false;
        foreach (TolFileState damaged in checking.Result)
            States.MarkDamaged(damaged.relativeUrl);
        checking = null;
        SetForceCheckMD5(false);
        return true;
    }
}
