using Tolvane.AssetBundle;

namespace Tolvane.Networking.Downloader;

/// <summary>
/// Keeps track of the files on the disk: those shipped with the game, and those downloaded in this run or earlier ones. At start it deletes
/// downloads that are damaged or out of date, that the backend no longer offers, or that are shipped with the game by now.
/// </summary>
public sealed class TolFileStateWorker(TolFileManifest manifest)
{
    private readonly Dictionary<string, TolFileState> streamFileStates = [];
    private Dictionary<string, TolFileState> persistFileStates = [];

    private static string FileName => Path.Combine(DataPath.persistentDataPath, "tol_files_states_v002.json");

    /// <summary>Files downloaded in this run or an earlier one.</summary>
    public IEnumerable<TolFileState> Fetched => persistFileStates.Values;

    /// <summary>Reads and checks all files. May run on any thread, but has to end before other members are used.</summary>
    public void Initialize(IReadOnlyDictionary<string, (string Path, string? Checksum)> shippedFiles)
    {
        foreach ((string relativeUrl, (string path, string? checksum)) in shippedFiles)
            streamFileStates[relativeUrl] = new TolFileState
            {
                relativeUrl = relativeUrl,
                status = TolFileDownloadStatus.DoneStream,
                path = path,
                checksum = checksum ?? FileUtil.GetFileCheckSum(path)
            };
        if (!manifest.IsForThisGame)
            manifest.KeepToShipped(streamFileStates.Values);
        MoveOldPacks();
        persistFileStates = ReadList();
        bool isChanged = false;
        foreach (TolFileState state in persistFileStates.Values.ToArray())
        {
            string? wanted = manifest.GetChecksum(state.relativeUrl);
            bool isShipped = streamFileStates.TryGetValue(state.relativeUrl, out TolFileState? shipped) && shipped.checksum == wanted;
            if (state.IsReady(wanted) && !isShipped && IsWhole(state))
                continue;
            FileUtil.SafeDeleteFile(state.path);
            persistFileStates.Remove(state.relativeUrl);
            isChanged = true;
        }
        if (isChanged)
            Save();
    }

    public TolFileState? GetFileStateByRelativeUrl(string relativeUrl) =>
        persistFileStates.GetValueOrDefault(relativeUrl) ?? streamFileStates.GetValueOrDefault(relativeUrl);

    public TolFileState? GetFileState(string fullUrl) => GetFileStateByRelativeUrl(NetworkUtil.GetRelativeUrl(fullUrl)!);

    /// <summary>Removes a downloaded file from the list in memory. The list on disk changes when it is next written.</summary>
    public void DeletePersistFileState(string relativeUrl) => persistFileStates.Remove(relativeUrl);

    public string? GetShippedPath(string relativeUrl) => streamFileStates.GetValueOrDefault(relativeUrl)?.path;

    /// <summary>Stops using a downloaded file that can't be read although its checksum is right.</summary>
    public void MarkDamaged(string relativeUrl)
    {
        if (!persistFileStates.TryGetValue(relativeUrl, out TolFileState? state))
            return;
        state.isErr = true;
        Save();
    }

    public void UpdateFileState(TolFileState fileState)
    {
        if (fileState.status == TolFileDownloadStatus.DoneStream)
            throw new InvalidOperationException("[TolFileStateWorker].UpdateFileState we're trying to update a fileState from stream: "
                + fileState.relativeUrl);
        persistFileStates[fileState.relativeUrl] = fileState;
        Save();
    }

    /// <summary>
    /// Whether a file is complete. Data files and modules are compared with their checksums, because a truncated one may still be readable.
    /// Packs are checked when they are opened.
    /// </summary>
    private static bool IsWhole(TolFileState state) =>
        TolFileState.IsPack(state.relativeUrl) || FileUtil.IsMatchCheckSum(state.path, state.checksum, out _);

    /// <summary>Reads the list of downloaded files. Returns an empty list if that fails: the files are then downloaded again.</summary>
    private static Dictionary<string, TolFileState> ReadList()
    {
        try
        {
            return SafeFile.Read(FileName, static content => Read(content), out _) ?? [];
        }
        catch (ClosedFileException)
        {
            return [];
        }
    }

    /// <summary>Moves packs from the folder in which earlier versions stored them.</summary>
    private static void MoveOldPacks()
    {
        string old = Path.Combine(DataPath.persistentDataPath, TolAssetBundle.BackendURLFixed);
        if (Directory.Exists(old) && !Directory.Exists(TolAssetBundle.BundleRootPath))
            Directory.Move(old, TolAssetBundle.BundleRootPath);
    }

    /// <summary>Parses the stored list. Throws if it names a path outside the data folder: the list is then treated as damaged.</summary>
    private static Dictionary<string, TolFileState>? Read(byte[] content)
    {
        var states = (Dictionary<string, TolFileState>?)SerializerUtil.Deserialize(typeof(Dictionary<string, TolFileState>), content);
        foreach (TolFileState state in states?.Values.ToArray() ?? [])
            state.path = TolFileState.PathOf(state.relativeUrl);
        return states;
    }

    private void Save() => SafeFile.TryWrite(FileName, SerializerUtil.Serialize(persistFileStates));
}
