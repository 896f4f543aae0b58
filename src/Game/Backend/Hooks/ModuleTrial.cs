namespace Tolvane;

/// <summary>
/// What is known of rules from outside: which ones failed, and which ones ran last. They are noted down before they run, and struck out
/// when the player closes the game or has played for a while. So those that end a start, with an error, a frozen window or the whole
/// program, get no second one, and those that end the game later get no third.
/// </summary>
internal static class ModuleTrial
{
    private const string RefusedKey = "REFUSED_MODULE", RunningKey = "MODULE_ON_TRIAL", StandingKey = "MODULE_SHOWS_GARDEN",
        LeftKey = "MODULE_LEFT_EARLY";

    private const int MostRefused = 10;
    private const char Separator = '\n';

    /// <summary>A start of the program, and not one within it: what was on trial before has failed.</summary>
    private static string? begunIn;

    /// <summary>What runs now and has not proved good yet; an id as <see cref="IdOf"/> makes it.</summary>
    internal static string? Running { get; private set; }

    /// <summary>It has brought the garden to the screen. From then on a single error says little against it.</summary>
    internal static bool IsStanding { get; private set; }

    /// <summary>Some were refused, and the player has not heard of it.</summary>
    internal static bool IsUntold { get; set; }

    /// <summary>The module that ran last, with its signature beside it, for when newer ones are refused.</summary>
    internal static string KeptPath => Path.Combine(DataPath.persistentDataPath, "rules", HotfixSubManager.DLL_PATH);

    /// <summary>Where none is kept, the id of nothing.</summary>
    internal static string KeptId => IdOf(FileUtil.GetFileCheckSum(KeptPath), FileUtil.GetFileCheckSum(KeptPath + ModuleSignature.Ending));

    private static string[] Refused => Preferences.GetString(RefusedKey).Split(Separator, StringSplitOptions.RemoveEmptyEntries);

    internal static string IdOf(string? moduleSum, string? signatureSum) =>
        $"{BundleVersionSubManager.GetBundleVersion()} {moduleSum} {signatureSum}";

    internal static bool IsRefused(string id) => Refused.Contains(id);

    internal static void CloseFormer()
    {
        (Running, IsStanding) = (null, false);
        if (begunIn == DataPath.persistentDataPath)
            return;
        begunIn = DataPath.persistentDataPath;
        if (Preferences.GetString(RunningKey) is not { Length: > 0 } failed)
            return;
        // Those that have shown a garden may have met with a power cut.
        if ((failed == KeptId || failed == Preferences.GetString(StandingKey)) && Preferences.GetString(LeftKey) != failed)
            Forgive(failed);
        else
            Refuse(failed);
    }

    internal static void Begin(string id)
    {
        (Running, IsStanding) = (id, false);
        Preferences.SetString(RunningKey, id);
    }

    internal static void Stand()
    {
        IsStanding = true;
        if (Running is { } id)
            Preferences.SetString(StandingKey, id);
    }

    internal static void Refuse(string id)
    {
        Preferences.SetString(RefusedKey, string.Join(Separator, Refused.Append(id).Distinct().TakeLast(MostRefused)));
        Preferences.DeleteKey(RunningKey);
        (Running, IsUntold) = (null, true);
    }

    internal static void Pass()
    {
        Running = null;
        foreach (string key in (string[])[RunningKey, StandingKey, LeftKey])
            Preferences.DeleteKey(key);
    }

    /// <summary>
    /// The player closes the game on the way to the garden. Once that may be chance; the second time nothing seems to go on.
    /// </summary>
    internal static void Leave()
    {
        if (Running is { } id && (id == KeptId || Preferences.GetString(LeftKey) != id))
            Forgive(id);
    }

    private static void Forgive(string id)
    {
        Preferences.SetString(LeftKey, id);
        Preferences.DeleteKey(RunningKey);
    }

    /// <summary>Keeps a module that has proved good, or none where the shipped one is good enough.</summary>
    internal static void Keep(string? module)
    {
        if (module == KeptPath)
            return;
        foreach (string ending in (string[])["", ModuleSignature.Ending])
        {
            if (module == null)
                FileUtil.SafeDeleteFile(KeptPath + ending);
            else if (FileUtil.GetFileCheckSum(module + ending) != FileUtil.GetFileCheckSum(KeptPath + ending))
                SafeFile.TryWrite(KeptPath + ending, File.ReadAllBytes(module + ending));
        }
    }
}
