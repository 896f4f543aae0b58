using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class HouseDecorSpriteExt
{
    /// <summary>Size in world units that is added to the area that reacts to taps, so that small pieces are easier to grab.</summary>
    private const float Finger = 0.12f;

    public static void Initialize(HouseGame game, HouseGameView gameView, HouseView houseView, HouseDecorSprite look, string decorId)
    {
        if (look.spriteRndr is not { } picture || HouseDecorTemplate.GetById(decorId) is not { } template)
            return;
        picture.Sprite = template.decorSprite?.GetSprite();
        picture.Enabled = !look.isMainSpriteInvisible;
        picture.GetComponent<Obstacle>()?.Enabled = template.decorType == HouseDecorType.FloorItem
            && template.decorSubType != HouseDecorSubType.Rugs;
        if (picture.Sprite is { } sprite && look.GetComponent<BoxCollider>() is { } touch)
            (touch.size, touch.offset) = (sprite.Area.Size / Sprite.UnitsPerWorld + new Vector2(Finger),
                sprite.Area.Center / Sprite.UnitsPerWorld);
    }
}
