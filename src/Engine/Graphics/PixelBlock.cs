using System.Buffers;
using System.Runtime.InteropServices;

namespace Lantern;

/// <summary>
/// The pixels of an atlas page on their way from the file to the graphics device. They are by far the largest blocks in memory, so they lie
/// outside the managed heap and are freed once the last piece was uploaded.
/// </summary>
internal sealed unsafe class PixelBlock(int length) : MemoryManager<byte>
{
    private byte* start = (byte*)SystemMemory.AllocateLarge(length);
    private int pieces;

    internal nint Address => (nint)start;

    internal ReadOnlyMemory<byte> TakePiece(int from, int count)
    {
        pieces++;
        return Memory.Slice(from, count);
    }

    internal void Release()
    {
        if (--pieces == 0)
            ((IDisposable)this).Dispose();
    }

    public override Span<byte> GetSpan() => new(start, length);

    public override MemoryHandle Pin(int elementIndex = 0) => new(start + elementIndex);

    public override void Unpin() { }

    protected override void Dispose(bool disposing)
    {
        NativeMemory.AlignedFree(start);
        start = null;
    }
}
