/*
 * Turns a texture into file bytes in two steps: the host's graphics device reads the pixels back,
 * then they are copied into a Skia bitmap and encoded. Skia itself writes JPG and PNG, while
 * PlainImageFiles writes TGA and EXR. A missing texture, a missing host or an unknown format gives
 * null.
 */
using System.Runtime.InteropServices;
using Lantern;
using SkiaSharp;

namespace Tolvane;

public enum ImageFileFormat { EXR = 0, JPG = 1, PNG = 2, TGA = 3 }

/// <summary>Encodes textures as image files.</summary>
public static class ImageUtil
{
    /// <summary>Encodes the content of a render target; returns null if renderTexture is null.</summary>
    public static byte[]? Encode(RenderTarget? renderTexture, ImageFileFormat fileFormat, int jpgQuality = 75) =>
        Encode(renderTexture?.Texture, fileFormat, jpgQuality);

    public static byte[]? Encode(Texture? tex, ImageFileFormat fileFormat, int jpgQuality = 75) =>
        tex == null || GameHost.Current is not { } host ? null
        : Encode(host.Painter.Device.ReadPixels(tex), tex.Width, tex.Height, fileFormat, jpgQuality);

    public static string ToBase64(byte[] bytes) => Convert.ToBase64String(bytes);

    /// <summary>
    /// Expects tightly packed RGBA bytes with premultiplied alpha, four per pixel, so a 2 x 3
    /// picture takes 24. The copy's length comes from the array, not from the bitmap.
    /// </summary>
    internal static byte[]? Encode(byte[] pixels, int width, int height, ImageFileFormat fileFormat, int jpgQuality)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        Marshal.Copy(pixels, 0, bitmap.GetPixels(), pixels.Length);
        return fileFormat switch
        {
            ImageFileFormat.JPG => Pack(SKEncodedImageFormat.Jpeg),
            ImageFileFormat.PNG => Pack(SKEncodedImageFormat.Png),
            ImageFileFormat.TGA => PlainImageFiles.Tga(bitmap),
            ImageFileFormat.EXR => PlainImageFiles.Exr(bitmap),
            _ => null,
        };

        byte[] Pack(SKEncodedImageFormat format)
        {
            using SKData file = bitmap.Encode(format, jpgQuality);
            // Copies the bytes out, because the Skia data is disposed on return.
            return file.ToArray();
        }
    }
}
