namespace Tolvane.StaticData;

/// <summary>
/// A file with a list of records in a fixed order. Indexes are built on first use and kept, since records never change. Grouped lookups
/// return shared lists, which callers must not change.
/// </summary>
public abstract class ListDataModel<T> : StaticDataModel<List<T>> where T : class
{
    public IReadOnlyList<T> All => data ?? [];

    public List<T> FindAll(Predicate<T> match) => data?.FindAll(match) ?? [];

    public override void Reset() => data = [];

    public override void SetValue(object? value) => (data ??= []).Add((T)value!);

    /// <summary>Reads the records. An empty list is read without the serializer, which would inspect all record classes first.</summary>
    protected override void Load_Deserialize_Impl(byte[] bytes)
    {
        if (!bytes.AsSpan().SequenceEqual("[]"u8))
        {
            base.Load_Deserialize_Impl(bytes);
            return;
        }
        data = [];
        loadState = StaticDataLoadState.LoadDeserialized;
    }

    /// <summary>Builds an index. Throws if a key occurs twice.</summary>
    protected Dictionary<TKey, T> IndexBy<TKey>(Func<T, TKey> keyOf) where TKey : notnull
    {
        var index = new Dictionary<TKey, T>();
        foreach (T record in All)
            if (!index.TryAdd(keyOf(record), record))
                throw new StaticDataFault(keyOf(record).ToString()!, $"{GetType().Name} holds \"{keyOf(record)}\" twice.");
        return index;
    }

    protected Dictionary<TKey, List<T>> GroupBy<TKey>(Func<T, TKey> keyOf) where TKey : notnull =>
        All.GroupBy(keyOf).ToDictionary(static g => g.Key, static g => g.ToList());
}

/// <summary>A list whose records are found by id.</summary>
public abstract class TemplateListModel<T>(Func<T, string> getId) : ListDataModel<T> where T : class
{
    private Dictionary<string, T>? dataByDict;

    public override void ExporterVerify() => IndexBy(getId);

    public T? GetByID(string? id) => id == null ? null : (dataByDict ??= IndexBy(getId)).GetValueOrDefault(id);
}
