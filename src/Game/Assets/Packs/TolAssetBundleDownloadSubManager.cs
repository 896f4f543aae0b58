namespace Tolvane;

/// <summary>Brings asset packs that are missing or newer at the backend.</summary>
public class TolAssetBundleDownloadSubManager : MetaSubManager
{
    /// <summary>Whether the checksum of every pack is tested in this run, also of those that were good before.</summary>
    public static bool IsForceCheckMD5 { get; private set; } = Preferences.GetInt("FORCE_CHECK_MD5") == 1;

    public static void SetForceCheckMD5(bool isForce)
    {
        IsForceCheckMD5 |= isForce;
        Preferences.SetInt("FORCE_CHECK_MD5", isForce ? 1 : 0);
    }

    /// <summary>All that a start needs comes with the game.</summary>
    public bool IsDoneDownloadingRequired() => true;
}
