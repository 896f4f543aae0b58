using Lantern;

namespace Tolvane.UI;

/// <summary>Sets the sprite of the particle system on the same object by its name, and restarts the particles.</summary>
public class UIParticleSystem : TolAssetSpriteBinder
{
    public void Play(bool withChildren)
    {
        if (withChildren)
            ParticleSystem.PlayAll(GameObject);
        else
            GetComponent<ParticleSystem>()?.Play(withChildren: false);
    }

    /// <summary>Sets the sprite of the particles; null keeps the previous one.</summary>
    protected override void Show(Sprite? shown)
    {
        if (shown != null)
            GetComponent<ParticleSystem>()?.sprites = [shown];
    }
}
