/*
 * Wraps a StringBuilder whose number overloads format with DeviceLocale.Numbers, read at each
 * call. The Append methods return the same instance for chaining; take the text with ToString
 * before Dispose empties the builder.
 */
using System.Text;

namespace Tolvane;

/// <summary>
/// A pooled string builder that formats numbers for the player. Get one in a using statement, which returns it to the pool.
/// </summary>
public sealed class StringBuild : IDisposable
{
    private readonly StringBuilder m_builder = new();

    public static StringBuild Get() => ObjectPool<StringBuild>.Get();

    public StringBuild Append(bool value) { m_builder.Append(value); return this; }

    /// <summary>
    /// Whole numbers get no group separators here: 12345 stays "12345" in any region.
    /// </summary>
    public StringBuild Append(int value) { m_builder.Append(DeviceLocale.Numbers, $"{value}"); return this; }

    public StringBuild Append(long value) { m_builder.Append(DeviceLocale.Numbers, $"{value}"); return this; }

    public StringBuild Append(ulong value) { m_builder.Append(DeviceLocale.Numbers, $"{value}"); return this; }

    public StringBuild Append(char value) { m_builder.Append(value); return this; }

    /// <summary>
    /// The region shows in the decimal separator: 1.5 becomes "1,5" for "de".
    /// </summary>
    public StringBuild Append(float value) { m_builder.Append(DeviceLocale.Numbers, $"{value}"); return this; }

    public StringBuild Append(string? value) { m_builder.Append(value); return this; }

    /// <summary>
    /// Numbers passed as objects also follow the region; null adds nothing.
    /// </summary>
    public StringBuild Append(object? value) { m_builder.Append(DeviceLocale.Numbers, $"{value}"); return this; }

    /// <summary>
    /// Group separators need a format such as {0:N0}, which gives "12.345" for "de".
    /// </summary>
    public StringBuild AppendFormat(string format, params object?[] arguments)
    {
        m_builder.AppendFormat(DeviceLocale.Numbers, format, arguments);
        return this;
    }

    public bool IsEmpty() => m_builder.Length == 0;

    public void Clear() => m_builder.Clear();

    public override string ToString() => m_builder.ToString();

    public void Dispose()
    {
        // Cleared before the release, so that the next user doesn't start with old text.
        m_builder.Clear();
        ObjectPool<StringBuild>.Release(this);
    }
}
