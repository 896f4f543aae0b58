using System.Numerics;

namespace Lantern;

/// <summary>Draws what the cameras see, one after the other, onto the screen or into their textures.</summary>
public sealed partial class Painter(GlDevice device)
{
    private readonly SpriteBatch batch = new();
    private readonly StillLayers screenLayers = new();
    private Vertex[] sentCorners = [];
    private Texture[] sentTextures = [];

    /// <summary>
    /// The quads of the camera that draws into a target. Not in <see cref="batch"/>, which may hold the quads that show the target.
    /// </summary>
    private readonly SpriteBatch targetBatch = new();

    public GlDevice Device => device;

    /// <summary>The number of quads in the last frame, for measurements.</summary>
    public int QuadCount { get; private set; }

    /// <summary>The number of cached layers: textures that are shown in place of drawables that don't change.</summary>
    public int LayerCount => screenLayers.Count;

    public void Draw(Vector2Int screen)
    {
        Camera.ScreenSize = screen;
        QuadCount = 0;
        for (int i = 0; i < Camera.All.Count; i++)
            if (Camera.All[i].Target != null && Camera.All[i].IsDue)
                DrawTarget(Camera.All[i]);

        Backdrop backdrop = DrawBackdrop(screen);
        screenLayers.BeginFrame();
        RecordScreenCameras(backdrop.Count, Camera.All.Count, screenLayers.Batch, screenLayers);
        DrawNewPictures(screenLayers.Batch);
        device.UploadNewPixels(screenLayers.Batch);
        screenLayers.Update(device, screen.X, screen.Y);
        QuadCount += screenLayers.QuadCount;
        device.SetTarget(null, screen.X, screen.Y);
        device.Clear(Background);
        Show(backdrop, screen);
        screenLayers.Send(device, screen.X, screen.Y);
    }

    /// <summary>
    /// Makes the next frame draw everything again that is kept in textures. NVIDIA's driver for Linux loses what was drawn into them while
    /// the computer sleeps, but not what was uploaded.
    /// </summary>
    public void Redraw()
    {
        screenLayers.DropAll();
        foreach (Camera camera in Camera.All)
            camera.Target?.IsComplete = false;
    }

    /// <summary>Draws a camera's view into its target, waiting for textures that are still loading.</summary>
    internal void DrawNow(Camera camera)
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
        targetBatch.Clear();
        Record(camera, targetBatch);
        device.HasUsedStandIn = false;
        Send(targetBatch, texture.Width, texture.Height);
        camera.Target.IsComplete = !device.HasUsedStandIn;
    }

    /// <summary>
    /// Draws the targets that these quads show for the first time, so that none is shown empty. They are drawn again in the next frame,
    /// when all their objects have had a full frame.
    /// </summary>
    private void DrawNewPictures(SpriteBatch shown)
    {
        for (int i = 0; i < Camera.All.Count; i++)
            if (Camera.All[i] is { DrawsOnce: true, Target: { IsComplete: false, Texture.LastDrawn: 0 } target } camera
                && shown.Uses(target.Texture))
            {
                DrawTarget(camera);
                target.IsComplete = false;
            }
    }

    /// <summary>
    /// Starts to load the textures of the scene behind <see cref="Camera.Curtain"/>, and returns whether all of them are loaded.
    /// </summary>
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

    private void Copy(RenderTarget from, int width, int height, Effect effect = Effect.None, float alpha = 1)
    {
        batch.Clear();
        batch.SetProjection(Matrix3x2.Identity);
        batch.Quad(from.Texture, new Rect(-1, -1, 2, 2), new Vector2(0, 1), new Vector2(1, 0), Matrix3x2.Identity,
            Color.White.WithAlpha(alpha).Packed, effect);
        device.Draw(batch, width, height);
    }

    private static void RecordScreenCameras(int first, int end, SpriteBatch into, StillLayers? layers = null)
    {
        float behind = Camera.Curtain.IsAlive() ? Camera.Curtain.Depth : float.NegativeInfinity;
        for (int i = first; i < end; i++)
            if (Camera.All[i].Target == null && Camera.All[i].Depth >= behind)
                Record(Camera.All[i], into, layers);
    }

    private void Send(SpriteBatch quads, int width, int height)
    {
        QuadCount += quads.QuadCount;
        device.Draw(quads, width, height);
    }

    /// <summary>
    /// Draws the last frame's quads again and returns how many milliseconds this takes without any other work, for comparison with the
    /// time of a whole frame.
    /// </summary>
    internal double MeasureBareLoop()
    {
        int count = screenLayers.QuadCount;
        // The arrays are reused, since garbage from one measurement would be collected during a later one.
        if (sentTextures.Length < count)
            (sentCorners, sentTextures) = (new Vertex[count * 8], new Texture[count * 2]);
        screenLayers.Vertices.CopyTo(sentCorners);
        for (int i = 0; i < count; i++)
            sentTextures[i] = screenLayers.Batch.TextureOf(screenLayers.Batch.QuadCount - count + i);
        Vector2Int size = Camera.ScreenSize;
        long start = System.Diagnostics.Stopwatch.GetTimestamp();
        device.SetTarget(null, size.X, size.Y);
        device.Clear(Color.Black);
        batch.Clear();
        batch.SetProjection(screenLayers.Batch.Commands[0].Projection);
        for (int i = 0; i < count; i++)
        {
            Span<Vertex> to = batch.Quads(sentTextures[i], 1, out uint slot);
            for (int corner = 0; corner < 4; corner++)
                to[corner] = sentCorners[i * 4 + corner] with { Slot = slot };
        }
        device.Draw(batch, size.X, size.Y);
        return System.Diagnostics.Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>Writes one camera's view into a batch, and reports to the cached layers which quads each drawable has written.</summary>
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
                // Disable the drawable, since it would otherwise log the same error in every frame.
                drawable.Enabled = false;
                Log.Fault(e, drawable, "Draw");
            }
        }
        batch.SetClip(null);
        batch.SetMask(null);
    }
}
