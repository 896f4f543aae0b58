using System.Collections;
using Lantern;
using Tolvane.AssetBundle;

namespace Tolvane.Networking.Downloader;

/// <summary>Downloads the file manifest at start, and later the files that callers request, unless they are already on the disk.</summary>
public class TolFileDownloaderSubManager : MetaSubManager
{
    private const string ChecksumMismatch = "MD5_Mismatch";

    private readonly List<TolFileDownloadRequest> queuedDownloadRequests = [];
    private readonly List<TolFileDownloadRequest> activeDownloadRequests = [];

    public static TolFileDownloaderSubManager? instance => MetaManager.instance?.GetSubManager<TolFileDownloaderSubManager>();

    public TolFileManifest? manifest { get; private set; }

    public TolFileStateWorker? tolFileStateWorker { get; private set; }

    private static string TempFolder => Path.Combine(DataPath.persistentDataPath, "temp");

    /// <summary>
    /// Returns the files shipped with the game, keyed by the URL at which the backend would offer a newer version. Pack checksums are read
    /// from the content build's manifest.
    /// </summary>
    private static Dictionary<string, (string Path, string? Checksum)> ShippedFiles()
    {
        var files = new Dictionary<string, (string, string?)>
        {
            ["gamedata/" + HotfixSubManager.DLL_PATH] = (HotfixSubManager.ShippedPath,
            null)
        };
        foreach (string file in Directory.GetFiles(Path.Combine(DataPath.streamingDataPath, "gamedata")))
            files["gamedata/" + Path.GetFileName(file)] = (file, null);
        TolFileManifest packs =
            SerializerUtil.Deserialize<TolFileManifest>(
                File.ReadAllText(Path.Combine(TolAssetBundle.BundleRootPathStream, TolFileManifest.ShippedPacks)))!;
        foreach ((string name, string checksum) in packs.assetBundleChecksum)
            files[TolAssetBundle.BackendURLFixed + name] = (Path.Combine(TolAssetBundle.BundleRootPathStream, name), checksum);
        return files;
    }

