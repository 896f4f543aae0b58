using System.Numerics;
using Silk.NET.OpenGL;

namespace Lantern;

/// <summary>Draws batches with OpenGL 3.3 or OpenGL ES 3.0. All quads share one vertex buffer.</summary>
public sealed unsafe class GlDevice : IDisposable
{
    private const int QuadsPerCall = 16384;

    /// <summary>The texture unit for uploads: a separate one, so that the textures bound for a draw command stay bound.</summary>
    private const TextureUnit UploadUnit = TextureUnit.Texture0 + SpriteProgram.MaskUnit + 1;

    private readonly GL gl;
    private readonly uint vertexArray, vertexBuffer, indexBuffer;
    private readonly SpriteProgram program;
    private readonly uint[] boundTextures = new uint[SpriteBatch.TexturesPerCommand + 1];
    private SpriteProgram? maskedProgram;
    private int vertexCapacity, preparedCommand;

    public GlDevice(Func<string, nint> findFunction)
    {
        gl = GL.GetApi(findFunction);
        program = new SpriteProgram(gl, isMasked: false);
        vertexArray = gl.GenVertexArray();
        gl.BindVertexArray(vertexArray);
        vertexBuffer = gl.GenBuffer();
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertexBuffer);
        uint stride = (uint)sizeof(Vertex);
        gl.EnableVertexAttribArray(0);
        gl.VertexAttribPointer(0, 4, VertexAttribPointerType.Float, false, stride, (void*)0);
        gl.EnableVertexAttribArray(1);
        gl.VertexAttribPointer(1, 4, VertexAttribPointerType.UnsignedByte, true, stride, (void*)16);
        gl.EnableVertexAttribArray(2);
        gl.VertexAttribIPointer(2, 1, VertexAttribIType.UnsignedInt, stride, (void*)20);
        indexBuffer = gl.GenBuffer();
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, indexBuffer);
        UploadIndices();

        gl.Disable(EnableCap.DepthTest);
        gl.Disable(EnableCap.CullFace);
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
    }

    public string Renderer => gl.GetStringS(StringName.Renderer);

    /// <summary>Whether to wait for textures that are still loading. Otherwise their low-resolution copies are drawn meanwhile.</summary>
    public bool WaitsForPages { get; set; }

    /// <summary>
    /// Whether a low-resolution copy was drawn because its texture is still loading. Callers reset this before they draw.
    /// </summary>
    internal bool HasUsedStandIn { get; set; }

    /// <summary>Chooses what to draw into: a texture, or the window (null).</summary>
    public void SetTarget(RenderTarget? target, int width, int height)
    {
        if (target is { Framebuffer: 0 })
            Prepare(target);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, target?.Framebuffer ?? 0);
        gl.Viewport(0, 0, (uint)width, (uint)height);
    }

    public void Clear(Color color)
    {
        gl.Disable(EnableCap.ScissorTest);
        gl.ClearColor(color.R * color.A, color.G * color.A, color.B * color.A, color.A);
        gl.Clear(ClearBufferMask.ColorBufferBit);
    }

    public void Delete(RenderTarget target)
    {
        if (target.Framebuffer != 0)
            gl.DeleteFramebuffer(target.Framebuffer);
        target.Framebuffer = 0;
        Delete(target.Texture);
    }

    public void Delete(Texture texture)
    {
        if (texture.Handle != 0)
            gl.DeleteTexture(texture.Handle);
        texture.Handle = 0;
        // Forget which textures are bound: OpenGL may reuse the handle of the deleted texture for another one.
        Array.Clear(boundTextures);
    }

    /// <summary>Draws all quads of the batch into the current target.</summary>
    public void Draw(SpriteBatch batch, int width, int height)
    {
        Upload(batch);
        Draw(batch, 0, batch.QuadCount, width, height);
    }

    /// <summary>
    /// Uploads pixels that were added to the batch's textures, mostly new glyphs. Call this before the batch is drawn: an upload between
    /// two draw calls makes drivers finish all earlier calls first.
    /// </summary>
    internal void UploadNewPixels(SpriteBatch batch)
    {
        foreach (ref readonly SpriteBatch.Command command in batch.Commands)
            foreach (Texture? texture in (ReadOnlySpan<Texture?>)command.Textures)
                if (texture is { Source: null, HasUploads: true })
                    Prepare(texture);
    }

    /// <summary>Uploads the vertices of all quads, so that any of them can be drawn.</summary>
    internal void Upload(SpriteBatch batch)
    {
        // Mark all textures as used, also those that are only part of a cached layer: they must not be unloaded, since they are drawn again
        // when the layer changes.
        foreach (ref readonly SpriteBatch.Command command in batch.Commands)
        {
            foreach (Texture? texture in (ReadOnlySpan<Texture?>)command.Textures)
                texture?.LastDrawn = Clock.UnscaledTime;
            command.Mask?.Texture.LastDrawn = Clock.UnscaledTime;
        }
        gl.BindVertexArray(vertexArray);
        UploadVertices(batch.Vertices);
        preparedCommand = -1;
    }

    /// <summary>
    /// Draws the quads from <paramref name="firstQuad"/> up to, but not including, <paramref name="endQuad"/>. The batch must be the
    /// one that was last passed to <see cref="Upload"/>.
    /// </summary>
    internal void Draw(SpriteBatch batch, int firstQuad, int endQuad, int width, int height)
    {
        ReadOnlySpan<SpriteBatch.Command> commands = batch.Commands;
        for (int i = 0; i < commands.Length; i++)
        {
            ref readonly SpriteBatch.Command command = ref commands[i];
            int first = Math.Max(firstQuad, command.FirstQuad), end = Math.Min(endQuad, command.FirstQuad + command.QuadCount);
            if (first >= end)
                continue;
            // State is set only once for each command: after every change, drivers validate their whole state again.
            if (preparedCommand != i)
                Prepare(command, width, height);
            preparedCommand = i;
            for (int next; first < end; first = next)
            {
                next = Math.Min(first + QuadsPerCall, end);
                if (program.HasSingleTexture)
                    next = UseTextureOf(batch.Vertices, first, next, command.Mask == null ? program : maskedProgram!);
                gl.DrawElementsBaseVertex(PrimitiveType.Triangles, (uint)(next - first) * 6, DrawElementsType.UnsignedShort, (void*)0,
                    first * 4);
            }
        }
    }

    /// <summary>
    /// Uploads the next pieces of the loaded atlas pages, about this many pixels. Called in each frame, since uploading all pages at once
    /// would hold up a single frame for too long.
    /// </summary>
    public void UploadPages(int pixels)
    {
        List<Texture> pages = Texture.OnTheirWay;
        for (int i = 0; i < pages.Count && pixels > 0;)
        {
            Texture page = pages[i];
            if (page.Loading is { IsCompleted: false })
            {
                i++;
                continue;
            }
            page.Loading = null;
            if (page.TryTakePiece(out Texture.Piece piece))
            {
                BindForChange(page);
                Send(piece);
                pixels -= piece.Width * piece.Height;
            }
            if (!page.HasUploads)
                pages.RemoveAt(i);
        }
    }

    /// <summary>Waits until the graphics card has carried out all draw calls.</summary>
    public void Finish() => gl.Finish();

    /// <summary>Returns the current target's pixels, top row first.</summary>
    public byte[] ReadPixels(int width, int height)
    {
        var pixels = new byte[width * height * 4];
        fixed (byte* to = pixels)
            gl.ReadPixels(0, 0, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, to);
        TurnOver(pixels, width * 4);
        return pixels;
    }

    private static void TurnOver(byte[] pixels, int row)
    {
        var spare = new byte[row];
        for (int top = 0, bottom = pixels.Length - row; top < bottom; top += row, bottom -= row)
        {
            pixels.AsSpan(top, row).CopyTo(spare);
            pixels.AsSpan(bottom, row).CopyTo(pixels.AsSpan(top));
            spare.CopyTo(pixels, bottom);
        }
    }

    /// <summary>
    /// Returns the pixels of a texture, top row first. Render targets store the bottom row first, loaded textures the top row.
    /// </summary>
    public byte[] ReadPixels(Texture texture)
    {
        bool waited = WaitsForPages;
        WaitsForPages = true;
        Prepare(texture);
        WaitsForPages = waited;
        int before = gl.GetInteger(GetPName.DrawFramebufferBinding);
        uint reader = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, reader);
        gl.FramebufferTexture2D(
            FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, texture.Handle, 0);
        byte[] pixels = ReadPixels(texture.Width, texture.Height);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, (uint)before);
        gl.DeleteFramebuffer(reader);
        if (texture.Number != 0)
            TurnOver(pixels, texture.Width * 4);
        return pixels;
    }

    public void Dispose() => gl.Dispose();

    private void UploadIndices()
    {
        var indices = new ushort[QuadsPerCall * 6];
        for (int i = 0; i < QuadsPerCall; i++)
        {
            int v = i * 4, at = i * 6;
            (indices[at], indices[at + 1], indices[at + 2]) = ((ushort)v, (ushort)(v + 1), (ushort)(v + 2));
            (indices[at + 3], indices[at + 4], indices[at + 5]) = ((ushort)v, (ushort)(v + 2), (ushort)(v + 3));
        }
        gl.BufferData<ushort>(BufferTargetARB.ElementArrayBuffer, indices, BufferUsageARB.StaticDraw);
    }

    private void UploadVertices(ReadOnlySpan<Vertex> vertices)
    {
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertexBuffer);
        if (vertices.Length > vertexCapacity)
            vertexCapacity = (int)BitOperations.RoundUpToPowerOf2((uint)vertices.Length);
        // Allocate new storage each time, so that the driver need not wait until it has drawn from the old one.
        gl.BufferData(BufferTargetARB.ArrayBuffer, (nuint)(vertexCapacity * sizeof(Vertex)), null, BufferUsageARB.StreamDraw);
        fixed (Vertex* from = vertices)
            gl.BufferSubData(BufferTargetARB.ArrayBuffer, 0, (nuint)(vertices.Length * sizeof(Vertex)), from);
    }

    private void Prepare(in SpriteBatch.Command command, int width, int height)
    {
        for (int i = 0; i < SpriteBatch.TexturesPerCommand; i++)
            if (command.Textures[i] is { } texture)
                Bind(i, texture);
        UseProgram(command);
        SetClip(command, width, height);
    }

    private void UseProgram(in SpriteBatch.Command command)
    {
        if (command.Mask is not { } mask)
        {
            program.Use(command.Projection);
            return;
        }
        Bind(SpriteProgram.MaskUnit, mask.Texture);
        maskedProgram ??= new SpriteProgram(gl, isMasked: true);
        maskedProgram.Use(command.Projection);
        maskedProgram.SetMask(mask);
    }

    /// <summary>
    /// Selects the texture of the first quad, and returns the next quad with another texture; at most <paramref name="end"/>.
    /// </summary>
    private static int UseTextureOf(ReadOnlySpan<Vertex> vertices, int first, int end, SpriteProgram program)
    {
        uint slot = vertices[first * 4].Slot & 255;
        program.SetSlot(slot);
        while (++first < end && (vertices[first * 4].Slot & 255) == slot) { }
        return first;
    }

    private void SetClip(in SpriteBatch.Command command, int width, int height)
    {
        if (command.Clip is not { } clip)
        {
            gl.Disable(EnableCap.ScissorTest);
            return;
        }
        Rect r = clip.Transformed(command.Projection);
        int x = (int)MathF.Round((r.X + 1) / 2 * width), y = (int)MathF.Round((r.Y + 1) / 2 * height);
        int right = (int)MathF.Round((r.XMax + 1) / 2 * width), top = (int)MathF.Round((r.YMax + 1) / 2 * height);
        gl.Enable(EnableCap.ScissorTest);
        gl.Scissor(x, y, (uint)Math.Max(0, right - x), (uint)Math.Max(0, top - y));
    }

    internal void Bind(int unit, Texture texture)
    {
        if (!texture.IsOnDevice)
            texture = Prepare(texture);
        if (boundTextures[unit] == texture.Handle)
            return;
        boundTextures[unit] = texture.Handle;
        gl.ActiveTexture(TextureUnit.Texture0 + unit);
        gl.BindTexture(TextureTarget.Texture2D, texture.Handle);
    }

    private void Prepare(RenderTarget target)
    {
        Prepare(target.Texture);
        target.Framebuffer = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, target.Framebuffer);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D,
            target.Texture.Handle, 0);
    }

    /// <summary>
    /// Uploads new pixels and returns the texture to draw: the given one or, while that is loading, its low-resolution copy.
    /// </summary>
    private Texture Prepare(Texture texture)
    {
        texture.Fetch();
        if (!WaitsForPages && texture is { Source: not null, StandIn: { } small })
        {
            HasUsedStandIn = true;
            return small.IsOnDevice ? small : Prepare(small);
        }
        texture.Loading?.Wait();
        texture.Loading = null;
        BindForChange(texture);
        while (texture.TryTakePiece(out Texture.Piece piece))
            Send(piece);
        if (texture is { HasMipmaps: true, Source: null })
            gl.GenerateMipmap(TextureTarget.Texture2D);
        return texture;
    }

    private void BindForChange(Texture texture)
    {
        gl.ActiveTexture(UploadUnit);
        bool isNew = texture.Handle == 0;
        if (isNew)
            texture.Handle = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, texture.Handle);
        if (!isNew)
            return;
        // Set the filter before the first upload: drivers then reserve memory for mipmaps at once, and needn't move the whole texture
        // later.
        GLEnum minify = texture.HasMipmaps ? GLEnum.LinearMipmapLinear : GLEnum.Linear;
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)minify);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
        for (int level = 0, width = texture.Width, height = texture.Height; ; level++, width = Math.Max(1, width / 2),
            height = Math.Max(1, height / 2))
        {
            gl.TexImage2D(TextureTarget.Texture2D, level, InternalFormat.Rgba8, (uint)width, (uint)height, 0, PixelFormat.Rgba,
                PixelType.UnsignedByte, null);
            // Reserve memory for the mipmaps of atlas pages only: OpenGL generates those of other textures.
            if (texture.Source == null || width == 1 && height == 1)
                break;
        }
    }

    private void Send(in Texture.Piece piece)
    {
        fixed (byte* from = piece.Pixels.Span)
            gl.TexSubImage2D(TextureTarget.Texture2D, piece.Level, piece.X, piece.Y, (uint)piece.Width, (uint)piece.Height,
                PixelFormat.Rgba, PixelType.UnsignedByte, from);
        piece.Block?.Release();
    }
}
