namespace Lantern;

/// <summary>
/// A picture for drawing: premultiplied RGBA. The pixels wait here until the device needs them, so that textures can be made
/// on any thread and without a window.
/// </summary>
public sealed class Texture : EngineObject
{
    /// <summary>So much of a page goes to the device in one go: some milliseconds' worth.</summary>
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

    /// <summary>A part of the picture on its way to the device. Level 0 is the picture itself, each further one half as large.</summary>
    internal readonly record struct Piece(int Level, int X, int Y, int Width, int Height, ReadOnlyMemory<byte> Pixels,
        PixelBlock? Block = null);

    /// <summary>Pages that have been fetched and are not with the device yet.</summary>
    internal static List<Texture> OnTheirWay { get; } = [];

    /// <summary>Tells textures apart in 16 bits; 0 for those that something is drawn into all the time.</summary>
    internal uint Number { get; init; } = (uint)(Interlocked.Increment(ref made) % ushort.MaxValue) + 1;

    /// <summary>Where a batch put it last.</summary>
    internal int Slot { get; set; }

    public int Width { get; }

    public int Height { get; }

    /// <summary>For pictures that are shown smaller than they are; nine-slice parts and glyphs do without.</summary>
    public bool HasMipmaps { get; }

    /// <summary>Where the pixels can be had again, for a page that may leave memory.</summary>
    internal PageFile? Source { get; init; }

    /// <summary>A page that comes to memory with its pack. Others wait until something on them is drawn.</summary>
    internal bool IsEarly { get; init; }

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

    internal bool HasUploads => pieces.Count > 0;

    /// <summary>Nothing is missing to draw it.</summary>
    internal bool IsOnDevice => Handle != 0 && !HasUploads && Loading == null;

    /// <summary>Starts to bring the pixels, if they are not here.</summary>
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

    /// <summary>Frees the memory of a page that can be had again.</summary>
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

    /// <summary>Replaces a part of the picture.</summary>
    public void Upload(int x, int y, int width, int height, byte[] pixels)
    {
        lock (pieces)
            pieces.Enqueue(new Piece(0, x, y, width, height, pixels));
    }

    /// <summary>Brings the whole picture, or one of its smaller copies, in pieces that can be sent one by one.</summary>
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
