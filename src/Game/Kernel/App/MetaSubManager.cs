using Lantern;

namespace Tolvane;

public enum InitState { None = 0, ReadyToInit = 1, Initialized = 2 }

/// <summary>
/// A service that lives as long as the application root. After a call of <see cref="Initialize"/>, it is initialised as soon as everything
/// that it depends on is ready. From then on, <see cref="OnUpdateFourFPS"/> is called about four times a second.
/// </summary>
public abstract class MetaSubManager
{
    private readonly Dictionary<string, int> m_numApiCalls = [];
    private Ticker tickFourFPS = Ticker.FourFPS;

    protected InitState m_initState = InitState.None;

    /// <summary>The player ID of the save that the service was initialised with; null without a save.</summary>
    protected string? m_initPlayerDataPID;

    public Action? onInitialized;

    public virtual void OnStart() { }

    public virtual void OnEnable() { }

    public virtual void OnDisable() { }

    public virtual bool IsInit() => m_initState == InitState.Initialized;

    public virtual void Initialize(MetaManager root, dbPlayer? db)
    {
        m_initState = InitState.ReadyToInit;
        if (IsReadyToInit(root, db))
            OnInit(root, db);
    }

    public virtual void OnInit(MetaManager root, dbPlayer? db)
    {
        m_initState = InitState.Initialized;
        m_initPlayerDataPID = db?.pid;
        onInitialized?.Invoke();
    }

    public virtual bool IsReadyToInit(MetaManager root, dbPlayer? db) =>
        IsReadyToInitChecks(root, db, isCheckAccount: true, isCheckPlayerData: true);

    public virtual void OnUpdate(MetaManager root, dbPlayer? db)
    {
        if (m_initState == InitState.None)
            return;
        if (IsReadyToInit(root, db))
        {
            OnInit(root, db);
            return;
        }
        if (m_initState == InitState.Initialized && tickFourFPS.Advance(Clock.Delta, out float elapsed))
            OnUpdateFourFPS(root, elapsed);
    }

    public virtual void OnApplicationPause() { }

    public virtual void OnApplicationResume() { }

    public virtual void OnDestroy() { }

    public virtual void OnUpdateFourFPS(MetaManager root, float deltaTime) { }

    public bool IsReadyToInitChecks(MetaManager root, dbPlayer? db, bool isCheckAccount, bool isCheckPlayerData) =>
        m_initState == InitState.ReadyToInit
        && (root.GetSubManager<BundleVersionSubManager>()?.IsInit() ?? false)
        && (!isCheckAccount || (root.GetSubManager<AccountSubManager>()?.IsInit() ?? false))
        && (!isCheckPlayerData || db != null)
        && !HasOngoingApi();

    public bool HasOngoingApi() => m_numApiCalls.Count > 0;

    /// <summary>
    /// Makes the service initialise again, as soon as <see cref="IsReadyToInit"/> returns true. Does nothing before
    /// <see cref="Initialize"/>.
    /// </summary>
    public void SetDirty()
    {
        if (m_initState > InitState.None)
            m_initState = InitState.ReadyToInit;
    }

    // These methods count the operations in progress, mostly backend calls. The lock ID names the kind of operation.

    public void NumApiCallsInc(string lockId) => m_numApiCalls[lockId] = NumApiCalls(lockId) + 1;

    public void NumApiCallsDec(string lockId, int amt = 1)
    {
        if (!m_numApiCalls.TryGetValue(lockId, out int count))
            return;
        if (count > amt)
            m_numApiCalls[lockId] = count - amt;
        else
            m_numApiCalls.Remove(lockId);
    }

    public int NumApiCalls(string lockId) => m_numApiCalls.GetValueOrDefault(lockId);
}
