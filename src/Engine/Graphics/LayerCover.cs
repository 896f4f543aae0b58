using System.Numerics;

namespace Lantern;

/// <summary>
/// The parts of the screen where a cached layer shows anything. Only they are drawn, so that the empty rest costs nothing.
/// </summary>
internal sealed class LayerCover
{
    private const int Columns = 8, Rows = 16;

    private readonly bool[] isUsed = new bool[Columns * Rows];
    private readonly List<Rect> strips = [];

    /// <summary>The index of the cover's first quad in the current batch; -1 until the quads are written.</summary>
    internal int FirstQuad { get; private set; } = -1;

    internal int EndQuad => FirstQuad + strips.Count;

    internal void Measure(RecordedFrame frame, ReadOnlySpan<RecordedFrame.Piece> pieces)
    {
        Array.Clear(isUsed);
        foreach (ref readonly RecordedFrame.Piece piece in pieces)
            for (int quad = piece.FirstQuad; quad < piece.EndQuad; quad++)
                Mark(frame.Batch.Corners(quad), frame.Projection(piece.View));
        strips.Clear();
        FirstQuad = -1;
        for (int row = 0; row < Rows; row++)
            for (int column = 0; column < Columns; column++)
            {
                int start = column;
                while (column < Columns && isUsed[row * Columns + column])
                    column++;
                if (column > start)
                    strips.Add(new Rect((float)start / Columns, (float)row / Rows, (float)(column - start) / Columns, 1f / Rows));
            }
    }

    /// <summary>
    /// Writes the quads that draw the layer's texture over the screen. <paramref name="screen"/> is the screen's rectangle in the world.
    /// </summary>
    internal void Write(SpriteBatch batch, Texture picture, in Rect screen)
    {
        FirstQuad = batch.QuadCount;
        foreach (Rect s in strips)
            batch.Quad(picture, new Rect(screen.X + s.X * screen.Width, screen.Y + s.Y * screen.Height, s.Width * screen.Width,
                s.Height * screen.Height), new Vector2(s.X, s.YMax), new Vector2(s.XMax, s.Y), Matrix3x2.Identity, uint.MaxValue);
    }

    private void Mark(ReadOnlySpan<Vertex> corners, in Matrix3x2 projection)
    {
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (ref readonly Vertex corner in corners)
        {
            Vector2 at = Vector2.Transform(corner.Position, projection);
            (min, max) = (Vector2.Min(min, at), Vector2.Max(max, at));
        }
        for (int row = Cell(min.Y, Rows); row <= Cell(max.Y, Rows); row++)
            for (int column = Cell(min.X, Columns); column <= Cell(max.X, Columns); column++)
                isUsed[row * Columns + column] = true;

        static int Cell(float at, int cells) => Math.Clamp((int)((at + 1) / 2 * cells), 0, cells - 1);
    }
}
