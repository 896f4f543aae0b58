using System.Numerics;
using System.Runtime.InteropServices;

namespace Lantern;

/// <summary>
/// A corner of a quad. The colour is premultiplied. The lowest byte of the slot is the index of the texture in its draw command, the next
/// one the <see cref="Effect"/>. The upper half is the texture's own number, so that a change of texture is noticed when two frames are
/// compared.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex
{
    public Vector2 Position;
    public Vector2 Uv;
    public uint Color;
    public uint Slot;
}

/// <summary>How a quad's texture and colour become a pixel.</summary>
public enum Effect : uint
{
    None = 0,
    /// <summary>Adds the quad's colour to what is behind, in the shape of the texture. Used for flashes.</summary>
    Additive = 1,
    /// <summary>Draws a silhouette: the texture's alpha filled with the quad's colour.</summary>
    Override = 2,
    /// <summary>Draws the texture in gray with a touch of plum, multiplied by the quad's colour.</summary>
    Grayscale = 3,
    /// <summary>Adds the texture, multiplied by the quad's colour, to what is behind. Used for sparks and rays.</summary>
    Glow = 4,
}

/// <summary>
/// Collects quads in drawing order and divides them into as few draw commands as possible: a new one only when the projection, clip or mask
/// changes or more textures are needed than fit. Knows nothing of the device that draws them.
/// </summary>
public sealed class SpriteBatch
{
    /// <summary>
    /// Every device has at least 16 texture units, and one is needed for the mask. Most screens need fewer than 15 atlas pages.
    /// </summary>
    public const int TexturesPerCommand = 15;

    internal struct Command
    {
        internal int FirstQuad, QuadCount;
        internal Matrix3x2 Projection;
        internal Rect? Clip;
        internal AlphaMask? Mask;
        internal TextureSet Textures;
    }

    [System.Runtime.CompilerServices.InlineArray(TexturesPerCommand)]
    internal struct TextureSet
    {
        private Texture? first;
    }

    private Vertex[] vertices = new Vertex[4 * 4096];
    private Command[] commands = new Command[64];
    private int quadCount;
    private int commandCount;
    private Matrix3x2 projection = Matrix3x2.Identity;
    private Rect? clip;
    private AlphaMask? mask;
    private Texture? lastTexture;
    private uint lastSlot;

    public int QuadCount => quadCount;

    /// <summary>The number of draw commands that have quads: the last one may still be empty.</summary>
    public int CommandCount => commandCount == 0 || commands[commandCount - 1].QuadCount > 0 ? commandCount : commandCount - 1;

    internal ReadOnlySpan<Vertex> Vertices => vertices.AsSpan(0, quadCount * 4);

    internal ReadOnlySpan<Command> Commands => commands.AsSpan(0, commandCount);

    public void Clear()
    {
        // Drops the references to textures, so that unloaded ones can be collected.
        Array.Clear(commands, 0, commandCount);
        quadCount = commandCount = 0;
        clip = null;
        mask = null;
        lastTexture = null;
    }

    /// <summary>Sets the projection from world coordinates to those of the target, which run from -1 to 1.</summary>
    public void SetProjection(in Matrix3x2 matrix)
    {
        projection = matrix;
        NewCommand();
    }

    /// <summary>Clips all quads that are added from now on to a rectangle of the world; null ends the clipping.</summary>
    public void SetClip(Rect? rect)
    {
        if (clip == rect)
            return;
        clip = rect;
        NewCommand();
    }

    /// <summary>Applies a mask to all quads that are added from now on; null ends the masking.</summary>
    internal void SetMask(in AlphaMask? value)
    {
        if (mask == value)
            return;
        mask = value;
        NewCommand();
    }

    /// <summary>
    /// Adds quads and returns their vertices to be filled in, four each: lower left, upper left, upper right, lower right.
    /// </summary>
    public Span<Vertex> Quads(Texture texture, int count, out uint slot, Effect effect = Effect.None)
    {
        if (texture != lastTexture)
            UseTexture(texture);
        slot = lastSlot | (uint)effect << 8 | texture.Number << 16;
        int start = quadCount * 4;
        quadCount += count;
        if (quadCount * 4 > vertices.Length)
            Arrays.Grow(ref vertices, Math.Max(vertices.Length * 2, quadCount * 4));
        commands[commandCount - 1].QuadCount += count;
        return vertices.AsSpan(start, count * 4);
    }

