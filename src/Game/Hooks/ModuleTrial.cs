namespace Tolvane;

/// <summary>
/// Blocks downloaded modules that fail. A module is rejected for good if it can't be loaded or the game can't be played with it. To notice
/// crashes, the module's ID is stored before it runs, and removed when the player closes the game or has played for ten minutes. If a start
/// finds an ID, either the module has crashed the program or the power has failed. So the first time is ignored, and each further time in a
/// row blocks the module for a day.
/// </summary>
internal static class ModuleTrial
{
    private const string RefusedKey = "REFUSED_MODULE", RunningKey = "MODULE_ON_TRIAL";

    /// <summary>
    /// Prefix of a preference key, followed by a module's ID. The value is the time at which the module was blocked, in minutes since 1970,
    /// or 0 if it has only crashed once and isn't blocked.
    /// </summary>
    private const string BlockedSinceKey = "MODULE_NOT_CLOSED ";

    private const int MostRefused = 10, BlockedMinutes = 24 * 60;
    private const char Separator = '\n';

    /// <summary>
    /// Data folder that was already checked for a crash of the last run, so that a restart within the process isn't taken for a crash. The
    /// path is needed because tests use several folders in one process.
    /// </summary>
    private static string? checkedFolder;

    /// <summary>
    /// Time of the program's start, in minutes since 1970. Modules still blocked at that time stay blocked until the program ends.
    /// </summary>
    private static int checkedAt;

    /// <summary>ID of the module on trial, as made by <see cref="IdOf"/>; null if no module is on trial.</summary>
    internal static string? IdOnTrial { get; private set; }

    /// <summary>Whether the module on trial has brought the garden to the screen. From then on a single error doesn't reject it.</summary>
    internal static bool HasStarted { get; set; }

    /// <summary>Whether a module was rejected or blocked and the player hasn't been told yet.</summary>
    internal static bool HasUnreportedFailure { get; set; }

    /// <summary>
    /// Copy of the last downloaded module that worked, with its signature beside it. It is used if newer ones are rejected.
    /// </summary>
    internal static string KeptPath => Path.Combine(DataPath.persistentDataPath, "rules", HotfixSubManager.DLL_PATH);

    /// <summary>ID of the module at <see cref="KeptPath"/>. If there is none, the ID contains no checksums and matches no module.</summary>
    internal static string KeptId => IdOf(FileUtil.GetFileCheckSum(KeptPath), FileUtil.GetFileCheckSum(KeptPath + ModuleSignature.Ending));

    private static string[] Refused => Preferences.GetString(RefusedKey).Split(Separator, StringSplitOptions.RemoveEmptyEntries);

    internal static string IdOf(string? moduleSum, string? signatureSum) =>
        $"{BundleVersionSubManager.GetBundleVersion()} {moduleSum} {signatureSum}";

    /// <summary>
    /// Whether the module is rejected, or blocked for a day after crashes. Setting the clock back by more than a day ends the block.
    /// </summary>
    internal static bool IsRefused(string id) =>
        Refused.Contains(id) || Math.Abs(checkedAt - Preferences.GetInt(BlockedSinceKey + id)) < BlockedMinutes;

    internal static void CheckLastRun()
    {
        (IdOnTrial, HasStarted) = (null, false);
        string ended = Preferences.GetString(RunningKey);
        Preferences.DeleteKey(RunningKey);
        if (checkedFolder == DataPath.persistentDataPath)
            return;
        (checkedFolder, checkedAt) = (DataPath.persistentDataPath, (int)(ServerTime.Unix / 60));
        if (ended == "")
            return;
        HasUnreportedFailure = Preferences.HasKey(BlockedSinceKey + ended);
        Preferences.SetInt(BlockedSinceKey + ended, HasUnreportedFailure ? checkedAt : 0);
    }

    internal static void Begin(string id)
    {
        (IdOnTrial, HasStarted) = (id, false);
        Preferences.SetString(RunningKey, id);
    }

    /// <param name="isReportDue">Whether to tell the player. False if the module was built for another version of the game.</param>
    internal static void Refuse(string id, bool isReportDue = true)
    {
        Preferences.SetString(RefusedKey, string.Join(Separator, Refused.Append(id).Distinct().TakeLast(MostRefused)));
        Preferences.DeleteKey(RunningKey);
        IdOnTrial = null;
        HasUnreportedFailure |= isReportDue;
    }

    internal static void EndTrial()
    {
        Preferences.DeleteKey(BlockedSinceKey + IdOnTrial);
        Preferences.DeleteKey(RunningKey);
        IdOnTrial = null;
    }

    /// <summary>Keeps a copy of a module that worked. Null deletes the copy, for when the backend offers only the shipped module.</summary>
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
