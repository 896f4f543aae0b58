namespace Tolvane;

/// <summary>Starts crash reports once the player is known. They are a file on this computer, so nobody has to be asked.</summary>
public class TolFirebaseBridgeSubManager : MetaSubManager
{
    public override void OnInit(MetaManager root, dbPlayer? db)
    {
        TolCrashlytics.EnableReporting(db?.pid, BundleVersionSubManager.GetBundleVersion());
        base.OnInit(root, db);
    }
}
