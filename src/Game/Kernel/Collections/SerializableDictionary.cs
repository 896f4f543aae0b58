namespace Tolvane;

/// <summary>A dictionary for records: it is stored with its pairs in order, and says what went wrong in words of its own.</summary>
public class SerializableDictionary<TKey, TValue> : Dictionary<TKey, TValue>, ICollection<KeyValuePair<TKey, TValue>> where TKey : notnull
{
    public SerializableDictionary() { }

    public SerializableDictionary(IEqualityComparer<TKey> comparer) : base(comparer) { }

    public SerializableDictionary(int capacity, IEqualityComparer<TKey>? comparer = null) : base(capacity, comparer) { }

    public SerializableDictionary(IDictionary<TKey, TValue> dictionary, IEqualityComparer<TKey>? comparer = null) : base(dictionary,
        comparer)
    { }

    /// <summary>As they are now: who walks them may change the dictionary.</summary>
    public new TKey[] Keys => [.. base.Keys];

    public new TValue[] Values => [.. base.Values];

    /// <summary>The value of a key, or another one where there is none.</summary>
    public TValue this[TKey key, TValue defaultValue] => TryGetValue(key, out TValue? value) ? value : defaultValue;

    public new TValue this[TKey key]
    {
        get => TryGetValue(key, out TValue? value) ? value : throw new KeyNotFoundException(key.ToString());
        set => base[key] = value;
    }

    public new void Add(TKey key, TValue value)
    {
        if (!TryAdd(key, value))
            throw new ArgumentException("Key already exists: " + key);
    }

    /// <summary>The key decides, whatever its value.</summary>
    public bool Remove(KeyValuePair<TKey, TValue> pair) => Remove(pair.Key);

    public Dictionary<TKey, TValue> AsDictionary() => new(this);
}
