using Lantern;

namespace Tolvane.UI;

/// <summary>Keeps flying particles as large as what they belong to.</summary>
public class ParticleScaler : Component
{
    public enum ScaleMode { None = 0, LocalScaleX = 1, LocalScaleY = 2, LossyScaleX = 3, LossyScaleY = 4 }

    [Configured] private ScaleMode m_scaleMode;
    [Configured] private Transform? m_scaleSrc;
    public ParticleSystem? particleSys;

    public ScaleMode scaleMode { get => m_scaleMode; set => SetScaleMode(value); }

    public Transform? scaleSrc { get => m_scaleSrc; set { m_scaleSrc = value; EachFrame(); } }

    public void SetScaleMode(ScaleMode value)
    {
        m_scaleMode = value;
        EachFrame();
    }

    protected override void EachFrame()
    {
        if (!particleSys.IsAlive() || !m_scaleSrc.IsAlive() || m_scaleMode == ScaleMode.None)
            return;
        float factor = m_scaleMode switch
        {
            ScaleMode.LocalScaleX => m_scaleSrc.LocalScale.X,
            ScaleMode.LocalScaleY => m_scaleSrc.LocalScale.Y,
            ScaleMode.LossyScaleX => m_scaleSrc.LossyScale.X,
            _ => m_scaleSrc.LossyScale.Y,
        };
        float size = factor * particleSys.startSize.At((float)Clock.Time);
        foreach (ref Particle particle in particleSys.Particles)
            particle.StartSize = size;
    }
}

/// <summary>Hides a drawing that only helps while a room is being made.</summary>
public class TilemapRendererRuntimeTurnOff : Component
{
    private bool enabledSetting_;

    private Drawable? Guide => GetComponent<Drawable>();

    protected override void Created() => enabledSetting_ = Guide?.Enabled ?? false;

    protected override void Activated() => Guide?.Enabled = false;

    protected override void Deactivated() => Guide?.Enabled = enabledSetting_;
}
