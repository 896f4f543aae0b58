using SkiaSharp;

namespace Lantern;

/// <summary>Where the pixels of a page lie. Any thread may read them.</summary>
internal sealed record PageFile(string File, long Start, int Length)
{
    internal byte[] ReadPacked()
    {
        var packed = new byte[Length];
        using FileStream stream = System.IO.File.OpenRead(File);
        stream.Position = Start;
        stream.ReadExactly(packed);
        return packed;
    }

    internal void Read(Texture into)
    {
        using SKData data = SKData.CreateCopy(ReadPacked());
        using SKCodec codec = SKCodec.Create(data) ?? throw new InvalidDataException("no picture");
        SKImageInfo info = new(into.Width, into.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        var pixels = new byte[info.BytesSize];
        unsafe
        {
            fixed (byte* to = pixels)
                codec.GetPixels(info, (nint)to);
        }
        into.UploadLevel(0, info.Width, info.Height, pixels);
        int level = 0;
        foreach ((int width, int height, byte[] smaller) in Mipmaps.Of(pixels, info.Width, info.Height))
            into.UploadLevel(++level, width, height, smaller);
    }
}
