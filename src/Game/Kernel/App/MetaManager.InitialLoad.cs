using System.Collections;
using System.Globalization;
using System.Text;
using Lantern;
using Tolvane.AssetBundle;
using Tolvane.UI;

namespace Tolvane;

/// <summary>
/// The start-up sequence, from the first frame to the first scene. Each step waits for its service. A service that fails shows its own
/// error dialog, whose button restarts the game.
/// </summary>
public partial class MetaManager
{
    private const string InitialLoadLock = "INITIAL_LOAD";

    private bool isStartDone;
    private readonly List<(string Label, double Seconds)> listOfTimes = [];

    /// <summary>The duration of each step of the last start-up.</summary>
    public IReadOnlyList<(string Label, double Seconds)> LoadTimes => listOfTimes;

    /// <summary>Whether start-up has finished and no scene is loading. Also true in later scenes.</summary>
    public bool IsInFirstScene => isStartDone && tolSceneManager?.isLoading != true;

    /// <summary>
    /// Runs the start-up sequence. If a file such as the save can't be opened, stops with an error dialog, because the game would later
    /// overwrite the file.
    /// </summary>
    private IEnumerator Begin()
    {
        IEnumerator steps = InitialLoad();
        while (true)
        {
            try
            {
                if (!steps.MoveNext())
                    yield break;
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                TolDebug.LogError("[MetaManager].InitialLoad", e.Message);
                SystemDialog.ShowAndRestart("Save/Closed", "Word/Retry", "Word/Error");
                yield break;
            }
            yield return steps.Current;
        }
    }

    private IEnumerator InitialLoad()
    {
        Log.Info("[MetaManager].InitialLoad Started");
        ReadShippedTexts();
        while (OverlaySubView.instance is { IsInitialized: false })
            yield return null;
        Log.Info("[MetaManager].InitialLoad Done Waiting for Overlay");

        double begin = Clock.RealTime, start = begin;
        Log.Info(string.Create(CultureInfo.InvariantCulture, $"[MetaManager.WaitForLoadComplete] Begin at {DateTime.Now}"));
        BundleVersionSubManager version = GetSubManager<BundleVersionSubManager>()!;
        version.Initialize(this, null);
        while (version.GetBundleVersionCheckState() != BundleVersionCheckResult.State.Supported || !version.IsInit())
            yield return null;
        Measure("BundleVersionCheck", start);
        Log.Info(string.Create(CultureInfo.InvariantCulture,
            $"[MetaManager.WaitForLoadComplete] CheckVersion Done, Time = {Clock.RealTime - begin}"));

        start = Clock.RealTime;
        yield return TolConsentManager.GetConsent();
        Log.Info("[MetaManager].InitialLoad Done Consent");
        Measure("Consent", start);

        DataPath.RequireLockedFolder();
        Log.Info("[MetaManager].InitialLoad SubManagers OnStart");
        start = Clock.RealTime;
        ForEachService(static s => s.OnStart(), "OnStart");
        Measure("SubManagersStart", start);
        tolSceneManager?.LoadingStart(InitialLoadLock);
        tolSceneManager?.SetVersionCheckDone();
        IsInitialVersionCheckDone = true;

        Log.Info("[MetaManager].WaitForLoadToComplete Started TolFileDownloaderSubManager load manifest");
        start = Clock.RealTime;
        yield return Bring<TolFileDownloaderSubManager>();
        Measure("AssetManifest", start);

        // Static data and the logic module load in parallel, so the loading times of both are measured from here.
        Log.Info("[MetaManager].WaitForLoadToComplete Started StaticData loading");
        start = Clock.RealTime;
        HotfixSubManager rules = GetSubManager<HotfixSubManager>()!;
        rules.Initialize(this, null);
        yield return Bring<StaticDataSubManager>();
        Measure("StaticData", start);
        Log.Info("[MetaManager].InitialLoad StaticDataLoader done!");
        while (!rules.IsInit())
            yield return null;
        Hook.Named("Tolvane.MetaManagerExt", "OnHotfixLoaderInitialized").Call(this);
        Measure("Hotfix", start);

        Log.Info("[MetaManager].WaitForLoadToComplete Logging In");
        start = Clock.RealTime;
        LoginResult? login = null;
        GetSubManager<AccountSubManager>()!.Login(result => login = result);
        while (login == null)
            yield return null;
        Measure("AccountLogin", start);
        Log.Info("[MetaManager].WaitForLoadToComplete Logged Into: " + login.pid);

        start = Clock.RealTime;
        yield return Bring<PlayerDataSubManager>();
        Measure("PlayerDataInit", start);
        Log.Info("[MetaManager].WaitForLoadToComplete Synced Player Data: " + CurrentSave?.pid);

        double services = Clock.RealTime;
        SubManagerInit();
        start = Clock.RealTime;
        if (CurrentSave is { } save)
            RegisterAge(save.playerData);
        Measure("RegisterAge", start);
        Log.Info("[MetaManager].WaitForLoadToComplete Registered Age");
        while (!GetSubManager<ServerTimeSubManager>()!.IsInit()
            || !GetSubManager<TolAssetBundleDownloadSubManager>()!.IsDoneDownloadingRequired())
            yield return null;
        // These packs have been loading since the program started. Waiting for them here keeps low-resolution sprites out of the first
        // scene.
        foreach (string pack in GameContent.FirstPacks)
        {
            // On a slow disk each pack takes seconds, up to its timeout.
            secStill = 0;
            // Runs on the packs' own object: a restart ends this component's routines, and a pack left half open would never finish.
            TolAssetBundle packs = TolAssetBundle.instance;
            yield return packs.StartRoutine(packs.LoadAssetBundleAsync(TolAssetBundle.GetVariantAssetBundleName(pack), static _ => { }));
        }
        Measure("InitialDownloads", services);
        Log.Info("[MetaManager].WaitForLoadToComplete Required Assets Downloaded");

        tolSceneManager?.SetTolScene(ChooseFirstScene(CurrentSave?.playerData), allowSceneActivation: true);
        overrideInitGameState = TolScene.Invalid;
        tolSceneManager?.LoadingEnd(InitialLoadLock);
        tolSceneManager?.OnMetaManagerInitComplete();
        TolConsentManager.CheckAndReportErrors();
        isStartDone = true;
        ReportTimes();
    }

