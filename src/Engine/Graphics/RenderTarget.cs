namespace Lantern;

/// <summary>A texture that cameras draw into. The graphics device creates it when it is first used.</summary>
public sealed class RenderTarget(string name, int width, int height) : IDisposable
{
    public Texture Texture { get; } = new(name, width, height, hasMipmaps: false) { Number = 0 };

    internal uint Framebuffer { get; set; }

    /// <summary>
    /// Whether all textures were loaded when a camera last drew into the target. If not, some are shown as low-resolution copies.
    /// </summary>
    internal bool IsComplete { get; set; }

    public void Dispose() => GameHost.Current?.Painter.Device.Delete(this);
}
