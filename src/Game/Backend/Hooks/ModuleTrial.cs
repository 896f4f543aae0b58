namespace Tolvane;

/// <summary>
/// What is known of rules from outside: which ones failed, and which ones ran last. They are noted down before they run, and struck out
/// when the player closes the game or has played for a while. Errors of their own refuse them for good. Every other end may have been a
/// power cut: the first is forgiven, and after each further one in a row they rest for a day.
/// </summary>
internal static class ModuleTrial
{
    private const string RefusedKey = "REFUSED_MODULE", RunningKey = "MODULE_ON_TRIAL";

    /// <summary>With an id behind it, since when those rules rest, in minutes. 0 was forgiven.</summary>
    private const string EndedKey = "MODULE_NOT_CLOSED ";

    private const int MostRefused = 10, RestMinutes = 24 * 60;
    private const char Separator = '\n';

    /// <summary>A start of the program, and not one within it: what was on trial before was not closed.</summary>
    private static string? begunIn;

    /// <summary>When that was, in minutes. What rests then does so until the program ends, also where the clock is set right.</summary>
    private static int begunAt;

    /// <summary>What runs now and has not proved good yet; an id as <see cref="IdOf"/> makes it.</summary>
    internal static string? Running { get; private set; }

    /// <summary>It has brought the garden to the screen. From then on a single error says little against it.</summary>
    internal static bool IsStanding { get; set; }

    /// <summary>Some were refused or rest, and the player has not heard of it.</summary>
    internal static bool IsUntold { get; set; }

    /// <summary>The module that ran last, with its signature beside it, for when newer ones are refused.</summary>
    internal static string KeptPath => Path.Combine(DataPath.persistentDataPath, "rules", HotfixSubManager.DLL_PATH);

    /// <summary>Where none is kept, the id of nothing.</summary>
    internal static string KeptId => IdOf(FileUtil.GetFileCheckSum(KeptPath), FileUtil.GetFileCheckSum(KeptPath + ModuleSignature.Ending));

    private static string[] Refused => Preferences.GetString(RefusedKey).Split(Separator, StringSplitOptions.RemoveEmptyEntries);

    internal static string IdOf(string? moduleSum, string? signatureSum) =>
        $"{BundleVersionSubManager.GetBundleVersion()} {moduleSum} {signatureSum}";

    /// <summary>A clock that was set back by more than a day rests nothing any longer.</summary>
    internal static bool IsRefused(string id) =>
        Refused.Contains(id) || Math.Abs(begunAt - Preferences.GetInt(EndedKey + id)) < RestMinutes;

    internal static void CloseFormer()
    {
        (Running, IsStanding) = (null, false);
        string ended = Preferences.GetString(RunningKey);
        Preferences.DeleteKey(RunningKey);
        if (begunIn == DataPath.persistentDataPath)
            return;
        (begunIn, begunAt) = (DataPath.persistentDataPath, (int)(ServerTime.Unix / 60));
        if (ended == "")
            return;
        IsUntold = Preferences.HasKey(EndedKey + ended);
        Preferences.SetInt(EndedKey + ended, IsUntold ? begunAt : 0);
    }

    internal static void Begin(string id)
    {
        (Running, IsStanding) = (id, false);
        Preferences.SetString(RunningKey, id);
    }

    /// <param name="isTold">Rules for players of another version are nobody's business here.</param>
    internal static void Refuse(string id, bool isTold = true)
    {
        Preferences.SetString(RefusedKey, string.Join(Separator, Refused.Append(id).Distinct().TakeLast(MostRefused)));
        Preferences.DeleteKey(RunningKey);
        Running = null;
        IsUntold |= isTold;
    }

    internal static void Pass()
    {
        Preferences.DeleteKey(EndedKey + Running);
        Preferences.DeleteKey(RunningKey);
        Running = null;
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
