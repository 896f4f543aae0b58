namespace Tolvane;

/// <summary>Asks the backend whether it has something to say: every few minutes, and every few seconds while it allows debug actions for this player.</summary>
public class TolDebugSubManager : MetaSubManager
{
    private const string DebugQuery = "DebugQuery";
    private const float SecBetweenChecks = 5, SecBetweenNews = 300;

    private float nextCheck = SecBetweenChecks;

    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) => base.IsReadyToInit(root, db) && root.GetSubManager<HotfixSubManager>()!.IsInit();

    public override void OnUpdateFourFPS(MetaManager root, float deltaTime)
    {
        nextCheck -= deltaTime;
        if (nextCheck > 0 || HasOngoingApi())
            return;
        NumApiCallsInc(DebugQuery);
        ServerDebugCheck((error, result) =>
        {
            NumApiCallsDec(DebugQuery);
            nextCheck = ClientConfig.config?.IsDebugToolsEnabled(root.GetSubManager<PlayerDataSubManager>()?.GetDbPlayer()?.pid) == true ? SecBetweenChecks : SecBetweenNews;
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