    public override void OnStart()
    {
        base.OnStart();
        FileUtil.DelDir(TempFolder);
    }

    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) => false;

    public override void Initialize(MetaManager root, dbPlayer? db)
    {
        base.Initialize(root, db);
        ServerGetAllChecksums(newManifest =>
        {
            // Without a manifest, start-up ends here. The player has already been shown the error.
            if (newManifest == null)
                return;
            manifest = newManifest;
            root.StartRoutine(ReadStates(root, db));
        });
    }

    /// <summary>Requests the manifest. With <paramref name="isQuiet"/> the player isn't shown any error.</summary>
    public static void ServerGetAllChecksums(Action<TolFileManifest?> doneCallback, bool isQuiet = false) =>
        TolRestAPI.instance.InvokeRestAPI(
            new APICall("FileManifest",
                new() { ["platform"] = BundlePlatform.GetPlatformName(), ["def"] = TolAssetBundle.IsHD() ? "HD" : "SD" }, (error, reply) =>
        {
            var latest = TolRestAPI.Read<TolFileManifest>(reply, "manifest", ref error);
            if (latest == null && !TolRestAPI.IsValidErr(error))
                error = "The answer has no manifest";
            if (!isQuiet)
                TolRestAPI.HandleTypicalErrors(error);
            doneCallback(latest);
        })
            { mode = isQuiet ? TolRestAPI.Mode.ParallelNoRetryPopUp : TolRestAPI.Mode.Parallel });

    /// <summary>Returns the bytes received so far of a file that is being downloaded.</summary>
    public long GetDownloadedBytes(string relativeUrl) => GetFileDownloadRequest(relativeUrl)?.bytesDownloaded ?? 0;

    /// <summary>Returns the active or queued download of a file; null if there is none.</summary>
    public TolFileDownloadRequest? GetFileDownloadRequest(string fullUrl)
    {
        string? wanted = NetworkUtil.GetRelativeUrl(fullUrl);
        return activeDownloadRequests.Find(r => r.relativeUrl == wanted) ?? queuedDownloadRequests.Find(r => r.relativeUrl == wanted);
    }

    /// <summary>Whether a local copy exists. With <paramref name="isCheckErr"/> a copy marked as damaged doesn't count.</summary>
    public bool IsDownloadComplete(string fullUrl, bool isCheckErr) =>
        tolFileStateWorker?.GetFileState(fullUrl) is { status: not TolFileDownloadStatus.Downloading } state
        && !(isCheckErr && state.isErr);

    /// <summary>
    /// Makes sure that the file with this checksum is on the disk, then calls back. Downloads are retried until they succeed, so the
    /// callback gets an error only if the URL or the checksum is missing.
    /// </summary>
    public void CheckAndDownloadFile(string relativeUrl, string? checkSum, Action<string?> doneCallback)
    {
        if (string.IsNullOrEmpty(relativeUrl))
            doneCallback("[TolPatcher].CheckAndDownloadFile url is null");
        else if (string.IsNullOrEmpty(checkSum))
            doneCallback("[TolPatcher].CheckAndDownloadFile: checkSum is null for url: " + relativeUrl);
        else if (GetFileDownloadRequest(relativeUrl) is { } known)
            known.doneCallback += doneCallback;
        else if (tolFileStateWorker!.GetFileStateByRelativeUrl(relativeUrl)?.IsReady(checkSum) == true)
            doneCallback(null);
        else
            queuedDownloadRequests.Add(new TolFileDownloadRequest(relativeUrl, checkSum, doneCallback));
    }

    public override void OnUpdate(MetaManager root, dbPlayer? db)
    {
        base.OnUpdate(root, db);
        if (!IsInit() || queuedDownloadRequests.Count == 0 || activeDownloadRequests.Count >= ClientConfigNetwork.GetMaxActiveDls())
            return;
        TolFileDownloadRequest next = queuedDownloadRequests[0];
        queuedDownloadRequests.RemoveAt(0);
        activeDownloadRequests.Add(next);
        root.StartRoutine(HandleFileDownload(next));
    }

    private IEnumerator ReadStates(MetaManager root, dbPlayer? db)
    {
        var worker = new TolFileStateWorker(manifest!);
        Task reading = Task.Run(() => worker.Initialize(ShippedFiles()));
        yield return Wait.For(reading);
        reading.GetAwaiter().GetResult();
        tolFileStateWorker = worker;
        OnInit(root, db);
    }

    private IEnumerator HandleFileDownload(TolFileDownloadRequest request)
    {
        request.tries++;
        var state = new TolFileState { relativeUrl = request.relativeUrl, path = request.persistPath, checksum = request.checkSum };
        string url = request.GetFullUrlWithChecksum(TolRestAPI.backendWeightedPaths.GetBackendUrl());
        float timeout = ClientConfigNetwork.AboveZero(static n => n.fileIdleTimeoutMul)
            * Math.Min(request.tries, ClientConfigNetwork.AboveZero(static n => n.fileIdleTimeoutMaxCount));
        Task<string?> job = Task.Run(() => Fetch(url, request, state, timeout));
        yield return Wait.For(job);

        activeDownloadRequests.Remove(request);
        string? error = job.IsFaulted ? job.Exception.InnerException!.Message : job.Result;
        if (error == null)
        {
            state.status = TolFileDownloadStatus.DonePersist;
            tolFileStateWorker!.UpdateFileState(state);
            TolRestAPI.backendWeightedPaths.OnSuccess(url);
            request.doneCallback(null);
            yield break;
        }
        TolDebug.LogWarning($"[TolFileDownloaderSubManager] {url}: {error}");
        TolRestAPI.backendWeightedPaths.OnTimeoutOrError(url);
        if (error == ChecksumMismatch)
            ServerGetAllChecksums(latest =>
            {
                // If the backend has replaced the file since the manifest was read, download the new one.
                if (latest is { IsForThisGame: true } && latest.GetChecksum(request.relativeUrl) is { } checkSum
                    && checkSum != request.checkSum)
                    queuedDownloadRequests.Add(new TolFileDownloadRequest(request.relativeUrl, checkSum, request.doneCallback));
                else
                    OnFailed(request);
            }, isQuiet: true);
        else
            OnFailed(request);
    }

    /// <summary>Downloads a file in the background, to a temporary file that is moved into place only if its checksum is right.</summary>
    private static async Task<string?> Fetch(string url, TolFileDownloadRequest request, TolFileState state, float timeout)
    {
        string temp = Path.Combine(TempFolder, Guid.NewGuid().ToString("N"));
        FileUtil.CreateDirectory(temp);
        try
        {
            HttpReply reply;
            await using (FileStream file = File.Create(temp))
                reply = await HttpSender.Send(HttpMethod.Get, url, null, timeout, isFresh: false, file,
                    received => request.bytesDownloaded = received);
            if (reply.Error != null || (int)reply.Status != 200)
                return reply.Error ?? $"Server response error code {(int)reply.Status}";
            if (!FileUtil.IsMatchCheckSum(temp, request.checkSum, out _))
                return ChecksumMismatch;
            FileUtil.CreateDirectory(request.persistPath);
            File.Move(temp, request.persistPath, overwrite: true);
            return null;
        }
        finally
        {
            FileUtil.SafeDeleteFile(temp);
        }
    }

    private void OnFailed(TolFileDownloadRequest request)
    {
        int maxTries = ClientConfigNetwork.GetRetryPromptCountFile();
        if (request.tries >= maxTries - 1)
            TolRestAPI.backendWeightedPaths.AddBackUpPaths();
        if (request.tries < maxTries || SystemDialog.Presenter == null)
            queuedDownloadRequests.Add(request);
        else
            new SystemDialog { Content = "Error/PleaseCheckConnection", Accept = "Word/Retry", OnAccept = Again, OnReject = Again }.Show();

        void Again() => queuedDownloadRequests.Add(request);
    }
}
