namespace Lantern;

/// <summary>
/// Caches parts of the screen that don't change: walls, signs, buttons. Drawables that have stayed the same for a while are drawn into a
/// texture (a layer), which is shown in their place until one of them changes. Changes are found by comparing each frame with the one
/// before, so drawables needn't report them.
/// </summary>
internal sealed class StillLayers
{
    private const int LayerCount = 3, FewestQuads = 16, RestFrames = 90, FramesBetweenChoices = 30;

    /// <summary>
    /// How many frames to wait after a layer was dropped before a new one is drawn: a change is mostly followed by others, which would make
    /// the new layer useless.
    /// </summary>
    private const int FramesAfterChange = 4;

    private RecordedFrame frame = new(), last = new();
    private readonly Layer?[] all = new Layer?[LayerCount];
    private readonly List<Layer> layers = [];
    private readonly List<Run> runs = [];
    private int framesToChoice = FramesBetweenChoices, coverQuads;

    /// <summary>Consecutive pieces of the frame that have stayed the same for a while. A piece holds the quads of one drawable.</summary>
    private record struct Run(int First, int Count, int Quads)
    {
        internal readonly bool Contains(in Run other) => other.First >= First && other.First + other.Count <= First + Count;
    }

    private sealed class Layer(RenderTarget picture)
    {
        internal readonly RenderTarget Picture = picture;
        internal Run Run;
        internal readonly LayerCover Cover = new();

        internal bool Fits(int width, int height) => Picture.Texture.Width == width && Picture.Texture.Height == height;
    }

    internal SpriteBatch Batch => frame.Batch;

    internal int Count => layers.Count;

    /// <summary>The number of quads that the frame would have without layers: all but those that draw the layers' textures.</summary>
    internal int QuadCount => Batch.QuadCount - coverQuads;

    internal ReadOnlySpan<Vertex> Vertices => Batch.Corners(coverQuads, QuadCount);

    internal void DropAll() => layers.Clear();

    internal void BeginFrame()
    {
        (frame, last) = (last, frame);
        frame.Clear();
        coverQuads = 0;
    }

    /// <summary>
    /// Starts to record a camera's view. Call this before its drawables are recorded, but after the batch got the camera's projection.
    /// </summary>
    internal void BeginView(Camera camera)
    {
        if (frame.AddView(camera.Projection) == 0)
            WriteCovers(camera.WorldRect);
    }

    /// <summary>Records the quads from <paramref name="firstQuad"/> on as those of this drawable.</summary>
    internal void Add(Drawable drawable, int firstQuad, Rect? clip, bool isMasked) => frame.Add(drawable, firstQuad, clip, isMasked, last);

    /// <summary>
    /// Drops the layers whose drawables have changed, and draws at most one new layer. Call this after all quads of the frame were recorded
    /// and before they are drawn on the screen.
    /// </summary>
    internal void Update(GlDevice device, int width, int height)
    {
        for (int i = layers.Count - 1; i >= 0; i--)
            if (!layers[i].Fits(width, height) || !Follow(layers[i]))
                Drop(i);
        if (CreateNextTexture(device, width, height) || --framesToChoice > 0)
            return;
        FindRuns();
        for (int i = runs.Count - 1; i >= 0; i--)
            if (IsCovered(runs[i]))
                runs.RemoveAt(i);
        // Only one new layer in each frame: drawing it takes as long as the frame itself.
        bool isDrawn = runs.Count > 0 && MakeRoomFor(runs[0]) && TryDraw(runs[0], device, width, height);
        layers.Sort(static (a, b) => a.Run.First - b.Run.First);
        framesToChoice = isDrawn && runs.Count > 1 ? 0 : FramesBetweenChoices;
    }

    internal void Send(GlDevice device, int width, int height)
    {
        device.Upload(Batch);
        int sent = coverQuads;
        foreach (Layer layer in layers)
        {
            if (layer.Cover.FirstQuad < 0)
                continue;
            device.Draw(Batch, sent, frame.Pieces[layer.Run.First].FirstQuad, width, height);
            device.Draw(Batch, layer.Cover.FirstQuad, layer.Cover.EndQuad, width, height);
            sent = frame.Pieces[layer.Run.First + layer.Run.Count - 1].EndQuad;
        }
        device.Draw(Batch, sent, Batch.QuadCount, width, height);
    }

    /// <summary>
    /// Writes the quads that draw the layers' textures. They are written before all others, so that they belong to the first draw command
    /// and need no change of the device's state. If a layer then turns out to be out of date, its quads aren't drawn.
    /// </summary>
    private void WriteCovers(in Rect screen)
    {
        foreach (Layer layer in layers)
            layer.Cover.Write(Batch, layer.Picture.Texture, screen);
        coverQuads = Batch.QuadCount;
    }

