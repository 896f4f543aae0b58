using System.Numerics;

namespace Lantern;

/// <summary>Effects that change quads which are already in the batch, whatever drew them.</summary>
internal static class QuadEffects
{
    /// <summary>Draws the quads once more on top, in one colour.</summary>
    internal static void Cover(SpriteBatch batch, int first, int end, Effect effect, uint color)
    {
        for (int quad = first; quad < end; quad++)
        {
            Span<Vertex> to = batch.Quads(batch.TextureOf(quad), 1, out uint slot, effect);
            ReadOnlySpan<Vertex> from = batch.Corners(quad);
            for (int i = 0; i < 4; i++)
                to[i] = from[i] with { Color = color, Slot = slot };
        }
    }

    internal static void Turn(SpriteBatch batch, int first, int end, Vector3 about, float degrees)
    {
        Matrix3x2 turn = Matrix3x2.CreateRotation(degrees * (MathF.PI / 180), new Vector2(about.X, about.Y));
        for (int quad = first; quad < end; quad++)
            foreach (ref Vertex corner in batch.Corners(quad))
                corner.Position = Vector2.Transform(corner.Position, turn);
    }

    /// <summary>
    /// Scrolls the texture inside its outline; what leaves on one side comes back on the other. A texture on an atlas page can't repeat by
    /// itself, so each quad is split where the texture starts again.
    /// </summary>
    internal static void Scroll(SpriteBatch batch, int first, int end, Vector2 offset)
    {
        var start = new Vector2(offset.X - MathF.Floor(offset.X), offset.Y - MathF.Floor(offset.Y));
        Vector2 cut = Vector2.One - start;
        for (int quad = first; quad < end; quad++)
        {
            Corners whole = new(batch.Corners(quad));
            whole.Write(batch.Corners(quad), Vector2.Zero, cut, start);
            if (start.X > 0)
                whole.Write(NewQuad(quad), new Vector2(cut.X, 0), new Vector2(1, cut.Y), new Vector2(0, start.Y));
            if (start.Y > 0)
                whole.Write(NewQuad(quad), new Vector2(0, cut.Y), new Vector2(cut.X, 1), new Vector2(start.X, 0));
            if (start.X > 0 && start.Y > 0)
                whole.Write(NewQuad(quad), cut, Vector2.One, Vector2.Zero);
        }

        Span<Vertex> NewQuad(int like)
        {
            uint look = batch.Corners(like)[0].Slot & ~255u;
            Span<Vertex> corners = batch.Quads(batch.TextureOf(like), 1, out uint slot);
            corners.Fill(new Vertex { Slot = slot | look });
            return corners;
        }
    }

