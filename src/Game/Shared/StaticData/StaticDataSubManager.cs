using System.Collections;
using Lantern;

namespace Tolvane;

/// <summary>Loads the static data at start, newer files first, and asks later whether there is something new.</summary>
public class StaticDataSubManager : MetaSubManager
{
    private const double MinutesBetweenChecks = 5;

    private double lastCheck = double.NegativeInfinity;
    private int numRead;
    private bool isReading;

    public static StaticDataSubManager? instance => MetaManager.instance?.GetSubManager<StaticDataSubManager>();

    public static T? GetStaticDataModel<T>() where T : class, IStaticDataModel => StaticData.Find<T>();

    /// <summary>0 of 1 until the models are being read.</summary>
    public static void GetLoadProgress(out int loadedCount, out int toLoad) =>
        (loadedCount, toLoad) = instance is { isReading: true } data ? (Volatile.Read(ref data.numRead), StaticData.ModelTypes.Length) : (0, 1);

    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) => false;

    public override void Initialize(MetaManager root, dbPlayer? db)
    {
        base.Initialize(root, db);
        root.StartRoutine(LoadModels(root, db));
    }

    public override void OnApplicationResume()
    {
        base.OnApplicationResume();
        if (IsInit() && TolSceneManager.instance?.GetCurrentTolScene() == TolScene.Main)
            PerformDataCheck();
    }

    /// <summary>Asks the backend for its checksums; when a file is newer than ours, the player may start again with it.</summary>
    public void PerformDataCheck()
    {
        if (Clock.RealTime - lastCheck < MinutesBetweenChecks * 60 || TolFileDownloaderSubManager.instance?.manifest is not { } ours)
            return;
        lastCheck = Clock.RealTime;
        TolFileDownloaderSubManager.ServerGetAllChecksums(theirs =>
        {
            if (theirs != null && theirs.gamedataChecksum.Any(f => ours.gamedataChecksum.GetValueOrDefault(f.Key) != f.Value))
                ShowReload();
        });
    }

    private IEnumerator LoadModels(MetaManager root, dbPlayer? db)
    {
        TolFileDownloaderSubManager files = root.GetSubManager<TolFileDownloaderSubManager>()!;
        int waiting = StaticData.ModelTypes.Length;
        string? error = null;
        foreach (Type model in StaticData.ModelTypes)
            files.CheckAndDownloadFile(UrlOf(model.Name), files.manifest!.GetChecksum(UrlOf(model.Name)), fault =>
            {
                waiting--;
                error ??= fault;
            });
        while (waiting > 0)
            yield return null;

        // Reading takes longest, so it goes on beside the frames.
        isReading = true;
        Task<IStaticDataModel[]> reading = Task.Run(() => StaticData.Read(name => files.tolFileStateWorker!.GetFileStateByRelativeUrl(UrlOf(name))!.path, () => Interlocked.Increment(ref numRead)));
        while (error == null && !reading.IsCompleted)
            yield return null;
        try
        {
            if (error != null)
                throw new InvalidDataException(error);
            StaticData.Use(reading.GetAwaiter().GetResult());
            OnInit(root, db);
        }
        catch (Exception e) when (e is InvalidDataException or IOException or AggregateException)
        {
            TolDebug.LogError("[StaticDataSubManager].Initialize encountered an error (Restart needed) loading static data", e.Message);
            ShowReload();
        }
    }

    private static string UrlOf(string model) => $"gamedata/{model}.json";

    private static void ShowReload() => SystemDialog.ShowAndRestart("Updater/ServerDataText", titleTerm: "Updater/ServerDataTitle");
}