    /// <summary>
    /// Finds a layer's pieces in the new frame. Returns false if one of them has changed or is missing, or if there is a new one between
    /// them.
    /// </summary>
    private bool Follow(Layer layer)
    {
        ReadOnlySpan<RecordedFrame.Piece> pieces = frame.Pieces;
        (int before, int count, _) = layer.Run;
        int first = 0;
        while (first < pieces.Length && pieces[first].Before != before)
            first++;
        if (first + count > pieces.Length)
            return false;
        for (int i = 0; i < count; i++)
            if (pieces[first + i].Before != before + i || pieces[first + i].StillFrames == 0)
                return false;
        layer.Run.First = first;
        return true;
    }

    private void Drop(int index)
    {
        framesToChoice = FramesAfterChange;
        layers.RemoveAt(index);
    }

    /// <summary>Finds the runs of unchanged pieces, and keeps those with the most quads, at most <see cref="LayerCount"/>.</summary>
    private void FindRuns()
    {
        runs.Clear();
        ReadOnlySpan<RecordedFrame.Piece> pieces = frame.Pieces;
        Run run = default;
        for (int i = 0; i <= pieces.Length; i++)
        {
            bool rests = i < pieces.Length && pieces[i].StillFrames >= RestFrames;
            if (rests && run.Count > 0 && pieces[i].Before == pieces[i - 1].Before + 1)
            {
                run = run with { Count = run.Count + 1, Quads = run.Quads + pieces[i].QuadCount };
                continue;
            }
            if (run.Quads >= FewestQuads)
                runs.Add(run);
            run = rests ? new Run(i, 1, pieces[i].QuadCount) : default;
        }
        runs.Sort(static (a, b) => b.Quads - a.Quads);
        if (runs.Count > LayerCount)
            runs.RemoveRange(LayerCount, runs.Count - LayerCount);
    }

    /// <summary>
    /// Whether the layers already show nearly all quads of a run. Runs often grow by a few quads; these aren't worth a new layer, which
    /// takes as long to draw as a frame.
    /// </summary>
    private bool IsCovered(in Run run)
    {
        int quads = 0;
        foreach (Layer layer in layers)
            if (run.Contains(layer.Run))
                quads += layer.Run.Quads;
        return run.Quads - quads < FewestQuads;
    }

    /// <summary>
    /// Makes room for a layer that shows this run, and returns whether that was possible. Drops the layers that show parts of the run and,
    /// if there is still no room, the smallest layer, but only if the run has clearly more quads.
    /// </summary>
    private bool MakeRoomFor(in Run run)
    {
        for (int i = layers.Count - 1; i >= 0; i--)
            if (run.Contains(layers[i].Run))
                Drop(i);
        if (layers.Count < LayerCount)
            return true;
        int smallest = 0;
        for (int i = 1; i < layers.Count; i++)
            if (layers[i].Run.Quads < layers[smallest].Run.Quads)
                smallest = i;
        if (run.Quads - layers[smallest].Run.Quads < FewestQuads)
            return false;
        Drop(smallest);
        return true;
    }

    private bool TryDraw(Run run, GlDevice device, int width, int height)
    {
        Layer layer = Array.Find(all, l => !layers.Contains(l!))!;
        layer.Run = run;
        device.SetTarget(layer.Picture, width, height);
        device.Clear(Color.Clear);
        device.HasUsedStandIn = false;
        ReadOnlySpan<RecordedFrame.Piece> pieces = frame.Pieces.Slice(run.First, run.Count);
        device.Upload(Batch);
        device.Draw(Batch, pieces[0].FirstQuad, pieces[^1].EndQuad, width, height);
        // A texture is still loading. With its low-resolution copy, the layer would soon be out of date.
        if (device.HasUsedStandIn)
            return false;
        layer.Cover.Measure(frame, pieces);
        layers.Add(layer);
        return true;
    }

    /// <summary>
    /// Creates a layer's texture if one of this size is missing, and returns whether it did. Each texture takes some milliseconds, so
    /// only one is created in each frame, and before it is needed: mostly while a loading screen is shown.
    /// </summary>
    private bool CreateNextTexture(GlDevice device, int width, int height)
    {
        int next = 0;
        while (next < all.Length && all[next]?.Fits(width, height) == true)
            next++;
        if (next == all.Length)
            return false;
        all[next]?.Picture.Dispose();
        // Layers use the last texture slots of a draw command, which other textures seldom need. A texture that a layer displaced would get
        // another slot, and its quads would count as changed.
        var picture = new RenderTarget("layer", width, height) { Texture = { Slot = SpriteBatch.TexturesPerCommand - 1 - next } };
        all[next] = new Layer(picture);
        device.SetTarget(picture, width, height);
        // Software drivers recompile the shader when a render target is first bound to a texture unit, which takes a tenth of a second. So
        // one is bound to the units of all layers now, and not when a layer is first shown.
        for (int i = 1; i <= LayerCount; i++)
            device.Bind(SpriteBatch.TexturesPerCommand - i, picture.Texture);
        return true;
    }
}
