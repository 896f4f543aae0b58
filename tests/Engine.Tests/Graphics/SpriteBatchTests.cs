/*
 * Fills one batch with quads step by step and checks along the way how many draw commands and
 * quads it holds and which texture slot it hands out.
 */
using System.Numerics;
using Lantern;

namespace Merrowdale.Tests.Graphics;

public class SpriteBatchTests
{
    /// <summary>
    /// One texture more than a command holds, so the last one finds no room beside the others.
    /// </summary>
    private static readonly Texture[] textures = [.. Enumerable.Range(0, SpriteBatch.TexturesPerCommand + 1)
        .Select(i => new Texture($"t{i}", 1, 1))];

    [Fact]
    public void Quads_share_a_command_until_projection_clip_or_textures_force_a_new_one()
    {
        var batch = new SpriteBatch();
        batch.SetProjection(Matrix3x2.Identity);
        for (int i = 0; i < 3000; i++)
            batch.Quads(textures[i % SpriteBatch.TexturesPerCommand], 2, out _);
        Assert.Equal(1, batch.CommandCount);

        batch.Quads(textures[^1], 1, out uint slot);
        Assert.Equal(0u, slot & 255);
        batch.SetClip(new Rect(0, 0, 1, 1));
        batch.SetClip(null);
        batch.Quads(textures[3], 1, out _);
        batch.Quads(textures[^1], 1, out slot, Effect.Grayscale);
        Assert.Equal((uint)Effect.Grayscale << 8, slot & 0xFFFF);
        // 3000 calls with 2 quads and three with 1 make 6003.
        Assert.Equal((3, 6003), (batch.CommandCount, batch.QuadCount));

        batch.Clear();
        Assert.Equal((0, 0), (batch.CommandCount, batch.QuadCount));
    }
}
