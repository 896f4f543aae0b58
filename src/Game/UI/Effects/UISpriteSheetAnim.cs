using Lantern;

namespace Tolvane.UI;

/// <summary>Plays a sequence of sprites.</summary>
public class UISpriteSheetAnim : Component
{
    public float fps = 60, randomStartTimeOffset;
    public bool playOnEnable = true, loop = true, randomStartFrame = true, unloadOnStop;
    public TolAssetSpriteRenderer? render;
    public TolAssetSprite?[] sprites = [];

    public readonly Signal<float> onSpriteChanged = new();

    /// <summary>The loaded sprites: looking them up by name would take too long in each frame.</summary>
    private TolAssetSprite[] frames = [];
    private TolAssetSprite?[] framesOf = [];
    private double startTime = -1;
    private int startFrame, shownFrame;

    public bool isPlaying => startTime >= 0;

    private bool HasAny => Array.Exists(sprites, static s => s != null);

    public void Play()
    {
        if (isPlaying || render == null || !HasAny)
            return;
        // Keep the name of a sprite that isn't downloaded yet: its low-resolution copy is found by that name.
        frames = [.. sprites.OfType<TolAssetSprite>().Select(static s => s.GetSprite() is { } found ? new TolAssetSprite(found) : s)];
        framesOf = sprites;
        startTime = Math.Max(0, Clock.Time - GlobalRandom.Range(0, randomStartTimeOffset));
        startFrame = randomStartFrame ? GlobalRandom.Range(0, frames.Length) : 0;
        Show(startFrame);
    }

    public void Stop()
    {
        if (!isPlaying)
            return;
        startTime = -1;
        if (unloadOnStop)
            Unload();
    }

    public void Unload() => render?.Unload();

    public virtual void OnSetSprite(int index) { }

    protected override void Activated()
    {
        if (playOnEnable)
            Play();
    }

    /// <summary>
    /// Tries again to start the animation, since the code that created the object may have set the sprites only after Activated.
    /// </summary>
    protected override void FirstFrame()
    {
        if (playOnEnable)
            Play();
    }

    protected override void EachFrame()
    {
        if (isPlaying && framesOf != sprites)
        {
            // If the sprites were removed, wait until new ones are set.
            if (!HasAny)
                return;
            startTime = -1;
            Play();
        }
        if (!isPlaying || frames.Length < 2)
            return;
        int frame = (int)(fps * (Clock.Time - startTime)) + startFrame;
        bool isOver = !loop && frame >= frames.Length;
        frame = isOver ? frames.Length - 1 : frame % frames.Length;
        if (frame != shownFrame)
            Show(frame);
        if (isOver)
            Stop();
    }

    protected override void Deactivated()
    {
        Stop();
        Unload();
    }

    private void Show(int frame)
    {
        shownFrame = frame;
        render!.SetAndUpdateSprite(frames[frame]);
        OnSetSprite(frame);
        onSpriteChanged.Invoke(frame);
    }
}
