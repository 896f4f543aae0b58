using Lantern;

namespace Tolvane.UI;

/// <summary>Shows a row of pictures one after the other.</summary>
public class UISpriteSheetAnim : Component
{
    public float fps = 60;
    public bool playOnEnable = true, loop = true, randomStartFrame = true, unloadOnStop;
    public float randomStartTimeOffset;
    public readonly Signal<float> onSpriteChanged = new();

    [Configured] private TolAssetSpriteRenderer? m_renderer;
    [Configured] private TolAssetSprite[] m_sprites = [];

    private double m_startTime = -1;
    private int m_indexOffset, m_spriteIndex;

    public bool isPlaying => m_startTime >= 0;

    public TolAssetSpriteRenderer? render { get => m_renderer; set => m_renderer = value; }

    public TolAssetSprite[] sprites
    {
        get => m_sprites;
        set => (m_sprites, m_spriteIndex) = (value, 0);
    }

    private bool IsValid => m_renderer.IsAlive() && m_sprites.Length > 0;

    public void Play()
    {
        if (isPlaying || m_sprites.Length == 0)
            return;
        m_startTime = Math.Max(0, Clock.Time - GlobalRandom.Range(0, randomStartTimeOffset));
        m_indexOffset = randomStartFrame ? GlobalRandom.Range(0, m_sprites.Length) : 0;
        Show(m_indexOffset % m_sprites.Length);
    }

    public void Stop()
    {
        if (!isPlaying)
            return;
        m_startTime = -1;
        if (unloadOnStop)
            Unload();
    }

    public void Unload() => m_renderer?.Unload();

    /// <summary>For what has to keep step with the pictures.</summary>
    protected virtual void OnSetSprite(int index) { }

    protected override void Activated()
    {
        if (playOnEnable)
            Play();
    }

    protected override void FirstFrame() => Activated();

    protected override void EachFrame()
    {
        if (!IsValid || !isPlaying || m_sprites.Length < 2)
            return;
        int index = (int)(fps * (Clock.Time - m_startTime)) + m_indexOffset;
        if (index >= m_sprites.Length && !loop)
        {
            if (m_spriteIndex != m_sprites.Length - 1)
                Show(m_sprites.Length - 1);
            Stop();
            return;
        }
        index %= m_sprites.Length;
        if (index != m_spriteIndex)
            Show(index);
    }

    protected override void Deactivated()
    {
        Stop();
        Unload();
    }

    private void Show(int index)
    {
        m_spriteIndex = index;
        m_renderer?.SetAndUpdateSprite(m_sprites[index]);
        OnSetSprite(index);
        onSpriteChanged.Invoke(index);
    }
}
