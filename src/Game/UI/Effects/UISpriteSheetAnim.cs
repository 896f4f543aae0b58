using Lantern;

namespace Tolvane.UI;

/// <summary>Shows pictures one after the other, as a film does.</summary>
public class UISpriteSheetAnim : Component
{
    public float fps = 60, randomStartTimeOffset;
    public bool playOnEnable = true, loop = true, randomStartFrame = true, unloadOnStop;
    public TolAssetSpriteRenderer? render;
    public TolAssetSprite?[] sprites = [];

    public readonly Signal<float> onSpriteChanged = new();

    /// <summary>The pictures themselves: finding one by its name takes too long for every frame.</summary>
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
        // One that is still to be fetched keeps its name, by which its small copy is found.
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

    /// <summary>Who made it may have given it its pictures only then.</summary>
    protected override void FirstFrame()
    {
        if (playOnEnable)
            Play();
    }

    protected override void EachFrame()
    {
        if (isPlaying && framesOf != sprites)
        {
            // Without any it waits for the next ones.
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
