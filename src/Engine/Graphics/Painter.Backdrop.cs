namespace Lantern;

/// <summary>What lies under a panel: views out of focus, or gray.</summary>
public sealed partial class Painter
{
    /// <summary>
    /// A view out of focus is drawn so much smaller: that costs a fraction of the sharp one, so that it can go on living.
    /// </summary>
    private const int BlurDivisor = 4;

    /// <summary>How long a view takes to lose its focus, or to find it again.</summary>
    public const float FocusSec = 0.15f;

    private RenderTarget? dim, half, sharp;

    /// <summary>The cameras that were last out of focus: they still are while the picture clears.</summary>
    private int lastBlurred;

    /// <summary>
    /// The first cameras, drawn into a picture. While their focus changes it lies over a sharp one, as far as they are blurred.
    /// </summary>
    private readonly record struct Backdrop(int Count, RenderTarget? Picture, RenderTarget? Sharp, float Blur, bool IsGray);

    private Backdrop DrawBackdrop(Vector2Int screen)
    {
        int count = CountDimmed(out bool isBlurred, out bool isGray);
        float change = (float)Math.Clamp((Clock.UnscaledTime - Camera.FocusChangedAt) / FocusSec, 0, 1),
            blur = isBlurred ? change : 1 - change;
        if (isBlurred)
            lastBlurred = count;
        else if (blur > 0 && count == 0)
            (count, isBlurred) = (Math.Min(lastBlurred, Camera.All.Count), true);

        bool isChanging = count > 0 && isBlurred && blur < 1;
        if (isChanging)
            DrawFirst(count, Sized(ref sharp, screen.X, screen.Y));
        else
            LetGo(ref sharp);
        return new Backdrop(count, count == 0 ? null : DrawDimmed(screen, count, isBlurred), sharp, isChanging ? blur : 1, isGray);
    }

    private void Show(Backdrop backdrop, Vector2Int screen)
    {
        if (backdrop.Sharp != null)
            Copy(backdrop.Sharp, screen.X, screen.Y);
        if (backdrop.Picture != null)
            Copy(backdrop.Picture, screen.X, screen.Y, backdrop.IsGray ? Effect.Grayscale : Effect.None, backdrop.Blur);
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

    private RenderTarget DrawDimmed(Vector2Int screen, int count, bool isBlurred)
    {
        int divisor = isBlurred ? BlurDivisor : 1;
        (int width, int height) = (Math.Max(2, screen.X / divisor), Math.Max(2, screen.Y / divisor));
        RenderTarget picture = DrawFirst(count, Sized(ref dim, width, height));
        if (!isBlurred)
            return picture;
        // Down to half and up again: each step mixes neighbours.
        RenderTarget smaller = Sized(ref half, width / 2, height / 2);
        device.SetTarget(smaller, width / 2, height / 2);
        Copy(picture, width / 2, height / 2);
        device.SetTarget(picture, width, height);
        Copy(smaller, width, height);
        return picture;
    }

    private RenderTarget DrawFirst(int count, RenderTarget picture)
    {
        (int width, int height) = (picture.Texture.Width, picture.Texture.Height);
        device.SetTarget(picture, width, height);
        device.Clear(Background);
        batch.Clear();
        RecordScreenCameras(0, count, batch);
        Send(width, height);
        return picture;
    }

    private static RenderTarget Sized(ref RenderTarget? picture, int width, int height)
    {
        if (picture != null && picture.Texture.Width == width && picture.Texture.Height == height)
            return picture;
        LetGo(ref picture);
        return picture = new RenderTarget("dimmed", width, height);
    }

    /// <summary>A picture as large as the screen is not kept for a moment that may not come again.</summary>
    private static void LetGo(ref RenderTarget? picture)
    {
        picture?.Dispose();
        picture = null;
    }
}
