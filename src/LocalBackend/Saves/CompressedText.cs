using System.IO.Compression;
using System.Text;

namespace Merrowdale.LocalBackend.Saves;

/// <summary>Gzip-compressed text; a save shrinks to a fifth. Compressed texts can be joined without decompressing them first.</summary>
internal static class CompressedText
{
    internal static byte[] Compress(ReadOnlySpan<char> text)
    {
        var packed = new MemoryStream();
        using (var writer = new StreamWriter(new GZipStream(packed, CompressionLevel.Fastest)))
            writer.Write(text);
        return packed.ToArray();
    }

    /// <summary>Returns null for damaged data. Uncompressed text from older databases is returned unchanged.</summary>
    internal static string? Decompress(object? stored)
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