    /// <summary>Loads the texts shipped with the game, so that error dialogs have texts even before the static data is loaded.</summary>
    public static void ReadShippedTexts()
    {
        if (!TermTable.Terms.Any())
            TermTable.Import(File.ReadAllText(
                Path.Combine(DataPath.streamingDataPath, "gamedata", nameof(LocalizationDataModel) + ".json")));
    }

    private IWaitable Bring<T>() where T : MetaSubManager
    {
        T service = GetSubManager<T>()!;
        service.Initialize(this, null);
        return Wait.For(service.IsInit);
    }

    /// <summary>
    /// Copies the age that the player has entered in the consent dialog to the save, unless the save already contains it. Sends the age to
    /// the backend at each start.
    /// </summary>
    private void RegisterAge(PlayerData save)
    {
        save.playerAge = save.tosAcceptAt == null ? TolConsentManager.GetPlayerAge() : save.playerAge;
        save.tosAcceptAt ??= TolConsentManager.GetPlayerAgeSetAt();
        GetSubManager<AccountSubManager>()!.ServerRegisterPlayerAge(TolConsentManager.GetPlayerAge(),
            TolConsentManager.GetPlayerAgeSetAt() ?? DateTimeOffset.UnixEpoch, static _ => { });
    }

    private TolScene ChooseFirstScene(PlayerData? save)
    {
        // There is no save if a newer version of the game has written it, and the player wants to open another one.
        if (save == null)
            return TolScene.ChooseAccount;
        if (overrideInitGameState != TolScene.Invalid)
            return overrideInitGameState;
        save.metaSave.avatarManager.CreateDefaultLooks();
        if (!save.metaSave.avatarManager.IsValid() && Templates.Exists("scenes/" + TolScene.ChooseAvatar))
            return TolScene.ChooseAvatar;
        return tolSceneManager!.GetInitTolScene();
    }

    private void Measure(string label, double start) => listOfTimes.Add((label, Clock.RealTime - start));

    private void ReportTimes()
    {
        var report = new StringBuilder("--- Load Times ---\n");
        foreach ((string label, double seconds) in listOfTimes)
            report.Append(CultureInfo.InvariantCulture, $"{label}: {seconds:0.00}\n");
        TolDebug.LogWarning(report);
    }
}
