using System.Numerics;
using System.Runtime.InteropServices;

namespace Lantern;

/// <summary>The quads of a frame by drawable, and for how many frames the quads of each drawable have stayed the same.</summary>
internal sealed class RecordedFrame
{
    /// <summary>
    /// The quads of one drawable. <c>Before</c> is the index of the drawable's piece in the previous frame, -1 for a new one.
    /// </summary>
    internal record struct Piece(Drawable Drawable, int View, Rect? Clip, int FirstQuad, int QuadCount, int Before, int StillFrames)
    {
        internal readonly int EndQuad => FirstQuad + QuadCount;
    }

    internal readonly SpriteBatch Batch = new();
    private readonly List<Matrix3x2> views = [];
    private Piece[] pieces = new Piece[512];
    private int count, expected;

    internal ReadOnlySpan<Piece> Pieces => pieces.AsSpan(0, count);

    internal Matrix3x2 Projection(int view) => views[view];

    internal void Clear()
    {
        Batch.Clear();
        views.Clear();
        // Drops the references, so that destroyed objects can be collected.
        Array.Clear(pieces, 0, count);
        count = expected = 0;
    }

    /// <summary>Sets the projection of all drawables that are added from now on, and returns its index.</summary>
    internal int AddView(in Matrix3x2 projection)
    {
        views.Add(projection);
        return views.Count - 1;
    }

    /// <summary>
    /// Records the quads from <paramref name="firstQuad"/> on as those of the drawable, and compares them with its quads in the last frame.
    /// </summary>
    internal void Add(Drawable drawable, int firstQuad, Rect? clip, bool isMasked, RecordedFrame last)
    {
        int quads = Batch.QuadCount - firstQuad;
        if (quads == 0)
            return;
        int before = last.Find(drawable);
        var piece = new Piece(drawable, views.Count - 1, clip, firstQuad, quads, before, 0);
        if (before >= 0 && !isMasked && LooksLike(last, last.pieces[before], piece))
            piece.StillFrames = last.pieces[before].StillFrames + 1;
        if (count == pieces.Length)
            Arrays.Grow(ref pieces, count * 2);
        pieces[count++] = piece;
    }

    /// <summary>
    /// Returns the index of a drawable's piece; -1 if there is none. Starts at the piece found last, since drawables keep their order in
    /// most frames.
    /// </summary>
    private int Find(Drawable drawable)
    {
        for (int i = expected; i < count; i++)
        {
            if (pieces[i].Drawable != drawable)
                continue;
            expected = i + 1;
            return i;
        }
        return -1;
    }

    private bool LooksLike(RecordedFrame last, in Piece before, in Piece now)
    {
        if (before.View != now.View || before.QuadCount != now.QuadCount || before.Clip != now.Clip
            || last.views[now.View] != views[now.View])
            return false;
        ReadOnlySpan<Vertex> corners = Batch.Corners(now.FirstQuad, now.QuadCount);
        return !SpriteBatch.IsLive(corners[0])
            && MemoryMarshal.AsBytes(corners).SequenceEqual(MemoryMarshal.AsBytes(last.Batch.Corners(before.FirstQuad, before.QuadCount)));
    }
}
