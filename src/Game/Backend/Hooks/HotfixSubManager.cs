using System.Collections;
using System.Reflection;

namespace Tolvane;

/// <summary>Brings the logic module and hands calls to it. Code with types at hand uses <see cref="Hook"/> instead.</summary>
public class HotfixSubManager : MetaSubManager
{
    public const string DLL_PATH = "LogicProject.dll";

    private const string SignatureEnding = ".sig";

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
        MethodInfo? target = LogicModule.Current?.FindMethod(type, method, param?.Length ?? 0);
        if (target == null)
            return null;
        try
        {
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
        string path = ShippedPath;
        TolFileDownloaderSubManager files = root.GetSubManager<TolFileDownloaderSubManager>()!;
        string url = "gamedata/" + DLL_PATH;
        // Only a module with a signature is worth fetching.
        if (files.manifest!.GetChecksum(url + SignatureEnding) is { } signatureSum)
        {
            int waiting = 2;
            files.CheckAndDownloadFile(url, files.manifest.GetChecksum(url), _ => waiting--);
            files.CheckAndDownloadFile(url + SignatureEnding, signatureSum, _ => waiting--);
            while (waiting > 0)
                yield return null;
            if (files.tolFileStateWorker!.GetFileStateByRelativeUrl(url)?.path is { } newer && newer != ShippedPath && IsSigned(newer, files.tolFileStateWorker.GetFileStateByRelativeUrl(url + SignatureEnding)?.path))
                path = newer;
        }
        string checksum = FileUtil.GetFileCheckSum(path);
        if (LogicModule.Current == null || checksum != loadedChecksum)
        {
            TolDebug.Log("[HotfixLoader] Loading " + path);
            LogicModule.Load(File.ReadAllBytes(path));
            loadedChecksum = checksum;
        }
        OnInit(root, db);
    }

    private static bool IsSigned(string module, string? signature)
    {
        bool isSigned = File.Exists(module) && File.Exists(signature) && ModuleSignature.Fits(File.ReadAllBytes(module), File.ReadAllBytes(signature), BuildInfo.Read("module_key"));
        if (!isSigned)
            TolDebug.LogError("[HotfixLoader] The fetched logic module is not signed by us; the shipped one runs.");
        return isSigned;
    }
}
