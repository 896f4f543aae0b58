namespace Lantern;

/// <summary>
/// A texture: premultiplied RGBA. The pixels wait here until the device needs them, so that textures can be made on any thread and without
/// a window.
/// </summary>
public sealed class Texture : EngineObject
{
    /// <summary>
    /// The maximum number of pixels in a piece of an atlas page. Uploading a piece takes some milliseconds, so the pieces of a large page
    /// are spread over several frames.
    /// </summary>
    private const int PixelsPerPiece = 1 << 21;

    private static int made;

    private readonly Queue<Piece> pieces = [];

    public Texture(string name, int width, int height, byte[]? pixels = null, bool hasMipmaps = true)
    {
        Name = name;
        (Width, Height, HasMipmaps) = (width, height, hasMipmaps);
        if (pixels != null)
            Upload(0, 0, width, height, pixels);
    }

    /// <summary>
    /// A part of the texture that waits to be uploaded. Level 0 is the full size, each further one (mipmap) half as large.
    /// </summary>
    internal readonly record struct Piece(int Level, int X, int Y, int Width, int Height, ReadOnlyMemory<byte> Pixels,
        PixelBlock? Block = null);

    /// <summary>Atlas pages that are being loaded or uploaded.</summary>
    internal static List<Texture> OnTheirWay { get; } = [];

    /// <summary>
    /// Number that identifies the texture in 16 bits. It is 0 for render targets: their pixels may change at any time, so drawables that
    /// show them aren't cached.
    /// </summary>
    internal uint Number { get; init; } = (uint)(Interlocked.Increment(ref made) % ushort.MaxValue) + 1;

    /// <summary>The texture's index in the draw command that used it last.</summary>
    internal int Slot { get; set; }

    public int Width { get; }

    public int Height { get; }

    /// <summary>
    /// Whether the texture has mipmaps: only textures that are shown smaller than they are need them, not nine-slice parts and glyphs.
    /// </summary>
    public bool HasMipmaps { get; }

    /// <summary>The file of an atlas page, which can be unloaded and loaded again; null for other textures.</summary>
    internal PageFile? Source { get; init; }

    /// <summary>Whether this atlas page is loaded together with its pack. Other pages are loaded when they are first drawn.</summary>
    internal bool IsEarly { get; init; }

    /// <summary>The pack that an atlas page belongs to; null for other textures.</summary>
    internal PicturePack? Pack { get; init; }

    /// <summary>The task that loads the pixels.</summary>
    internal Task? Loading { get; set; }

    /// <summary>A much smaller copy of the texture, drawn while the pixels are loading.</summary>
    internal Texture? StandIn { get; set; }

    internal double LastDrawn { get; set; }

    internal bool IsReady => Handle != 0 || HasUploads && Loading is not { IsCompleted: false };

    /// <summary>The device's own number for the texture; 0 until the device has created it.</summary>
    internal uint Handle { get; set; }

    internal bool HasUploads => pieces.Count > 0;

    /// <summary>Whether the whole texture has been uploaded.</summary>
    internal bool IsOnDevice => Handle != 0 && !HasUploads && Loading == null;

    /// <summary>Starts to load the pixels in the background, unless they are there already.</summary>
    internal void Fetch()
    {
        if (Source == null || Handle != 0 || HasUploads || Loading != null)
            return;
        LastDrawn = Clock.UnscaledTime;
        OnTheirWay.Add(this);
        Loading = Task.Run(() =>
        {
            try
            {
                Source.Read(this);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException)
            {
                Log.Error($"[Texture] The page {Name} can't be read: {e.Message}");
                Upload(0, 0, 1, 1, new byte[4]);
            }
        });
    }

    /// <summary>Frees an atlas page's memory, unless it is still loading. Other textures can't be loaded again, so they stay.</summary>
    internal void Unload()
    {
        if (Source == null || Loading is { IsCompleted: false })
            return;
        Loading = null;
        OnTheirWay.Remove(this);
        while (TryTakePiece(out Piece piece))
            piece.Block?.Release();
        GameHost.Current?.Painter.Device.Delete(this);
    }

    /// <summary>Replaces a part of the texture.</summary>
    public void Upload(int x, int y, int width, int height, byte[] pixels)
    {
        lock (pieces)
            pieces.Enqueue(new Piece(0, x, y, width, height, pixels));
    }

    /// <summary>Queues the whole texture, or one of its mipmaps, in pieces that can be uploaded one by one.</summary>
    internal void UploadLevel(int level, int width, int height, PixelBlock pixels)
    {
        int rows = Math.Max(1, PixelsPerPiece / width);
        lock (pieces)
            for (int y = 0; y < height; y += rows)
            {
                int count = Math.Min(rows, height - y);
                pieces.Enqueue(new Piece(level, 0, y, width, count, pixels.TakePiece(y * width * 4, count * width * 4), pixels));
            }
    }

    internal bool TryTakePiece(out Piece piece)
    {
        lock (pieces)
            return pieces.TryDequeue(out piece);
    }
}
