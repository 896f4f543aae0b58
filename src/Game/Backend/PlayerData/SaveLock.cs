namespace Tolvane;

/// <summary>
/// Prevents saving and sending while it is held, so that a change of several steps is saved as a whole. Releasing the last lock saves at
/// once.
/// </summary>
public readonly struct SaveLock : IDisposable
{
    private readonly PlayerDataSubManager? saves;
    private readonly string key;

    public SaveLock(string key)
    {
        this.key = key;
        saves = MetaManager.instance?.GetSubManager<PlayerDataSubManager>();
        saves?.IncSaveLock(key);
    }

    public void Dispose() => saves?.DecSaveLock(key);
}
