namespace Tolvane.Merrowdale.Model;

/// <summary>Stores values of any type by key.</summary>
public interface IDataStore
{
    T GetDataStoreValue<T>(string key, T defaultValue);

    void SetDataStoreValue(string key, object value);
}

/// <summary>Saved state of one kind of event. It is reset when the next event of the kind starts.</summary>
public abstract class EventDataManager<T> : AuxDataManager<T>, IDataStore where T : EventDataManager<T>
{
    [Stored] private Dictionary<string, object>? dataStore = [];

    public string? eventId;

    /// <summary>Whether the player has opened the event's screen.</summary>
    public bool wasEventOpened;

    public ResourceManager resourceManager = new();

    public virtual void ResetToNewEvent(string eventId)
    {
        (this.eventId, wasEventOpened) = (eventId, false);
        resourceManager = new ResourceManager();
        ResetDataStore();
    }

    public T1 GetDataStoreValue<T1>(string key, T1 defaultValue) => dataStore.Get(key, defaultValue);

    public void SetDataStoreValue(string key, object value) => (dataStore ??= [])[key] = value;

    public void ResetDataStore() => (dataStore ??= []).Clear();
}
