/*
 * Loads one static data file in two steps and gives access to its content. Load_Deserialize turns
 * the bytes into data, then Load_Setup finishes the work; loadState records how far this came.
 * StaticData.LoadFolder runs the first step in parallel and the second for one model after the
 * other, so work that touches shared state belongs in Load_Setup. The list classes add search, by
 * predicate or through an id index.
 */
using Lantern;

namespace Tolvane;

public enum StaticDataLoadState { Initial = 0, LoadDeserialized = 1, LoadSetupDone = 2, Error = 3 }

public interface IStaticDataModel
{
    void Reset();

    StaticDataLoadState GetLoadState();

    void Load_Deserialize(byte[] bytes);

    void Load_Setup();

    object? GetData();
}

/// <summary>The content of one static data file.</summary>
public abstract class StaticDataModel<T> : IStaticDataModel where T : class
{
    protected StaticDataLoadState loadState = StaticDataLoadState.Initial;

    public T? data { get; protected set; }

    /// <summary>Why the file could not be read.</summary>
    public string? LoadError { get; private set; }

    /// <summary>
    /// Exceptions from reading don't reach the caller: they end up in LoadError and the Error
    /// state, which the caller has to check.
    /// </summary>
    public void Load_Deserialize(byte[] bytes)
    {
        try
        {
            Load_Deserialize_Impl(bytes);
        }
        catch (Exception e)
        {
            LoadError = $"{GetType().Name} loading error: {e.Message}";
            loadState = StaticDataLoadState.Error;
            Log.Error(LoadError);
        }
    }

    public virtual void Load_Setup()
    {
        // A model in the Error state stays there, so LoadFolder still sees the failure after
        // setup.
        if (loadState == StaticDataLoadState.LoadDeserialized)
            loadState = StaticDataLoadState.LoadSetupDone;
    }

    public abstract void Reset();

    public StaticDataLoadState GetLoadState() => loadState;

    public object? GetData() => data;

    /// <summary>
    /// An override must set loadState to LoadDeserialized itself, or Load_Setup won't move on to
    /// LoadSetupDone.
    /// </summary>
    protected virtual void Load_Deserialize_Impl(byte[] bytes)
    {
        data = (T?)SerializerUtil.Deserialize(typeof(T), bytes);
        loadState = StaticDataLoadState.LoadDeserialized;
    }
}

/// <summary>A file with one record.</summary>
public abstract class SingleDataModel<T> : StaticDataModel<T> where T : class
{
    public override void Reset() => data = null;
}

/// <summary>A file with a list of records in a fixed order.</summary>
public abstract class ListDataModel<T> : StaticDataModel<List<T>> where T : class
{
    public IReadOnlyList<T> All => data ?? [];

    public List<T> FindAll(Predicate<T> match) => data?.FindAll(match) ?? [];

    public override void Reset() => data = [];
}

/// <summary>A list whose records are found by id.</summary>
public abstract class TemplateListModel<T>(Func<T, string?> getId) : ListDataModel<T> where T : class
{
    private Dictionary<string, T>? dataByDict;

    public T? GetByID(string? id)
    {
        if (id == null)
            return null;
        // The index is built at the first lookup with an id, so a doubled id shows up only then
        // and not during loading.
        dataByDict ??= BuildIndex();
        return dataByDict.GetValueOrDefault(id);
    }

    /// <summary>Built aside: a doubled id leaves no half-made index behind.</summary>
    private Dictionary<string, T> BuildIndex()
    {
        var index = new Dictionary<string, T>();
        foreach (T record in All)
            if (!index.TryAdd(getId(record)!, record))
                throw new InvalidOperationException($"{GetType().Name} holds \"{getId(record)}\" twice.");
        return index;
    }
}
