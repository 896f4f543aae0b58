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

    /// <summary>Where the pixels can be had again, for a page that may leave memory.</summary>
    internal PageFile? Source { get; init; }

    /// <summary>Whose page this is.</summary>
    internal PicturePack? Pack { get; init; }

    /// <summary>The work that brings them.</summary>
    internal Task? Loading { get; set; }

    /// <summary>The same picture, much smaller: drawn while the pixels are on their way.</summary>
    internal Texture? StandIn { get; set; }

    internal double LastDrawn { get; set; }

    internal bool IsReady => Handle != 0 || HasUploads && Loading is not { IsCompleted: false };

    /// <summary>The device's own number for the texture; 0 until it was first drawn.</summary>
    internal uint Handle { get; set; }

    internal bool HasUploads => uploads.Count > 0;

    /// <summary>Starts to bring the pixels, if they are not here.</summary>
    internal void Fetch()
    {
        if (Source == null || Handle != 0 || HasUploads || Loading != null)
            return;
        LastDrawn = Clock.UnscaledTime;
        Loading = Task.Run(() =>
        {
            try { Source.Read(this); }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.Error($"[Texture] The page {Name} can't be read: {e.Message}"); }
        });
    }

    /// <summary>Frees the memory of a page that can be had again.</summary>
    internal void Unload()
    {
        if (Source == null || Loading is { IsCompleted: false })
            return;
        Loading = null;
        Smaller = [];
        lock (uploads)
            uploads.Clear();
        GameHost.Current?.Painter.Device.Delete(this);
    }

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
