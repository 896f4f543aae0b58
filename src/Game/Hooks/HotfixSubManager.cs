using System.Collections;
using System.Reflection;
using System.Security.Cryptography;
using Lantern;
using Tolvane.Merrowdale.Core;

namespace Tolvane;

/// <summary>
/// Loads the logic module, and calls its rules by name with untyped arguments. Code that knows the types uses <see cref="Hook"/> instead.
/// </summary>
public class HotfixSubManager : MetaSubManager
{
    public const string DLL_PATH = "LogicProject.dll";

    private const string Url = "gamedata/" + DLL_PATH, SignatureUrl = Url + ModuleSignature.Ending;

    /// <summary>Path and checksum of the loaded module. A restart within the process doesn't load the same module again.</summary>
    private static string? loadedPath, loadedChecksum;

    /// <summary>
    /// Seconds the garden must run before a new module counts as started: some errors appear only after the first frames.
    /// </summary>
    private const float StartedAfterSec = 2;

    private const float PassedAfterSec = 600;

    private bool isModuleOffered, isFailed;
    private float secInGarden;

    /// <summary>Path of the module shipped with the game.</summary>
    public static string ShippedPath => Path.Combine(AppContext.BaseDirectory, DLL_PATH);

    public static HotfixSubManager? instance => MetaManager.instance?.GetSubManager<HotfixSubManager>();

    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) => false;

    public override void Initialize(MetaManager root, dbPlayer? db)
    {
        base.Initialize(root, db);
        root.StartRoutine(Load(root, db));
    }

    public override void OnUpdate(MetaManager root, dbPlayer? db)
    {
        base.OnUpdate(root, db);
        if (isFailed && ModuleTrial.IdOnTrial is { } id)
        {
            TolDebug.LogError("[HotfixLoader] The garden can't be played with the rules", id);
            ModuleTrial.Refuse(id);
            LogicModule.Unload();
            root.ForceReloadGame();
        }
        else if (IsInit() && IsGardenShown(root))
        {
            float before = secInGarden;
            secInGarden += Clock.UnscaledDelta;
            if (before <= StartedAfterSec && secInGarden > StartedAfterSec)
                ModuleTrial.HasStarted = true;
            if (before <= PassedAfterSec && secInGarden > PassedAfterSec)
            {
                ModuleTrial.EndTrial();
                Task.Run(KeepWorkingModule);
            }
        }
    }

    /// <summary>
    /// Ends the module's trial, so that the next start doesn't count a crash. A new module stays on trial if the garden was never shown,
    /// because it may hang. The copy at <see cref="ModuleTrial.KeptPath"/> has worked before, so its trial always ends.
    /// </summary>
    internal void OnPlayerQuits()
    {
        if (secInGarden > StartedAfterSec)
            KeepWorkingModule();
        if (secInGarden > 0 || ModuleTrial.IdOnTrial == ModuleTrial.KeptId)
            ModuleTrial.EndTrial();
    }

    private void KeepWorkingModule()
    {
        string? good = loadedPath == ShippedPath ? null : loadedPath;
        if (good != null || !isModuleOffered)
            ModuleTrial.Keep(good);
    }

    /// <summary>Whether the garden has loaded. Also true in a scene without a garden, such as the choice of an account.</summary>
    internal static bool IsGardenShown(MetaManager root) => root.IsInFirstScene && (GameModes.instance?.isLoadComplete
        ?? root.tolSceneManager?.GetCurrentTolScene() is not (TolScene.Main or TolScene.LTEMain));

    /// <summary>Calls a method of the module by name. Returns null if the type or method is missing.</summary>
    public object? Invoke(string type, string method, object? instance, params object?[]? param)
    {
        try
        {
            LogicModule module = LogicModule.Current ?? throw new InvalidOperationException("The logic module is not loaded yet");
            if (module.FindMethod(type, method, param?.Length ?? 0) is not { } target)
                return null;
            if (target.GetParameters().Zip(param ?? [])
                .Any(static p => p.Second != null && !p.First.ParameterType.IsInstanceOfType(p.Second)))
                throw new ArgumentException("Parameter type mismatch");
            return target.Invoke(instance, BindingFlags.DoNotWrapExceptions, null, param, null);
        }
        catch (Exception fault) when (HookFault.Log(new HookRef(type, method), fault))
        {
            throw;
        }
    }

    public List<Type> GetReflectionTypes() => [.. LogicModule.Current?.Assembly.GetTypes() ?? []];

    public Type? GetReflectionType(string typeName) => LogicModule.Current?.Assembly.GetType(typeName);

    /// <summary>Creates an object of a module class that derives from one of the game's classes.</summary>
    public static T New<T>(string typeName) where T : class
    {
        if (LogicModule.Current?.FindType(typeName) is { } type)
            return (T)Activator.CreateInstance(type)!;
        instance?.OnModuleError();
        throw new InvalidOperationException($"The logic module has no class {typeName}.");
    }

    /// <summary>
    /// Loads the newest module that works: the backend's, else the last downloaded one that worked, else the shipped one.
    /// </summary>
    private IEnumerator Load(MetaManager root, dbPlayer? db)
    {
        while (root.GetSubManager<StaticDataSubManager>()?.IsInit() != true)
            yield return null;
        ModuleTrial.CheckLastRun();
        TolFileDownloaderSubManager files = root.GetSubManager<TolFileDownloaderSubManager>()!;
        string? checksum = files.manifest!.GetChecksum(Url), signatureSum = files.manifest.GetChecksum(SignatureUrl);
        string id = ModuleTrial.IdOf(checksum, signatureSum);
        // Download a module only if it is signed, this build has a key to verify it, and it isn't the shipped one.
        bool isOffered = signatureSum != null && ModuleSignature.PublicKey() != null && checksum != FileUtil.GetFileCheckSum(ShippedPath);
        if (isOffered && !ModuleTrial.IsRefused(id))
        {
            int waiting = 2;
            Exception? problem = null;
            files.CheckAndDownloadFile(Url, checksum, Arrived);
            files.CheckAndDownloadFile(SignatureUrl, signatureSum, Arrived);
            while (waiting > 0)
                yield return null;
            problem ??= TryDownloaded(files.tolFileStateWorker!.GetFileStateByRelativeUrl(Url)!.path, id);
            if (problem != null)
            {
                TolDebug.LogError("[HotfixLoader] Failed to patch scripts", problem.Message);
                ModuleTrial.Refuse(id, isReportDue: problem is not OtherVersionException);
            }
            void Arrived(string? error)
            {
                waiting--;
                problem ??= error == null ? null : new IOException(error);
            }
        }
        // Don't report an earlier module's failure if the offered one has been loaded (it is on trial then), or if none is offered.
        ModuleTrial.HasUnreportedFailure &= isOffered && ModuleTrial.IdOnTrial == null;
        if (isOffered && ModuleTrial.IdOnTrial == null && File.Exists(ModuleTrial.KeptPath))
        {
            id = ModuleTrial.KeptId;
            if (!ModuleTrial.IsRefused(id) && TryDownloaded(ModuleTrial.KeptPath, id) is { } problem)
                TolDebug.LogError("[HotfixLoader] The last good rules can't be used any more", problem.Message);
        }
        if (ModuleTrial.IdOnTrial == null)
            Use(ShippedPath, FileUtil.GetFileCheckSum(ShippedPath), static () => LogicModule.LoadShipped(ShippedPath));
        if (ModuleTrial.HasUnreportedFailure)
            TolRestAPI.ShowErrorMessageAndForceReload(isHandleLoading: false, "Error/LogicModule");
        ModuleTrial.HasUnreportedFailure = false;
        isModuleOffered = isOffered;
        OnInit(root, db);
    }

    /// <summary>
    /// Rejects a module on trial after an error, but only until the garden has started: later errors are tolerated, because they may
    /// concern just one button.
    /// </summary>
    internal void OnModuleError()
    {
        if (!ModuleTrial.HasStarted)
            GiveUpTrial();
    }

    /// <summary>
    /// Rejects the module on trial, because the game can't be played with it, and restarts the game. Returns false if no module is on
    /// trial.
    /// </summary>
    internal bool GiveUpTrial()
    {
        if (ModuleTrial.IdOnTrial == null)
            return false;
        // At the first failure, lock saving, because the module may have left the garden in a broken state.
        if (!isFailed)
            MetaManager.instance!.GetSubManager<PlayerDataSubManager>()!.IncSaveLock("RULES_FAILED");
        isFailed = true;
        return true;
    }

    /// <summary>Verifies and loads a downloaded module. Returns null if it runs, else the error.</summary>
    private static Exception? TryDownloaded(string module, string id)
    {
        try
        {
            // Read the file only once: another program could replace it after it has been verified.
            byte[] file = File.ReadAllBytes(module), signature = File.ReadAllBytes(module + ModuleSignature.Ending);
            if (!ModuleSignature.Fits(file, signature, ModuleSignature.PublicKey()!))
                throw new CryptographicException("It is not signed by us.");
            ModuleTrial.Begin(id);
            Use(module, MD5Util.CalculateMD5(file), () => LogicModule.LoadDownloaded(file, BundleVersionSubManager.GetBundleVersion()));
            return null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or BadImageFormatException or TypeLoadException
            or ReflectionTypeLoadException or MissingMemberException or ArgumentException or CryptographicException)
        {
            ModuleTrial.EndTrial();
            return e;
        }
    }

    private static void Use(string path, string checksum, Func<LogicModule> load)
    {
        if (LogicModule.Current == null || checksum != loadedChecksum)
        {
            TolDebug.Log("[HotfixLoader] Loading " + path);
            load();
        }
        (loadedPath, loadedChecksum) = (path, checksum);
    }
}
