namespace Lantern;

/// <summary>Draws what lies behind a panel: camera views that are blurred or gray.</summary>
public sealed partial class Painter
{
    /// <summary>
    /// A blurred view is drawn with the screen's width and height divided by this. It then costs so little that it can be drawn again in
    /// each frame.
    /// </summary>
    private const int BlurDivisor = 4;

    /// <summary>How many seconds a view takes to blur, or to become sharp again.</summary>
    public const float FocusSec = 0.15f;

    private RenderTarget? dim, half, sharp;

    /// <summary>How many cameras were last blurred: they stay in the backdrop while the view becomes sharp again.</summary>
    private int lastBlurred;

    /// <summary>
    /// The views of the rearmost cameras, drawn into a texture. While the blur fades in or out, the blurred texture is drawn over a sharp
    /// one, with <c>Blur</c> as its alpha.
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

    /// <summary>Counts the cameras from the back up to the foremost one with an effect.</summary>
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
        // Scaling the picture to half its size and back blurs it: each step mixes neighbouring pixels.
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
        batch.Clear();
        RecordScreenCameras(0, count, batch);
        DrawNewPictures(batch);
        device.SetTarget(picture, width, height);
        device.Clear(Background);
        Send(batch, width, height);
        return picture;
    }

    private static RenderTarget Sized(ref RenderTarget? picture, int width, int height)
    {
        if (picture != null && picture.Texture.Width == width && picture.Texture.Height == height)
            return picture;
        LetGo(ref picture);
        return picture = new RenderTarget("dimmed", width, height);
    }

    /// <summary>Frees the texture. It may be as large as the screen, so it isn't kept for the next panel.</summary>
    private static void LetGo(ref RenderTarget? picture)
    {
        picture?.Dispose();
        picture = null;
    }
}
