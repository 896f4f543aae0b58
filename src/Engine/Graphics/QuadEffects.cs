using System.Numerics;

namespace Lantern;

/// <summary>Changes to quads that are already in the batch, whatever drew them.</summary>
internal static class QuadEffects
{
    /// <summary>Draws the same outlines once more in one colour.</summary>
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
    /// Moves the picture inside its outline; what leaves on one side comes back on the other. On an atlas the texture can't
    /// repeat by itself, so that each quad is cut where the picture begins anew.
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

    /// <summary>A quad as it was, to take pieces from: 0 .. 1 from its lower left to its upper right corner.</summary>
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
