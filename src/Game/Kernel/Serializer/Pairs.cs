namespace Tolvane;

/// <summary>A key with a value of any type.</summary>
public class KeyValueGeneric
{
    public string key = "";
    public object? value;

    public static KeyValueGeneric Create(string key, object? value) => new() { key = key, value = value };
}

/// <summary>A key with a whole number.</summary>
public class StringIntPair
{
    public string key = "";
    public int value;

    public static StringIntPair Create(string key, int value) => new() { key = key, value = value };
}
