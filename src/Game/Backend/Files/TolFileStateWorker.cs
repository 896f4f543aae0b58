using Tolvane.AssetBundle;

namespace Tolvane.Networking.Downloader;

/// <summary>
/// Knows the downloaded files, from one run to the next, and those that came with the game. A downloaded file that the backend no
/// longer has, or that the game brings itself by now, is deleted at the start.
/// </summary>
public sealed class TolFileStateWorker(TolFileManifest manifest)
{
    private readonly Dictionary<string, TolFileState> streamFileStates = [];
    private Dictionary<string, TolFileState> persistFileStates = [];

    private static string FileName => Path.Combine(DataPath.persistentDataPath, "tol_files_states_v002.json");

    /// <summary>What was fetched in this run or before.</summary>
    public IEnumerable<TolFileState> Fetched => persistFileStates.Values;

    /// <summary>Reads and checks everything; may run on any thread, before anybody asks.</summary>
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
        persistFileStates = Known();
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

    /// <summary>Forgets a fetched copy until the list is written or read again.</summary>
    public void DeletePersistFileState(string relativeUrl) => persistFileStates.Remove(relativeUrl);

    public string? GetShippedPath(string relativeUrl) => streamFileStates.GetValueOrDefault(relativeUrl)?.path;

    /// <summary>A fetched copy that nobody can read, although its checksum was right, is not used again.</summary>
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

    /// <summary>Data and rules that a disk has cut short may still read well. Packs are checked when they are opened.</summary>
    private static bool IsWhole(TolFileState state) =>
        TolFileState.IsPack(state.relativeUrl) || FileUtil.IsMatchCheckSum(state.path, state.checksum, out _);

    /// <summary>What a closed list says is fetched again.</summary>
    private static Dictionary<string, TolFileState> Known()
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

    /// <summary>Earlier versions kept fetched packs below the backend's address of them.</summary>
    private static void MoveOldPacks()
    {
        string old = Path.Combine(DataPath.persistentDataPath, TolAssetBundle.BackendURLFixed);
        if (Directory.Exists(old) && !Directory.Exists(TolAssetBundle.BundleRootPath))
            Directory.Move(old, TolAssetBundle.BundleRootPath);
    }

    /// <summary>A file with an address outside the game's folder is not ours.</summary>
    private static Dictionary<string, TolFileState>? Read(byte[] content)
    {
        var states = (Dictionary<string, TolFileState>?)SerializerUtil.Deserialize(typeof(Dictionary<string, TolFileState>), content);
        foreach (TolFileState state in states?.Values.ToArray() ?? [])
            state.path = TolFileState.PathOf(state.relativeUrl);
        return states;
    }

    private void Save() => SafeFile.TryWrite(FileName, SerializerUtil.Serialize(persistFileStates));
}
