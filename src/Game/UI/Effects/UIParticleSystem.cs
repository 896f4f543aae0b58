using Lantern;

namespace Tolvane.UI;

/// <summary>Particles on the screen, with a picture of their own, that can start again together with those below.</summary>
public class UIParticleSystem : Component
{
    public TolAssetSprite spriteAsset = new();

    private ParticleSystem? _pSystem;

    public void Play(bool withChildren)
    {
        if (withChildren)
            ParticleSystem.PlayAll(GameObject);
        else
            _pSystem?.Play(withChildren: false);
    }

    protected override void Created()
    {
        _pSystem = GetComponent<ParticleSystem>();
        if (_pSystem != null && spriteAsset.GetSprite() is { } sprite)
            _pSystem.sprites = [sprite];
    }
}
