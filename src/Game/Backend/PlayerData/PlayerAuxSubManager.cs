using Lantern;

namespace Tolvane;

/// <summary>
/// Keeps a copy of the player's data that only the backend writes: name, races, rooms. The logic module requests changes as
/// named actions. Only one call of each action runs at a time: equal requests share its reply, others wait in a queue.
/// </summary>
public class PlayerAuxSubManager : MetaSubManager
{
    private const float UsualTimeout = 3.5f;

    private readonly Dictionary<string, List<AuxRequest>> requests = [];
    private dbPlayerAux? document;

    private static PlayerDataSubManager? Saves => MetaManager.instance?.GetSubManager<PlayerDataSubManager>();

    /// <summary>Returns the data of the account that is signed in; null before the first reply.</summary>
    public dbPlayerAux? GetDbPlayerAux() =>
        document?.pid != null && document.pid == MetaManager.instance?.GetSubManager<AccountSubManager>()?.GetCurTolAuthClient()?.pid
            ? document
            : null;

    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) => false;

    public override void Initialize(MetaManager root, dbPlayer? db)
    {
        base.Initialize(root, db);
        // Without a save, the player is about to choose one.
        if (db != null)
            ServerList(() => OnInit(root, db));
    }

    public void ServerList(Action doneCallback) => ServerGeneric("list", _ => doneCallback(), isAddDbPlayerData: false);

    public void ServerGeneric(string actionName, Action<Dictionary<string, object?>> doneCallback, bool isAddDbPlayerData,
        params KeyValuePair<string, object?>[]? values) =>
        ServerGeneric(actionName, doneCallback, null, isAddDbPlayerData, UsualTimeout, values);

    public void ServerGeneric(string actionName, Action<Dictionary<string, object?>> doneCallback, bool isAddDbPlayerData, float minTimeout,
        params KeyValuePair<string, object?>[]? values) =>
        ServerGeneric(actionName, doneCallback, null, isAddDbPlayerData, minTimeout, values);

    public void ServerGeneric(string actionName, Action<Dictionary<string, object?>> doneCallback, Func<string, bool>? errorHandler,
        bool isAddDbPlayerData, params KeyValuePair<string, object?>[]? values) =>
        ServerGeneric(actionName, doneCallback, errorHandler, isAddDbPlayerData, UsualTimeout, values);

    public void OnSyncError() => Saves?.OnSyncError();

    private void ServerGeneric(string actionName, Action<Dictionary<string, object?>> doneCallback, Func<string, bool>? errorHandler,
        bool isAddDbPlayerData, float minTimeout, KeyValuePair<string, object?>[]? values)
    {
        var payload = new Dictionary<string, object?>
        {
            ["action"] = actionName,
            ["eventGrpFlag"] = ConfigUtil.GetEventGrpFlag_Monetize2()
        };
        foreach ((string key, object? value) in values ?? [])
            payload.Add(key, value);
        var request = new AuxRequest(payload, isAddDbPlayerData, minTimeout) { Callbacks = { doneCallback }, ErrorHandler = errorHandler };

        if (!requests.TryGetValue(actionName, out List<AuxRequest>? waiting))
            requests[actionName] = waiting = [];
        TolRestAPI.instance.ShowErrorsSoon();
        if (waiting.Find(request.IsSame) is { } same)
            same.Join(request);
        else
            waiting.Add(request);
        if (NumApiCalls(actionName) == 0)
            SendFirst(actionName, waiting);
    }

    private void SendFirst(string actionName, List<AuxRequest> waiting)
    {
        AuxRequest request = waiting[0];
        NumApiCallsInc(actionName);
        long? revision = GetDbPlayerAux()?.playerAuxData?.revision;
        TolRestAPI.instance.InvokeRestAPI(request.ToCall(revision, () => Saves?.GetDbPlayer(), (error, reply) =>
        {
            NumApiCallsDec(actionName);
            // A conflict with another device's save is resolved by restarting the game, so the request's error handler isn't called. If the
            // save is too large to be sent, a restart wouldn't help: the handler then gets the conflict like any other error.
            bool isConflict = error == nameof(APIError.ConditionalUpdateError) && Saves?.IsTooLarge != true;
            // After an unhandled error, the request stays first in the queue. It is sent again as soon as the client makes another request
            // with this action name.
            if (TolRestAPI.IsValidErr(error) && (isConflict || request.ErrorHandler?.Invoke(error!) != true))
            {
                request.ErrorHandler = null;
                OnError(error!);
                return;
            }
            waiting.Remove(request);
            if (!TolRestAPI.IsValidErr(error) && !TryAdopt(reply!))
                return;
            if (waiting.Count > 0)
                SendFirst(actionName, waiting);
            if (TolRestAPI.IsValidErr(error))
                return;
            foreach (Action<Dictionary<string, object?>> callback in request.Callbacks)
                callback(reply!);
        }));
    }

    /// <summary>
    /// Takes over the data in the reply. If they are older than those of this run, the backend's database was lost or restored from a
    /// backup: restarts the game, which sends the newer data, and returns false.
    /// </summary>
    private bool TryAdopt(Dictionary<string, object?> reply)
    {
        if (uint.TryParse(reply.GetValueOrDefault("tollock")?.ToString(), out uint tollock))
            Saves?.GetDbPlayer()?.UpdateTolLock(tollock);
        if (JsonUtil.Deserialize<dbPlayerAux>(reply, "dbPlayerAux") is not { pid: not null } latest)
            return true;
        if (document?.pid == latest.pid && document.playerAuxData?.revision > latest.playerAuxData?.revision)
        {
            Log.Warning("The backend has an older name, race and rooms: the game restarts and sends its own");
            MetaManager.instance?.ForceReloadGame();
            // The reply to another request would restart the game once more.
            TolRestAPI.ForgetCalls();
            return false;
        }
        document = latest;
        LocalSaves.SaveAux(latest.pid, JsonUtil.Serialize(reply["dbPlayerAux"]), latest.playerAuxData?.revision ?? 0);
        return true;
    }

    private void OnError(string error)
    {
        if (error == nameof(APIError.ConditionalUpdateError))
            OnSyncError();
        else if (!TolRestAPI.HandleTypicalErrors(error, isHandleAll: false))
            SystemDialog.ShowAndRestart("Error/Login");
    }
}
