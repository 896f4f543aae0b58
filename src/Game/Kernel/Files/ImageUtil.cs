using System.Runtime.InteropServices;
using Lantern;
using SkiaSharp;

namespace Tolvane;

public enum ImageFileFormat { EXR = 0, JPG = 1, PNG = 2, TGA = 3 }

public static class ImageUtil
{
    /// <summary>What a camera drew into a texture, as an image file. None without a picture, and in formats that nothing here writes.</summary>
    public static byte[]? Encode(RenderTarget? picture, ImageFileFormat fileFormat, int jpgQuality = 75)
    {
        if (picture == null || GameHost.Current is not { } host || fileFormat is not (ImageFileFormat.JPG or ImageFileFormat.PNG))
            return null;
        (int width, int height) = (picture.Texture.Width, picture.Texture.Height);
        GlDevice device = host.Painter.Device;
        device.SetTarget(picture, width, height);
        byte[] pixels = device.ReadPixels(width, height);
        device.SetTarget(null, host.Window.Size.X, host.Window.Size.Y);

        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        Marshal.Copy(pixels, 0, bitmap.GetPixels(), pixels.Length);
        using SKData file = bitmap.Encode(fileFormat == ImageFileFormat.JPG ? SKEncodedImageFormat.Jpeg : SKEncodedImageFormat.Png, jpgQuality);
        return file.ToArray();
    }

    public static string ToBase64(byte[] bytes) => Convert.ToBase64String(bytes);
}