    /// <summary>
    /// Fades quads out from <paramref name="line"/>, up to which they are opaque, to <paramref name="edge"/>, beyond which they are
    /// clipped. Quads are split at both, since a colour can only change evenly from corner to corner.
    /// </summary>
    internal static void Vanish(SpriteBatch batch, int first, bool isAcross, float edge, float line)
    {
        (int a, int besideA, int b, int besideB) = isAcross ? (0, 1, 3, 2) : (0, 3, 1, 2);
        float way = line - edge;
        int end = batch.QuadCount;
        for (int quad = first; quad < end; quad++)
        {
            Span<Vertex> corners = batch.Corners(quad);
            float from = Shown(corners[a]), to = Shown(corners[b]);
            if (from >= 1 && to >= 1 && Shown(corners[besideA]) >= 1 && Shown(corners[besideB]) >= 1)
            {
                // Splitting earlier quads has added parts of them at the end of the batch. Move this quad to the end, too, so that letters
                // are still drawn over their outlines.
                if (batch.QuadCount > end)
                    MoveToEnd(batch, quad);
                continue;
            }
            if (Math.Abs(from - Shown(corners[besideA])) < 0.01f && Math.Abs(to - Shown(corners[besideB])) < 0.01f)
            {
                if (from > 1 != to > 1)
                {
                    Span<Vertex> whole = batch.Quads(batch.TextureOf(quad), 1, out uint slot);
                    corners = batch.Corners(quad);
                    for (int i = 0; i < 4; i++)
                        whole[i] = corners[i] with { Slot = slot | corners[i].Slot & ~255u };
                    (int keptA, int keptB, int cutA, int cutB) = from > 1 ? (b, besideB, a, besideA) : (a, besideA, b, besideB);
                    float part = (1 - Shown(corners[keptA])) / (Shown(corners[cutA]) - Shown(corners[keptA]));
                    corners[cutA] = whole[keptA] = Between(corners[keptA], corners[cutA], part, corners[keptA].Slot);
                    corners[cutB] = whole[keptB] = Between(corners[keptB], corners[cutB], part, corners[keptB].Slot);
                    whole[keptA].Slot = whole[keptB].Slot = whole[cutA].Slot;
                    (from, to) = (Shown(corners[a]), Shown(corners[b]));
                }
                if (from < 0 != to < 0)
                {
                    (int keptA, int keptB, int cutA, int cutB) = from < 0 ? (b, besideB, a, besideA) : (a, besideA, b, besideB);
                    float part = Shown(corners[keptA]) / (Shown(corners[keptA]) - Shown(corners[cutA]));
                    corners[cutA] = Between(corners[keptA], corners[cutA], part, corners[cutA].Slot);
                    corners[cutB] = Between(corners[keptB], corners[cutB], part, corners[cutB].Slot);
                }
            }
            foreach (ref Vertex corner in corners)
                corner.Color = Dim(corner.Color, Math.Clamp(Shown(corner), 0, 1));
        }

        float Shown(in Vertex corner) => ((isAcross ? corner.Position.X : corner.Position.Y) - edge) / way;
    }

    private static void MoveToEnd(SpriteBatch batch, int quad)
    {
        Span<Vertex> last = batch.Quads(batch.TextureOf(quad), 1, out uint slot), corners = batch.Corners(quad);
        for (int i = 0; i < 4; i++)
            last[i] = corners[i] with { Slot = slot | corners[i].Slot & ~255u };
        corners.Clear();
    }

    private static Vertex Between(in Vertex from, in Vertex to, float part, uint slot) => new()
    {
        Position = Vector2.Lerp(from.Position, to.Position, part),
        Uv = Vector2.Lerp(from.Uv, to.Uv, part),
        Color = from.Color == to.Color ? from.Color : Dim(from.Color, 1 - part) + Dim(to.Color, part),
        Slot = slot,
    };

    /// <summary>Scales the alpha. Colours are premultiplied, so all four channels are scaled.</summary>
    private static uint Dim(uint color, float share)
    {
        uint part = (uint)(share * 256);
        return (color & 0xFF00FF) * part >> 8 & 0xFF00FF | (color >> 8 & 0xFF00FF) * part & 0xFF00FF00;
    }

    /// <summary>
    /// The corners of a quad, from which the corners of its parts are interpolated. Positions in the quad run from (0, 0) at the lower left
    /// to (1, 1) at the upper right.
    /// </summary>
    private readonly struct Corners(ReadOnlySpan<Vertex> from)
    {
        private readonly Vertex origin = from[0];
        private readonly Vector2 right = from[3].Position - from[0].Position, up = from[1].Position - from[0].Position;
        private readonly Vector2 uvRight = from[3].Uv - from[0].Uv, uvUp = from[1].Uv - from[0].Uv;

        internal void Write(Span<Vertex> to, Vector2 min, Vector2 max, Vector2 uvStart)
        {
            Vector2 uvEnd = uvStart + max - min;
            to[0] = At(min, uvStart, to[0].Slot);
            to[1] = At(new Vector2(min.X, max.Y), new Vector2(uvStart.X, uvEnd.Y), to[1].Slot);
            to[2] = At(max, uvEnd, to[2].Slot);
            to[3] = At(new Vector2(max.X, min.Y), new Vector2(uvEnd.X, uvStart.Y), to[3].Slot);
        }

        private Vertex At(Vector2 place, Vector2 uv, uint slot) => new()
        {
            Position = origin.Position + right * place.X + up * place.Y,
            Uv = origin.Uv + uvRight * uv.X + uvUp * uv.Y,
            Color = origin.Color,
            Slot = slot,
        };
    }
}
