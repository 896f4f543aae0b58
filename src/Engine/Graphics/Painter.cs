using System.Numerics;

namespace Lantern;

/// <summary>Draws what the cameras see, one after the other, onto the screen or into their textures.</summary>
public sealed class Painter(GlDevice device)
{
    /// <summary>A view out of focus is drawn so much smaller: that costs a fraction of the sharp one, so that it can go on living.</summary>
    private const int BlurDivisor = 4;

    /// <summary>How long a view takes to lose its focus, or to find it again.</summary>
    public const float FocusSec = 0.15f;

    private readonly SpriteBatch batch = new();
    private readonly StillLayers screenLayers = new();
    private readonly RenderTarget?[] dimSteps = new RenderTarget?[3];

    /// <summary>The cameras that were last out of focus: they still are while the picture clears.</summary>
    private int blurred;

    public GlDevice Device => device;

    /// <summary>Quads of the last frame, for measurements.</summary>
    public int QuadCount { get; private set; }

    /// <summary>How many parts of the last frame stood still and came from a picture.</summary>
    public int LayerCount => screenLayers.Count;

    public void Draw(Vector2Int screen)
    {
        Camera.ScreenSize = screen;
        QuadCount = 0;
        for (int i = 0; i < Camera.All.Count; i++)
            if (Camera.All[i].Target != null && Camera.All[i].IsDue)
                DrawTarget(Camera.All[i]);

        int dimmed = CountDimmed(out bool isBlurred, out bool isGray);
        float change = (float)Math.Clamp((Clock.UnscaledTime - Camera.FocusChangedAt) / FocusSec, 0, 1), blur = isBlurred ? change : 1 - change;
        if (isBlurred)
            blurred = dimmed;
        else if (blur > 0 && dimmed == 0)
            (dimmed, isBlurred) = (Math.Min(blurred, Camera.All.Count), true);
        RenderTarget? sharpPicture = dimmed == 0 || !isBlurred || blur >= 1 ? null : DrawSharp(screen, dimmed);
        RenderTarget? dimPicture = dimmed == 0 ? null : DrawDimmed(screen, dimmed, isBlurred);
        if (sharpPicture == null)
            LetGo(2);
        screenLayers.BeginFrame();
        RecordScreenCameras(dimmed, Camera.All.Count, screenLayers.Batch, screenLayers);
        screenLayers.Update(device, screen.X, screen.Y);
        QuadCount += screenLayers.QuadCount;
        device.SetTarget(null, screen.X, screen.Y);
        device.Clear(Background);
        if (sharpPicture != null)
            Copy(sharpPicture, screen.X, screen.Y);
        if (dimPicture != null)
            Copy(dimPicture, screen.X, screen.Y, isGray ? Effect.Grayscale : Effect.None, sharpPicture == null ? 1 : blur);
        screenLayers.Send(device, screen.X, screen.Y);
    }

    /// <summary>Draws a camera's view once, for good.</summary>
    internal void DrawKept(Camera camera)
    {
        bool before = device.WaitsForPages;
        device.WaitsForPages = true;
        DrawTarget(camera);
        device.WaitsForPages = before;
    }

    private void DrawTarget(Camera camera)
    {
        Texture texture = camera.Target!.Texture;
        device.SetTarget(camera.Target, texture.Width, texture.Height);
        device.Clear(camera.Clears ? camera.ClearColor : Color.Clear);
        batch.Clear();
        Record(camera, batch);
        device.HasUsedStandIn = false;
        Send(texture.Width, texture.Height);
        camera.Target.IsComplete = !device.HasUsedStandIn;
    }

    /// <summary>Starts to bring what the scene behind the curtain will show, and answers whether all of it can be drawn.</summary>
    public bool PrepareScene()
    {
        batch.Clear();
        foreach (Camera camera in Camera.All)
            if (camera.Target == null && camera != Camera.Curtain)
                Record(camera, batch);
        bool isReady = true;
        foreach (ref readonly SpriteBatch.Command command in batch.Commands)
            foreach (Texture? texture in (ReadOnlySpan<Texture?>)command.Textures)
            {
                texture?.Fetch();
                isReady &= texture is not { Source: not null, IsOnDevice: false };
            }
        return isReady;
    }

    private static Color Background
    {
        get
        {
            for (int i = 0; i < Camera.All.Count; i++)
                if (Camera.All[i] is { Target: null } camera)
                    return camera.Clears ? camera.ClearColor : Color.Black;
            return Color.Black;
        }
    }

    /// <summary>How many cameras, from the back, lie under the foremost one with an effect.</summary>
    private static int CountDimmed(out bool isBlurred, out bool isGray)
    {
        isBlurred = isGray = false;
        int count = 0;
        for (int i = 0; i < Camera.All.Count; i++)
        {
            Camera camera = Camera.All[i];
            if (camera.Target != null || !camera.Blur && !camera.Grayscale)
                continue;
            (isBlurred, isGray) = (isBlurred || camera.Blur, isGray || camera.Grayscale);
            count = i + 1;
        }
        return count;
    }

    /// <summary>Only while the focus changes.</summary>
    private RenderTarget DrawSharp(Vector2Int screen, int count)
    {
        RenderTarget picture = DimStep(2, screen.X, screen.Y);
        device.SetTarget(picture, screen.X, screen.Y);
        device.Clear(Background);
        batch.Clear();
        RecordScreenCameras(0, count, batch);
        Send(screen.X, screen.Y);
        return picture;
    }