    /// <summary>Adds a quad: a rectangle in local coordinates, which the matrix maps to the world.</summary>
    public void Quad(Texture texture, in Rect area, Vector2 uvMin, Vector2 uvMax, in Matrix3x2 matrix, uint color,
        Effect effect = Effect.None)
    {
        Span<Vertex> v = Quads(texture, 1, out uint slot, effect);
        // Compute the products that the corners have in common only once: transforming each corner would cost twice as much.
        float x0 = area.X * matrix.M11 + matrix.M31, y0 = area.X * matrix.M12 + matrix.M32;
        float x1 = area.XMax * matrix.M11 + matrix.M31, y1 = area.XMax * matrix.M12 + matrix.M32;
        float bx = area.Y * matrix.M21, by = area.Y * matrix.M22, tx = area.YMax * matrix.M21, ty = area.YMax * matrix.M22;
        v[0] = new Vertex { Position = new Vector2(x0 + bx, y0 + by), Uv = new Vector2(uvMin.X, uvMax.Y), Color = color, Slot = slot };
        v[1] = new Vertex { Position = new Vector2(x0 + tx, y0 + ty), Uv = uvMin, Color = color, Slot = slot };
        v[2] = new Vertex { Position = new Vector2(x1 + tx, y1 + ty), Uv = new Vector2(uvMax.X, uvMin.Y), Color = color, Slot = slot };
        v[3] = new Vertex { Position = new Vector2(x1 + bx, y1 + by), Uv = uvMax, Color = color, Slot = slot };
    }

    public void Sprite(Sprite sprite, in Matrix3x2 matrix, uint color, Effect effect = Effect.None) =>
        Quad(sprite.Texture, sprite.Area, sprite.UvMin, sprite.UvMax, matrix, color, effect);

    /// <summary>Returns the vertices of all quads from <paramref name="firstQuad"/> on, to change them after they were written.</summary>
    public Span<Vertex> CornersSince(int firstQuad) => vertices.AsSpan(firstQuad * 4, (quadCount - firstQuad) * 4);

    /// <summary>Whether the corner's quad shows a render target (texture number 0), whose pixels may change in any frame.</summary>
    internal static bool IsLive(in Vertex corner) => corner.Slot >> 16 == 0;

    /// <summary>Returns the vertices of quads that are in the batch already, four each.</summary>
    internal Span<Vertex> Corners(int firstQuad, int count = 1) => vertices.AsSpan(firstQuad * 4, count * 4);

    internal bool Uses(Texture texture)
    {
        foreach (ref readonly Command command in Commands)
            if (((ReadOnlySpan<Texture?>)command.Textures).Contains(texture))
                return true;
        return false;
    }

    internal Texture TextureOf(int quad)
    {
        int at = commandCount - 1;
        while (commands[at].FirstQuad > quad)
            at--;
        return commands[at].Textures[(int)(vertices[quad * 4].Slot & 255)]!;
    }

    private void UseTexture(Texture texture)
    {
        if (commandCount == 0)
            NewCommand();
        int slot = FindSlot(commands[commandCount - 1].Textures, texture);
        if (slot < 0)
        {
            NewCommand();
            slot = texture.Slot;
        }
        commands[commandCount - 1].Textures[slot] = texture;
        (lastTexture, lastSlot, texture.Slot) = (texture, (uint)slot, slot);
    }

    /// <summary>
    /// Returns the texture's slot in a draw command, or a free one; -1 if all are taken. Prefers the slot that the texture had last, so
    /// that the vertices of its quads stay the same in each frame.
    /// </summary>
    private static int FindSlot(in TextureSet textures, Texture texture)
    {
        if (textures[texture.Slot] == null || textures[texture.Slot] == texture)
            return texture.Slot;
        ReadOnlySpan<Texture?> all = textures;
        int known = all.IndexOf(texture);
        return known >= 0 ? known : all.IndexOf((Texture?)null);
    }

    private void NewCommand()
    {
        lastTexture = null;
        if (commandCount > 0 && commands[commandCount - 1].QuadCount == 0)
            commandCount--;
        if (commandCount == commands.Length)
            Arrays.Grow(ref commands, commandCount * 2);
        commands[commandCount++] = new Command { FirstQuad = quadCount, Projection = projection, Clip = clip, Mask = mask };
    }
}
