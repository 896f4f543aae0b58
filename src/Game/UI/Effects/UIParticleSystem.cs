using Lantern;

namespace Tolvane.UI;

/// <summary>Particles on the screen, with a picture of their own, that can start again together with those below.</summary>
public class UIParticleSystem : Component
{
    [Configured] private TolAssetSprite m_spriteAsset = new();

    private ParticleSystem? _pSystem;

    public TolAssetSprite spriteAsset
    {
        get => m_spriteAsset;
        set
        {
            m_spriteAsset = value;
            ShowSprite();
        }
    }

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
        ShowSprite();
    }

    private void ShowSprite()
    {
        if (_pSystem != null && spriteAsset.GetSprite() is { } sprite)
            _pSystem.sprites = [sprite];
    }
}
