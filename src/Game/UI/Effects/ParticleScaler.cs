/*
 * Gives all particles of a system the same size in each frame: the chosen axis of the source's
 * scale times the system's start size at this point of its run.
 */
using Lantern;

namespace Tolvane.UI;

/// <summary>Scales particles in proportion to the scale of another object.</summary>
public class ParticleScaler : Component
{
    public enum ScaleMode { None = 0, LocalScaleX = 1, LocalScaleY = 2, LossyScaleX = 3, LossyScaleY = 4 }

    public ScaleMode scaleMode;
    public Transform? scaleSrc;
    public ParticleSystem? particleSys;

    protected override void EachFrame()
    {
        if (particleSys == null || scaleSrc == null || scaleMode == ScaleMode.None)
            return;
        float scale = scaleMode switch
        {
            ScaleMode.LocalScaleX => scaleSrc.LocalScale.X,
            ScaleMode.LocalScaleY => scaleSrc.LocalScale.Y,
            ScaleMode.LossyScaleX => scaleSrc.LossyScale.X,
            _ => scaleSrc.LossyScale.Y,
        };
        // For example, 1 second into a duration of 4 reads the curve at 0.25; a value of 2 there
        // and a scale of 1.5 give 3.
        float size = scale * particleSys.startSize.At(particleSys.Time / particleSys.duration);
        foreach (ref Particle particle in particleSys.Particles)
            particle.StartSize = size;
    }
}
