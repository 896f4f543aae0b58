/*
 * Counts down on each update and sends a debug query when the time is up. The reply restarts the
 * countdown and, unless it is an error, goes to a handler that Hook finds by name. NumApiCallsInc
 * and NumApiCallsDec must stay paired around the call.
 */
namespace Tolvane;

/// <summary>Polls the backend for debug commands every five seconds, for players for whom the backend has enabled debug tools.</summary>
public class TolDebugSubManager : MetaSubManager
{
    private const string DebugQuery = "DebugQuery";
    private const float SecBetweenChecks = 5;

    private float nextCheck = SecBetweenChecks;

    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) =>
        base.IsReadyToInit(root, db) && root.GetSubManager<HotfixSubManager>()!.IsInit();

    public override void OnUpdateFourFPS(MetaManager root, float deltaTime)
    {
        // A missing config counts as disabled. The countdown stands still while the tools are
        // disabled or a call is running.
        string? player = root.GetSubManager<PlayerDataSubManager>()?.GetDbPlayer()?.pid;
        if (HasOngoingApi() || ClientConfig.config?.IsDebugToolsEnabled(player) != true)
            return;
        nextCheck -= deltaTime;
        if (nextCheck > 0)
            return;
        NumApiCallsInc(DebugQuery);
        ServerDebugCheck((error, result) =>
        {
            NumApiCallsDec(DebugQuery);
            // Restarting here, not when sending, measures the pause from the reply, however slow
            // it was.
            nextCheck = SecBetweenChecks;
            if (TolRestAPI.IsValidErr(error))
                TolDebug.Log("[TolDebugSubManager].ServerDebugCheck error: " + error);
            else
                Hook.Named("Tolvane.Util.TolDebugSubManagerExt", "ProcessDebugCheck").Call(this, result!);
        });
    }

    public void ServerDebugCheck(ApiDoneCallback doneCallback)
    {
        if (IsInit())
            TolRestAPI.instance.InvokeRestAPI(new APICall("Debug", new() { ["action"] = "query" }, doneCallback) { isVerbose = false });
    }
}
