namespace Lantern;

/// <summary>
/// A picture for drawing: premultiplied RGBA. The pixels wait here until the device needs them, so that textures can be made
/// on any thread and without a window.
/// </summary>
public sealed class Texture : EngineObject
{
    private readonly List<(int X, int Y, int Width, int Height, byte[] Pixels)> uploads = [];

    public Texture(string name, int width, int height, byte[]? pixels = null, bool hasMipmaps = true)
    {
        Name = name;
        (Width, Height, HasMipmaps) = (width, height, hasMipmaps);
        if (pixels != null)
            uploads.Add((0, 0, width, height, pixels));
    }

    public int Width { get; }

    public int Height { get; }

    /// <summary>For pictures that are shown smaller than they are; nine-slice parts and glyphs do without.</summary>
    public bool HasMipmaps { get; }

    /// <summary>Smaller copies that came with the picture, from the largest on; the device makes them when there are none.</summary>
    internal (int Width, int Height, byte[] Pixels)[] Smaller { get; set; } = [];

    /// <summary>Work that still brings the pixels; whoever draws the texture first waits for it.</summary>
    internal Task? Loading { get; set; }

    /// <summary>The device's own number for the texture; 0 until it was first drawn.</summary>
    internal uint Handle { get; set; }

    internal bool HasUploads => uploads.Count > 0;

    /// <summary>Replaces a part of the picture.</summary>
    public void Upload(int x, int y, int width, int height, byte[] pixels)
    {
        lock (uploads)
            uploads.Add((x, y, width, height, pixels));
    }

    internal void TakeUploads(Action<int, int, int, int, byte[]> upload)
    {
        lock (uploads)
        {
            foreach ((int x, int y, int width, int height, byte[] pixels) in uploads)
                upload(x, y, width, height, pixels);
            uploads.Clear();
        }
    }
}
