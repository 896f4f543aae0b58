using System.Numerics;

namespace Lantern;

/// <summary>Draws what the cameras see, one after the other, onto the screen or into their textures.</summary>
public sealed class Painter(GlDevice device)
{
    /// <summary>Each step halves the picture once more; drawn back large, that is the softness behind a dialog.</summary>
    private const int BlurSteps = 2;

    private readonly SpriteBatch batch = new();
    private readonly List<RenderTarget> blurSteps = [];
    private int blurredCameras;

    public GlDevice Device => device;

    /// <summary>Quads of the last frame, for measurements.</summary>
    public int QuadCount { get; private set; }

    public void Draw(Vector2Int screen)
    {
        Camera.ScreenSize = screen;
        QuadCount = 0;
        for (int i = 0; i < Camera.All.Count; i++)
            if (Camera.All[i].Target is { } target)
                DrawInto(target, target.Texture.Width, target.Texture.Height, i, i + 1);

        int blurred = CountBlurred();
        if (blurred != blurredCameras || blurSteps.Count > 0 && blurSteps[0].Texture.Width != screen.X)
            RefreshBlur(screen, blurred);
        device.SetTarget(null, screen.X, screen.Y);
        device.Clear(Color.Black);
        if (blurred > 0)
            Copy(blurSteps[^1], screen.X, screen.Y);
        DrawCameras(blurred, Camera.All.Count, screen.X, screen.Y, clears: false);
    }

    /// <summary>Cameras from the back on that are out of focus; one in focus ends the row.</summary>
    private static int CountBlurred()
    {
        int count = 0;
        for (int i = 0; i < Camera.All.Count && (Camera.All[i].Blur || Camera.All[i].Target != null); i++)
            if (Camera.All[i].Blur)
                count = i + 1;
        return count;
    }

    private void RefreshBlur(Vector2Int screen, int count)
    {
        blurredCameras = count;
        if (count == 0)
            return;
        if (blurSteps.Count == 0 || blurSteps[0].Texture.Width != screen.X || blurSteps[0].Texture.Height != screen.Y)
        {
            blurSteps.ForEach(device.Delete);
            blurSteps.Clear();
            for (int i = 0; i <= BlurSteps; i++)
                blurSteps.Add(device.CreateTarget("blur", Math.Max(1, screen.X >> i), Math.Max(1, screen.Y >> i)));
        }
        DrawInto(blurSteps[0], screen.X, screen.Y, 0, count);
        for (int i = 1; i < blurSteps.Count; i++)
        {
            Texture step = blurSteps[i].Texture;
            device.SetTarget(blurSteps[i], step.Width, step.Height);
            Copy(blurSteps[i - 1], step.Width, step.Height);
        }
    }

    private void DrawInto(RenderTarget target, int width, int height, int first, int end)
    {
        device.SetTarget(target, width, height);
        device.Clear(Camera.All[first].Clears ? Camera.All[first].ClearColor : Color.Clear);
        DrawCameras(first, end, width, height, clears: false);
    }

    private void Copy(RenderTarget from, int width, int height)
    {
        batch.Clear();
        batch.SetProjection(Matrix3x2.Identity);
        batch.Quad(from.Texture, new Rect(-1, -1, 2, 2), new Vector2(0, 1), new Vector2(1, 0), Matrix3x2.Identity, uint.MaxValue);
        device.Draw(batch, width, height);
    }

    private void DrawCameras(int first, int end, int width, int height, bool clears)
    {
        batch.Clear();
        bool isScreen = end - first != 1 || Camera.All[first].Target == null;
        for (int i = first; i < end; i++)
            if (!isScreen || Camera.All[i].Target == null)
                Record(Camera.All[i]);
        QuadCount += batch.QuadCount;
        device.Draw(batch, width, height);
    }

    /// <summary>Sends the quads of the last picture once more, one by one, and answers how many milliseconds that took.</summary>
    internal double SendAgain()
    {
        Vertex[] vertices = batch.Vertices.ToArray();
        var textures = new Texture[vertices.Length / 4];
        Matrix3x2 projection = Matrix3x2.Identity;
        foreach (ref readonly SpriteBatch.Command command in batch.Commands)
        {
            projection = command.Projection;
            for (int i = command.FirstQuad; i < command.FirstQuad + command.QuadCount; i++)
                textures[i] = command.Textures[(int)(vertices[i * 4].Slot & 255)]!;
        }
        Vector2Int size = Camera.ScreenSize;
        long start = System.Diagnostics.Stopwatch.GetTimestamp();
        device.SetTarget(null, size.X, size.Y);
        device.Clear(Color.Black);
        batch.Clear();
        batch.SetProjection(projection);
        for (int i = 0; i < textures.Length; i++)
        {
            Span<Vertex> to = batch.Quads(textures[i], 1, out uint slot);
            for (int corner = 0; corner < 4; corner++)
                to[corner] = vertices[i * 4 + corner] with { Slot = slot };
        }
        device.Draw(batch, size.X, size.Y);
        return System.Diagnostics.Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>Writes one camera's view into the batch.</summary>
    private void Record(Camera camera)
    {
        List<Drawable> drawables = DrawList.Shared.For(camera);
        Rect seen = camera.WorldRect;
        batch.SetProjection(camera.Projection);
        for (int i = 0; i < drawables.Count; i++)
        {
            Drawable drawable = drawables[i];
            float alpha = drawable.Group?.AlphaInTree ?? 1f;
            if (alpha <= 0.002f || drawable.WorldBounds is { } bounds && !bounds.Overlaps(seen))
                continue;
            batch.SetClip(drawable.ClipRect?.WorldRect);
            try { drawable.Draw(batch, alpha); }
            catch (Exception e)
            {
                // Left out from now on: a drawing that fails would fill the log sixty times a second.
                drawable.Enabled = false;
                Log.Fault(e, drawable, "Draw");
            }
        }
        batch.SetClip(null);
    }
}
