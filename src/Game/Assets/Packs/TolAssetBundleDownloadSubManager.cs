using System.Collections;
using System.IO.Compression;
using Lantern;

namespace Tolvane.AssetBundle;

/// <summary>
/// Knows which packs the backend has newer than this machine: those that a start needs before the first scene, and those that
/// can come beside the game. In what order they are fetched, the rules say.
/// </summary>
public class TolAssetBundleDownloadSubManager : MetaSubManager
{
    private const string ForceCheck = "FORCE_CHECK_MD5", ArchiveFolder = "_zip/", Archive = ".zip";

    /// <summary>How a start finds what it lacks: all required files once their set has changed, or each by itself.</summary>
    private const int WholeSet = 0, MissingFiles = 1;

    private Task<TolFileState[]>? checking;

    public static TolAssetBundleDownloadSubManager? instance => MetaManager.instance?.GetSubManager<TolAssetBundleDownloadSubManager>();

    private static TolFileStateWorker? States => TolFileDownloaderSubManager.instance?.tolFileStateWorker;

    public TolAssetBundleManifest? manifest { get; private set; }

    public List<DownloadQueueEntry> requiredDownloadQueue { get; } = [];

    public List<DownloadQueueEntry> backgroundDownloadQueue { get; } = [];

    /// <summary>What is being fetched now. Once it is something else, the pictures that have come are shown.</summary>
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

    /// <summary>What was fetched in this run, also what came to nothing.</summary>
    public List<DownloadQueueEntry> completedDownloads { get; } = [];

    /// <summary>Who waits for a file, by its name. Whoever brings the file calls them and takes them out.</summary>
    public Dictionary<string, Action> bundleDownloadedCallback_ { get; } = [];

    /// <summary>Digests of the required set: as it is now, as it was last complete, and as the rules have last looked at it.</summary>
    public string curRequiredDownloadsMD5 { get; set; } = "";

    public string? lastSuccessRequiredDownloadsMD5 { get; set; }

    public string? curSuccessRequiredDownloadsMD5 { get; set; }

    /// <summary>The garden for which the rules have last looked; -1 before that.</summary>
    public int cachedPrestigeLvl { get; set; } = -1;

    /// <summary>This start had to look at every fetched pack itself.</summary>
    public bool isForceMD5_ { get; set; }

    /// <summary>The next one will have to, for something that was found in this run.</summary>
    public bool isSessionForceMD5_ { get; set; }

    /// <summary>What the start had to fetch, for the loading bar.</summary>
    public long requiredDownloadsInitialSizeKb { get; private set; }

    /// <summary>Lets the next start look at every fetched pack itself, not only at what was noted about it.</summary>
    public static void SetForceCheckMD5(bool isForce)
    {
        if (isForce)
            instance?.isSessionForceMD5_ = true;
        Preferences.SetInt(ForceCheck, isForce ? 1 : 0);
    }

    public static bool IsForceCheckMD5() => Preferences.GetInt(ForceCheck) > 0;

    /// <summary>
    /// A pack in a folder "..._zip" comes with the others of that folder: "ui/icons_zip/rose.sd" lies in "ui/icons_zip.sd.zip".
    /// </summary>
    public static string BundleNameToFileName(string bundleName)
    {
        int folder = bundleName.IndexOf(ArchiveFolder, StringComparison.Ordinal);
        if (folder < 0)
            return bundleName;
        string variant = Path.GetExtension(bundleName) is ".hd" or ".sd" or ".ld" ? bundleName[^3..] : "";
        return bundleName[..(folder + ArchiveFolder.Length - 1)] + variant + Archive;
    }

    /// <summary>0 where none is known.</summary>
    public static uint GetAssetBundleCRC(string bundleName) => instance?.manifest?.crcs.GetValueOrDefault(bundleName) ?? 0;

    /// <summary>Tells one set of files, with their checksums, from another.</summary>
    public static string CalculateMD5FromDownloadList(List<(string name, string? checksum)>? downloads) =>
        RequiredPacksRecord.DigestOf(downloads ?? []);

    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) =>
        IsReadyToInitChecks(root, db, isCheckAccount: true, isCheckPlayerData: false)
        && LogicModule.Current != null && TolFileDownloaderSubManager.instance?.IsInit() == true && AreFetchedChecked();

    public override void OnInit(MetaManager root, dbPlayer? db)
    {
        manifest = TolFileDownloaderSubManager.instance!.manifest!.GetTolAssetBundleManifest();
        FillQueues();
        // Earlier runs have fetched some: their pictures go in place of the shipped ones before anything is shown.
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

    /// <summary>Which copy of the pack can be used; Downloading where there is none.</summary>
    public TolFileDownloadStatus GetAssetBundleDownloadState(string bundleName) =>
        StateOf(bundleName)?.status ?? TolFileDownloadStatus.Downloading;

    /// <summary>Some copy of the pack is here, damaged or not.</summary>
    public bool IsAssetBundleReady(string bundleName) =>
        TolFileDownloaderSubManager.instance?.IsDownloadComplete(TolAssetBundle.BackendURLFixed + BundleNameToFileName(bundleName),
            isCheckErr: false) == true;

    /// <summary>Forgets that the pack was fetched: it is wanted again.</summary>
    public void ResetAssetBundleDownloadState(string bundleName)
    {
        if (StateOf(bundleName) is { } state)
            States!.DeletePersistFileState(state.relativeUrl);
    }

    /// <summary>The digest of the required set that was last complete; null when none ever was.</summary>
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
        string? checksum = manifest!.GetAssetBundleCheckSumsCompressed(entry.bundle);
        TolFileDownloaderSubManager.instance!.CheckAndDownloadFile(entry.GetFullUrlFixed(), checksum, error =>
        {
            if (error == null && entry.bundle.EndsWith(Archive, StringComparison.Ordinal))
                MetaManager.instance!.StartRoutine(Unpack(entry));
            else
                OnFetched(entry, error);
        });
    }

    /// <summary>Somebody looks at the place where a picture of this pack belongs.</summary>
    public void PrioritizeDownloadBundle(string bundleName, int newPriority) =>
        this.Hook().Call(this, BundleNameToFileName(bundleName), newPriority);

    /// <summary>Calls back once the pack is here; false when it isn't awaited.</summary>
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
    /// Whether a pack is worth fetching: the backend has it, and this machine not the newest whole copy. What can't be used although it
    /// came in this run is damaged at the backend, and the next start asks again.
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
        while (!unpacking.IsCompleted)
            yield return null;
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

    /// <summary>The packs that a file has brought: itself, or all that were in the archive.</summary>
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

    /// <summary>Once something was found damaged, all fetched files are read through before they are used, beside the frames.</summary>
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
