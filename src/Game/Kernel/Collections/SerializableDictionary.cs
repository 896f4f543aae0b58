namespace Tolvane;

/// <summary>A dictionary for stored records. Its exceptions for missing and duplicate keys contain the key.</summary>
public class SerializableDictionary<TKey, TValue> : Dictionary<TKey, TValue>, ICollection<KeyValuePair<TKey, TValue>> where TKey : notnull
{
    public SerializableDictionary() { }

    public SerializableDictionary(IEqualityComparer<TKey> comparer) : base(comparer) { }

    public SerializableDictionary(int capacity, IEqualityComparer<TKey>? comparer = null) : base(capacity, comparer) { }

    public SerializableDictionary(IDictionary<TKey, TValue> dictionary, IEqualityComparer<TKey>? comparer = null) : base(dictionary,
        comparer)
    { }

    /// <summary>A copy, so that callers can change the dictionary while they enumerate it.</summary>
    public new TKey[] Keys => [.. base.Keys];

    public new TValue[] Values => [.. base.Values];

    /// <summary>Returns the value of a key, or the default if the key is missing.</summary>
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

    /// <summary>Removes the entry with the pair's key, whatever its value is.</summary>
    public bool Remove(KeyValuePair<TKey, TValue> pair) => Remove(pair.Key);

    public Dictionary<TKey, TValue> AsDictionary() => new(this);
}
