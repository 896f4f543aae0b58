using Lantern;

namespace Tolvane.UI;

/// <summary>Lets the particles beside it show a picture that is known by name, and starts them anew.</summary>
public class UIParticleSystem : TolAssetSpriteBinder
{
    public void Play(bool withChildren)
    {
        if (withChildren)
            ParticleSystem.PlayAll(GameObject);
        else
            GetComponent<ParticleSystem>()?.Play(withChildren: false);
    }

    /// <summary>Without one they keep their own.</summary>
    protected override void Show(Sprite? shown)
    {
        if (shown != null)
            GetComponent<ParticleSystem>()?.sprites = [shown];
    }
}
