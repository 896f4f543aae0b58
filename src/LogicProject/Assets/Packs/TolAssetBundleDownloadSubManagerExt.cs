namespace Tolvane.AssetBundle;

/// <summary>
/// Decides in which order asset packs are downloaded: first those that the start needs, then requested ones, then those for the player's
/// garden level.
/// </summary>
public static class TolAssetBundleDownloadSubManagerExt
{
    public static void OnUpdate(TolAssetBundleDownloadSubManager service, MetaManager root, dbPlayer? db)
    {
        if (service.manifest == null || service.curDownloadEntry != null)
            return;
        if (service.requiredDownloadQueue.Count == 0 && service.curSuccessRequiredDownloadsMD5 != service.curRequiredDownloadsMD5)
            NoteRequired(service, service.manifest);
        DownloadQueueEntry? next = service.requiredDownloadQueue.Count > 0 ? service.requiredDownloadQueue[0] : null;
        int garden = db?.playerData.gardenSave?.gardenLvl ?? 0;
        if (next == null && service.IsDoneDownloadingRequired())
            foreach (DownloadQueueEntry entry in service.backgroundDownloadQueue)
                if ((entry.priority > 0 || entry.prestigeLvl <= garden) && (next == null || entry.priority > next.priority))
                    next = entry;
        if (next != null)
            service.Fetch(next);
    }

    /// <summary>
    /// Raises a pack's priority in the download queue. A pack that isn't in the queue is added if its local copy is missing, damaged or
    /// old.
    /// </summary>
    public static void PrioritizeDownloadBundle(TolAssetBundleDownloadSubManager service, string bundleName, int newPriority)
    {
        DownloadQueueEntry? entry = service.backgroundDownloadQueue.Find(e => e.bundle == bundleName);
        if (entry == null && service.IsWanted(bundleName))
            service.backgroundDownloadQueue.Add(entry = new DownloadQueueEntry(bundleName, newPriority, isRequired: false, prestigeLvl: 0));
        entry?.priority = newPriority;
    }

    /// <summary>
    /// Checks whether all files that the game needs at the start have been downloaded and, if so, saves that. An empty download queue
    /// doesn't prove it, because failed downloads leave the queue, too.
    /// </summary>
    private static void NoteRequired(TolAssetBundleDownloadSubManager service, TolAssetBundleManifest manifest)
    {
        service.curSuccessRequiredDownloadsMD5 = service.curRequiredDownloadsMD5;
        if (service.curRequiredDownloadsMD5 == service.GetLastCompletedRequiredDownloadsMD5())
            return;
        manifest.GetDownloadList(out List<string> required, out _, out _);
        TolFileStateWorker states = TolFileDownloaderSubManager.instance!.tolFileStateWorker!;
        if (required.TrueForAll(file =>
            states.GetFileStateByRelativeUrl(TolAssetBundle.BackendURLFixed + file)?.IsReady(manifest.checksums[file]) == true))
            service.SaveLastCompletedRequiredDownloadsMD5(service.curRequiredDownloadsMD5);
    }
}
