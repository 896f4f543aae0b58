using System.IO.Compression;
using System.Text;

namespace Merrowdale.LocalBackend.Saves;

/// <summary>Text as it lies in the database, a garden in a fifth of its length. Two packed texts one after another are one.</summary>
internal static class PackedText
{
    internal static byte[] Pack(ReadOnlySpan<char> text)
    {
        var packed = new MemoryStream();
        using (var writer = new StreamWriter(new GZipStream(packed, CompressionLevel.Fastest)))
            writer.Write(text);
        return packed.ToArray();
    }

    /// <summary>None for what is damaged. Older databases hold their texts as they are.</summary>
    internal static string? Unpack(object? stored)
    {
        if (stored is not byte[] packed)
            return stored as string;
        try
        {
            using var reader = new StreamReader(new GZipStream(new MemoryStream(packed), CompressionMode.Decompress), Encoding.UTF8);
            return reader.ReadToEnd();
        }
        catch (InvalidDataException)
        {
            return null;
        }
    }
}
