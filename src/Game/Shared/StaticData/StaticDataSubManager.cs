using System.Collections;
using System.Collections.Concurrent;
using System.Globalization;
using Lantern;

namespace Tolvane.StaticData;

/// <summary>Downloads newer data files at the start, loads them, and checks for updates later.</summary>
public class StaticDataSubManager : MetaSubManager
{
    private const double MinutesBetweenChecks = 5;

    private const string CHECK_DATA_TIME = "CHECK_DATA_TIME";

    private int numRead;
    private bool isReading, isReloadOffered;
    private float secSinceCheck;

    public static StaticDataSubManager? instance => MetaManager.instance?.GetSubManager<StaticDataSubManager>();

    public T? GetStaticDataModel<T>() where T : class, IStaticDataModel => LoadedData.Find<T>();

    /// <summary>Returns how many data files are loaded, and how many there are. Before loading starts, these are 0 and 1.</summary>
    public void GetLoadProgress(out int loadedCount, out int toLoad) =>
        (loadedCount, toLoad) = isReading ? (Volatile.Read(ref numRead), LoadedData.ModelTypes.Length) : (0, 1);

    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) => false;

    public override void Initialize(MetaManager root, dbPlayer? db)
    {
        base.Initialize(root, db);
        root.StartRoutine(LoadModels(root, db));
    }

    private bool IsPlaying => IsInit() && TolSceneManager.instance?.GetCurrentTolScene() == TolScene.Main;

    public override void OnApplicationResume()
    {
        base.OnApplicationResume();
        if (IsPlaying)
            PerformDataCheck();
    }

    /// <summary>Checks for newer data every few minutes while the player stays in the game.</summary>
    public override void OnUpdateFourFPS(MetaManager root, float deltaTime)
    {
        base.OnUpdateFourFPS(root, deltaTime);
        secSinceCheck += deltaTime;
        if (secSinceCheck < MinutesBetweenChecks * 60 || !IsPlaying)
            return;
        secSinceCheck = 0;
        PerformDataCheck(isQuiet: true);
    }

    /// <summary>
    /// Compares the checksums of the local data files with the backend's. If one differs, a dialog offers a restart, which loads the new
    /// file.
    /// </summary>
    public void PerformDataCheck(bool isQuiet = false)
    {
        if (isReloadOffered || !IsCheckDataFiles() || TolFileDownloaderSubManager.instance?.manifest is not { } ours)
            return;
        TolFileDownloaderSubManager.ServerGetAllChecksums(theirs =>
        {
            if (theirs == null || isReloadOffered)
                return;
            isReloadOffered = theirs.IsForThisGame
                && theirs.gamedataChecksum.Any(f => ours.gamedataChecksum.GetValueOrDefault(f.Key) != f.Value);
            if (isReloadOffered)
                ShowReload();
            else
                Preferences.SetString(CHECK_DATA_TIME, DateTime.Now.ToString(CultureInfo.InvariantCulture));
        }, isQuiet);
    }

    /// <summary>
    /// Whether a check for newer data files is due. The time of the last check that found nothing new is saved, so that a restart doesn't
    /// repeat it too early. A saved time in the future is ignored: the device's clock was wrong.
    /// </summary>
    private static bool IsCheckDataFiles() =>
        TimeUtil.ParseLocalTime(Preferences.GetString(CHECK_DATA_TIME)) is not { } last || last > DateTime.Now
            || DateTime.Now - last > TimeSpan.FromMinutes(MinutesBetweenChecks);

    private IEnumerator LoadModels(MetaManager root, dbPlayer? db)
    {
        TolFileDownloaderSubManager files = root.GetSubManager<TolFileDownloaderSubManager>()!;
        int waiting = LoadedData.ModelTypes.Length;
        string? error = null;
        foreach (Type model in LoadedData.ModelTypes)
            files.CheckAndDownloadFile(UrlOf(model.Name), files.manifest!.GetChecksum(UrlOf(model.Name)), fault =>
            {
                waiting--;
                error ??= fault;
            });
        while (waiting > 0)
            yield return null;

        // Load in the background, since it takes long. A downloaded file that is damaged is replaced by the one shipped with the game.
        isReading = true;
        TolFileStateWorker copies = files.tolFileStateWorker!;
        var damaged = new ConcurrentBag<string>();
        Task<IStaticDataModel[]> reading =
            Task.Run(() => LoadedData.Read(name => copies.GetFileStateByRelativeUrl(UrlOf(name))!.path, SpareOf,
                () => Interlocked.Increment(ref numRead)));
        if (error == null)
            yield return Wait.For(reading);
        try
        {
            if (error != null)
                throw new InvalidDataException(error);
            LoadedData.Use(reading.GetAwaiter().GetResult());
            // Preloaded files weren't counted.
            numRead = LoadedData.ModelTypes.Length;
            foreach (string name in damaged)
                copies.MarkDamaged(UrlOf(name));
            OnInit(root, db);
        }
        catch (Exception e) when (e is InvalidDataException or IOException or AggregateException)
        {
            TolDebug.LogError("[StaticDataSubManager].Initialize encountered an error (Restart needed) loading static data", e.Message);
            ShowReload();
        }

        string? SpareOf(string name)
        {
            string? shipped = copies.GetShippedPath(UrlOf(name));
            if (shipped == copies.GetFileStateByRelativeUrl(UrlOf(name))!.path)
                return null;
            damaged.Add(name);
            return shipped;
        }
    }

    private static string UrlOf(string model) => $"gamedata/{model}.json";

    private static void ShowReload() => SystemDialog.ShowAndRestart("Updater/ServerDataText", titleTerm: "Updater/ServerDataTitle");
}