    private RenderTarget DrawDimmed(Vector2Int screen, int count, bool isBlurred)
    {
        int divisor = isBlurred ? BlurDivisor : 1;
        (int width, int height) = (Math.Max(2, screen.X / divisor), Math.Max(2, screen.Y / divisor));
        RenderTarget picture = DimStep(0, width, height);
        device.SetTarget(picture, width, height);
        device.Clear(Background);
        batch.Clear();
        RecordScreenCameras(0, count, batch);
        Send(width, height);
        if (!isBlurred)
            return picture;
        // Down to half and up again: each step mixes neighbours.
        RenderTarget half = DimStep(1, width / 2, height / 2);
        device.SetTarget(half, width / 2, height / 2);
        Copy(picture, width / 2, height / 2);
        device.SetTarget(picture, width, height);
        Copy(half, width, height);
        return picture;
    }

    private RenderTarget DimStep(int step, int width, int height)
    {
        if (dimSteps[step] is { } known && known.Texture.Width == width && known.Texture.Height == height)
            return known;
        dimSteps[step]?.Dispose();
        return dimSteps[step] = new RenderTarget("dimmed", width, height);
    }

    /// <summary>A picture as large as the screen is not kept for a moment that may not come again.</summary>
    private void LetGo(int step)
    {
        dimSteps[step]?.Dispose();
        dimSteps[step] = null;
    }

    private void Copy(RenderTarget from, int width, int height, Effect effect = Effect.None, float alpha = 1)
    {
        batch.Clear();
        batch.SetProjection(Matrix3x2.Identity);
        batch.Quad(from.Texture, new Rect(-1, -1, 2, 2), new Vector2(0, 1), new Vector2(1, 0), Matrix3x2.Identity, Color.White.WithAlpha(alpha).Packed, effect);
        device.Draw(batch, width, height);
    }

    private static void RecordScreenCameras(int first, int end, SpriteBatch into, StillLayers? layers = null)
    {
        float behind = Camera.Curtain.IsAlive() ? Camera.Curtain.Depth : float.NegativeInfinity;
        for (int i = first; i < end; i++)
            if (Camera.All[i].Target == null && Camera.All[i].Depth >= behind)
                Record(Camera.All[i], into, layers);
    }

    private void Send(int width, int height)
    {
        QuadCount += batch.QuadCount;
        device.Draw(batch, width, height);
    }

    /// <summary>Sends the quads of the last picture once more, one by one, and answers how many milliseconds that took.</summary>
    internal double SendAgain()
    {
        Vertex[] vertices = screenLayers.Vertices.ToArray();
        var textures = new Texture[vertices.Length / 4];
        for (int i = 0; i < textures.Length; i++)
            textures[i] = screenLayers.Batch.TextureOf(screenLayers.Batch.QuadCount - textures.Length + i);
        Vector2Int size = Camera.ScreenSize;
        long start = System.Diagnostics.Stopwatch.GetTimestamp();
        device.SetTarget(null, size.X, size.Y);
        device.Clear(Color.Black);
        batch.Clear();
        batch.SetProjection(screenLayers.Batch.Commands[0].Projection);
        for (int i = 0; i < textures.Length; i++)
        {
            Span<Vertex> to = batch.Quads(textures[i], 1, out uint slot);
            for (int corner = 0; corner < 4; corner++)
                to[corner] = vertices[i * 4 + corner] with { Slot = slot };
        }
        device.Draw(batch, size.X, size.Y);
        return System.Diagnostics.Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>Writes one camera's view into a batch, and tells the layers what each drawable has written.</summary>
    private static void Record(Camera camera, SpriteBatch batch, StillLayers? layers = null)
    {
        List<Drawable> drawables = DrawList.Shared.For(camera);
        Rect seen = camera.WorldRect;
        batch.SetProjection(camera.Projection);
        layers?.BeginView(camera);
        for (int i = 0; i < drawables.Count; i++)
        {
            Drawable drawable = drawables[i];
            float alpha = drawable.Group?.AlphaInTree ?? 1f;
            if (alpha <= 0.002f || drawable.WorldBounds is { } bounds && !bounds.Overlaps(seen))
                continue;
            Rect? clip = drawable.ClipRect?.WorldRect;
            batch.SetClip(clip);
            Material? material = drawable.DrawnMaterial;
            AlphaMask? mask = drawable.Mask?.For(((WorldDrawable)drawable).MaskInteraction) ?? material?.MaskFor(drawable);
            batch.SetMask(mask);
            int firstQuad = batch.QuadCount;
            try
            {
                drawable.Draw(batch, alpha);
                material?.Apply(batch, firstQuad, drawable, alpha);
                drawable.ClipRect?.Soften(batch, firstQuad);
                layers?.Add(drawable, firstQuad, clip, mask != null);
            }
            catch (Exception e)
            {
                // Left out from now on: a drawing that fails would fill the log sixty times a second.
                drawable.Enabled = false;
                Log.Fault(e, drawable, "Draw");
            }
        }
        batch.SetClip(null);
        batch.SetMask(null);
    }
}
