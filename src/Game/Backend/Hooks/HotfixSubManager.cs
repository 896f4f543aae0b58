using System.Collections;
using System.Reflection;

namespace Tolvane;

/// <summary>Brings the logic module and hands calls to it. Code with types at hand uses <see cref="Hook"/> instead.</summary>
public class HotfixSubManager : MetaSubManager
{
    public const string DLL_PATH = "LogicProject.dll";

    private const string Url = "gamedata/" + DLL_PATH, SignatureUrl = Url + ModuleSignature.Ending;

    /// <summary>Checksums of newer rules that could not be used: the player hears of them once.</summary>
    private const string RefusedKey = "REFUSED_MODULE";

    /// <summary>Which file runs now: a restart of the game with the same one keeps it.</summary>
    private static string? loadedChecksum;

    /// <summary>The module that came with the game.</summary>
    public static string ShippedPath => Path.Combine(AppContext.BaseDirectory, DLL_PATH);

    public static HotfixSubManager? instance => MetaManager.instance?.GetSubManager<HotfixSubManager>();

    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) => false;

    public override void Initialize(MetaManager root, dbPlayer? db)
    {
        base.Initialize(root, db);
        root.StartRoutine(Load(root, db));
    }

    /// <summary>Calls a hook by its names alone; a missing type or method answers null.</summary>
    public object? Invoke(string type, string method, object? instance, params object?[]? param)
    {
        try
        {
            LogicModule module = LogicModule.Current ?? throw new InvalidOperationException("The logic module is not loaded yet");
            if (module.FindMethod(type, method, param?.Length ?? 0) is not { } target)
                return null;
            if (target.GetParameters().Zip(param ?? []).Any(static p => p.Second != null && !p.First.ParameterType.IsInstanceOfType(p.Second)))
                throw new ArgumentException("Parameter type mismatch");
            return target.Invoke(instance, BindingFlags.DoNotWrapExceptions, null, param, null);
        }
        catch (Exception fault) when (HookFault.Log(new HookRef(type, method), fault))
        {
            throw;
        }
    }

    /// <summary>Makes an object of a module class that derives from one of the host's classes.</summary>
    public static T New<T>(string typeName) where T : class =>
        (T)Activator.CreateInstance(LogicModule.Current?.FindType(typeName) ?? throw new InvalidOperationException($"The logic module has no class {typeName}."))!;

    private IEnumerator Load(MetaManager root, dbPlayer? db)
    {
        while (root.GetSubManager<StaticDataSubManager>()?.IsInit() != true)
            yield return null;
        TolFileDownloaderSubManager files = root.GetSubManager<TolFileDownloaderSubManager>()!;
        string? checksum = files.manifest!.GetChecksum(Url), signatureSum = files.manifest.GetChecksum(SignatureUrl), publicKey = ModuleSignature.PublicKey();
        string version = $"{BundleVersionSubManager.GetBundleVersion()} {checksum} {signatureSum}";
        bool isNewer = false;
        // Only what is signed, for a build that can tell, is worth fetching.
        if (signatureSum != null && publicKey != null && checksum != FileUtil.GetFileCheckSum(ShippedPath) && Preferences.GetString(RefusedKey) != version)
        {
            int waiting = 2;
            string? problem = null;
            files.CheckAndDownloadFile(Url, checksum, Arrived);
            files.CheckAndDownloadFile(SignatureUrl, signatureSum, Arrived);
            while (waiting > 0)
                yield return null;
            problem ??= TryNewer(files.tolFileStateWorker!, publicKey);
            isNewer = problem == null;
            if (problem != null)
            {
                TolDebug.LogError("[HotfixLoader] Failed to patch scripts", problem);
                Preferences.SetString(RefusedKey, version);
                TolRestAPI.ShowErrorMessageAndForceReload(isHandleLoading: false, "Error/LogicModule");
            }
            void Arrived(string? error)
            {
                waiting--;
                problem ??= error;
            }
        }
        if (!isNewer)
            Use(ShippedPath, LogicModule.LoadShipped);
        OnInit(root, db);
    }

    /// <summary>What keeps the fetched module from running, or null when it runs.</summary>
    private static string? TryNewer(TolFileStateWorker copies, string publicKey)
    {
        string module = copies.GetFileStateByRelativeUrl(Url)!.path, signature = copies.GetFileStateByRelativeUrl(SignatureUrl)!.path;
        try
        {
            if (!ModuleSignature.Fits(File.ReadAllBytes(module), File.ReadAllBytes(signature), publicKey))
                return "it is not signed by us";
            Use(module, static path => LogicModule.LoadForeign(File.ReadAllBytes(path), BundleVersionSubManager.GetBundleVersion()));
            return null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or BadImageFormatException or TypeLoadException or ReflectionTypeLoadException or MissingMemberException or ArgumentException)
        {
            return e.Message;
        }
    }

    private static void Use(string path, Func<string, LogicModule> load)
    {
        string checksum = FileUtil.GetFileCheckSum(path);
        if (LogicModule.Current != null && checksum == loadedChecksum)
            return;
        TolDebug.Log("[HotfixLoader] Loading " + path);
        load(path);
        loadedChecksum = checksum;
    }
}
